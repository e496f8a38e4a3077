/*
 * Draws the feed card that shows how far the opening of an account has come, with one button for
 * the next step. A table holds a task for each situation: icon, words, button and what a press
 * does. `taskAt` picks a name from that table by the step and the progress in the store, and the
 * component looks it up and renders it; a refusal takes precedence over both. Every press runs
 * through one handler, which does the recording first and then awaits the task's own `press`.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { callCenter } from '@/platform/callCenter';
import { resumeApplication } from '@/services/account-opening/accountOpening';
import { fillInApplication, terms } from '@/services/account-opening/invitation';
import { recordScreen, recordTap, type Tap } from '@/services/activity';
import type { CustomerProgress } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { promptTexts } from '@/shared/texts/prompt';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isApplicantRefused, isBeingVerified, isByPassport } from '@/store/selectors';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { Icon, type IconName } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProgressStrip } from '@/ui/pictures/ProgressStrip';
import { radius, size, tone, widthPercentageToDP } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { countsTaps } from './records';
import {
  buttonWord as buttons,
  buttonWordForeigner as foreignButtons,
  ProgressWordForeigner as foreignWords,
  ProgressWord as words,
} from './texts';

const texts = {
  review: { english: 'Review application', thai: 'ดูข้อมูลใบสมัคร' },
  minutes: { english: 'mins', thai: 'นาที' },
};

/** What is happening now, and the one thing to do next. */
interface Task {
  /**
   * Stands in the title row, so it shows only in a task that has `words` too.
   */
  icon?: IconName;
  /** The identity is being verified there. */
  waits?: true;
  /**
   * Without them the card goes straight from the strip to the button, as it does for `start`.
   */
  words?: readonly [title: TextEntry, text: TextEntry];
  button: TextEntry;
  /**
   * A task without it, such as `review`, is pressed without any tap being recorded.
   */
  tap?: Pick<Tap, 'element' | 'location'>;
  /** Whose flow the button belongs to, where the reports take it for a page of its own. */
  flow?: string;
  /**
   * Gets the `type` that the card was given. Handlers that only navigate ignore it.
   */
  press: (type: string) => unknown;
}

/**
 * `verify` and `foreignForm` spread this, so all three share one `press` function. The button
 * compares against that very function to show the loading of `auth`; a task that wrapped it in
 * another function would lose the busy state.
 */
const start = {
  button: buttons[1],
  tap: { element: 'start kyc process', location: 'guide kyc start kyc' },
  press: (type: string) => resumeApplication(type, () => terms),
};
/**
 * Has no `tap`, because the two tasks that spread it report different locations. `as const` keeps
 * the icon name and the pair of words as narrow types; widened to a string and a plain array they
 * wouldn't pass as a `Task`.
 */
const fillIn = {
  icon: 'tick-ring',
  words: [words[5], words[6]],
  button: buttons[2],
  press: fillInApplication,
} as const;

/**
 * `satisfies` checks each entry against `Task` but keeps the exact keys, from which `taskAt` takes
 * its return type. A name returned there without an entry here doesn't compile.
 */
const tasks = {
  start,
  verify: { ...start, icon: 'user-tick', words: [words[3], words[4]] },
  bank: {
    icon: 'mobile',
    waits: true,
    words: [words[9], words[10]],
    button: buttons[3],
    tap: { element: 'ndid countdown', location: 'guide kyc ndid countdown' },
    flow: 'kyc flow',
    press: () => go('VerifyBank'),
  },
  counter: {
    icon: 'shop',
    waits: true,
    words: [words[9], words[11]],
    button: buttons[4],
    tap: { element: 'show seven eleven qr code', location: 'guide kyc eleven qr code' },
    flow: 'feed section',
    press: () => go('qr_code'),
  },
  fillIn: { ...fillIn, tap: { element: 'fill application', location: 'guide kyc ndid fill personal info' } },
  fillInAfterCounter: {
    ...fillIn,
    tap: { element: 'fill application', location: 'guide kyc seven eleven fill personal info' },
    flow: 'feed section',
  },
  review: {
    icon: 'paper',
    words: [words[7], words[8]],
    button: texts.review,
    press: () => go('Profile', { backScreen: 'Main2' }),
  },
  refused: {
    icon: 'headset',
    words: [promptTexts[27], promptTexts[28]],
    button: promptTexts[29],
    press: callCenter,
  },
  foreignForm: { ...start, icon: 'edit', words: [foreignWords[0], foreignWords[1]], button: foreignButtons[0] },
  foreignVisit: {
    icon: 'passport',
    words: [foreignWords[2], foreignWords[3]],
    button: foreignButtons[1],
    press: () => go('Regulations_for_Foreigners'),
  },
} satisfies Record<string, Task>;

/** What comes next at a step. A foreigner fills in the form first, and is seen in person afterwards. */
export function taskAt(
  step: number,
  progress: CustomerProgress,
  waitsForBank: boolean,
): keyof typeof tasks | undefined {
  // The order of the checks matters: the passport comes before the step, so a foreigner at step 5
  // gets `foreignForm` or `foreignVisit`, never `review`.
  const { channel, isKycCompleted } = progress;
  if (isByPassport(progress)) return isKycCompleted ? 'foreignVisit' : 'foreignForm';
  if (step === 5) return 'review';
  // Step 3 shows the code for the counter. Any other step that gets this far, 4 for example, goes
  // on to the form.
  if (channel === 'counter_service') return step === 3 ? 'counter' : 'fillInAfterCounter';
  // Both spellings of the channel are treated alike.
  const byBank = channel === 'NDID' || channel === 'ndid';
  // With a bank the task is `bank` while its answer is awaited and `verify` otherwise, whose
  // button starts the process again. Any other channel at step 3, null and the empty string
  // included, gives `start`.
  if (step === 3) return byBank ? (waitsForBank ? 'bank' : 'verify') : 'start';
  // Null and the empty string differ from here on: at step 4 null leads to `start`, an empty
  // string to `fillIn`. A channel that is none of those known here yields undefined, and the card
  // then has neither words nor button.
  if (channel === null) return 'start';
  return byBank || channel === '' ? 'fillIn' : undefined;
}

interface Props {
  stepNumber: number;
  /** Whole minutes that are left for a bank's answer. */
  timeRemaining: number;
  /** What the home was opened with, handed on to the application. */
  type: string;
}

/** The English words are longer. */
const Countdown = ({ words }: { words: string }) => (
  <AppText type={useLanguage() === 'thai' ? 'b16' : 'b14'} style={styles.countdown}>
    {words}
  </AppText>
);

/** How far the opening of the account has come, and the next step. */
export function AccountOpeningProgressGuide({ stepNumber, timeRemaining, type }: Props) {
  const t = useText();
  const { progress, referenceCode } = useAppSelector(({ onboardingReducer }) => onboardingReducer);
  // Makes the button busy only for tasks that share the `press` of `start`; the others wait for
  // their own work alone.
  const isBusy = useAppSelector(({ auth }) => auth.loading);
  const isRefused = useAppSelector(isApplicantRefused);
  // Both conditions are needed: with 0 minutes left this is false even if the store still says
  // that the identity is being verified, and step 3 by bank turns from `bank` into `verify`.
  const waitsForBank = useAppSelector(isBeingVerified) && timeRemaining > 0;
  const pressed = useWork(async ({ tap, flow, press }: Task) => {
    // What counts as a page of its own is recorded with the analytics only.
    const isCounted = !flow || countsTaps();
    // A task with a `flow` uses it as the section and is recorded only if `countsTaps` agrees. One
    // without is always recorded, under 'feed section'.
    if (tap && isCounted) recordTap({ section: flow ?? 'feed section', screen: 'feed', ...tap });
    if (flow && isCounted) recordScreen(flow, 'feed');
    await press(type);
  });
  // Stands below the hooks, which have to run in the same order on every render. A refused
  // applicant sees the card at any step; for others it disappears on approval and doesn't show
  // before step 2.
  if (!isRefused && (progress.isApproved || stepNumber <= 1)) return null;
  const name = isRefused ? 'refused' : taskAt(stepNumber, progress, waitsForBank);
  const task: Task | undefined = name && tasks[name];
  // Also sets the strip: a foreigner whose part is completed stands at 2, everyone else at the
  // step less two, so step 3 passes 1 and step 5 passes 3.
  const isForeign = isByPassport(progress);
  const reference = name === 'bank' && referenceCode ? ` (Ref.${referenceCode})` : '';
  // Serves as both the visible words and the label of the button, so the two can't differ. In
  // English 42 minutes end in "42 mins".
  const countdown = `${t(buttons[3])} ${timeRemaining} ${t(texts.minutes)}`;
  return (
    <View role="region" aria-label={t(words[0])} style={styles.card}>
      <AppText role="heading" type="l24">
        {t(words[0])}
      </AppText>
      {!isRefused && (
        <View style={styles.strip}>
          <ProgressStrip done={isForeign && progress.isKycCompleted ? 2 : stepNumber - 2} foreigner={isForeign} />
        </View>
      )}
      {task?.words && (
        <>
          <View style={[styles.title, isRefused && styles.withoutStrip]}>
            {task.icon && <Icon name={task.icon} size={size(24)} />}
            {task.waits && <Icon name="clock" size={size(24)} color={tone.risk} />}
            <AppText role="heading" aria-level={3} type="b16" style={styles.words}>
              {evenLines(t(task.words[0]))}
            </AppText>
          </View>
          <AppText type="t14" style={styles.text}>
            {evenLines(t(task.words[1]) + reference)}
          </AppText>
        </>
      )}
      {task && (
        <PrimaryButton
          content={name === 'bank' ? <Countdown words={countdown} /> : t(task.button)}
          label={name === 'bank' ? countdown : undefined}
          busy={pressed.waits || (isBusy && task.press === start.press)}
          onPress={() => pressed.start(task)}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: widthPercentageToDP(87),
    paddingVertical: size(24),
    paddingHorizontal: widthPercentageToDP(4.5),
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  strip: { paddingTop: size(16), paddingBottom: size(24) },
  title: { flexDirection: 'row', alignItems: 'center', marginLeft: size(-3) },
  withoutStrip: { marginTop: size(24) },
  words: { flex: 1, marginLeft: size(8) },
  text: { marginTop: size(8), color: tone.grey },
  countdown: { textAlign: 'center', color: tone.white },
  button: { marginTop: size(24) },
});
