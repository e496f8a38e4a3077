import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

export type PushData = Record<string, unknown> & { type?: string };

const dataOf = (notification: Notifications.Notification) => notification.request.content.data as PushData | null;

export const push = {
  /** Asks for permission. The token that reaches this phone, or null where it was refused. */
  async register() {
    const { granted, ios } = await Notifications.requestPermissionsAsync();
    const allowed = granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
    return allowed ? String((await Notifications.getDevicePushTokenAsync()).data) : null;
  },
  /** On iOS the back end subscribes a phone by its token. */
  subscribe: async (topic: string) =>
    void (Platform.OS === 'android' && (await Notifications.subscribeToTopicAsync(topic))),
  unsubscribe: async (topic: string) =>
    void (Platform.OS === 'android' && (await Notifications.unsubscribeFromTopicAsync(topic))),
  /** `received` while the app is in front, `opened` when the customer taps a notification. */
  watch({ received, opened }: Record<'received' | 'opened', (data: PushData) => void>) {
    const subscriptions = [
      Notifications.addNotificationReceivedListener((notification) => received(dataOf(notification) ?? {})),
      Notifications.addNotificationResponseReceivedListener((response) => opened(dataOf(response.notification) ?? {})),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  /** What arrived while the app was in the background and nobody has opened: asked when it comes to the front. */
  async missed() {
    const presented = await Notifications.getPresentedNotificationsAsync();
    await Notifications.dismissAllNotificationsAsync();
    return presented.map((notification) => dataOf(notification) ?? {});
  },
  /** The notification that started the app. */
  async first() {
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return response && dataOf(response.notification);
  },
};
