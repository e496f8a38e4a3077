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
  account: ['Account risk level', 'ระดับความเสี่ยงของบัญชี'],
  unitholder: ['Unitholder Number: ', 'เลขที่ผู้ถือหน่วยลงทุน : '],
});

interface Props {
  riskStep?: 1 | 2 | 3;
  /** "VerifyExistUser_cc": the level belongs to one account of a converted customer, on the blue page. */
  data_params?: string;
  /** The number of that account. */
  uh?: string;
  /** Tells the customer's level, where the service scores the answers. */
  resultMode?: boolean;
}

/** The head of the pages about an investor's risk. */
export const SuitabilityHeader = ({ resultMode, ...rest }: Props) =>
  serverScores() ? <QuizHeader resultMode={resultMode} /> : <StepHeader {...rest} />;

function StepHeader({ riskStep, data_params, uh }: Omit<Props, 'resultMode'>) {
  const t = useText();
  const { top } = useSafeAreaInsets();
  const ofAccount = data_params === 'VerifyExistUser_cc';
  return (
    <View style={[styles.block, !ofAccount && styles.blue]}>
      <View style={[styles.bar, { paddingTop: top }]}>
        <BackButton pop />
      </View>
      {riskStep && !ofAccount ? (
        <Steps step={riskStep} of={3} title={t(texts[riskStep])} width={100} />
      ) : (
        <View>
          <AppText type="b24" role="heading" style={styles.words}>
            {t(ofAccount ? texts.account : LanguageRiskAssessment[0])}
          </AppText>
          <AppText type="t16" style={styles.words}>
            {uh ? t(texts.unitholder) + uh : t(LanguageRiskAssessment[1])}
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
