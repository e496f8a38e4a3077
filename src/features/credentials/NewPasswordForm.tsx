import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { TextEntry } from '@/shared/language';
import type { PasswordWords } from '@/shared/newPassword';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { type NewPassword, NewPasswordFields } from '@/ui/account/NewPasswordFields';
import { BluePage } from '@/ui/BluePage';
import { isPad, size, tone, widthPercentageToDP } from '@/ui/theme';

interface Props {
  title: string;
  note: string;
  button: string;
  required?: boolean;
  /** Where the rules have words of their own. */
  words?: PasswordWords;
  /** What keeps the password from being sent, the first thing first. */
  missing: (value: NewPassword) => readonly TextEntry[];
  onBack: () => void;
  onSubmit: (password: string) => void;
}

/** A new password, typed twice. */
export function NewPasswordForm({ title, note, button, required, words, missing, onBack, onSubmit }: Props) {
  const t = useText();
  const [value, setValue] = useState<NewPassword>({ password: '', confirmation: '' });
  const [isAsked, setAsked] = useState(false);
  const [first] = missing(value);
  return (
    <BluePage title={title} isForm leave={{ onPress: onBack }}>
      <AppText type="t14" style={styles.note}>
        {note}
      </AppText>
      <NewPasswordFields value={value} onChange={setValue} required={required} isAsked={isAsked} words={words} />
      <AwaitingButton
        content={button}
        missing={first !== undefined && { words: t(first) }}
        onMissing={() => setAsked(true)}
        onPress={() => onSubmit(value.confirmation)}
        style={styles.ok}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: size(8), marginBottom: size(24), color: tone.white },
  ok: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60), marginTop: size(32) },
});
