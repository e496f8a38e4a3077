import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LanguageRiskAssessment } from '@/shared/texts/risk';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { serverScores } from '@/store/slices/riskQuiz';
import { AppText } from '../AppText';
import { BackButton } from '../LeaveButton';
import { Steps } from '../Steps';
import { heightPercentageToDP, size, tone } from '../theme';
import { QuizHeader } from './QuizHeader';

const texts = textTable({
  1: ['Select your acceptable risk level', 'เลือกความเสี่ยงที่คุณยอมรับได้'],
  2: ['Select your information', 'เลือกข้อมูล'],
  3: ['Confirm your information', 'ยืนยันข้อมูล'],
});

interface Props {
  riskStep?: 1 | 2 | 3;
  /** The level belongs to one of the customer's accounts, on the blue page. */
  account?: { title: string; number?: string | false };
  /** Takes the place of the usual way back. */
  onLeave?: () => void;
  /** Tells the customer's level, where the service scores the answers. */
  resultMode?: boolean;
}

/** The head of the pages about an investor's risk. */
export const SuitabilityHeader = ({ resultMode, ...rest }: Props) =>
  serverScores() && !rest.account ? (
    <QuizHeader resultMode={resultMode} onLeave={rest.onLeave} />
  ) : (
    <StepHeader {...rest} />
  );

function StepHeader({ riskStep, account, onLeave }: Omit<Props, 'resultMode'>) {
  const t = useText();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.block, !account && styles.blue]}>
      <View style={[styles.bar, { paddingTop: top }]}>
        <BackButton pop onPress={onLeave} />
      </View>
      {riskStep ? (
        <Steps step={riskStep} of={3} title={t(texts[riskStep])} width={100} />
      ) : (
        <View>
          <AppText type="b24" role="heading" style={styles.words}>
            {account?.title ?? t(LanguageRiskAssessment[0])}
          </AppText>
          <AppText type="t16" style={styles.words}>
            {/* Without a number its line keeps its room: the title stands still when another account shows. */}
            {account ? account.number || '\u00a0' : t(LanguageRiskAssessment[1])}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    justifyContent: 'space-between',
    minHeight: heightPercentageToDP(23.5),
    paddingHorizontal: '8%',
    paddingBottom: size(16),
  },
  blue: { backgroundColor: tone.blue },
  bar: { height: heightPercentageToDP(12.5) },
  words: { color: tone.white },
});
