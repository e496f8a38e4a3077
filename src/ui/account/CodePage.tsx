import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import phone from '@/assets/pictures/notice-otp';
import { callCenter } from '@/platform/callCenter';
import { config } from '@/platform/config';
import type { TextEntry } from '@/shared/language';
import { codeTexts as texts } from '@/shared/texts/oneTimeCode';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import type { Input } from '../AppTextInput';
import { CallCenterNotice, callWords } from '../CallCenterNotice';
import { CodeField } from '../CodeField';
import { evenLines } from '../evenLines';
import { Header } from '../Header';
import { PrimaryButton } from '../PrimaryButton';
import { ProcessingOverlay } from '../ProcessingOverlay';
import { GradientBackground, Screen } from '../Screen';
import { size, tone } from '../theme';
import { useFelt } from '../useFelt';
import { minutesAndSeconds, useSecondsSince } from '../useSecondsSince';
import { WordsButton } from '../WordsButton';
import { useTries } from './useTries';

/** Seconds for which a code is good, and until another one may be asked for. */
const validity = 180;
const pause = 30;

interface Props {
  title: TextEntry;
  /** Where the code went, as the page shows it. */
  number: string;
  /** The words before the time that is left. */
  expiresIn: TextEntry;
  /** Names the code that was sent, or says why none was. */
  reference: string;
  wrong: boolean;
  /** A wrong code stays, to be put right digit by digit. */
  keepsCode?: boolean;
  busy: boolean;
  /** There is no number on record that a code could go to. */
  lacksNumber?: boolean;
  /** For whoever has lost the phone or the number. Calls the call centre, unless told. */
  onHelp?: () => void;
  /** Has a code sent. Another function is another opening of the page, which asks for its own code. */
  onOpen: () => void;
  onResend: () => void;
  onCode: (code: string) => void;
  onBack: () => void;
}

/** Asks for the code that went to the customer's phone, and hands it on with its last digit. */
export function CodePage(props: Props) {
  const { title, number, expiresIn, reference, wrong, keepsCode, busy, onOpen, onResend, onCode, onBack } = props;
  const { lacksNumber, onHelp = callCenter } = props;
  const t = useText();
  const found = useAppSelector((state) => state.onboardingReducer.hasNoNumber);
  const hasNoNumber = lacksNumber ?? found;
  const arriving = useAppSelector((state) => state.nav.isTransitioning);
  const [code, setCode] = useState('');
  const [asked, setAsked] = useState(false);
  const wasBusy = useRef(busy);
  const [askedAt, setAskedAt] = useState(Date.now);
  const waited = useSecondsSince(askedAt);
  // Another try to have one sent makes the last one no younger.
  const [sentAt, setSentAt] = useState(Date.now);
  const age = useSecondsSince(sentAt);
  const { refusal, count } = useTries(reference);
  const field = useRef<Input>(null);
  // Where the service was not reached, the page doesn't say that a code went out.
  const isAnswered = reference !== '';
  const isKnown = asked || isAnswered;
  const waits = useFelt(busy || !isKnown);
  const hidden = waits || !isKnown;

  useEffect(() => {
    setAskedAt(Date.now());
    setCode('');
    setAsked(false);
    onOpen();
  }, [onOpen]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another reference is another code
  useEffect(() => setSentAt(Date.now()), [reference, onOpen]);
  useEffect(() => {
    if (wasBusy.current && !busy) setAsked(true);
    wasBusy.current = busy;
  }, [busy]);
  // The phone suggests the code of a message only for the field that has the focus.
  useEffect(() => {
    if (!arriving && !busy && !hidden) field.current?.focus();
  }, [arriving, busy, hidden]);

  if (hidden) return <GradientBackground>{waits && <ProcessingOverlay />}</GradientBackground>;
  if (hasNoNumber) {
    return (
      <CallCenterNotice
        picture={phone}
        title={t(texts.noNumber)}
        text={t(texts.addNumber) + config.CALL_CENTER}
        link={{ content: t(texts.back), onPress: onBack }}
      />
    );
  }
  const valid = Math.max(0, validity - age);
  const rest = Math.max(0, pause - waited);
  const type = (digits: string) => {
    if (busy || digits === code) return;
    setCode(digits.length < 6 || keepsCode ? digits : '');
    if (digits.length < 6) return;
    Keyboard.dismiss();
    count();
    onCode(digits);
  };
  const resend = () => {
    setAskedAt(Date.now());
    setCode('');
    onResend();
  };
  return (
    <Screen ground="blue" header={<Header ofForm onLeftPress={onBack} stepBarEnabled={false} />} style={styles.page}>
      <AppText type="l30" role="heading" style={styles.white}>
        {evenLines(t(title))}
      </AppText>
      <AppText type="t16" style={styles.white}>
        {t(texts.enter)}
        {isAnswered && `\n${t(texts.sentTo)}`}
        {isAnswered && (
          <AppText type="b16" style={styles.white}>
            {number}
          </AppText>
        )}
      </AppText>
      {isAnswered && (
        <AppText type="t14" style={[styles.white, styles.facts]}>
          {t(expiresIn) + minutesAndSeconds(valid) + t(texts.minutes)}
          {`\n${t(texts.reference)}${reference}`}
        </AppText>
      )}
      <CodeField
        ref={field}
        label={t(texts.field)}
        value={code}
        onChange={type}
        error={wrong ? t(refusal) : undefined}
        onBlue
        wide
      />
      <View style={styles.resend}>
        <PrimaryButton
          content={t(texts.resend) + (rest > 0 ? ` (${rest}${t(texts.seconds)})` : '')}
          disabled={rest > 0}
          onPress={resend}
        />
      </View>
      <View style={styles.help}>
        <AppText type="t14" style={[styles.white, styles.question]}>
          {t(texts.cannotReceive)}
        </AppText>
        <WordsButton content={`${t(callWords)} ${config.CALL_CENTER}`} type="b16" color={tone.white} onPress={onHelp} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(24), paddingHorizontal: '8%' },
  facts: { marginTop: -size(8) },
  white: { color: tone.white },
  resend: { marginTop: size(8) },
  help: { marginTop: -size(8) },
  question: { textAlign: 'center' },
});
