/*
 * Sets savings plans up and ends them, and tells the pages how it went even when an answer is
 * lost. Setting up is left to place, which gets the list, the comparison and the request from here
 * and returns what became of the order. Ending sends its own request, but reads the plan's state
 * from the same list before it and, without a plain yes, after it. Both judge answers alike, and
 * both show the list of plans with a warning when the outcome stays unknown.
 */
import { go } from '@/navigation/go';
import { post, reasonOf, statusOf } from '@/services/http';
import { noteTakenBack } from '@/services/orders/orderAttempts';
import { givesReason, outcomeOf } from '@/services/outcome';
import { savingsPaths } from '@/services/paths/savingsPaths';
import type { SavingsPlan } from '@/services/types';
import { numberOf } from '@/shared/formats';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { showAlert } from '@/store/slices/global';
import {
  clearResponse,
  failedCancelRSP,
  failedCreateRSP,
  type Reply,
  receiveCancelRSP,
  receiveCreateRSP,
  type requestCancelRSP,
  type requestCreateRSP,
  requestRSPList,
} from '@/store/slices/orderWizards';
import { call, put, select, whileOnline } from './effects';
import { lookTwice, place } from './place';
import { readPlans } from './savings';

/**
 * The keys are those outcomes of place that are looked up as texts[placed.is], besides found. The
 * texts of earlier end in a space because the number is added to them.
 */
const texts = textTable({
  none: [
    'Your savings plan was not set up. Please tap the account again.',
    'ยังไม่ได้สร้างแผนลงทุนประจำของท่าน กรุณาเลือกบัญชีอีกครั้ง',
  ],
  unknown: [
    'We don’t know yet whether this went through. Please check your savings plans before you try again.',
    'ยังไม่ทราบผลของรายการนี้ กรุณาตรวจสอบแผนลงทุนประจำของท่านก่อนทำรายการอีกครั้ง',
  ],
  found: [
    'You already have this savings plan, so we did not set up another one.',
    'ท่านได้สร้างแผนนี้ไว้ก่อนแล้ว ครั้งนี้ไม่ได้สร้างแผนเพิ่ม',
  ],
  earlier: [
    'The savings plan you set up earlier went through, so we did not set up another one. Its number is ',
    'แผนลงทุนประจำที่ท่านสร้างไว้ก่อนหน้านี้สำเร็จแล้ว จึงไม่ได้สร้างแผนใหม่ เลขที่รายการ ',
  ],
});

/**
 * The fund has to come last, after a space: place cuts there to get the kind, so 'plan 6' becomes
 * 'plan', and plans of all funds share the numbers already told.
 */
const subjectOf = ({ FundNo }: Pick<SavingsPlan, 'FundNo'>) => `plan ${FundNo}`;
const digitsOf = (account: unknown) => String(account ?? '').replace(/\D/g, '');

/** This service says yes by a description, and refuses in the body of a good answer. */
const judge = (answer: Reply) => {
  // This is checked before the description, so a 400 that comes with one is still a no. Under a
  // status of 500 or more it is no plain refusal, and outcomeOf decides.
  const isRefused = Number(answer.value) === 400 && Number(statusOf(answer)) < 500;
  return isRefused ? 'refused' : outcomeOf(answer, ({ description }: Reply) => description);
};
const numberIn = ({ description, value }: Reply) => (description ? value : undefined);

/** Shows the plans as they are: nobody can say it otherwise. */
function* lookAtPlans(message: string) {
  yield* put(clearResponse());
  go('HistoricalTransaction');
  yield* put(requestRSPList());
  yield* put(showAlert({ type: 'warn', title: '', message }));
}

/** Sets a plan up once. Whatever happens to the answer, nobody saves twice every month. */
export function* createRSPWorker({ data }: ReturnType<typeof requestCreateRSP>) {
  const { Amount, TimeFreqCode, StartDate, BankAccountNo } = data;
  const id = yield* select(({ auth }) => auth.id);
  // The subject and these four figures decide what an earlier try means: if all are equal, its
  // plan is 'found', otherwise it is 'earlier'. They are compared as written, so '5000' and
  // '5000.00' differ. As takesSeveral is set, a lost plan for another fund is told of first too.
  const placed = yield* call(place<SavingsPlan, Reply>, {
    subject: subjectOf(data),
    figures: { Amount, TimeFreqCode, StartDate, BankAccountNo },
    takesSeveral: true,
    list: readPlans,
    numberOf: ({ TransNo }) => TransNo,
    stands: ({ StatusDesc }) => StatusDesc !== 'Cancel',
    // An amount that reads as 0 is no reason against a row, nor is an account without digits,
    // since any text ends with an empty one. 'XXX-X-XX229-6' leaves '2296', which fits 4051872296.
    // Frequency and start date are not compared with the row.
    fits: (plan, { subject, figures }) =>
      subjectOf(plan) === subject &&
      [0, numberOf(figures.Amount)].includes(numberOf(plan.Amount)) &&
      // It may be written with strokes, or hidden in part.
      digitsOf(figures.BankAccountNo).endsWith(digitsOf(plan.BankAccountNo)),
    send: () => call(post<Reply>, savingsPaths.createRSPTopUp + id, { params: data }),
    numberIn,
    judge,
  });
  if (placed.is === 'stands' || placed.is === 'found') {
    yield* put(receiveCreateRSP({ description: 'Success', value: placed.number, plan: data }));
    if (placed.is === 'found') yield* put(showAlert({ type: 'info', title: '', message: text(texts.found) }));
    return;
  }
  if (placed.is === 'refused') {
    // The description is taken out because it is what marks a plan as made, and a refusal may
    // carry one.
    return yield* put(receiveCreateRSP({ ...placed.answer, description: undefined, plan: data }));
  }
  yield* put(failedCreateRSP(text(texts[placed.is])));
  // With 'none' another try is fine, so the customer stays on the page. 'earlier' and 'unknown' go
  // on to the list of plans.
  if (placed.is === 'none') return yield* put(showAlert(text(texts.none)));
  yield* lookAtPlans(text(texts[placed.is]) + ('number' in placed ? placed.number : ''));
}

/** What its list says of a plan. Undefined when that can't be read; an empty one says nothing. */
function* askList(transNo: SavingsPlan['TransNo']) {
  const plans = yield* whileOnline(readPlans);
  const plan = plans?.find(({ TransNo }) => String(TransNo) === String(transNo));
  if (plan) return plan.StatusDesc === 'Cancel' ? 'ended' : 'runs';
  // A list that holds only other plans gives 'missing', an empty one 'nothing', and one that
  // couldn't be read undefined.
  return plans && (plans.length ? 'missing' : 'nothing');
}

/**
 * Ends a plan, unless an earlier try has done so already. It is told as ended only when the service says so: whoever reads
 * that no longer looks at what is debited.
 */
export function* cancelRSPWorker({ data }: ReturnType<typeof requestCancelRSP>) {
  const { TransNo } = data;
  const id = yield* select(({ auth }) => auth.id);
  const before = yield* askList(TransNo);
  let hasEnded = before === 'ended';
  let answer: Reply = {};
  let value = TransNo;
  // Nothing is sent when the list can't be read or shows the plan as ended. 'missing' and
  // 'nothing' don't prevent a try.
  if (before && !hasEnded) {
    answer = yield* call(post<Reply>, savingsPaths.cancelRSPTopUp + id, { params: data });
    const outcome = judge(answer);
    if (outcome === 'saved') value = answer.value ?? TransNo;
    const isLost = outcome === 'unanswered';
    // Only a lost answer without a reason, with the plan still running, is worth a second look at
    // a list that may lag.
    const isBehind = (seen?: string) => seen === 'runs' && isLost && !givesReason(answer);
    const after = outcome === 'saved' ? 'ended' : yield* lookTwice(() => askList(TransNo), isBehind);
    if (isLost && (!after || after === 'nothing')) {
      yield* put(failedCancelRSP());
      return yield* lookAtPlans(text(texts.unknown));
    }
    // A plan missing from a list of others counts as ended only after a lost answer. After a
    // refusal it has to be shown as cancelled.
    hasEnded = after === 'ended' || (isLost && after === 'missing');
  }
  if (hasEnded) {
    noteTakenBack(TransNo);
    yield* put(receiveCancelRSP({ description: 'Success', value }));
    yield* put(clearResponse());
    go('HasBeenCanceled', { ReferenceID: value });
  } else {
    yield* put(failedCancelRSP(reasonOf(answer)));
    yield* put(clearResponse());
    go('ErrorMessageBack', { backScreen: 'CancelSavingsPlan', messages: [reasonOf(answer)] });
  }
  // Needed on these two ways only, since lookAtPlans has asked for the list itself.
  yield* put(requestRSPList());
}
