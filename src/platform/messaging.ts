import { getDevicePushTokenAsync, subscribeToTopicAsync, unsubscribeFromTopicAsync } from 'expo-notifications';

/** By what the back end reaches this phone through Firebase. All of it fails in a build without Firebase's file. */
export const messaging = {
  token: async () => String((await getDevicePushTokenAsync()).data),
  subscribe: async (topic: string) => void (await subscribeToTopicAsync(topic)),
  unsubscribe: async (topic: string) => void (await unsubscribeFromTopicAsync(topic)),
};
