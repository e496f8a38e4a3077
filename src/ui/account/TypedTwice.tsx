import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import type { Input } from '../AppTextInput';
import { AwaitingButton } from '../AwaitingButton';
import { BluePage } from '../BluePage';
import { evenLines } from '../evenLines';
import { TextField, type TextFieldProps } from '../TextField';
import { isPad, size, tone, widthPercentageToDP } from '../theme';
import { useStill } from '../useStill';
import { useUnfolding } from '../useUnfolding';

interface Props extends Pick<TextFieldProps, 'icon' | 'keyboardType'> {
  title: string;
  note: string;
  /** Of the field, and of the one below it. */
  labels: readonly [value: TextEntry, confirmation: TextEntry];
  /** What is wrong with the value, told when its field is left. An empty one waits until the page is asked to go on. */
  complaints: (value: string) => readonly TextEntry[];
  /** The service decides: a complaint keeps nobody from sending. */
  isFree?: boolean;
  differs: TextEntry;
  /** Said of an empty confirmation, where it isn't the same. */
  empty?: TextEntry;
  /** Stand below the field while it is typed. */
  rules?: ReactNode;
  button: string;
  busy?: boolean;
  onBack: () => void;
  onFocus?: (field: 'value' | 'confirmation') => void;
  onSubmit: (value: string) => void;
  /** Stands between the fields and the button. */
  children?: ReactNode;
}

/** Something that its owner could not take back if it were mistyped: so it is typed twice. */
export function TypedTwice(props: Props) {
  const { title, note, labels, complaints, isFree, differs, empty = differs, rules, button, busy, ...more } = props;
  const { onBack, onFocus, onSubmit, children, icon, keyboardType } = more;
  const t = useText();
  const second = useRef<Input>(null);
  const [typed, setTyped] = useState({ value: '', confirmation: '' });
  // Keyboards add a blank to a word that they complete.
  const [value, confirmation] = [typed.value.trim(), typed.confirmation.trim()];
  const [isTyping, setTyping] = useState(false);
  const [left, setLeft] = useState({ value: false, confirmation: false });
  const [isAsked, setAsked] = useState(false);
  const { unfold } = useUnfolding(useStill(isTyping && rules !== undefined));

  const wrong = complaints(value);
  const mismatch = confirmation === value && value !== '' ? undefined : confirmation === '' ? empty : differs;
  /** Who is typing the value, or has only passed by, isn't told that both differ. */
  const hasRepeated = left.confirmation && !isTyping && value + confirmation !== '';
  const first = (isFree ? undefined : wrong[0]) ?? mismatch;
  const field = {
    icon,
    keyboardType,
    onBlue: true,
    required: true,
    autoCapitalize: 'none',
    autoCorrect: false,
  } as const;
  const leave = (name: keyof typeof left, isLeft: boolean) => {
    setLeft((before) => ({ ...before, [name]: isLeft }));
    if (!isLeft) onFocus?.(name);
  };
  return (
    <BluePage title={title} isForm leave={{ onPress: onBack }}>
      <AppText type="t14" style={styles.note}>
        {evenLines(note)}
      </AppText>
      <View style={styles.fields}>
        <View>
          <TextField
            {...field}
            label={t(labels[0])}
            value={typed.value}
            error={isAsked || (left.value && value !== '') ? wrong.map(t).join('\n') : undefined}
            returnKeyType="next"
            submitBehavior="submit"
            onChangeText={(text) => setTyped((before) => ({ ...before, value: text }))}
            onFocus={() => {
              setTyping(true);
              leave('value', false);
            }}
            onBlur={() => {
              setTyping(false);
              leave('value', true);
            }}
            onSubmitEditing={() => second.current?.focus()}
          />
          {rules && unfold(rules)}
        </View>
        <TextField
          {...field}
          ref={second}
          label={t(labels[1])}
          value={typed.confirmation}
          error={mismatch && (isAsked || hasRepeated) ? t(mismatch) : undefined}
          onChangeText={(text) => setTyped((before) => ({ ...before, confirmation: text }))}
          onFocus={() => leave('confirmation', false)}
          onBlur={() => leave('confirmation', true)}
        />
      </View>
      {children}
      <AwaitingButton
        content={button}
        missing={first !== undefined && { words: t(first) }}
        onMissing={() => setAsked(true)}
        busy={busy}
        onPress={() => onSubmit(value)}
        style={styles.button}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  fields: { gap: size(8) },
  button: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60), marginTop: size(32) },
});
