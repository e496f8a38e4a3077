import * as Linking from 'expo-linking';
import { storage } from './storage';

let followed: ((url: string) => void) | undefined;
let first: Promise<string | null> | undefined;

/** When Android brings back an app that it had closed, React Native misses the link, which comes a moment after the start. */
const startedBy = async () => Linking.getLinkingURL() ?? (await Linking.getInitialURL());

export const links = {
  /** The link that started the app. */
  first() {
    first ??= storage.take('restarted').then((again) => (again ? null : startedBy().catch(() => null)));
    return first;
  },
  /** When the app starts anew by itself, the phone tells it the same link once more. */
  forgetFirst: () => storage.write('restarted', 'true').catch(() => {}),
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
