import { storage } from '@/platform/storage';

/** A list that the phone keeps under one key. Each reading and each change waits for the one before it. */
export function shelf<Item>(key: string) {
  let turn: Promise<unknown> = Promise.resolve();
  const inTurn = <Value>(work: () => Promise<Value>) => {
    const next = turn.then(work, work);
    turn = next;
    return next;
  };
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
