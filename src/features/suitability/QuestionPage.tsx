import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { recordScreen, tapEvent } from '@/services/activity';
import { useText } from '@/store/hooks';
import type { SuitabilityAnswer } from '@/store/slices/riskQuiz';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ScenarioChart } from '@/ui/pictures/ScenarioChart';
import { GuidanceNote, QuestionCard } from '@/ui/suitability/QuestionCard';
import { SuitabilityHeader } from '@/ui/suitability/SuitabilityHeader';
import { radius, size, tone, widthPercentageToDP } from '@/ui/theme';
import { ownQuestions, type SuitabilityQuestion, turn } from './questions';

const texts = {
  adjust: {
    english: 'You can adjust your acceptable risk level below',
    thai: 'สามารถแก้ไขข้อมูล\nเพื่อปรับระดับความเสี่ยงที่คุณยอมรับได้',
  },
  confirm: { english: 'Confirm', thai: 'ยืนยัน' },
};

const known = { section: 'suitability flow', screen: 'risk questionnaire' };

/** The reports number the questions behind the ninth as if that one weren't there. */
function recordAnswer({ answerId, questionId }: SuitabilityAnswer, among: (questionId: number) => boolean) {
  if (questionId === 9 || !among(questionId)) return;
  const number = questionId > 9 ? questionId : questionId + 1;
  const choice = questionId > 9 ? (answerId - 1) % 2 : (answerId - 1) % 4;
  tapEvent('tap_input', {
    ...known,
    element: `answer${choice + 1}`,
    location: `question ${number}`,
    type: 'radio',
  });
}

interface Props {
  riskStep: 2 | 3;
  questions: readonly SuitabilityQuestion[];
  /** The answers it begins with. */
  answered: () => SuitabilityAnswer[];
  /** Whether the reports count the answers to a question here. */
  isReported: (questionId: number) => boolean;
  onConfirm: (answers: readonly SuitabilityAnswer[]) => void;
}

/** Questions one below the other. It leads on once each of them has an answer. */
export function QuestionPage({ riskStep, questions, answered, isReported, onConfirm }: Props) {
  const t = useText();
  const { bottom } = useSafeAreaInsets();
  const [answers, setAnswers] = useState(answered);
  useEffect(() => recordScreen(known.section, known.screen), []);
  const isAnswered = ({ questionId }: SuitabilityQuestion) =>
    answers.some((answer) => answer.questionId === questionId);
  const confirm = () => {
    tapEvent('tap_button', { ...known, element: 'confirm' });
    onConfirm(answers);
  };
  return (
    <View style={styles.page}>
      <SuitabilityHeader riskStep={riskStep} />
      <FlatList
        data={questions}
        extraData={answers}
        keyExtractor={({ questionId }) => String(questionId)}
        showsVerticalScrollIndicator={false}
        initialNumToRender={3}
        contentContainerStyle={[styles.list, { paddingBottom: Math.max(bottom, size(24)) + size(8) }]}
        ListHeaderComponent={
          riskStep === 3 ? (
            <View style={styles.adjust}>
              <Icon name="warning" size={size(24)} color={tone.loss} />
              <AppText type="t14" style={styles.adjustWords}>
                {t(texts.adjust)}
              </AppText>
            </View>
          ) : undefined
        }
        renderItem={({ item: question }) => (
          <View>
            {question.questionId === 10 && <GuidanceNote />}
            <QuestionCard
              title={t(question.title)}
              mustAnswer={ownQuestions.includes(question.questionId) || !isAnswered(question)}
              info={question.notification && t(question.notification)}
              several={question.questionType !== 'radio'}
              options={question.answer.map((answer) => ({ answer, title: t(answer.choice) }))}
              isChosen={({ answer }) => answers.some(({ answerId }) => answerId === answer.answerId)}
              onPress={({ answer }) => {
                recordAnswer(answer, isReported);
                setAnswers((given) => turn(question, answer, given));
              }}
            >
              {question.questionId === 6 && (
                <View style={styles.chart}>
                  <ScenarioChart />
                </View>
              )}
            </QuestionCard>
          </View>
        )}
        ListFooterComponent={
          <PrimaryButton
            content={t(texts.confirm)}
            disabled={!questions.every(isAnswered)}
            onPress={confirm}
            style={styles.confirm}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  list: { gap: size(24), paddingHorizontal: size(24), paddingTop: size(24) },
  adjust: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    padding: size(16),
    borderWidth: 1,
    borderColor: tone.loss,
    borderRadius: radius.card,
  },
  adjustWords: { flex: 1, color: tone.loss },
  chart: { alignItems: 'center' },
  confirm: { alignSelf: 'center', width: widthPercentageToDP(60) },
});
