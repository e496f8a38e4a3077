import { get } from '@/services/http';
import { useAnswer } from '@/ui/useAnswer';

/** Where the feed service puts its lists. */
export const bodyOf = <Item>({ body }: { body?: Item[] }) => body;

/** A list that a page asks for by itself: undefined while it is on its way, null when it could not be had. */
export function useList<Answer, Item>(path: string, listOf: (answer: Partial<Answer>) => Item[] | undefined) {
  const { answer, retry } = useAnswer(path, () => get<Answer>(path));
  return { found: answer && (listOf(answer) ?? null), retry };
}
