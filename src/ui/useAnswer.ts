import { useCallback, useEffect, useState } from 'react';
import { within } from '@/shared/within';
import { useLanguage } from '@/store/hooks';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

/**
 * What a page asks for by itself: undefined while the answer is on its way, null when it could not be had. Another question,
 * language or try asks anew, and only the answer to the last one counts.
 */
export function useAnswer<Answer>(question: string, ask: () => Promise<Answer>) {
  const language = useLanguage();
  const [answer, setAnswer] = useState<Answer | null>();
  const [tries, setTries] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the question says what is asked
  useEffect(() => {
    let wanted = true;
    setAnswer(undefined);
    within(patience, ask()).then((found) => {
      if (wanted) setAnswer(() => found ?? null);
    });
    return () => {
      wanted = false;
    };
  }, [question, language, tries]);
  return { answer, retry: useCallback(() => setTries((count) => count + 1), []) };
}
