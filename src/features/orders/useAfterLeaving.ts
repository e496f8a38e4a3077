import { useEffect, useRef } from 'react';
import { type RootState, store, until } from '@/store';
import { getId } from '@/store/selectors';

/**
 * A page that sends something judges the answer. Whoever has left it by then, for a message that came in, say, learns all the
 * same what became of it.
 */
export function useAfterLeaving(isSending: (state: RootState) => boolean, tell: (state: RootState) => void) {
  const latest = useRef({ isSending, tell });
  useEffect(() => {
    latest.current = { isSending, tell };
  });
  useEffect(
    () => () => {
      const { isSending, tell } = latest.current;
      const whose = getId(store.getState());
      if (!isSending(store.getState())) return;
      until((state) => !isSending(state) || getId(state) !== whose).then(() => {
        if (getId(store.getState()) === whose) tell(store.getState());
      });
    },
    [],
  );
}
