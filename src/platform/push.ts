import * as Notifications from 'expo-notifications';
import { messaging } from './messaging';
import { mayNotify } from './notificationAccess';

export type PushData = Record<string, unknown> & { type?: string };

/** What the back end sends straight through Apple's or Google's service stands in the trigger, not in the content. */
function dataOf({ request: { content, trigger } }: Notifications.Notification): PushData {
  const { payload, remoteMessage } = (trigger ?? {}) as Partial<Notifications.PushNotificationTrigger>;
  return { ...payload, ...remoteMessage?.data, ...content.data };
}

export const push = {
  /** Asks for permission. The token that reaches this phone, or null where it was refused. */
  register: async () => ((await mayNotify()) ? messaging.token() : null),
  subscribe: messaging.subscribe,
  unsubscribe: messaging.unsubscribe,
  /** `received` while the app is in front, `opened` when the customer taps a notification. */
  watch({ received, opened }: Record<'received' | 'opened', (data: PushData) => void>) {
    const subscriptions = [
      Notifications.addNotificationReceivedListener((notification) => received(dataOf(notification))),
      Notifications.addNotificationResponseReceivedListener((response) => opened(dataOf(response.notification))),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  /** Takes those of the waiting notifications that the app acts on when it comes to the front, the newest last. */
  async missed(wanted: (data: PushData) => boolean) {
    const presented = await Notifications.getPresentedNotificationsAsync().catch(() => []);
    const taken = presented.filter((each) => wanted(dataOf(each))).sort((one, other) => one.date - other.date);
    await Promise.allSettled(taken.map(({ request }) => Notifications.dismissNotificationAsync(request.identifier)));
    return taken.map(dataOf);
  },
  /** The notification that started the app. */
  async first() {
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return response && dataOf(response.notification);
  },
};
