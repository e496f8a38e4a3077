import { oneAtATime } from '@/shared/oneAtATime';
import { store } from '@/store';
import { customerPaths } from './customerPaths';
import { put } from './http';

/** The company hears of them in the order in which they happened. */
const inTurn = oneAtATime();

/** Tells the company how an application stands that waits for it. Nobody waits for the answer. */
function report(customerStatus: 'KYC 7/7' | 'EDITING') {
  const customerUuid = store.getState().auth.id;
  const isHere = () => customerUuid && store.getState().auth.id === customerUuid;
  return inTurn(async () => {
    if (isHere()) {
      await put(customerPaths.updateUnitholderCustomerStatus, { params: { customerUuid, customerStatus } });
    }
  });
}

/** What is open that changes the application: steps, and pictures on their way. */
const open = new Set<object>();
const isBeingEdited = () => open.size > 0;

/** While something is open, the application isn't complete: the last to close says so. */
export const API_KYC_7_7 = async () => void (isBeingEdited() || (await report('KYC 7/7')));
export const API_Editing = () => report('EDITING');

/** The session ends: nobody would tell any more that what is open has closed. */
export function endEdits() {
  const customerUuid = store.getState().auth.id;
  if (!isBeingEdited()) return undefined;
  open.clear();
  return put(customerPaths.updateUnitholderCustomerStatus, { params: { customerUuid, customerStatus: 'KYC 7/7' } });
}

const waiting: (() => void)[] = [];
export const untilClosed = () =>
  isBeingEdited() ? new Promise<void>((resolve) => waiting.push(resolve)) : Promise.resolve();

/** Until the function that it gives is called, the application counts as being edited, and the company decides nothing. */
export function beginEdit() {
  const edit = {};
  if (!isBeingEdited()) API_Editing();
  open.add(edit);
  return () => {
    if (!open.delete(edit) || isBeingEdited()) return;
    API_KYC_7_7();
    for (const goOn of waiting.splice(0)) goOn();
  };
}
