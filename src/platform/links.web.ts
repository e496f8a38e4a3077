import { demoOption, onDemo } from './demo';

let followed: ((url: string) => void) | undefined;

export const links = {
  /** The link that started the app. It may carry a token, so it leaves the address at once. */
  async first() {
    const link = demoOption('link');
    if (!link) return null;
    const address = new URL(location.href);
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
    return link;
  },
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
