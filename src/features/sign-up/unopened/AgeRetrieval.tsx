/*
 * Puts the greeting, the question and the age wheel on one page. The name comes from the store,
 * where an earlier page has to put it. The age does not pass through here: `AgePicker` dispatches
 * it by itself, so the check button has nothing to collect and simply moves on.
 */
import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { signUpTexts } from '@/shared/texts/signUp';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { AutoFitText } from '@/ui/AutoFitText';
import { CheckButton } from '@/ui/CheckButton';
import { BackArrowHeader } from '@/ui/LeaveButton';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';
import { AgePicker } from './AgePicker';

/** Greets the newcomer by name and asks for the age. */
export default function AgeRetrieval() {
  const t = useText();
  const name = useAppSelector(({ softOnboardingReducer }) => softOnboardingReducer.name);
  // Greeting and name are joined without a blank, so the greeting text must bring its own if the
  // language needs one. It is held to one line, as the name's length varies.
  return (
    <Screen
      ground="blue"
      footer={<CheckButton whiteButton onCheckPressed={() => go('SecureYourAccount')} style={styles.next} />}
    >
      <BackArrowHeader />
      <AutoFitText type="l30" role="heading" numberOfLines={1} textHeight={40} style={styles.greeting}>
        {`${t(signUpTexts[7])}${name}!`}
      </AutoFitText>
      <AppText type="l30" style={styles.question}>
        {t(signUpTexts[8])}
      </AppText>
      <AgePicker />
    </Screen>
  );
}

const styles = StyleSheet.create({
  greeting: { marginTop: size(24), color: tone.white },
  question: { marginBottom: size(24), color: tone.white },
  next: { alignSelf: 'flex-end' },
});
