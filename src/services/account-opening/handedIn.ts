import { goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { sessionCredentials } from '@/platform/secrets';
import { toBase64 } from '@/shared/base64';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { store, until } from '@/store';
import { bringsFunds, hasHandedIn, isConverting } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { receiveData } from '@/store/slices/profile';
import { pLogin, setHasConvertedCustomer } from '@/store/slices/session';
import { get, put } from '../http';
import { tellTrouble } from '../outcome';
import { authPaths } from '../paths/authPaths';
import { profilePaths } from '../paths/profilePaths';
import type { Answer, CustomerRecord } from '../types';
import { whileConnected } from '../whileConnected';

const texts = textTable({
  done: ['You have already submitted your application', 'ท่านส่งใบสมัครเรียบร้อยแล้ว'],
  unsaved: ['Nothing that you entered after that was saved.', 'ระบบไม่ได้บันทึกข้อมูลที่กรอกหลังจากนั้น'],
});

const patience = 10_000;

/** Whether a customer of the earlier systems has come along, from whatever phone. Only a plain yes says so. */
export async function hasComeAlong() {
  const { username = '', password = '' } = (await sessionCredentials.get()) ?? {};
  const request = put<{ hasConverted: boolean }>(authPaths.isUserExists, {
    params: { username, password: toBase64(password) },
  });
  return (await within(patience, whileConnected(request)))?.hasConverted === true;
}

/** Whether the company has the application by now, from whatever phone. Undefined when nobody can say. */
export async function isHandedIn() {
  const state = store.getState();
  if (isConverting(state)) return bringsFunds(state) && hasComeAlong();
  const request = get<Answer<CustomerRecord>>(profilePaths.getStatus);
  const { data } = (await within(patience, whileConnected(request))) ?? {};
  if (!data) return undefined;
  store.dispatch(receiveData({ name: 'statusCode', data: data.statusCode ?? '' }));
  return hasHandedIn(store.getState());
}

/** Says that nothing was sent any more, and leads whoever is still here to where the application's state is told. */
export async function tellHandedIn(isHere = noteHere()) {
  store.dispatch(showAlert({ type: 'info', title: text(texts.done), message: text(texts.unsaved) }));
  const { auth } = store.getState();
  if (!isHere()) return;
  if (!isConverting(store.getState())) return goToTab('Feed');
  // They are a customer like any other by now, and signed in as one.
  const { id, userId, username, email } = auth;
  store.dispatch(setHasConvertedCustomer(true));
  store.dispatch(pLogin({ user: { id, userId, username, email } }));
  await within(
    patience,
    until(() => !isHere()),
  );
}

/**
 * Asked before a step of an application is sent: one that was handed in meanwhile on another phone is never overwritten. When
 * nothing may be sent the customer has been told why.
 */
export async function mayStillSend() {
  const isHere = noteHere();
  const isIn = await isHandedIn();
  if (isIn) await tellHandedIn(isHere);
  else if (isIn === undefined) tellTrouble({});
  return isIn === false;
}
