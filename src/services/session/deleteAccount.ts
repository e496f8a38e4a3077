import { toBase64 } from '@/shared/base64';
import { store } from '@/store';
import { setToken } from '@/store/slices/session';
import { getText, post, statusOf } from '../http';
import { authPaths } from '../paths/authPaths';

/** Whether the service has deleted the account, also where its answer got lost. */
async function isDeleted() {
  const { id, username } = store.getState().auth;
  const answer = await post<{ Code: number | string }>(authPaths.deleteAccount, {
    tokenHeader: 'auth_okta',
    params: { uuid: id },
  });
  const isAccepted = !answer.error && Number(statusOf(answer)) < 300;
  if (isAccepted && Number(answer.Code) !== 422) return true;
  return (await getText(authPaths.oktaGetUserStatus + encodeURIComponent(toBase64(username)))) === 'User not found';
}

/** Deletes the account of the app for good. True once it is gone: its tokens have ended, too, and nothing renews them. */
export async function deleteAccount() {
  const done = await isDeleted();
  if (done) store.dispatch(setToken({ access_token: undefined, refresh_token: undefined }));
  return done;
}
