import { useEffect, useState } from 'react';
import { useAppSelector } from '@/store/hooks';

/** A wait that leads to another page lasts until that page stands: what lies below it is not shown once more. */
export function useLasting(isLoading: boolean) {
  const moves = useAppSelector((state) => state.nav.isTransitioning);
  const [lasts, setLasts] = useState(isLoading);
  if (isLoading && !lasts) setLasts(true);
  const isOver = !isLoading && !moves;
  useEffect(() => {
    if (!isOver) return;
    // The page that follows begins to move a moment after the wait has ended.
    const timer = setTimeout(setLasts, 50, false);
    return () => clearTimeout(timer);
  }, [isOver]);
  return lasts;
}
