import { rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { toBase64 } from '@/shared/base64';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { asBearer, post, put, reasonOf, statusOf } from '../http';
import { sendMail } from '../mail';
import { authPaths } from '../paths/authPaths';
import { chooseBiometry } from '../session/biometricChoice';
import { identity } from '../session/identity';

const texts = textTable({
  unknown: [
    'We could not find out whether your password has been changed. Please try to log in with the new one first.',
    'เราไม่สามารถตรวจสอบได้ว่าเปลี่ยนรหัสผ่านสำเร็จหรือไม่ กรุณาลองเข้าสู่ระบบด้วยรหัสผ่านใหม่ก่อน',
  ],
  notCopied: [
    'You can log in with your new password. Some of our other services may still ask for the old one for a while.',
    'ท่านใช้รหัสผ่านใหม่เข้าสู่ระบบได้แล้ว แต่บริการอื่นบาง\u2060ส่วนอาจยังใช้รหัสผ่านเดิมอยู่ระยะหนึ่ง',
  ],
});

/** Whose password it is: the name, and the address that signs in as well. */
export interface Owner {
  username: string;
  email?: string;
}

interface Refused {
  error?: string | { code?: string; message?: string };
  message?: string;
  status?: string;
}

/** What has become of a change. `tooLate`: what proved the right to it is no longer good, and the road begins anew. */
export type Outcome = 'changed' | 'refused' | 'tooLate' | 'unknown';

const tooLate = 'คุณไม่ได้ทำในเวลาที่กำหนด กรุณากดปุ่มลืมรหัสผ่านใหม่อีกครั้ง';

const alert = (message: string) => store.dispatch(showAlert(message));

const isTooLate = ({ error }: Refused) => typeof error === 'object' && error.code === 'AUTHORIZATION_REQUIRED';

/** Tells why a service has refused something, or that it gave no answer. */
export function tellRefusal(answer: object): Outcome {
  const isDown = (statusOf(answer) ?? 500) >= 500;
  const { error, message, status } = (isDown ? {} : answer) as Refused;
  const { message: said = '' } = typeof error === 'object' ? error : { message: error };
  const isUnknown = status === 'Token Not Match';
  const isLate = isTooLate({ error });
  if (isLate) alert(text({ english: said, thai: tooLate }));
  else alert(said || message || (isUnknown ? status : reasonOf()));
  return isLate || isUnknown ? 'tooLate' : 'refused';
}

/** Whether a password signs in now: undefined when nobody can say. The session stays as it is. */
async function signsIn(username: string, password: string) {
  const grant = await identity.signIn(username, password);
  if (grant.access_token) identity.revoke(grant);
  return grant.access_token ? true : grant.error === 'invalid_grant' ? false : undefined;
}

/**
 * Has a password changed. It counts as changed only when the service says so, or, after a lost answer, when the new one
 * signs in. What went wrong has been told then.
 */
async function change({ username }: Owner, password: string, answer: object, isDone: boolean): Promise<Outcome> {
  const status = statusOf(answer) ?? 0;
  if (isDone && status >= 200 && status < 300) return 'changed';
  const isRefused = status >= 200 && status < 500 && saysWhy(answer);
  if (isRefused && !isTooLate(answer)) return tellRefusal(answer);
  // An earlier try may have changed it already, and its answer was lost.
  const holds = await signsIn(username, password);
  if (isRefused && !holds) return tellRefusal(answer);
  if (holds) return 'changed';
  alert(holds === false ? reasonOf() : text(texts.unknown));
  return holds === false ? 'refused' : 'unknown';
}
/** What can't be read, or has no words, is no refusal. */
const saysWhy = ({ error, message, status }: Refused) => Boolean(message || status || (error && error !== reasonOf()));

/** Other services follow, the customer database first of all. That one fails takes nothing back. */
async function copy({ username }: Owner, password: string, headers?: Record<string, string>, toProvider = false) {
  const atProvider = { headers, params: { username, password } };
  const inDatabase = { headers, params: { username, password: toBase64(password) } };
  const isDone = ({ status }: { status?: string }) => status === 'success';
  const save = async () => isDone(await put<{ status: string }>(authPaths.putUpdateClientUserPassword, inDatabase));
  const isTold = !toProvider || isDone(await post<{ status: string }>(authPaths.oktaChangePassword, atProvider));
  const isSaved = (await save()) || (await save());
  if (!isTold || !isSaved) alert(text(texts.notCopied));
}

/** Tells the customer of it. Nobody waits for that mail. */
const tellOwner = ({ username, email }: Owner, path: string) =>
  sendMail(path, { subject: 'Successfully changed password', to: email, customerName: username });

/** The phone forgets the old password, and nobody is signed in with it by face or finger. The name stays. */
async function forgetPassword({ username, email }: Owner) {
  const names = [username, email].map((name) => name?.toLowerCase());
  const isTheirs = (known: Owner | null) => known && names.includes(known.username.toLowerCase());
  const [session, remembered] = await Promise.all([sessionCredentials.get(), rememberedSignIn.get()]);
  await Promise.allSettled([
    chooseBiometry(undefined),
    isTheirs(session) && sessionCredentials.clear(),
    isTheirs(remembered) && rememberedSignIn.forgetPassword(),
  ]);
}

/** Changes the password of a customer who has proved the right to it: by a token, or within the session by a code. */
export async function changePasswordOf(owner: Owner, password: string, proof?: string): Promise<Outcome> {
  const headers = proof ? asBearer(proof) : undefined;
  const params = { username: owner.username, password };
  const answer = await post<{ status: string }>(authPaths.oktaChangePassword, { headers, params });
  const outcome = await change(owner, password, answer, answer.status === 'success');
  if (outcome !== 'changed') return outcome;
  await forgetPassword(owner);
  await copy(owner, password, headers);
  tellOwner(owner, authPaths.sendPasswordChanged);
  return outcome;
}

/** Whose a link's token is. Undefined when it is no longer good, or nobody could say: then the customer has been told. */
export async function ownerOfToken(token: string) {
  const owner = await put<Owner>(authPaths.putSearchEmailByAccessToken, { params: { AccessToken: token } });
  if (owner.username) return { username: owner.username, email: owner.email };
  return tellRefusal(owner);
}

interface Reset {
  /** By a link to a customer of the earlier platform. */
  isMigration?: boolean;
  /** The customer stays signed in: the phone is given the new password instead of forgetting the old one. */
  staysSignedIn?: boolean;
}

/** Changes the password of whom the token names, and of nobody else. */
export async function changePasswordByToken(token: string, password: string, how: Reset = {}): Promise<Outcome> {
  const owner = await ownerOfToken(token);
  if (typeof owner === 'string') return owner;
  const answer = await post<{ status: string; userToken: string }>(authPaths.oktaVerifyTokenForResetPassword, {
    params: { password, token },
  });
  const isDone = answer.status === 'Record updated  Succesfully' && !!answer.userToken;
  const outcome = await change(owner, password, answer, isDone);
  if (outcome !== 'changed') return outcome;
  if (!how.staysSignedIn) await forgetPassword(owner);
  await copy(owner, password, asBearer(answer.userToken ?? token), how.isMigration);
  tellOwner(owner, how.isMigration ? authPaths.sendPasswordChangedMigrate : authPaths.sendPasswordChanged);
  return outcome;
}
