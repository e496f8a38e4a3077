import { storage } from '@/platform/storage';
import { oneAtATime } from '@/shared/oneAtATime';

const turns = new Map<string, ReturnType<typeof oneAtATime>>();

/** A list that the phone keeps under one key. Each reading and each change waits for the one before it. */
export function shelf<Item>(key: string) {
  const inTurn = turns.get(key) ?? oneAtATime();
  turns.set(key, inTurn);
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

/** What was sent and hasn't reached a service by then never will. */
export const latestArrival = 15 * 60_000;

/**
 * Money on its way, with the id of whose it is: it is looked after at that customer's next sign-in. The next version reads
 * these notes as well: new fields are optional, and subjects keep their spelling.
 */
export const moneyUnderWay = ['topupflow', 'orderUnderWay', 'tradeUnderWay'] as const;

/** Leaves on the phone only the money that others have under way. */
export const forgetMoneyOf = (id: string) =>
  Promise.all(
    moneyUnderWay.map((key) =>
      shelf<{ userId: string }>(key).change((all) => all.filter(({ userId }) => userId !== id)),
    ),
  );
