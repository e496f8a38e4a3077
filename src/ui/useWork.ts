import { useState } from 'react';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { Next } from '@/navigation/pages';
import { useFelt } from './useFelt';

/**
 * Something that takes a moment after a press. `runs` until it has ended, `waits` once that can be felt; another press
 * meanwhile does nothing. The work may give the page that comes next: it opens for whoever is still here.
 */
export function useWork<Given extends unknown[]>(work: (...given: Given) => Promise<Next> | Promise<void>) {
  const [isRunning, setRunning] = useState(false);
  const start = async (...given: Given) => {
    if (isRunning) return;
    const isHere = noteHere();
    setRunning(true);
    const next = await work(...given).finally(() => setRunning(false));
    if (next && isHere()) go(next[0], next[1]);
  };
  return { start, runs: isRunning, waits: useFelt(isRunning) };
}
