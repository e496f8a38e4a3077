import * as Linking from 'expo-linking';

let followed: ((url: string) => void) | undefined;

export const links = {
  /** The link that started the app. */
  first: () => Linking.getInitialURL().catch(() => null),
  watch(opened: (url: string) => void) {
    followed = opened;
    const subscription = Linking.addEventListener('url', ({ url }) => opened(url));
    return () => subscription.remove();
  },
  /** Does what a link of our own asks for that a page inside the app leads to. */
  follow: (url: string) => followed?.(url),
  canOpen: (url: string) => Linking.canOpenURL(url).catch(() => false),
  /** Opens an address outside the app: a page, a bank's app, the phone's dialler. */
  open: (url: string) => Linking.openURL(url),
  openSettings: () => Linking.openSettings(),
};
