import { demoOption, onDemo } from './demo';

export const links = {
  /** The link that started the app. */
  first: async () => demoOption('link'),
  watch: (opened: (url: string) => void) => onDemo('link', ({ url }) => opened(url)),
  /** Opens an address outside the app: a page, a bank's app, the phone's dialler. */
  async open(url: string) {
    window.open(url, '_blank', 'noopener');
  },
  async openSettings() {},
};
