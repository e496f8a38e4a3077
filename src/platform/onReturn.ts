import { appState } from './appState';

/** Calls back each time the app comes to the front again, until it is told to stop. */
export function onReturn(returned: () => void) {
  let before = appState.current();
  return appState.watch((now) => {
    if (now === 'active' && before !== 'active') returned();
    before = now;
  });
}
