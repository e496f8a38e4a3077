import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** What is wanted on a page shows only while that page is in front. What belongs to no page always is. */
export function useInFront(wanted: boolean) {
  const page = use(NavigationContext);
  const watch = useCallback(
    (tell: () => void) => {
      const stops = wanted && page ? [page.addListener('focus', tell), page.addListener('blur', tell)] : [];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [page, wanted],
  );
  return useSyncExternalStore(watch, () => wanted && (!page || page.isFocused()));
}
