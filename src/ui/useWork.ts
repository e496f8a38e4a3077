import { useState } from 'react';
import { useFelt } from './useFelt';

/** Something that takes a moment after a press. `waits` once that can be felt; another press meanwhile does nothing. */
export function useWork(work: () => Promise<unknown>) {
  const [isRunning, setRunning] = useState(false);
  const start = async () => {
    if (isRunning) return;
    setRunning(true);
    await work();
    setRunning(false);
  };
  return { start, waits: useFelt(isRunning) };
}
