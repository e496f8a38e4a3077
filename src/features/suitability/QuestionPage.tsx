/*
 * Shows a set of questions on one page and passes all answers to onConfirm. The page holds the
 * answers of all questions in one flat list; each item receives its own part as a text and changes
 * the list through the setter. The first question without an answer is worked out at each render
 * and given to the button together with its place on the page. The button is drawn once the full
 * list is, so that this place can exist by then.
 */
import {
  type ComponentRef,
  type Dispatch,
  memo,
  type RefObject,
  type SetStateAction,
  useDeferredValue,
  useEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { recordScreen, tapEvent } from '@/services/activity';
import { useText } from '@/store/hooks';
import type { SuitabilityAnswer } from '@/store/slices/riskQuiz';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { Icon } from '@/ui/Icon';
import { ScenarioChart } from '@/ui/pictures/ScenarioChart';
import { GuidanceNote, QuestionCard } from '@/ui/suitability/QuestionCard';
import { Styles } from '@/ui/suitability/suitabilityStyles';
import { radius, size, tone } from '@/ui/theme';
import { type SuitabilityQuestion, turn } from './questions';
import { SuitabilityPage } from './SuitabilityPage';

const texts = {
  adjust: {
    english: 'You can adjust your acceptable risk level below',
    thai: 'สามารถแก้ไขข้อมูล\nเพื่อปรับระดับความเสี่ยงที่คุณยอมรับได้',
  },
  confirm: { english: 'Confirm', thai: 'ยืนยัน' },
  missing: { english: 'Please answer question', thai: 'กรุณาตอบคำถามข้อ' },
};

const known = { section: 'suitability flow', screen: 'risk questionnaire' };

/** The reports leave out the tenth question, and so number the two behind it one lower. */
function recordAnswer({ answerId, questionId }: SuitabilityAnswer) {
  // Question ids count from 0, so 9 is the tenth question.
  if (questionId === 9) return;
  // Id 8 is reported as question 9 and id 10 as question 10, which closes the gap. The second
  // number is how many choices a question has, and it brings the answerId back to a position
  // within its question: with 4 choices, answerId 6 gives (5 % 4) + 1, so 'answer2'.
  const [number, choices] = questionId > 9 ? [questionId, 2] : [questionId + 1, 4];
  const element = `answer${((answerId - 1) % choices) + 1}`;
  tapEvent('tap_input', { ...known, element, location: `question ${number}`, type: 'radio' });
}

type Place = RefObject<ComponentRef<typeof View> | null>;

interface QuestionProps {
  question: SuitabilityQuestion;
  /** The ids of the chosen answers in one text: a question is drawn anew only when its own answer changes. */
  chosen: string;
  /**
   * Decides about the record of a tap alone; the answer is taken over either way.
   */
  reported: boolean;
  /** Given to the first question without an answer. */
  place?: Place;
  setAnswers: Dispatch<SetStateAction<SuitabilityAnswer[]>>;
}

/**
 * memo compares the props by identity, which works because chosen is a text, setAnswers is stable
 * and place goes to one question at a time. An array or an inline function as a prop would redraw
 * all questions at each tap.
 */
const RiskQuestionItem = memo(({ question, chosen, reported, place, setAnswers }: QuestionProps) => {
  const t = useText();
  const { questionId, title, notification, questionType } = question;
  // An empty text splits into a list with one empty text, which matches no answerId, so nothing
  // appears chosen.
  const ids = chosen.split(' ');
  // Keeps whether the question had no answer when it was first drawn. Such a question passes
  // mustAnswer as true and, once answered, false. One that came with an answer passes undefined,
  // until its last answer is removed.
  const [wasAsked] = useState(!chosen);
  return (
    <View ref={place}>
      {questionId === 10 && <GuidanceNote />}
      <QuestionCard
        title={t(title)}
        mustAnswer={wasAsked || !chosen ? !chosen : undefined}
        info={notification && t(notification)}
        several={questionType === 'checkbox'}
        options={question.answer.map((answer) => ({ answer, title: t(answer.choice) }))}
        isChosen={({ answer }) => ids.includes(String(answer.answerId))}
        onPress={({ answer }) => {
          if (reported) recordAnswer(answer);
          // The updater works on the latest list, so this item needs no answers prop and two quick
          // taps both count.
          setAnswers((given) => turn(question, answer, given));
        }}
      >
        {questionId === 6 && (
          <View style={styles.chart}>
            <ScenarioChart />
          </View>
        )}
      </QuestionCard>
    </View>
  );
});

interface Props {
  /** None in the assessment of the provident fund, whose answers are not reported. */
  riskStep?: 2 | 3;
  /**
   * The button shows when the drawn list is this very array, so callers should pass a constant
   * one. A new array at each render of the parent would make the button disappear until the
   * deferred list has caught up.
   */
  questions: readonly SuitabilityQuestion[];
  /** The answers it begins with. */
  answered: () => SuitabilityAnswer[];
  onConfirm: (answers: readonly SuitabilityAnswer[]) => void;
}

/** Questions one below the other. It leads on once each of them has an answer. */
export function QuestionPage({ riskStep, questions, answered, onConfirm }: Props) {
  const t = useText();
  // The function is passed, not called, so React runs it for the first render and later changes to
  // the prop have no effect on the answers.
  const [answers, setAnswers] = useState(answered);
  // What is in sight comes first, the rest a moment later.
  const drawn = useDeferredValue(questions, questions.slice(0, 2));
  useEffect(() => {
    if (riskStep) recordScreen(known.section, known.screen);
  }, [riskStep]);
  // Gives '5 7' for two chosen answers and an empty text for none; the search for a missing answer
  // relies on the latter being falsy.
  const chosenOf = ({ questionId }: SuitabilityQuestion) =>
    answers
      .filter((answer) => answer.questionId === questionId)
      .map(({ answerId }) => answerId)
      .join(' ');
  // One ref for the whole page. It moves on to the next open question as soon as the current one
  // is answered.
  const place: Place = useRef(null);
  // Searches the full list and not just the drawn part, in the order of the page.
  const missing = questions.find((question) => !chosenOf(question));
  const confirm = () => {
    if (riskStep) tapEvent('tap_button', { ...known, element: 'confirm' });
    onConfirm(answers);
  };
  return (
    <SuitabilityPage riskStep={riskStep}>
      {riskStep === 3 && (
        <View style={styles.adjust}>
          <Icon name="warning" size={size(24)} color={tone.loss} />
          <AppText type="t14" style={styles.adjustWords}>
            {t(texts.adjust)}
          </AppText>
        </View>
      )}
      {drawn.map((question) => (
        <RiskQuestionItem
          key={question.questionId}
          question={question}
          chosen={chosenOf(question)}
          reported={riskStep === 3 || (riskStep === 2 && question.questionId !== 10)}
          place={question === missing ? place : undefined}
          setAnswers={setAnswers}
        />
      ))}
      {drawn === questions && (
        <AwaitingButton
          content={t(texts.confirm)}
          missing={missing && { words: `${t(texts.missing)} ${missing.questionId + 1}`, place }}
          onPress={confirm}
          style={Styles.button}
        />
      )}
    </SuitabilityPage>
  );
}

const styles = StyleSheet.create({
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
});
