import { AppState } from 'react-native';

export const appState = {
  current: () => AppState.currentState,
  watch(changed: (state: string) => void) {
    const subscription = AppState.addEventListener('change', changed);
    return () => subscription.remove();
  },
};
