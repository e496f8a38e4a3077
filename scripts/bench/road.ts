/*
 * Times one long walk through the app for an investor with much to load. busyInvestor fills the
 * demo's world and picks who signs in, and openPhone hands back the tools that walkRoad uses. Each
 * step starts from the page that the one before it left, so the order matters. The result is the
 * phone's own figures, with those of scroll merged in.
 */
import type { Browser } from 'playwright-core';
import { products } from '../../backend/catalogue.ts';
import { bookOf } from '../../backend/orders.ts';
import type { World } from '../../backend/world.ts';
import { openPhone } from './customer.ts';
import { scroll } from './scroll.ts';

/** An investor with forty holdings and ten funds in the cart, of a company that has two thousand. */
function busyInvestor(world: World) {
  // Set before the catalogue is read below, which is asked for this many funds.
  world.fundCount = 2000;
  const [person] = world.people;
  if (!person) throw new Error('Nobody is there to sign in.');
  const funds = products(world.fundCount).map(({ no }) => no);
  // Amounts follow the fund's number: fund 7 gets 700 units that cost 7,000, so a unit costs 10
  // everywhere.
  bookOf(person).holdings = funds
    .slice(0, 40)
    .map((fundNo) => ({ fundNo, unit: 100 * fundNo, costInvest: 1000 * fundNo, firstSubscription: '2024-05-20' }));
  // The cart is stored as JSON text; ten orders of 5,000 make 50,000.
  person.storage.cart = JSON.stringify(funds.slice(0, 10).map((fundNo) => ({ fundNo, amount: 5000 })));
  return person;
}

/** From the sign-in through the portfolio and the funds to the order. */
export async function walkRoad(browser: Browser, app: string, slowed: number) {
  const phone = await openPhone(browser, app, slowed, busyInvestor);
  const { page, client, figures, look, aim, tap, measure } = phone;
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
  // One press, two figures: the second measure has an empty action and starts along with the
  // first, so it times how long the funds take to follow the same press.
  await Promise.all([
    measure('Change of filter', await aim('button', 'ตกลง'), 'แสดงกองทุนตามตัวกรอง'),
    measure('Its funds, from the service', async () => {}, 'VARNEL'),
  ]);
  await page.getByRole('searchbox').tap();
  // Two letters go in at a slow pace and untimed; the "l" that makes it "bal" is what gets
  // measured.
  await page.keyboard.type('ba', { delay: 300 });
  await look();
  await measure('A typed letter to its funds', () => page.keyboard.press('l'), 'NAV');

  await tap('tab', 'ทำรายการ');
  await measure('A cart of ten checked', await aim('button', 'ยืนยันรายการ'), 'ชำระเงิน');
  await phone.close();
  return figures;
}
