import {
  AndroidImportance,
  getDevicePushTokenAsync,
  setNotificationChannelAsync,
  subscribeToTopicAsync,
  unsubscribeFromTopicAsync,
} from 'expo-notifications';
import { text } from '@/shared/language';

/** Under this name the phone's settings list the messages: else the system calls them miscellaneous. */
const channel = { english: 'Orders and account', thai: 'รายการและบัญชีของท่าน' };

/** By what the back end reaches this phone through Firebase. All of it fails in a build without Firebase's file. */
export const messaging = {
  async token() {
    // The build names it as the one for all that comes through Firebase.
    await setNotificationChannelAsync('messages', { name: text(channel), importance: AndroidImportance.HIGH });
    return String((await getDevicePushTokenAsync()).data);
  },
  subscribe: async (topic: string) => void (await subscribeToTopicAsync(topic)),
  unsubscribe: async (topic: string) => void (await unsubscribeFromTopicAsync(topic)),
};
