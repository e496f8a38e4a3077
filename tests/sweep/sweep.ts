import type { Page, Request } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Manner } from '../../backend/manners.ts';
import type { Trouble } from '../../backend/world.ts';
import { type Phone, phones } from '../browser.ts';

/** What the back end does then. After a no nothing was done; after an answer that says nothing, all was. */
const troubles = {
  fail: { how: 'fail' },
  hang: { how: 'hang' },
  cut: { how: 'cut' },
  drop: { how: 'drop' },
  null: { how: 'null' },
  '204': { how: 'answer', status: 204 },
  nothing: { how: 'answer', body: null },
  noData: { how: 'answer', body: { data: null } },
  no: { how: 'fail', status: 200, body: { data: { success: 0 } } },
} satisfies Record<string, Omit<Trouble, 'path' | 'times'>>;
type Fault = keyof typeof troubles | 'late' | 'restart';
/** A call that goes wrong, once. */
interface Case {
  call: string;
  fault: Fault;
}

/** A way that people take through the app, whatever happens on it. */
export interface Road {
  /** Before the app opens. */
  prepare?(phone: Pick<Phone, 'page' | 'server'>): Promise<unknown>;
  /** Leads to where calls begin to go wrong. Else they do so from the start. */
  begin?(it: Phone): Promise<unknown>;
  /** The one thing that somebody does on each page, by its name. Who finds nothing to do looks again a little later. */
  steps: Record<string, (it: Phone) => Promise<unknown>>;
  /** Which of its calls go wrong, if not all: the others do so on other roads. */
  spoils?: RegExp;
  /** One of the roads that most people take: it also leads to its end where services word all their answers otherwise. */
  isMain?: boolean;
  /** Asked at each look, with the pages that were seen. Between them stands in brackets what went wrong. */
  hasEnded(it: Phone, seen: string[]): Promise<boolean>;
}

/** What stands on the page in front. */
export const shown = ({ page }: Pick<Phone, 'page'>, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();

export const button = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, disabled: false }).filter({ visible: true }).last();

/** The tabs of the home, the first one first. */
const tabs = (page: Page, selected?: boolean) =>
  page.getByRole('tablist', { name: 'เมนูหลัก' }).getByRole('tab', { selected }).filter({ visible: true });
/**
 * From a page that is no part of the road: to the first tab, or back to where there are tabs. Where that tab is no part of it
 * either, the road begins at the portfolio.
 */
async function goHome(it: Phone) {
  const [tab, back] = [tabs(it.page), button(it, 'ย้อนกลับ')];
  if (await tab.count()) await tab.nth((await it.page.title()) === 'Feed' ? 2 : 0).click();
  else if (await back.count()) await back.click();
}

/** Presses the first of these that is there. */
export async function press(it: Phone, ...texts: (string | RegExp)[]) {
  for (const text of texts) {
    const place = shown(it, text);
    if (!(await place.count())) continue;
    await place.click();
    return true;
  }
  return false;
}

/** A call without what differs each time. */
const nameOf = ({ method, path, fields }: { method: string; path: string; fields?: string }) => {
  const name = path.replace(/\/([\da-f-]{36}|[\dA-Z]{8}|\d+|…)(?=\/|$)/g, '');
  return `${method} ${name}${fields ? `?fields=${fields}` : ''}`;
};
/** These only ask. Whatever else is called may order, pay or change something. */
const asks = /^GET|search|advisory|inquiry|pending|parameter|consentBy|Token_GetNew|validate(?!OTP)|activityLog/i;
/** But each of these sends a mail. */
const mails = /inquiryReport.\w+(Report|6M|Switching)$/;
const isAsking = (call: string) => asks.test(call) && !mails.test(call);
const usual: Record<'asks' | 'acts', readonly Fault[]> = {
  asks: ['fail', 'hang'],
  acts: ['fail', 'hang', 'cut', 'drop', 'null', '204', 'restart'],
};
/** Each call gets one of these, in turn. The others come afterwards, as far as there is time. */
const seldom: typeof usual = { asks: ['204', 'nothing', 'noData', 'late'], acts: ['no', 'late'] };
function faultsOf(call: string, index: number, isFirst: boolean) {
  const kind = isAsking(call) ? 'asks' : 'acts';
  const turn = index % seldom[kind].length;
  return [...(isFirst ? usual[kind] : []), ...seldom[kind].filter((_, place) => (place === turn) === isFirst)];
}

const words = ({ call, fault }: Case) => `(${call}: ${fault})`;

/** One walk: what was seen, which of the cases have happened, and what the app has under way. */
class Walk {
  seen: string[] = [];
  struck: Case[] = [];
  calls = new Set<string>();
  /** What is wrong, if anything. */
  trouble?: string;
  #open = new Set<Request>();
  #hung = new Set<string>();
  /** Lets the late answer go. */
  #release?: () => void;
  /** So many calls go well before the next one may not, unless the customer does something first. */
  #pause = 0;

  watch(page: Page) {
    page.on('request', (request) => request.url().includes('/demo/events') || this.#open.add(request));
    // What nobody reads to its end never counts as finished.
    page.on('response', (response) => this.#open.delete(response.request()));
    page.on('requestfailed', (request) => this.#open.delete(request));
  }

  /** From now on those of the cases happen that the road meets, up to thirty. */
  spoil({ page, server }: Pick<Phone, 'page' | 'server'>, cases: Case[]) {
    server.world.trouble = (path) => {
      const last = server.world.calls.at(-1);
      const call = last ? nameOf(last) : '';
      this.calls.add(call);
      if (--this.#pause > 0 || this.#release || this.struck.length === 30) return undefined;
      const found = cases.find((each) => each.call === call && !this.struck.includes(each));
      if (!found) return undefined;
      this.#pause = 5;
      this.struck.push(found);
      this.seen.push(words(found));
      const { fault } = found;
      if (fault === 'hang') this.#hung.add(path.replace(/^\w+ |\?.*/g, ''));
      if (fault === 'restart') {
        page.reload().catch(() => {});
        return undefined;
      }
      if (fault !== 'late') return { path, times: 1, ...troubles[fault] };
      const until = new Promise<void>((resolve) => {
        this.#release = resolve;
      });
      return { path, times: 1, how: fault, until };
    };
  }

  /** Comes back when no answer is awaited any more. Nobody waits half a minute here for the one that never comes. */
  async #rest(it: Phone) {
    const { page } = it;
    const end = Date.now() + 20_000;
    for (let calm = 0; calm < 2 && Date.now() < end; ) {
      if (this.#release) await this.#leave(it);
      await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 20)));
      if (![...this.#open].every((request) => this.#hung.has(new URL(request.url()).pathname))) calm = 0;
      else if (this.#open.size > 0) {
        const isPhoto = [...this.#open].some((each) => each.headers()['content-type']?.startsWith('multipart'));
        this.#hung.clear();
        this.#open.clear();
        await page.clock.fastForward(isPhoto ? 121_000 : 31_000);
      } else calm++;
    }
  }

  /** Somebody impatient goes to another tab, or back as the browser does it. Only then the late answer comes. */
  async #leave({ page }: Phone) {
    const tab = tabs(page, false).first();
    if (await tab.count()) await tab.click({ timeout: 1000 }).catch(() => {});
    else await page.evaluate(() => history.state?.height && history.back());
    await page.waitForTimeout(300);
    this.#release?.();
    this.#release = undefined;
  }

  /** Looks and acts by turns. Looks are counted, not seconds: on a busy machine they only take longer. */
  async follow({ steps, hasEnded }: Road, it: Phone) {
    const { page } = it;
    const waits = page.getByRole('progressbar', { name: 'กรุณารอสักครู่' });
    for (let looks = 0; looks < 40 && this.seen.length < 200; looks++) {
      try {
        await this.#rest(it);
        const title = await page.title();
        if (title !== this.seen.at(-1)) {
          this.seen.push(title);
          looks = 0;
        }
        if (await hasEnded(it, this.seen)) return;
        this.#pause = 0;
        if (!(await waits.count())) await (steps[title] ?? goHome)(it);
        await page.clock.fastForward(1000);
      } catch (error) {
        // The page may have changed under the customer's finger. Another look tells.
        if (!/Timeout|navigation|detached/.test(String(error))) throw error;
        // Ten seconds were waited for something that can't be touched.
        if (/Timeout/.test(String(error))) looks += 4;
      }
    }
    throw new Error(`There is no way on:\n${await page.locator('body').ariaSnapshot()}`);
  }
}

async function walk(road: Road, phone: ReturnType<typeof phones>, cases: Case[], manner?: Manner) {
  const walked = new Walk();
  let it: Phone | undefined;
  try {
    it = await phone('', async (opened) => {
      opened.page.setDefaultTimeout(60_000);
      walked.watch(opened.page);
      await opened.page.clock.install();
      // Nobody else asks for so many codes and mails.
      opened.server.world.isLimited = false;
      opened.server.world.manner = manner;
      await road.prepare?.(opened);
      if (!road.begin) walked.spoil(opened, cases);
    });
    if (road.begin) {
      await road.begin(it);
      walked.spoil(it, cases);
    }
    it.page.setDefaultTimeout(10_000);
    await walked.follow(road, it);
  } catch (error) {
    walked.trouble = `${walked.seen.join(' → ')}\n${(error as Error).message}\n`;
  }
  await it?.page.context().close();
  await it?.server.close();
  return walked;
}

/** On a busy machine the walk itself can lose its way. What is wrong with the app shows again. */
async function walkSurely(road: Road, phone: ReturnType<typeof phones>, cases: Case[], manner?: Manner) {
  const walked = await walk(road, phone, cases, manner);
  if (!walked.trouble) return walked;
  console.warn(`Walked once more: ${walked.trouble}`);
  const { trouble, calls } = await walk(road, phone, walked.struck, manner);
  return Object.assign(walked, { trouble, calls });
}

const manners: readonly Manner[] = ['texts', 'numbers', 'silence'];

/** So long each road is walked: with all roads there is no end to what can go wrong. */
const patience = Number(process.env.SWEEP_SECONDS ?? 40) * 1000;

/**
 * Walks a road until each of its calls has gone wrong in each way, or its time is over: it must lead to its end all the same.
 * Roads with the same calls share the ways, but for the plain refusal; `[0, 3]` is the first of three.
 */
export function sweep(name: string, road: Road, [mine, of] = [0, 1]) {
  // Whoever walks here for a minute is quicker with all pages there: between its steps each road waits for what is fetched.
  const phone = phones({ savesData: false });
  test.each(road.isMain ? manners : [])(
    `${name}, where services answer in %s`,
    async (manner) => {
      expect((await walkSurely(road, phone, [], manner)).trouble).toBeUndefined();
    },
    600_000,
  );
  test(
    name,
    async () => {
      const { calls, trouble } = await walkSurely(road, phone, []);
      expect(trouble).toBeUndefined();
      const end = Date.now() + patience;
      const isInTime = () => Date.now() < end;
      const wrong: string[] = [];
      let tried = 0;
      for (const isFirst of [true, false]) {
        if (!isInTime()) break;
        const cases = [...calls]
          .filter((call) => road.spoils?.test(call) ?? true)
          .sort()
          .flatMap((call, index) => faultsOf(call, index, isFirst).map((fault): Case => ({ call, fault })))
          .filter(({ fault }, index) => fault === 'fail' || index % of === mine);
        let left = cases;
        // Some calls are only made when all else goes well, and some now and then: in a hurry they come after the end.
        for (let idle = 0; idle < 4 && left.length > 0 && isInTime(); ) {
          const walked = await walkSurely(road, phone, left);
          left = left.filter((each) => !walked.struck.includes(each));
          tried += walked.struck.length;
          idle = walked.struck.length > 0 ? 0 : idle + 1;
          if (walked.trouble) wrong.push(walked.trouble);
        }
        expect(wrong.join('\n')).toBe('');
        if (isInTime()) expect(left.length).toBeLessThanOrEqual(cases.length / 3);
        else console.warn(`${name}: ${left.length} of ${cases.length} faults are left to a longer sweep.`);
      }
      expect(tried, 'faults tried').toBeGreaterThan(0);
    },
    patience + 600_000,
  );
}
