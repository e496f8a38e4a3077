import { expect, test } from 'vitest';
import { type Phone, phones } from './browser.ts';
import { personOf } from './held.ts';

const phone = phones();

/** A customer on the home, which has asked all that it asks at first. */
async function home(name: string) {
  const it = await phone();
  await it.signIn(name);
  await it.page.getByRole('region', { name: 'แนะนำ', exact: true }).waitFor();
  await it.shows('Feed');
  return it;
}
const putAwayAndTakenOut = ({ server }: Phone) => {
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
};
/** A look that is still under way hears of nothing newer: people come back more than once. */
async function comeBackFor(it: Phone, news: string) {
  const comeBack = () => {
    putAwayAndTakenOut(it);
    return it.page.title();
  };
  await expect.poll(comeBack, { interval: 1000 }).toBe(news);
  await it.shows(news);
}
const reports = ({ server }: Phone, path: string) =>
  server.world.calls.filter((call) => call.method === 'PUT' && call.path.endsWith(path)).length;

test.each([
  ['kamon', 'O/accept', 'newCongratulation'],
  ['kamon', 'O/reject', 'NDID_Error_Message_All'],
  ['lalita', 'P/verify', 'newCongratulation'],
])('%s hears once, on any page, of a check that ends with %s', async (name, answer, news) => {
  const it = await home(name);
  it.server.world.tell({ type: 'open', name: 'VerifyBank' });
  await it.shows('VerifyBank');
  await fetch(`${it.server.url}/demo/identityChecks/${answer}`, { method: 'POST' });
  putAwayAndTakenOut(it);
  await it.shows(news);
  it.server.world.tell({ type: 'open', name: 'Feed' });
  await it.shows('Feed');
  it.server.world.calls = [];
  putAwayAndTakenOut(it);
  await expect.poll(() => it.server.world.calls.some(({ path }) => /ndid$|getstatus/.test(path))).toBe(true);
  await it.page.waitForTimeout(500);
  expect(await it.page.title()).toBe('Feed');
});

test('a new account is welcomed once, and below that the home begins with its first highlight', async () => {
  const it = await phone();
  await it.signIn('metha');
  await it.shows('AccountApprove');
  await it.page.getByRole('button', { name: 'ตกลง' }).click();
  await it.shows('Feed');
  const outlook = it.page.getByRole('region', { name: 'แนะนำ' }).getByRole('button', { name: /^มุมมองการลงทุนประจำปี/ });
  await expect.poll(async () => (await outlook.first().boundingBox())?.x).toBeLessThan(100);
  await it.page.getByRole('button', { name: 'ลงทะเบียนใช้งาน' }).waitFor();
  await expect.poll(() => reports(it, 'Approve')).toBe(1);
  expect(reports(it, 'updateUnitholderCustomerStatus')).toBe(0);
});

test('an application that waits for its approval is reported once', async () => {
  const it = await home('orawan');
  const reported = () => reports(it, 'updateUnitholderCustomerStatus');
  await expect.poll(reported).toBe(1);
  putAwayAndTakenOut(it);
  await it.page.waitForTimeout(500);
  expect(reported()).toBe(1);
});

test('an account that is opened while the app is open is there at the next look', async () => {
  const it = await home('orawan');
  await it.page.getByRole('button', { name: 'ดูข้อมูลใบสมัคร' }).waitFor();
  it.server.world.tell({ type: 'open', name: 'PersonalInformationSetting' });
  await it.shows('PersonalInformationSetting');
  await fetch(`${it.server.url}/demo/applications/S/open`, { method: 'POST' });
  await comeBackFor(it, 'AccountApprove');
  await it.page.getByRole('button', { name: 'ตกลง' }).click();
  await it.shows('Feed');
  await it.page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  await it.page.getByRole('button', { name: 'เลือกกองทุน' }).waitFor();
});

test('a member, whose app opens with the portfolio, hears of the bank’s answer as well', async () => {
  const it = await phone('', (opened) => {
    personOf(opened, 'kamon').providentFund = true;
  });
  await it.signIn('kamon');
  await it.shows('Portfolio');
  await it.page.getByRole('button', { name: /^เปิดบัญชี/ }).click();
  await it.shows('VerifyBank');
  await fetch(`${it.server.url}/demo/identityChecks/O/accept`, { method: 'POST' });
  putAwayAndTakenOut(it);
  await it.shows('newCongratulation');
});

test('a member, whose app opens with the portfolio, hears that an account for mutual funds is open, and sees it there', async () => {
  const it = await phone('', (opened) => {
    personOf(opened, 'orawan').providentFund = true;
  });
  await it.signIn('orawan');
  await it.shows('Portfolio');
  await it.page.getByText('รอผลอนุมัติเปิด').waitFor();
  await fetch(`${it.server.url}/demo/applications/S/open`, { method: 'POST' });
  await comeBackFor(it, 'AccountApprove');
  await it.page.getByRole('button', { name: 'ตกลง' }).click();
  await it.page.getByRole('button', { name: /^กองทุนรวม/ }).waitFor();
});

test('a list that is pulled down loads anew; a drag that begins elsewhere does not', async () => {
  const { page, server } = await home('mali');
  const loads = () => server.world.calls.filter(({ path }) => path.endsWith('/feeds/article')).length;
  const drag = async (from: number, to: number) => {
    await page.mouse.move(195, from);
    await page.mouse.down();
    await page.mouse.move(195, (from + to) / 2, { steps: 5 });
    await page.mouse.move(195, to, { steps: 5 });
    await page.mouse.up();
  };
  expect(loads()).toBe(1);
  await drag(180, 400);
  await expect.poll(loads).toBe(2);
  expect(await page.title()).toBe('Feed');
  await drag(400, 180);
  const first = page.getByRole('region').first();
  const place = (await first.boundingBox())?.y ?? 0;
  await page.mouse.wheel(0, 600);
  await expect.poll(async () => (await first.boundingBox())?.y).toBeLessThan(place);
  await drag(180, 400);
  await page.waitForTimeout(300);
  expect(loads()).toBe(2);
});
