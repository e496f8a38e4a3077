import { home, reset } from '@/navigation/go';
import { appControl } from '@/platform/appControl';
import { imageStorage } from '@/platform/imageStorage';
import { pictureFiles } from '@/platform/pictureFiles';
import { push } from '@/platform/push';
import { laserCodes, rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { within } from '@/shared/within';
import { persistor, store } from '@/store';
import { type Alert, showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import type { Tokens } from '@/store/slices/session';
import { forgetMoneyOf, moneyUnderWay } from '../orders/shelf';
import { joiningRecords } from '../pvd/joiningRecords';
import { deleteDeviceApi } from './devices';
import { gateway } from './gateway';
import { identity } from './identity';

/** Ends the tokens of a session. They come from the provider, and the gateway renews them: both hear of it. */
export const endTokens = (tokens: Partial<Tokens>) => Promise.all([gateway.revoke(tokens), identity.revoke(tokens)]);

/** What the service still has to hear from whoever signs out, while something is open. */
export const lastWords = new Set<() => Promise<unknown>>();

/** What the phone keeps of a session beside the state. An app that was closed has forgotten none of it. */
export const forgetSession = () => Promise.all([storage.remove('saveRiskLevel'), joiningRecords.forget()]);

/** Empties the state at once. The services have two seconds to hear of it. */
async function endSession() {
  const { auth } = store.getState();
  const said = [...lastWords].map((say) => say());
  const end = () => endTokens(auth);
  const told = auth.access_token && within(2000, said.length ? Promise.all(said).then(end) : end());
  identity.forget();
  await Promise.all([persistor.purge(), forgetSession(), told]);
}

/** Ends the session: only the sign-in page is left. What the phone keeps for its customer's next sign-in stays. */
export async function signOut() {
  const ended = endSession();
  home();
  await ended;
}

/** Leads somebody with a new account to the sign-in page. Another customer's session, if one runs, ends before. */
export async function openSignIn(news?: Alert) {
  const ended = store.getState().auth.id ? signOut() : reset('Login');
  if (news) store.dispatch(showAlert(news));
  await ended;
}

let startingAnew: Promise<void> | undefined;
/**
 * The app starts anew, signed out: a session that still runs would leave its tokens behind. So would a second press that
 * didn't wait until the services have heard of the log-out.
 */
export function startAnew() {
  startingAnew ??= endSession()
    .then(appControl.restart)
    .finally(() => {
      startingAnew = undefined;
    });
  return startingAnew;
}

/** A sign-in can't be finished: nobody stays half signed in. The sign-in page keeps what was typed, and tells why. */
export async function giveUpSignIn(message: string) {
  const isOnLogin = (getActiveRouteName(store.getState()) ?? 'Login') === 'Login';
  const ended = endSession();
  if (!isOnLogin) home();
  store.dispatch(showAlert(message));
  await ended;
}

/** A browser has the remembered name among the rest. */
const outlivesCustomer = ['IS_REMEMBER_ME', 'remembered', 'SESSION_EXPIRE'];

/** A message for somebody else, tapped in this session, waits for that customer. */
const waitsForOther = ['deeplink_for', 'deeplink_to_route', 'params'];

/**
 * Ends the session and takes this phone from the customer: afterwards it knows the language and, for whoever wanted that,
 * the name that the sign-in page fills in. The app has to start anew, since nothing that changes is kept any more. Who has
 * no account any more leaves `nothing` else behind; the money that others have under way stays theirs.
 */
export async function leavePhone(leaves?: 'nothing') {
  const { id } = store.getState().auth;
  const [firebaseFid, other] = await Promise.all(['FID', 'deeplink_for'].map(storage.read));
  const kept: string[] = [...moneyUnderWay];
  if (!leaves) kept.push(...outlivesCustomer, ...(other ? waitsForOther : []));
  if (firebaseFid) {
    const outcome = await within(5000, deleteDeviceApi({ firebaseFid }));
    // Others have confirmed the phone under this name. Where it may still be this customer's, it gets a new one.
    if (outcome === 'saved') kept.push('FID');
    // Firebase goes on trying by itself: this only fails where the build has none.
    push.unsubscribe(id).catch(() => {});
  }
  await endSession();
  if (leaves) await forgetMoneyOf(id).catch(() => {});
  persistor.pause();
  await persistor.flush();
  const { selectedLanguage } = store.getState().globalReducer;
  // What can't be removed keeps nothing else on the phone.
  await Promise.allSettled([
    storage.clear(kept).then(() => storage.write('_LANGUAGE_KEY', selectedLanguage)),
    sessionCredentials.clear(),
    leaves ? rememberedSignIn.clear() : rememberedSignIn.forgetPassword(),
    laserCodes.clear(),
    imageStorage.clear(),
    pictureFiles.clear(),
  ]);
}
