import type { Engine } from './engine.ts';

/** Firebase sends to topics. Android joins them through Expo, and iOS through Firebase's own library. */
export function startFirebase({ later }: Engine) {
  const topics = new Set<string>();
  return {
    topics,
    join: (topic: string) => later(void topics.add(topic)),
    leave: (topic: string) => later(void topics.delete(topic)),
  };
}
export type Firebase = ReturnType<typeof startFirebase>;
