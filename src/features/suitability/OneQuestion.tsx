/*
 * Asks one question, saves its answer in the store and either pushes the page of the next question
 * or, after the last, requests the result. The pages share their answers through the store: each
 * reads what has been saved when it mounts and again when it saves. A single-choice question leads
 * on with the tap itself, while the one with several answers waits for its check button. Focus
 * decides which page may act.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import { numOfRiskQuestions } from '@/shared/appConstants';
import { dayFromIso, wholeYears } from '@/shared/dates';
import { riskQuestions } from '@/shared/texts/riskQuestions';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { type QuizAnswers, requestResult, resetResult, saveCurrentAnswers } from '@/store/slices/riskQuiz';
import { type Answer, AnswerCard } from '@/ui/AnswerOptions';
import { AppText } from '@/ui/AppText';
import { CheckButton } from '@/ui/CheckButton';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { size } from '@/ui/theme';
import { createPostBody, storedAnswers } from './quizAnswers';
import { SuitabilityPage } from './SuitabilityPage';

/**
 * A list for single-choice questions as well, so both kinds are stored and compared in the same
 * way.
 */
type Chosen = QuizAnswers[number]['answer'];

/** Here every answer that applies may be chosen. */
const experience = 3;

/** The customer's age by their birth date. Who has none gave their age when signing up, but not on the web platform. */
function ageOf() {
  // Reads the store at the moment of the call, without subscribing a component to it.
  const { profileReducer, auth, softOnboardingReducer } = store.getState();
  // The first details that exist are used as a whole. If personalDetailsFernlink is there but has
  // no birthDate, the one in personalDetails is not looked up.
  const { birthDate } = profileReducer.personalDetailsFernlink ?? profileReducer.personalDetails ?? {};
  if (birthDate) return wholeYears(dayFromIso(birthDate));
  return auth.fromFernlink ? undefined : softOnboardingReducer.age;
}

/** The answers so far: of this run, of the web platform, or of the run that is done again. */
function answersSoFar(earlier: QuizAnswers = {}) {
  const { currentAnswers, riskAnswers_Fernlink, riskIsExpired_Fernlink } = store.getState().reducerRiskQuiz;
  // One saved answer is enough for this run to win entirely; the sources are not merged. Stored
  // answers come next, unless they have expired, and the earlier run is the last resort.
  if (Object.keys(currentAnswers).length > 0) return currentAnswers;
  return riskAnswers_Fernlink.length > 0 && !riskIsExpired_Fernlink ? storedAnswers(riskAnswers_Fernlink) : earlier;
}

interface Params {
  /**
   * Counts from 1 and serves as the key into both riskQuestions and the answers.
   */
  currentQuestion: number;
  /**
   * Handed on unchanged from page to page; answers given on the way are in the store, not in here.
   */
  oldQuestionsAndAnswersObj: QuizAnswers;
}

/** One question of the assessment that the service scores. The next one comes as a page of its own. */
export default function OneQuestion({ route: { params } }: PageProps<Params>) {
  const { currentQuestion: index = 1, oldQuestionsAndAnswersObj: earlier } = params ?? {};
  const t = useText();
  const dispatch = useAppDispatch();
  // Pages that were pushed over may still be mounted, so the error effect and the taps both ask
  // whether this one is in front.
  const shows = useIsFocused();
  const { errorMessage, requestingResult } = useAppSelector((state) => state.reducerRiskQuiz);
  // The function runs at the first render only, so the choice starts from what was saved and is
  // then kept by this page.
  const [chosen, setChosen] = useState<Chosen>(() => answersSoFar(earlier)[index]?.answer ?? []);
  useEffect(() => recordScreen('suitability flow', 'select risk level'), []);
  useEffect(() => {
    // Without the focus test, each mounted question page would react to the same error and push
    // its own error page.
    if (!errorMessage || !shows) return;
    dispatch(resetResult());
    push('ErrorMessageBack', { backScreen: 'Main2' });
  }, [errorMessage, shows, dispatch]);

  const asked = riskQuestions[index];
  // This return has to stay below the hooks, since React expects the same hooks in the same order
  // at every render.
  if (!asked) return null;
  const severalAnswers = index === experience;
  const goOn = (answer: Chosen) => {
    // Reads the saved answers afresh and replaces the one under this index, so answering again
    // after going back leaves no duplicate and keeps the others.
    const answers = { ...answersSoFar(earlier), [index]: { question: t(asked.question), answer } };
    // Must come before the push, because the next page takes its starting choice from the store as
    // it mounts.
    dispatch(saveCurrentAnswers(answers));
    if (index < numOfRiskQuestions) {
      push('Questions', { currentQuestion: index + 1, oldQuestionsAndAnswersObj: earlier });
    } else dispatch(requestResult(createPostBody(answers, ageOf()), answers));
  };
  const tap = ({ text, score }: Answer) => {
    // A second tap, while the next page or the result is on its way, would answer once more.
    if (!shows || requestingResult) return;
    const answer = { text, score: String(score) };
    // With several answers, others is the choice without the tapped one. If 1 and 3 are chosen, a
    // tap on 3 leaves one, fewer than before, so it is removed; a tap on 2 leaves both, so it is
    // added. With a single answer, others is empty and the tapped one replaces the choice.
    const others = severalAnswers ? chosen.filter((one) => one.score !== answer.score) : [];
    const next = severalAnswers && others.length < chosen.length ? others : [...others, answer];
    setChosen(next);
    // Passes next directly, as chosen still holds the old value until the next render.
    if (!severalAnswers) goOn(next);
  };
  return (
    <>
      <SuitabilityPage>
        <View style={styles.answers}>
          <AppText type="b12">{`Q${index} / ${numOfRiskQuestions}`}</AppText>
          {asked.notification && <AppText type="t14">{t(asked.notification)}</AppText>}
          <AppText type="b18" role="heading">
            {t(asked.question)}
          </AppText>
        </View>
        <View role={severalAnswers ? 'group' : 'radiogroup'} aria-label={t(asked.question)} style={styles.answers}>
          {asked.answers.map((entry, place) => {
            // The score is the position counted from 1, so the third answer has the letter c and
            // the score '3'. Reordering the answers of a question would change what saved scores
            // refer to.
            const score = String(place + 1);
            return (
              <AnswerCard
                key={score}
                letter={'abcd'.charAt(place)}
                answer={{ text: t(entry), score }}
                several={severalAnswers}
                selected={chosen.some((one) => one.score === score)}
                onPress={() => tap({ text: t(entry), score })}
              />
            );
          })}
        </View>
        {severalAnswers && (
          <CheckButton isCheckDisabled={chosen.length === 0} onCheckPressed={() => goOn(chosen)} style={styles.next} />
        )}
      </SuitabilityPage>
      <FullScreenLoader isLoading={requestingResult} />
    </>
  );
}

const styles = StyleSheet.create({
  answers: { gap: size(8) },
  next: { alignSelf: 'flex-end' },
});
