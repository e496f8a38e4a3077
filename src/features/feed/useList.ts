import { useCallback, useEffect, useState } from 'react';
import { get } from '@/services/http';
import { within } from '@/shared/within';
import { useLanguage } from '@/store/hooks';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

/** Where the feed service puts its lists. */
export const bodyOf = <Item>({ body }: { body?: Item[] }) => body;

/** What a page asks for by itself: undefined while the list is on its way, null when it could not be had. */
export function useList<Answer, Item>(path: string, listOf: (answer: Partial<Answer>) => Item[] | undefined) {
  const language = useLanguage();
  const [found, setFound] = useState<Item[] | null>();
  const [tries, setTries] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language or a further try asks anew
  useEffect(() => {
    let wanted = true;
    setFound(undefined);
    within(patience, get<Answer>(path)).then((answer) => {
      if (wanted) setFound((answer && listOf(answer)) ?? null);
    });
    return () => {
      wanted = false;
    };
  }, [path, language, tries]);
  return { found, retry: useCallback(() => setTries((count) => count + 1), []) };
}
