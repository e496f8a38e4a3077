import type { Browser, Locator, Page } from 'playwright-core';
import { bookOf } from '../../backend/orders.ts';
import { startServer } from '../../backend/server.ts';

/** Notes the next click, and how long after it a text stands on the page that shows. */
function timeNextClick(text: string) {
  const shown = () =>
    [...document.querySelectorAll('#root *')].some(
      (element) => element.childElementCount === 0 && element.textContent === text && element.getClientRects().length,
    );
  return new Promise<number>((resolve) => {
    const start = ({ timeStamp }: Event) => {
      const look = () => {
        if (!shown()) return requestAnimationFrame(look);
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)));
      };
      look();
    };
    addEventListener('click', start, { capture: true, once: true });
  });
}

async function tap(page: Page, target: Locator, text: string) {
  const time = page.evaluate(timeNextClick, text);
  await page.waitForTimeout(100);
  await target.click();
  return time;
}

/** The share of frames that came late while a finger moves the page. */
async function scroll(page: Page) {
  const frames = page.evaluate(async () => {
    const times: number[] = [];
    const end = performance.now() + 3000;
    while ((times.at(-1) ?? 0) < end)
      times.push(await new Promise<number>((resolve) => requestAnimationFrame(resolve)));
    return times;
  });
  const client = await page.context().newCDPSession(page);
  await client.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -6000, speed: 2000 });
  const times = await frames;
  const late = times.filter((time, index) => index > 0 && time - (times[index - 1] ?? 0) > 25).length;
  return (100 * late) / times.length;
}

/** From the sign-in to the cart, as an investor with forty funds walks it. */
export async function walkRoad(browser: Browser, app: string, slowed: number) {
  const server = await startServer({ app });
  const [mali] = server.world.people;
  if (!mali) throw new Error('Nobody is there to sign in.');
  const book = bookOf(mali);
  for (let fundNo = 1; book.holdings.length < 40; fundNo++) {
    if (book.holdings.every((held) => held.fundNo !== fundNo)) {
      book.holdings.push({ fundNo, unit: 100 * fundNo, costInvest: 1000 * fundNo, firstSubscription: '2024-05-20' });
    }
  }
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
  });
  const page = await context.newPage();
  await page.goto(`${server.url}/app`);
  await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(mali.username);
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill(mali.password);
  // The rest of the app has been fetched by the time that somebody has typed their name.
  await page.waitForTimeout(4000);
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowed });
  const tab = (name: string) => page.getByRole('tab', { name });

  const figures: Record<string, number> = {};
  const measure = async (name: string, target: Locator, text: string) => {
    figures[`${name}, ms`] = await tap(page, target, text);
    await page.waitForTimeout(1500);
  };
  await measure('Sign-in to the first page', page.getByRole('button', { name: 'เข้าสู่ระบบ' }), 'หน้าแรก');
  await page.waitForTimeout(4000);
  await measure('Portfolio tab with 40 funds', tab('พอร์ตลงทุน'), 'มูลค่าเงินลงทุนรวม');
  await measure('Funds tab to the list', tab('กองทุน'), 'VARNEL GOLD');
  await measure('Change of period', page.getByText('5 ปี', { exact: true }), 'VARNEL EUTEC-A');
  await measure('Fund to its page', page.getByText('VARNEL EUTEC-A', { exact: true }), 'ซื้อกองทุนนี้');
  await page.getByRole('button', { name: 'ปิด' }).last().click();
  await page.waitForTimeout(1000);
  figures['Scrolling a thousand funds, late frames in %'] = await scroll(page);
  await context.close();
  await server.close();
  return figures;
}
