import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * What a page asks for whenever it comes to the front: undefined while the first answer is on its way, null when there is
 * none. Only the answer to the last question counts, and a known one stays until a newer has come.
 */
export function useFresh<Answer>(question: string, ask: () => Promise<Answer | undefined>) {
  const [known, setKnown] = useState<{ to: string; answer: Answer | null }>();
  const [tries, setTries] = useState(1);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the question says what is asked
    useCallback(() => {
      let wanted = true;
      const keep = (answer?: Answer) => {
        if (!wanted) return;
        setKnown((before) =>
          answer === undefined && before?.to === question ? before : { to: question, answer: answer ?? null },
        );
      };
      ask().then(keep, () => keep());
      return () => {
        wanted = false;
      };
    }, [question, tries]),
  );
  const retry = useCallback(() => {
    setKnown(undefined);
    setTries((count) => count + 1);
  }, []);
  return { answer: known?.to === question ? known.answer : undefined, retry };
}
