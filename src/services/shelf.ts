import { storage } from '@/platform/storage';
import { oneAtATime } from '@/shared/oneAtATime';

/** A list that the phone keeps under one key. Each reading and each change waits for the one before it. */
export function shelf<Item>(key: string) {
  const inTurn = oneAtATime();
  async function items(): Promise<Item[]> {
    try {
      const kept = JSON.parse((await storage.read(key)) ?? '[]');
      return Array.isArray(kept) ? kept : [];
    } catch {
      return [];
    }
  }
  return {
    read: () => inTurn(items),
    change: (change: (items: Item[]) => Item[]) =>
      inTurn(async () => storage.write(key, JSON.stringify(change(await items())))),
  };
}
