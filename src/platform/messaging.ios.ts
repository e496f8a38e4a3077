import { getMessaging, getToken, subscribeToTopic, unsubscribeFromTopic } from '@react-native-firebase/messaging';
import { getDevicePushTokenAsync } from 'expo-notifications';

/** The same as on Android, where Expo knows Firebase: on iOS it only knows Apple's own service. */
export const messaging = {
  async token() {
    // Firebase gives none before Apple has.
    await getDevicePushTokenAsync();
    return getToken(getMessaging());
  },
  subscribe: async (topic: string) => subscribeToTopic(getMessaging(), topic),
  unsubscribe: async (topic: string) => unsubscribeFromTopic(getMessaging(), topic),
};
