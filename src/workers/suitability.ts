/*
 * Turns the answers of the risk quiz into the records that the service understands, and later
 * saves them along with the level that the customer accepted. The two workers meet in the store:
 * the first leaves the records in the quiz slice, and the second reads them from there, so a
 * result has to be requested before a level can be saved. Depending on the shape of the answers,
 * they are either converted on the phone or scored by the service. A failed save ends in an alert
 * and leaves the customer on the page; a successful one marks the assessment as completed and
 * leads on.
 */
import { go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { activityLog } from '@/services/activity';
import { post, reasonOf, put as send } from '@/services/http';
import { outcomeOf } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { riskPaths } from '@/services/paths/riskPaths';
import { keepRiskLevel } from '@/services/riskLevel';
import type { Id, RiskAnswer, RiskAnswerRecord, RiskScore } from '@/services/types';
import { type TextEntry, text } from '@/shared/language';
import { ageAnswer } from '@/shared/riskLevelMapping';
import { notSaved, notSavedFernlink } from '@/shared/texts/risk';
import { bringsFunds } from '@/store/selectors';
import { refreshRemoteCart } from '@/store/slices/dashboard';
import { completedRiskAssessment, showAlert, storeActivityLog } from '@/store/slices/global';
import { receiveUserRiskProgress } from '@/store/slices/onboarding';
import * as quiz from '@/store/slices/riskQuiz';
import { call, put, select } from './effects';

const record = (QuestionId: number, AnswerId: Id): RiskAnswerRecord => ({
  ModifiedBy: 'DORU',
  QuestionId,
  RiskAnswer: [{ AnswerFlag: 'Y', AnswerId }],
});

/** The questions for derivatives and for foreign currencies are answered with yes or no; they give no points. */
const derivatives = 10;
const currencies = 11;

/** Prepares the answers for saving. The service numbers the questions from 1, and the first is the age. */
function* prepareAnswers(answers: quiz.SuitabilityAnswer[], score: number, age?: number) {
  const isYes = ({ choice }: quiz.SuitabilityAnswer) => choice.english === 'Yes';
  const records = answers.map((answer) => {
    const { questionId } = answer;
    const yesOrNo = questionId === derivatives || questionId === currencies;
    // The shift by one makes room for the age: question 1 goes out as 2, derivatives as 11 and
    // currencies as 12. For yes or no the answer's id is 2 or 1; for the other questions the score
    // itself serves as the id.
    return record(questionId + 1, yesOrNo ? (isYes(answer) ? 2 : 1) : answer.score);
  });
  // Without an answer to the question on currencies this is false, and N is stored.
  const accepts = answers.some((answer) => answer.questionId === currencies && isYes(answer));
  yield* put(quiz.saveAnswers([record(1, ageAnswer(age)), ...records], score, accepts ? 'Y' : 'N'));
}

/** Lets the service score the answers, and shows what it says. */
function* scoreAnswers(data: RiskAnswerRecord[], answers: quiz.QuizAnswers) {
  // Taken before the request, because the customer may leave the page while the service is
  // reckoning. The result is stored even then; only the page stays closed.
  const isHere = noteHere();
  const answer = yield* call(post<{ data: RiskScore }>, riskPaths.calculateRiskScore, {
    params: { riskquestionnaire: data },
  });
  const { data: result } = answer;
  // Without a score the records aren't stored either, so the earlier ones stay as they were.
  if (!result) return yield* put(quiz.failedResult(reasonOf(answer)));
  if (isHere()) go('Result', { oldQuestionsAndAnswersObj: answers });
  yield* put(quiz.receiveResult(result));
  // The answers are keyed by question number here, and the score is a text: '2' means yes, as in
  // the records.
  const accepts = answers[currencies]?.answer[0]?.score === '2';
  yield* put(quiz.saveAnswers(data, Number(result.Score), accepts ? 'Y' : 'N'));
}

/**
 * A plain list comes with its score and only needs converting. An object that wraps the records
 * goes to the service for scoring, and score and age are then ignored.
 */
export function* riskResultWorker({ data, answers, score = 0, age }: ReturnType<typeof quiz.requestResult>) {
  if (Array.isArray(data)) yield* prepareAnswers(data, score, age);
  else yield* scoreAnswers(data.data, answers || {});
}

/** Where the assessment began decides where it ends. */
function* leadOn(screen = '') {
  // Customers who bring funds go to their accounts whatever the screen was. The listed screens get
  // the success page, and an unknown or missing one ends on the feed.
  const { customerType, fromFernlink } = yield* select(({ auth }) => auth);
  if (yield* select(bringsFunds)) go('Select_acc', { data_params: 'new_risk_cc' });
  else if (['feed', 'setting', 'auto_risk', 'cart'].includes(screen)) {
    go('RiskSuccess', { screen, ...(!fromFernlink && { customerType }) });
  } else goToTab('Feed');
}

/**
 * The flag is cleared first, so that the customer can accept the level again. The reason tells the
 * failures apart in the log: E01 and E02 for an answer other than saved, catch for an exception.
 */
function* tellNotSaved(title: TextEntry, reason: string, activity_data: unknown) {
  yield* put(quiz.toggleSubmitRiskResult(false));
  yield* put(showAlert({ type: 'error', title: text(title), message: '' }));
  yield* put(storeActivityLog({ activity_type: `risk result error ${reason}`, activity_data }));
}

/** Saves the level that the customer has accepted. Nothing has changed until the service has it. */
export function* saveRiskWorker({ payload }: ReturnType<typeof quiz.requestSaveRiskFernlink>) {
  // This is the state as it was before anything below changed it; the check for an expired profile
  // further down still reads this snapshot.
  const { auth, reducerRiskQuiz } = yield* select((state) => state);
  const { fromFernlink } = auth;
  const answers = (reducerRiskQuiz.answers ?? []).map(
    ({ QuestionId, RiskAnswer }): RiskAnswer => ({
      questionId: QuestionId,
      answers: RiskAnswer.map(({ AnswerId, AnswerFlag }) => ({ id: Number(AnswerId), flag: AnswerFlag })),
    }),
  );
  try {
    if (!fromFernlink) yield* put(refreshRemoteCart());
    // Only the answers go out. The accepted level is kept on the phone, and not before the service
    // has confirmed the answers.
    const answer = yield* call(send<{ data: unknown }>, authPaths.putRiskAnswers, { params: { data: answers } });
    if (outcomeOf(answer) !== 'saved') {
      return yield* fromFernlink
        ? tellNotSaved(notSavedFernlink, 'E02', answer)
        : tellNotSaved(notSaved, 'E01', answer);
    }
    activityLog('risk result response', answer);
    yield* call(keepRiskLevel, String(payload.riskLevel));
  } catch (error) {
    // A failed write on the phone ends here too, although the service already has the answers.
    // Accepting again sends the same ones once more.
    return yield* tellNotSaved(notSaved, 'catch', (error as Error).message);
  }
  yield* put(receiveUserRiskProgress());
  // Clears the expiry along with its date, and puts the answers just sent in the profile.
  if (reducerRiskQuiz.riskIsExpired_Fernlink) {
    yield* put(quiz.setFernlinkRiskProfile({ expireDate: null, answers, riskIsExpired_Fernlink: false }));
  }
  yield* put(completedRiskAssessment());
  yield* put(quiz.toggleSubmitRiskResult(false));
  yield* leadOn(payload.screen);
}
