import { Platform } from 'react-native';
import { appState } from '@/platform/appState';
import { type PushData, push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { askToSignIn, openDestination, tellsOfPayment } from '@/services/session/destination';
import { store } from '@/store';
import { endIfIdle } from './endIfIdle';

/**
 * Only what names an order has a page: any other message opens the app as usual. It is news for the owner of the account
 * alone: by now, or by the next sign-in, somebody else may use the phone.
 */
const openResult = async (data: PushData) => {
  if (!data.order_id) return;
  await endIfIdle();
  const owner = data.unitholder_id ? String(data.unitholder_id) : await storage.read('UID');
  await openDestination('successfuly_qrpayment', { dataFromNotification: data }, owner);
};
/** Whoever comes back from paying a bill may have its receipt before the message arrives. That a part is unpaid is news. */
const isNews = ({ type, order_id, partial }: PushData) =>
  type !== 'qr_code' || partial === 'true' || !store.getState().paymentReducer.toldPayments.includes(String(order_id));
const openIfPayment = (data: PushData) => void (tellsOfPayment(data) && isNews(data) && openResult(data));
/** Who taps the notification wants to see it now. */
const opened = (data: PushData) => void (tellsOfPayment(data) && openResult(data).then(askToSignIn));

/** Registers this phone for messages and follows them. What arrives in the background opens when the app comes to the front. */
export async function followPushMessages() {
  push.watch({ received: openIfPayment, opened });
  appState.watch(async (state) => {
    if (state === 'active') for (const data of await push.missed(tellsOfPayment)) openIfPayment(data);
  });
  const first = await push.first().catch(() => null);
  // The message that started the session which has just expired has been followed already.
  const restarted = (await storage.take('SESSION_EXPIRE')) === 'true';
  if (first && !restarted) await openResult(first);
  try {
    const token = await push.register();
    if (token) {
      await storage.write('FCM_TOKEN', token);
      await push.subscribe(Platform.OS);
    }
  } catch {
    // Without messages the app works as well.
  }
}
