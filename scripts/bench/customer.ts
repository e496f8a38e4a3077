import type { Browser } from 'playwright-core';
import type { Person } from '../../backend/person.ts';
import { startServer } from '../../backend/server.ts';
import type { World } from '../../backend/world.ts';

export type Figures = Record<string, number>;

/**
 * The time from the next tap or letter to the end of the frame that first draws these words. Those of a tab that was `kept`
 * are there already: its style brings them back.
 */
function timeUntilDrawn({ words, kept }: { words: string; kept: boolean }) {
  return new Promise<number>((resolve, reject) => {
    /**
     * Whatever a page asks to run after a frame may wait its turn behind the next one. Of a frame that took long the browser
     * itself tells when it ended.
     */
    const endOfFrame = (since: number) => () => {
      const within = performance.now();
      const tell = (after: number) => {
        const ends = performance
          .getEntriesByType('long-animation-frame')
          .flatMap(({ startTime, duration }) =>
            startTime <= within && within <= startTime + duration ? startTime + duration : [],
          );
        resolve(Math.min(after, ...ends) - since);
      };
      scheduler.postTask(() => setTimeout(tell, 500, performance.now()), { priority: 'user-blocking' });
    };
    const begun = new AbortController();
    const start = ({ timeStamp }: Event) => {
      begun.abort();
      const watch = new MutationObserver((changes) => {
        const changed = changes.flatMap((each) => (each.type === 'childList' ? [...each.addedNodes] : each.target));
        if (!changed.some((node) => node.textContent?.includes(words))) return;
        watch.disconnect();
        requestAnimationFrame(endOfFrame(timeStamp));
      });
      watch.observe(document.body, { childList: true, characterData: true, subtree: true, attributes: kept });
    };
    for (const event of ['pointerup', 'keydown'])
      addEventListener(event, start, { capture: true, signal: begun.signal });
    setTimeout(() => reject(new Error(`"${words}" was not drawn.`)), 30_000);
  });
}

/** A customer with a slow phone, who has typed their name and password. What they do there can be measured. */
export async function openPhone(browser: Browser, app: string, slowed: number, choose: (world: World) => Person) {
  const server = await startServer({ app });
  const { username, password } = choose(server.world);
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
  });
  const page = await context.newPage();
  await page.goto(`${server.url}/app`);
  await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(username);
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill(password);
  // The rest of the app has been fetched by the time that somebody has typed their name.
  await page.waitForTimeout(4000);
  const client = await context.newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: slowed });

  const figures: Figures = {};
  /** People look at what has come before they go on. */
  const look = () => page.waitForTimeout(1500);
  /** Finding a control is work for the page too, so it is done before the clock runs. */
  async function aim(role: 'tab' | 'button' | 'checkbox', name: string | RegExp) {
    const control = page.getByRole(role, { name }).first();
    await control.scrollIntoViewIfNeeded();
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
    const middle = { x: x + width / 2, y: y + height / 2 };
    return () => client.send('Input.synthesizeTapGesture', { ...middle, duration: 80, gestureSourceType: 'mouse' });
  }
  async function tap(...control: Parameters<typeof aim>) {
    await (await aim(...control))();
    await look();
  }
  async function measure(name: string, act: () => Promise<unknown>, words: string, kept = false) {
    const timing = page.evaluate(timeUntilDrawn, { words, kept });
    const [time] = await Promise.all([timing, page.waitForTimeout(200).then(act)]);
    figures[`${name}, ms`] = time;
    await look();
  }
  async function close() {
    await context.close();
    await server.close();
  }
  return { page, client, figures, look, aim, tap, measure, close };
}
