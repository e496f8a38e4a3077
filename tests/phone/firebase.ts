import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';

/** Firebase sends to topics. Android joins them through Expo, and iOS through Firebase's own library. */
export function startFirebase({ later }: Engine, { topics }: Memory) {
  return {
    join: (topic: string) => later(void topics.add(topic)),
    leave: (topic: string) => later(void topics.delete(topic)),
  };
}
export type Firebase = ReturnType<typeof startFirebase>;
