/*
 * Shows the result held in `reducerRiskQuiz`: picture, description, a personal sentence if there
 * is one, and the explanation of the calculation. From here the customer starts the questions
 * again or accepts the level through `acceptLevel`. Two flags of the same state show that work is
 * going on: `isSubmitRisk` swaps the whole page for the processing page, and `requestingResult`
 * drives the loader. The route only brings the earlier answers for the new run and the `screen`
 * that accepting needs.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import { RiskResults } from '@/shared/texts/risk';
import { useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import type { QuizAnswers } from '@/store/slices/riskQuiz';
import { AppText } from '@/ui/AppText';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Icon } from '@/ui/Icon';
import { NextButton } from '@/ui/NextButton';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { Picture } from '@/ui/pictures/Picture';
import { DataRisk } from '@/ui/suitability/riskResultData';
import { SuitabilityHeader } from '@/ui/suitability/SuitabilityHeader';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { acceptLevel } from './accepting';
import { RiskProfileCalculationContent } from './RiskProfileCalculationContent';

/**
 * Both are read through `params?.`, so the page also opens without them; a new run then starts
 * without earlier answers.
 */
interface Params {
  oldQuestionsAndAnswersObj: QuizAnswers;
  screen: string;
}

/** Starts the questionnaire again with its answers. Nothing of the first run stays below it. */
function RedoQuizButton({ oldQuestionsAndAnswersObj }: Pick<Partial<Params>, 'oldQuestionsAndAnswersObj'>) {
  const t = useText();
  // Route names are plain strings in this type, so the compiler doesn't notice when 'Questions'
  // below no longer matches a page.
  const navigation = useNavigation<StackNavigationProp<Record<string, object | undefined>>>();
  const redo = () => {
    const params = { currentQuestion: 1, oldQuestionsAndAnswersObj };
    navigation.reset({ index: 0, routes: [{ name: 'Questions', params }] });
  };
  return (
    <TapArea onPress={redo} style={styles.redo}>
      <Icon name="refresh" size={size(32)} color={tone.blue} />
      <AppText type="b16">{t(RiskResults[6])}</AppText>
    </TapArea>
  );
}

/** The level that the service found, and how it came to it. */
export default function ScoredResult({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const { bottom } = useSafeAreaInsets();
  const name = useAppSelector(getName);
  const quiz = useAppSelector((state) => state.reducerRiskQuiz);
  useEffect(() => recordScreen('suitability flow', 'risk result'), []);
  // Hooks must not come after this return, since it is taken on some renders and not on others.
  if (quiz.isSubmitRisk) return <ProcessingPage />;

  // A `result` of 1 picks the first entry. A `result` of 0 gives the index -1 and so undefined:
  // the description falls back to `RiskResults[0]` and the button for going on is left out, so
  // nothing can be accepted. `result` only chooses what is shown; the value accepted is
  // `resultLevel`.
  const found = DataRisk[quiz.result - 1];
  const { InvestorRiskDescEN: english, InvestorRiskDescTH: thai } = quiz;
  // The sentence follows the customer's name and a comma, so its first English letter is made
  // small: "You can" becomes "you can". Thai has no capitals and stays as it is. An empty text
  // passes through as empty, and the sentence is shown only when both languages have one.
  const personal = t({ english: english.charAt(0).toLowerCase() + english.slice(1), thai });
  return (
    <View style={Styles.container}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <SuitabilityHeader resultMode />
        <View style={[Styles.mainContainer, { paddingBottom: bottom + size(24) }]}>
          <View style={styles.level}>
            <Picture of={found?.image} width={size(44)} />
            <AppText type="t16">{t(found?.description ?? RiskResults[0])}</AppText>
            {english !== '' && thai !== '' && <AppText type="t16">{`${name}, ${personal}`}</AppText>}
          </View>
          <View style={styles.line} />
          <RiskProfileCalculationContent />
          <TapArea role="link" onPress={() => go('RiskProfileCalculationInfo')} style={styles.more}>
            <AppText type="b16" style={styles.link}>
              {t(RiskResults[7])}
            </AppText>
            <Icon name="right" size={size(24)} color={tone.blue} />
          </TapArea>
          <View style={styles.row}>
            <RedoQuizButton oldQuestionsAndAnswersObj={params?.oldQuestionsAndAnswersObj} />
            {found && <NextButton onCheckPressed={() => acceptLevel(quiz.resultLevel, params?.screen)} />}
          </View>
        </View>
      </ScrollView>
      <FullScreenLoader isLoading={quiz.requestingResult} />
    </View>
  );
}

const styles = StyleSheet.create({
  level: { gap: size(16) },
  line: { height: 1, backgroundColor: tone.line },
  more: { flexDirection: 'row', alignItems: 'center', minHeight: size(48) },
  link: { color: tone.blue },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  redo: { flexDirection: 'row', alignItems: 'center', gap: size(12), minHeight: size(48) },
});
