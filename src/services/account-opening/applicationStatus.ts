import { appState } from '@/platform/appState';
import { oneAtATime } from '@/shared/oneAtATime';
import { store } from '@/store';
import { put } from '../http';
import { outcomeOf } from '../outcome';
import { customerPaths } from '../paths/customerPaths';
import { lastWords } from '../session/session';

/** The company hears of them in the order in which they happened. */
const inTurn = oneAtATime();

/** Counts the reports: one that got lost is repeated, unless another has followed. */
let latest = 0;

/** Tells the company how an application stands that waits for it. Nobody waits for the answer. */
function report(customerStatus: 'KYC 7/7' | 'EDITING') {
  const customerUuid = store.getState().auth.id;
  const isHere = () => customerUuid && store.getState().auth.id === customerUuid;
  const mine = ++latest;
  return inTurn(async () => {
    if (!isHere()) return;
    const params = { customerUuid, customerStatus };
    const answer = await put(customerPaths.updateUnitholderCustomerStatus, { params });
    const isLost = outcomeOf(answer, () => true) === 'unanswered';
    if (isLost) setTimeout(() => mine === latest && isHere() && report(customerStatus), 10_000);
  });
}

/** What is open that changes the application: steps, and pictures on their way. */
const open = new Set<object>();
/** Runs for a moment once all have closed: a picture that was chosen goes out at once, and belongs to it. */
let closing: ReturnType<typeof setTimeout> | undefined;
export const isBeingEdited = () => open.size > 0 || closing !== undefined;

/** While something is open, the application isn't complete: the last to close says so. */
export const API_KYC_7_7 = async () => void (isBeingEdited() || (await report('KYC 7/7')));
export const API_Editing = () => report('EDITING');

/** What is on its way is kept to its end, wherever the customer is. */
const isSending = ({ onboardingReducer, profileReducer } = store.getState()) =>
  onboardingReducer.loading || profileReducer.loading.length > 0;

/** An app that is put away may never be opened again: the application doesn't wait for that. */
function follow(state: string) {
  if (state === 'active') API_Editing();
  else if (state === 'background' && !isSending()) report('KYC 7/7');
}
let unfollow = () => {};

function close() {
  open.clear();
  clearTimeout(closing);
  closing = undefined;
  unfollow();
  lastWords.delete(endEdits);
}

/** The session ends: nobody would tell any more that what is open has closed. */
function endEdits() {
  const customerUuid = store.getState().auth.id;
  close();
  return put(customerPaths.updateUnitholderCustomerStatus, { params: { customerUuid, customerStatus: 'KYC 7/7' } });
}

const waiting: (() => void)[] = [];
export const untilClosed = () =>
  isBeingEdited() ? new Promise<void>((resolve) => waiting.push(resolve)) : Promise.resolve();

/** A picture from the camera is being prepared when that has closed. */
function end() {
  if (store.getState().onboardingReducer.loading) {
    closing = setTimeout(end, 100);
    return;
  }
  close();
  API_KYC_7_7();
  for (const goOn of waiting.splice(0)) goOn();
}

/** Until the function that it gives is called, the application counts as being edited, and the company decides nothing. */
export function beginEdit() {
  const edit = {};
  if (!isBeingEdited()) {
    API_Editing();
    unfollow = appState.watch(follow);
    lastWords.add(endEdits);
  }
  clearTimeout(closing);
  closing = undefined;
  open.add(edit);
  return () => {
    if (!open.delete(edit) || open.size > 0) return;
    closing = setTimeout(end);
  };
}
