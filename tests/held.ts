import { expect } from 'vitest';
import { worthOf } from '../backend/memberships.ts';
import { positions } from '../backend/orders.ts';
import { formatMoney } from '../src/shared/formats.ts';
import { laterOn, type Phone } from './browser.ts';

export const personOf = ({ server }: Pick<Phone, 'server'>, name: string) => server.world.person(name);
/** What somebody's funds and savings are worth together, as the pages write it. */
export function worth(it: Pick<Phone, 'server'>, name: string) {
  const person = personOf(it, name);
  return formatMoney(positions(person).reduce((sum, { amount }) => sum + amount, worthOf(person).totalAmount));
}
/** Presses a button of the page in front. */
export const tap = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();

/** Waits until the page in front says so. */
export const says = ({ page }: Phone, words: RegExp) =>
  expect.poll(() => page.locator('body').innerText()).toMatch(words);

/** Opens the orders on one of the funds that somebody holds. */
export async function openOrders(it: Phone, code: string) {
  await it.page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  // A card tells the code of its fund once it is opened, and stays open.
  const place = it.page.getByText(code, { exact: true }).filter({ visible: true });
  const more = it.page.getByRole('button', { name: 'รายละเอียดเพิ่มเติม' }).filter({ visible: true });
  await place.first().waitFor();
  while (await more.count()) await more.first().click();
  const cards = it.page.getByRole('button', { name: 'ทำรายการ', exact: true });
  const codes = await it.page
    .getByText(/^VARNEL [A-Z\d]+$/)
    .filter({ visible: true })
    .allTextContents();
  await cards.nth(codes.indexOf(code)).click();
}
/** Types on the pad, from the smallest part up. */
export async function type(it: Phone, digits: string) {
  for (const digit of digits) {
    await it.page.getByRole('button', { name: digit, exact: true }).filter({ visible: true }).last().click();
  }
  await tap(it, 'ถัดไป');
}
/** Ticks the terms and goes on. */
export const agree = async (it: Phone) => {
  await it.page.getByRole('checkbox').filter({ visible: true }).click();
  await tap(it, 'ถัดไป');
};
/** Accepts the risk of the fund, then that of its currency or not. */
export async function answerRisks(it: Phone, answer = 'ยอมรับ') {
  const risks = [
    ['ความเสี่ยงสูงกว่า', 'ยอมรับ'],
    ['อัตราแลกเปลี่ยน', answer],
  ] as const;
  for (const [risk, button] of risks) {
    await it.page.getByRole('dialog').getByText(risk).waitFor();
    await laterOn(it.page);
    await tap(it, button);
  }
}
export async function typeCode(it: Phone, page = 'OTP_Transaction') {
  await it.shows(page);
  const { world } = it.server;
  const unused = () => world.codes.find(({ used }) => !used);
  await expect.poll(unused).toBeTruthy();
  const { reference = '', digits = '' } = unused() ?? {};
  await it.page.getByText(reference).waitFor();
  for (const code of world.codes) code.sentAt -= 30_000;
  await it.page.getByLabel('รหัส OTP 6 หลัก').fill(digits);
}
