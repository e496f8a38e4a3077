import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import {
  isRepeated,
  longestPassword,
  type PasswordWords,
  passwordComplaints,
  passwordWords,
} from '@/shared/newPassword';
import { useText } from '@/store/hooks';
import type { Input } from '../AppTextInput';
import { PasswordField } from '../TextField';
import { size } from '../theme';
import { useStill } from '../useStill';
import { useUnfolding } from '../useUnfolding';
import { PasswordRules } from './PasswordRules';

const texts = {
  password: { english: 'Password', thai: 'รหัสผ่าน' },
  confirmation: { english: 'Confirm Password', thai: 'ยืนยันรหัสผ่าน' },
};

type Field = 'password' | 'confirmation';
export interface NewPassword extends Record<Field, string> {
  /** These were typed or pasted beyond their length: until they are changed, they hold less than their customer thinks. */
  cut?: readonly Field[];
}

/** What keeps a new password from being sent, the first thing first. */
export const complaintsOf = (
  { password, confirmation, cut = [] }: NewPassword,
  words: PasswordWords = passwordWords,
) => [
  ...(cut.length > 0 ? [words.complaints.length] : []),
  ...passwordComplaints(password, words),
  ...(isRepeated(password, confirmation) ? [] : [words.differs]),
];

interface Props {
  label?: string;
  value: NewPassword;
  onChange: (value: NewPassword) => void;
  /** With it comes whether both were equal when one of them was last left. */
  onFocus?: (field: Field, isEqual: boolean) => void;
  onReveal?: (field: Field, wasHidden: boolean) => void;
  /** The keyboard sends a password that keeps the rules. */
  onSubmit?: () => void;
  disabled?: boolean;
  /** A star says that both are needed. */
  required?: boolean;
  /** The page was asked to go on too early: from then on each field says what it lacks, until it is right. */
  isAsked?: boolean;
  /** Where the rules have words of their own. */
  words?: PasswordWords;
}

/** A new password on blue, and the same once more. The rules stand below while it is typed; a field that is left tells what is wrong. */
export function NewPasswordFields(props: Props) {
  const {
    label,
    value,
    onChange,
    onFocus,
    onReveal,
    onSubmit,
    disabled,
    required,
    isAsked = false,
    words = passwordWords as PasswordWords,
  } = props;
  const t = useText();
  const confirmation = useRef<Input>(null);
  const [typed, setTyped] = useState<Field>();
  const [wrong, setWrong] = useState<Partial<Record<Field, TextEntry[]>>>({});
  const { unfold } = useUnfolding(useStill(typed === 'password'));
  const isEqual = wrong.confirmation?.length === 0;

  const change = (field: Field, text: string) => {
    const before = value[field];
    const isTooLong = text.length > longestPassword;
    // One sign too many gives way, wherever it was typed.
    const fitting = isTooLong && text.length === before.length + 1 ? before : text.slice(0, longestPassword);
    const others = value.cut?.filter((each) => each !== field) ?? [];
    onChange({ ...value, [field]: fitting, cut: isTooLong ? [...others, field] : others });
  };
  const isLeftOut = isAsked && value.confirmation === '';
  const found: Record<Field, TextEntry[]> = {
    password: passwordComplaints(value.password, words),
    confirmation: isRepeated(value.password, value.confirmation) && !isLeftOut ? [] : [words.differs],
  };
  const complaintsAbout = (field: Field) => {
    if (value.cut?.includes(field)) return [words.complaints.length];
    // While a password is typed, the rules stand below it.
    if (typed === field && !(isAsked && field === 'confirmation')) return undefined;
    return (isAsked ? found : wrong)[field];
  };
  const fieldOf = (field: Field) => ({
    onBlue: true,
    disabled,
    required,
    value: value[field],
    error: complaintsAbout(field)?.map(t).join('\n'),
    autoComplete: 'new-password' as const,
    onChangeText: (text: string) => change(field, text),
    onFocus: () => {
      setTyped(field);
      onFocus?.(field, isEqual);
    },
    onBlur: () => {
      setTyped(undefined);
      setWrong((before) => ({ ...found, password: field === 'password' ? found.password : before.password }));
    },
    onReveal: (wasHidden: boolean) => onReveal?.(field, wasHidden),
  });
  return (
    <View style={styles.fields}>
      <View>
        <PasswordField
          {...fieldOf('password')}
          label={label ?? t(texts.password)}
          underlined={words.not && t(words.not)}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        {words.rules && unfold(<PasswordRules password={value.password} rules={words.rules} />)}
      </View>
      <PasswordField
        {...fieldOf('confirmation')}
        ref={confirmation}
        label={t(texts.confirmation)}
        returnKeyType={onSubmit ? 'go' : 'done'}
        onSubmitEditing={() => complaintsOf(value, words).length === 0 && onSubmit?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(8) } });
