import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { groupCode, typeCode } from '@/shared/groupedCode';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { mapResetPassword } from '@/shared/texts/password';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { CheckButton } from '../CheckButton';
import { CountdownTimer } from '../CountdownTimer';
import { TextField } from '../TextField';
import { size, tone } from '../theme';
import { WordsButton } from '../WordsButton';

interface Props {
  /** Where the code went, as the page shows it. */
  number?: string;
  /** The code was refused. */
  failed?: boolean;
  busy?: boolean;
  /** The first code was sent before the step opened. */
  isSent?: boolean;
  /** Has a code sent: as the step opens, and again once the time is over. */
  onSend: () => void;
  onCheck: (code: string) => void;
}

/** Asks for the code of an SMS, as one step of a page. */
export function VerifyOTP({ number, failed, busy, isSent, onSend, onCheck }: Props) {
  const t = useText();
  const [code, setCode] = useState('');
  const [sentAt, setSentAt] = useState(isSent ? Date.now : undefined);
  const send = () => {
    onSend();
    setSentAt(Date.now());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: one opening, one code
  useEffect(() => {
    if (!isSent) send();
  }, []);
  const isComplete = code.length === 6;
  return (
    <View style={styles.step}>
      <AppText type="t16" style={styles.white}>
        {`${t(mapResetPassword.enter)}${number === undefined ? '' : ` (${number})`}.`}
      </AppText>
      <TextField
        label={t(codeTexts.field)}
        onBlue
        value={groupCode(code)}
        error={failed ? t(mapOnboarding.errorOTP) : undefined}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        onChangeText={(text) => {
          const typed = typeCode(text, code);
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
          disabled={sentAt !== undefined}
          onPress={send}
        />
      </View>
      <CheckButton whiteButton loading={busy} isCheckDisabled={!isComplete} onCheckPressed={() => onCheck(code)} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, gap: size(24), marginTop: size(8) },
  again: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
  white: { color: tone.white },
});
