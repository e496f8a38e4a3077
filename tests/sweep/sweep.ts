import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Trouble } from '../../backend/world.ts';
import { type Phone, phones } from '../browser.ts';

/** A busy machine may need long for a step that takes a moment elsewhere. */
export const patience = { timeout: 45_000 };

type Fault = Trouble['how'] | 'restart';
/** A call that goes wrong, at the first time or a later one. */
interface Case {
  call: string;
  nth: number;
  fault: Fault;
}

type Prepare = (it: Pick<Phone, 'page' | 'server'>) => void;

/** A way that people take through the app, whatever happens on it. */
export interface Road {
  /** Opens the app and goes to where the road begins. */
  begin(phone: ReturnType<typeof phones>, prepare: Prepare): Promise<Phone>;
  /** What somebody does on each page, by its name. `here` is the page as long as it shows. */
  steps: Record<string, (here: Locator, it: Phone) => Promise<unknown>>;
  /** Asked on each page: it is the last one of those that were visited. Between them stands in brackets what went wrong. */
  hasEnded(visited: string[], it: Phone): boolean;
  /** What must hold afterwards. */
  check(it: Phone): Promise<void>;
}

/** A call without what differs each time. */
const nameOf = ({ method, path, fields }: { method: string; path: string; fields?: string }) => {
  const name = path.replace(/\/([\da-f-]{36}|[\dA-Z]{8}|\d+|…)(?=\/|$)/g, '');
  return `${method} ${name}${fields ? `?fields=${fields}` : ''}`;
};
/** These only ask. Whatever else is called may order, pay or change something. */
const asks = /^GET|search|inquiry|validate(?!OTP)|activityLog/i;
const faults = {
  asks: ['fail', 'hang', 'null', 'answer'],
  acts: ['fail', 'hang', 'cut', 'drop', 'null', 'answer', 'restart'],
} satisfies Record<string, Fault[]>;

const words = ({ call, nth, fault }: Case) => `${nth}. ${call}: ${fault === 'answer' ? '204' : fault}`;

/** Goes on from page to page, whatever happens, until the road has ended. */
async function walk(road: Road, it: Phone, visited: string[], goesOn: () => void) {
  const { page } = it;
  page.setDefaultTimeout(15_000);
  let stuck = 0;
  for (let count = 0; count < 100; count++) {
    // While it starts, the app has no page yet, and the title is its own name.
    const started = await page.waitForFunction(() => /^(?!Varnel$)\w+$/.test(document.title) && document.title);
    const title = String(await started.jsonValue());
    if (title !== visited.at(-1)) stuck = 0;
    visited.push(title);
    if (road.hasEnded(visited, it)) return;
    const step = road.steps[title];
    if (!step) throw new Error('There is no way on.');
    goesOn();
    const moved = page.waitForFunction((left) => document.title !== left, title);
    const told = async () => {
      await step(page.locator(`xpath=/html[head/title="${title}"]`), it);
      await page.locator('[role=alert], dialog').first().waitFor();
      await expect.poll(() => page.getByRole('progressbar').count(), patience).toBe(0);
    };
    // The page may have changed under the customer's finger. Another look tells.
    await Promise.race([moved, page.waitForEvent('load'), told()]).catch((error) => {
      if (++stuck === 3) throw error;
    });
  }
  throw new Error('It never ends.');
}

interface Walked {
  struck: Case[];
  /** How often each call was made. */
  calls: Map<string, number>;
  /** What is wrong, if anything. */
  trouble?: string;
  /** It was wrong in the end, after everything had gone its way. */
  isFinal?: boolean;
}

/** Walks the road once, and lets those of the cases happen that it meets, one at a time. */
async function walkWith(road: Road, phone: ReturnType<typeof phones>, cases: Case[]): Promise<Walked> {
  const visited: string[] = [];
  const struck: Case[] = [];
  const calls = new Map<string, number>();
  /** So many calls go well before the next one may not, unless the customer does something first. */
  let pause = 0;
  const spoil: Prepare = ({ page, server }) => {
    let open = 0;
    const count = (step: number) => (request: { url(): string }) => {
      if (request.url().includes('/api/')) open += step;
    };
    page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));
    /** Nobody waits half a minute here. All other calls have their answers first. */
    const giveUp = async () => {
      await expect.poll(() => open, patience).toBeLessThan(2);
      await page.clock.fastForward(31_000);
    };
    server.world.trouble = () => {
      const last = server.world.calls.at(-1);
      const call = last ? nameOf(last) : '';
      const nth = (calls.get(call) ?? 0) + 1;
      calls.set(call, nth);
      const fits = (each: Case) => each.call === call && each.nth <= nth && !struck.includes(each);
      const found = --pause <= 0 && cases.find(fits);
      if (!found) return undefined;
      pause = 10;
      struck.push(found);
      visited.push(`(${words(found)})`);
      if (found.fault === 'hang') giveUp().catch(() => {});
      if (found.fault !== 'restart') {
        return { path: '', how: found.fault, times: 1, ...(found.fault === 'answer' && { status: 204 }) };
      }
      page.reload().catch(() => {});
      return undefined;
    };
  };
  let it: Phone | undefined;
  let isFinal = false;
  try {
    it = await road.begin(phone, spoil);
    await walk(road, it, visited, () => {
      pause = 0;
    });
    isFinal = true;
    it.page.setDefaultTimeout(patience.timeout);
    await road.check(it);
    return { struck, calls };
  } catch (error) {
    return { struck, calls, isFinal, trouble: `${visited.join(' → ')}\n${(error as Error).message}\n` };
  } finally {
    await it?.page.context().close();
    await it?.server.close();
  }
}

/** Which of the cases is enough for the trouble, the last one first; or whether it takes all of them, again. */
async function confirm(road: Road, phone: ReturnType<typeof phones>, { struck, trouble = '', isFinal }: Walked) {
  for (const each of struck.toReversed()) {
    const alone = await walkWith(road, phone, [each]);
    if (alone.trouble) return alone.trouble;
  }
  // On a busy machine the walk itself can lose its way, once. What is wrong in the end gets no second chance.
  if (isFinal || (await walkWith(road, phone, struck)).trouble) return trouble;
  console.warn(`Walked once more: ${trouble}`);
  return '';
}

/**
 * Walks a road until each of its calls has gone wrong in each way: it must lead to its end all the same. Roads with the same
 * calls take turns; `[0, 3]` is the first of three.
 */
export function sweep(name: string, road: Road, [mine, of] = [0, 1]) {
  const phone = phones();
  test(name, async () => {
    const { calls, trouble } = await walkWith(road, phone, []);
    expect(trouble).toBeUndefined();
    const cases = [...calls]
      .sort()
      .flatMap(([call, times]) => {
        if (asks.test(call)) return faults.asks.map((fault): Case => ({ call, nth: 1, fault }));
        return [1, 2].slice(0, times).flatMap((nth) => faults.acts.map((fault): Case => ({ call, nth, fault })));
      })
      .filter(({ fault }, index) => fault === 'fail' || index % of === mine);
    let left = cases;
    const wrong: string[] = [];
    for (let idle = 0; left.length > 0 && idle < 2; ) {
      const walked = await walkWith(road, phone, left);
      left = left.filter((each) => !walked.struck.includes(each));
      idle = walked.struck.length > 0 ? 0 : idle + 1;
      if (walked.trouble) wrong.push(await confirm(road, phone, walked));
    }
    expect(wrong.join('\n')).toBe('');
    expect(left.length).toBeLessThan(cases.length / 10);
  }, 1_800_000);
}
