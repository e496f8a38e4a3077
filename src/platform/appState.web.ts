import { onDemo } from './demo';

const shown = () => (document.visibilityState === 'hidden' ? 'background' : 'active');

export const appState = {
  current: shown,
  watch(changed: (state: string) => void) {
    const look = () => changed(shown());
    document.addEventListener('visibilitychange', look);
    const stop = onDemo('appState', ({ state }) => changed(state));
    return () => {
      document.removeEventListener('visibilitychange', look);
      stop();
    };
  },
};
