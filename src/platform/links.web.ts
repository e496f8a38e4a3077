import { demoOption, onDemo } from './demo';

let followed: ((url: string) => void) | undefined;

export const links = {
  /** The link that started the app. */
  first: async () => demoOption('link'),
  watch(opened: (url: string) => void) {
    followed = opened;
    return onDemo('link', ({ url }) => opened(url));
  },
  /** Does what a link of our own asks for that a page inside the app leads to. */
  follow: (url: string) => followed?.(url),
  /** A browser doesn't tell which apps there are. */
  canOpen: async (_url: string) => false,
  /** Opens an address outside the app: a page, a bank's app, the phone's dialler. */
  async open(url: string) {
    window.open(url, '_blank', 'noopener');
  },
  async openSettings() {},
};
