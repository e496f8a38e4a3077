import type { Browser } from 'playwright-core';
import { products } from '../../backend/catalogue.ts';
import { bookOf } from '../../backend/orders.ts';
import { startServer } from '../../backend/server.ts';
import type { World } from '../../backend/world.ts';
import { scroll } from './scroll.ts';

export type Figures = Record<string, number>;

/** The time from the next tap or letter to the end of the frame that first draws these words. */
function timeUntilDrawn(words: string) {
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
      watch.observe(document.body, { childList: true, characterData: true, subtree: true });
    };
    for (const event of ['pointerup', 'keydown'])
      addEventListener(event, start, { capture: true, signal: begun.signal });
    setTimeout(() => reject(new Error(`"${words}" was not drawn.`)), 30_000);
  });
}

/** An investor with forty holdings and ten funds in the cart, of a company that has two thousand. */
function busyInvestor(world: World) {
  world.fundCount = 2000;
  const [person] = world.people;
  if (!person) throw new Error('Nobody is there to sign in.');
  const funds = products(world.fundCount).map(({ no }) => no);
  bookOf(person).holdings = funds
    .slice(0, 40)
    .map((fundNo) => ({ fundNo, unit: 100 * fundNo, costInvest: 1000 * fundNo, firstSubscription: '2024-05-20' }));
  person.storage.cart = JSON.stringify(funds.slice(0, 10).map((fundNo) => ({ fundNo, amount: 5000 })));
  return person;
}

/** From the sign-in through the portfolio and the funds to the order. */
export async function walkRoad(browser: Browser, app: string, slowed: number) {
  const server = await startServer({ app });
  const { username, password } = busyInvestor(server.world);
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
  async function measure(name: string, act: () => Promise<unknown>, words: string) {
    const [time] = await Promise.all([page.evaluate(timeUntilDrawn, words), page.waitForTimeout(200).then(act)]);
    figures[`${name}, ms`] = time;
    await look();
  }

  await measure('Sign-in to the first page', await aim('button', 'เข้าสู่ระบบ'), 'หน้าแรก');
  await page.waitForTimeout(4000);
  await measure('A card to its article', await aim('button', /^มุมมองการลงทุนประจำปี/), '21 ธันวาคม 2569');
  await tap('button', /^ย้อนกลับ$/);
  await measure('Portfolio tab, 40 holdings', await aim('tab', 'พอร์ตลงทุน'), 'มูลค่าเงินลงทุนรวม');
  await look();
  await measure('Funds tab, 2,000 funds', await aim('tab', /^กองทุน$/), 'VARNEL ASIAINFRA');
  await measure('A fund to its page', await aim('button', /VARNEL GOLD/), 'ซื้อกองทุนนี้');
  await tap('tab', 'ผลการดำเนินงาน');
  await measure('Its chart, with the points fetched', await aim('button', 'ผลการดำเนินงานกองทุน'), '(NAV)');
  await tap('button', /^ปิด$/);
  await measure('Change of period', await aim('tab', '5 ปี'), '%');
  await measure('Change of mode', await aim('tab', 'แนะนำ'), 'VARNEL');
  await tap('tab', 'ทั้งหมด');
  Object.assign(figures, await scroll(browser, page, client));
  await look();
  await tap('tab', '3 ปี');

  await tap('button', /^ตัวกรอง$/);
  await tap('checkbox', 'กองทุนผสม');
  await Promise.all([
    measure('Change of filter', await aim('button', 'ตกลง'), 'แสดงกองทุนตามตัวกรอง'),
    measure('Its funds, from the service', async () => {}, 'VARNEL'),
  ]);
  await page.getByRole('searchbox').tap();
  await page.keyboard.type('ba', { delay: 300 });
  await look();
  await measure('A typed letter to its funds', () => page.keyboard.press('l'), 'NAV');

  await tap('tab', 'ทำรายการ');
  await measure('A cart of ten checked', await aim('button', 'ยืนยันรายการ'), 'ชำระเงิน');
  await context.close();
  await server.close();
  return figures;
}
