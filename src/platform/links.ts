import * as Linking from 'expo-linking';

export const links = {
  /** The link that started the app. */
  first: () => Linking.getInitialURL().catch(() => null),
  watch(opened: (url: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => opened(url));
    return () => subscription.remove();
  },
  /** Opens an address outside the app: a page, a bank's app, the phone's dialler. */
  open: (url: string) => Linking.openURL(url),
  openSettings: () => Linking.openSettings(),
};
