import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { groupCode, typeCode } from '@/shared/groupedCode';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { mapResetPassword } from '@/shared/texts/password';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import type { Input } from '../AppTextInput';
import { CheckButton } from '../CheckButton';
import { CountdownTimer } from '../CountdownTimer';
import { TextField } from '../TextField';
import { size, tone } from '../theme';
import { WordsButton } from '../WordsButton';
import { useTries } from './useTries';

interface Props {
  /** Where the code went, as the page shows it. */
  number?: string;
  /** What is to be done, in other words. */
  lead?: string;
  /** The code was refused. */
  failed?: boolean;
  busy?: boolean;
  /** The field takes the focus once the code is on its way. */
  autoFocus?: boolean;
  /** Tells the code that went out last from the one before. Another one can be had three minutes later, or at once without one. */
  sent?: unknown;
  isSending: boolean;
  onSend: () => void;
  onCheck: (code: string) => void;
  /** Called as the next digit is typed after a refusal, which has emptied the field. */
  onAnew?: () => void;
}

/** Asks for the code of an SMS, as one step of a page. */
export function VerifyOTP(props: Props) {
  const { number, lead, failed, busy, autoFocus, sent, isSending, onSend, onCheck, onAnew } = props;
  const t = useText();
  const [code, setCode] = useState('');
  const [sentAt, setSentAt] = useState<number>();
  useEffect(() => setSentAt(sent ? Date.now() : undefined), [sent]);
  const { refusal, count } = useTries(sent);
  const check = () => {
    count();
    onCheck(code);
  };
  const again = () => {
    setCode('');
    onSend();
  };
  const isTypedAnew = !!failed && !!onAnew;
  useEffect(() => {
    if (isTypedAnew) setCode('');
  }, [isTypedAnew]);
  const field = useRef<Input>(null);
  const isArriving = useAppSelector(({ nav }) => nav.isTransitioning);
  const takesFocus = autoFocus && !isSending && !isArriving;
  useEffect(() => {
    if (takesFocus) field.current?.focus();
  }, [takesFocus]);
  const isComplete = code.length === 6;
  return (
    <View style={styles.step}>
      <AppText type="t16" style={styles.white}>
        {lead ?? `${t(mapResetPassword.enter)}${number === undefined ? '' : ` (${number})`}.`}
      </AppText>
      <TextField
        label={t(codeTexts.field)}
        onBlue
        value={groupCode(code)}
        error={failed ? t(refusal) : undefined}
        keyboardType="number-pad"
        ref={field}
        autoComplete="one-time-code"
        onChangeText={(text) => {
          const typed = typeCode(text, code);
          if (isTypedAnew) onAnew();
          setCode(typed);
          if (typed.length === 6) Keyboard.dismiss();
        }}
      />
      <View style={styles.again}>
        {sentAt !== undefined && <CountdownTimer key={sentAt} onTimerOver={() => setSentAt(undefined)} />}
        <WordsButton
          content={t(mapResetPassword.resend)}
          type="b16"
          color={tone.white}
          disabled={isSending || sentAt !== undefined}
          onPress={again}
        />
      </View>
      <CheckButton whiteButton loading={busy} isCheckDisabled={!isComplete} onCheckPressed={check} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, gap: size(24), marginTop: size(8) },
  again: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
  white: { color: tone.white },
});
