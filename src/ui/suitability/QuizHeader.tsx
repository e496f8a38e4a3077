/*
 * Draws the top of the quiz in two forms: an introduction while questions are asked, and the
 * investor's level once `resultMode` is set. It takes the result from the `reducerRiskQuiz` state
 * and the place in the quiz from the route, so the result must be in the store before `resultMode`
 * is used.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LanguageRiskAssessment } from '@/shared/texts/risk';
import { riskLevelTexts } from '@/shared/texts/topPanel';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { AutoFitText } from '../AutoFitText';
import { SettingsButton } from '../home/TopPanelButtons';
import { BackButton } from '../LeaveButton';
import { HeaderPicture } from '../pictures/HeaderPicture';
import { heightPercentageToDP, size, tone } from '../theme';

/**
 * Read from whichever route shows the header. The cast below checks nothing, so these names must
 * match what the screens pass.
 */
interface Params {
  currentQuestion?: number;
  oldQuestionsAndAnswersObj?: object;
}

/** The head of the assessment that asks one question at a time. */
export function QuizHeader({ resultMode, onLeave }: { resultMode?: boolean; onLeave?: () => void }) {
  const t = useText();
  const { top } = useSafeAreaInsets();
  // A route opened without params gives undefined, hence the empty object.
  const { currentQuestion, oldQuestionsAndAnswersObj } = (useRoute().params ?? {}) as Params;
  const quiz = useAppSelector((state) => state.reducerRiskQuiz);
  // Only used in `resultMode`.
  const short = t({ english: quiz.InvestorRiskShortDescEN, thai: quiz.InvestorRiskShortDescTH });
  // True on question 1 when earlier answers were passed along, even as an empty object. The way
  // back is then left out; on question 2 it returns.
  const beganAnew = currentQuestion === 1 && oldQuestionsAndAnswersObj;
  // The view around the back button is drawn even when empty, so that `space-between` keeps the
  // settings button on the right.
  return (
    <View style={styles.block}>
      <HeaderPicture paper={resultMode ? 'deep' : 'blue'} />
      <View style={[styles.bar, { paddingTop: top }]}>
        <View>{!resultMode && !beganAnew && <BackButton pop onPress={onLeave} />}</View>
        <SettingsButton white />
      </View>
      {resultMode ? (
        <View>
          <AppText type="b24" role="heading" style={styles.words}>{`${t(riskLevelTexts[7])}:`}</AppText>
          <AutoFitText type="l30" textHeight={35} numberOfLines={1} style={styles.words}>
            {`${short} (${t(riskLevelTexts[8])} ${quiz.resultLevel})`}
          </AutoFitText>
        </View>
      ) : (
        <View>
          <AppText type="b16" role="heading" style={styles.words}>
            {t(LanguageRiskAssessment[0])}
          </AppText>
          <AppText type="t16" style={styles.words}>
            {t(LanguageRiskAssessment[1])}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The inset at the top is padding within the bar's fixed height, so it does not make the bar
 * taller.
 */
const styles = StyleSheet.create({
  block: {
    justifyContent: 'space-between',
    minHeight: heightPercentageToDP(23.5),
    paddingHorizontal: '8%',
    paddingBottom: size(16),
    overflow: 'hidden',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: heightPercentageToDP(12.5),
  },
  words: { color: tone.white },
});
