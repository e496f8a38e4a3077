import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { ref } from './go';

const ways = new Set<{ page?: string; leave: () => void }>();

/** What a page's own arrow does, the browser's Back does as well. */
export function useWayBack(leave?: () => void) {
  const page = use(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!leave) return;
    const way = { page, leave };
    ways.add(way);
    return () => void ways.delete(way);
  }, [page, leave]);
}

/** Leads out of the page in front. One without an arrow stays. */
export function takeWayBack() {
  const front = ref.getCurrentRoute() as { key: string } | undefined;
  [...ways].findLast(({ page }) => page === front?.key)?.leave();
}
