/*
 * Both tests take the customer somchai from an unfinished application to an account with which he
 * can order. In the first his answers are there already and need little more than a confirmation;
 * in the second his own profile is empty and the one in `onPlatform` has to fill the forms. The
 * app is led by its page titles, while `person`, the back end's own object, shows what has been
 * written. What he may do with a fund is tried before and after the application.
 */
import { expect, test } from 'vitest';
import { handIn } from '../backend/documents.ts';
import { bookOf } from '../backend/orders.ts';
import { laterOn, type Phone, phones } from './browser.ts';
import { openOrders, personOf, tap, typeCode } from './held.ts';
import { applicationSteps, choose, field, next } from './sweep/application.ts';

const phone = phones();

test('who once began an application finds it filled in at the page where they stopped, and hands it in', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const person = personOf(it, 'somchai');
  // A copy, taken before the application writes to the profile: the check at the end compares
  // children and spouse with what they were at the start.
  const { children, spouse, personalDetails = {} } = structuredClone(person.profile);
  // The title is taken from both profiles, or the app could fill it in from the other one. Without
  // `onPlatform` the same profile is simply done twice.
  for (const { profile } of [person, person.onPlatform ?? person]) {
    profile.personalDetails = { ...personalDetails, title: '' };
  }
  handIn(server.world, person, 'bankbook', 'bankbook');
  await it.signIn('somchai');
  await shows('Feed');

  // What could not be read is not empty.
  server.world.troubles = [{ path: 'GET /customer/api/v1/me/children', how: 'fail', times: 1 }];
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'Regular savings plan');
  await page.getByText('ไม่สามารถโหลดข้อมูลของท่านได้').waitFor();
  expect(await page.title()).toBe('Portfolio');
  await tap(it, 'ลองอีกครั้ง');
  await shows('UploadBankDetails');
  await tap(it, 'ถัดไป');
  await shows('AllDetails');
  for (const words of ['สมชาย', 'สุภา', 'เมืองชลบุรี', 'พนักงานบริษัทเอกชน', 'ธนาคารวีอุด']) {
    // 'attached' asks that the words are in the document, whether or not they can be seen at the
    // moment.
    await page.getByText(words, { exact: true }).first().waitFor({ state: 'attached' });
  }

  // The forms of those days did without a title.
  await page.getByRole('checkbox').click();
  // The missing title leads to the personal details instead of the code. After these and the
  // spouse's page AllDetails is back, and there the second confirmation goes through.
  await tap(it, 'ตกลง');
  await shows('NDID_Personal_Details');
  await page.getByRole('combobox', { name: 'คำนำหน้าชื่อ' }).click();
  await page.getByRole('option', { name: 'นาย', exact: true }).click();
  await tap(it, 'ถัดไป');
  await shows('SpouseDetail');
  await tap(it, 'ถัดไป');
  await shows('AllDetails');
  await tap(it, 'ตกลง');
  await typeCode(it, 'Otp');
  await shows('StartFunding');
  expect(person.record.statusCode).toBe('1');
  // '01' is the title chosen above; children and spouse have come through the application
  // unchanged.
  expect(person.profile).toMatchObject({ children, spouse, personalDetails: { title: '01' } });
  // The bank book is there already, but not in the place of a signature.
  expect(server.world.uploads.map(({ paper }) => paper)).toEqual(['bankbook', 'acknowledgementSignature']);

  // From now on a fund is a fund.
  await tap(it, 'กลับสู่หน้าแรก');
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ซื้อ');
  await shows('SpecifyAmount');

  // The company says no: its people can help, and what is held can still be sold.
  await fetch(`${server.url}/demo/applications/F/refuse`, { method: 'POST' });
  // The refusal was made at the back end, so the app is sent to Feed, where the offer of help has
  // to appear.
  server.world.tell({ type: 'open', name: 'Feed' });
  await page.getByRole('button', { name: 'ติดต่อฝ่ายบริการลูกค้า' }).waitFor();
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ซื้อ');
  await page.getByRole('alert').getByText('ใบสมัครของท่านไม่ได้รับการอนุมัติ').waitFor();
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ขาย');
  await shows('Pick');
});

test('who has told the company nothing yet goes on with what the web platform knows, and orders', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const person = personOf(it, 'somchai');
  const names = { firstName: '', lastName: '', firstNameTh: '', lastNameTh: '' };
  // Empties what the person has told the company but leaves `onPlatform` alone. The step for the
  // personal details types the English names only; the Thai one expected at the end isn't typed
  // there.
  Object.assign(person, { ...names, profile: {}, storage: { progress: '{"milestone":3,"nationality":"THAI"}' } });
  // An occupation that isn't in the list any more.
  Object.assign(person.onPlatform?.profile.occupationDetails ?? {}, { occupationCode: '061000' });
  // What to do on each page, by its title. The entries written here replace those of the same name
  // in `applicationSteps`.
  const steps: Record<string, (it: Phone) => unknown> = {
    ...applicationSteps,
    // The outdated code counts as no answer: going on is refused until an occupation is chosen
    // from the list.
    async OccupationDetails() {
      await next(it);
      await page.getByText('อาชีพ: ต้องระบุข้อมูล').waitFor();
      await choose(it, { อาชีพ: 'พนักงานบริษัทเอกชน' });
      await laterOn(page);
      await next(it);
    },
    async NDID_Personal_Details() {
      await choose(it, { คำนำหน้าชื่อ: 'นาย' });
      await field(it, 'ชื่อภาษาอังกฤษ').fill('Somchai');
      await field(it, 'นามสกุลภาษาอังกฤษ').fill('Kittisak');
      await next(it);
    },
    SpouseDetail: next,
    Otp: () => typeCode(it, 'Otp'),
    async PersonalAddforDoc() {
      await page.getByText('ที่อยู่ปัจจุบัน', { exact: true }).filter({ visible: true }).click();
      await next(it);
    },
  };
  await it.signIn('somchai');
  await shows('Feed');
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ซื้อ');
  // Waits for another title than the last one, does that page's step and goes round again until
  // StartFunding. A page without a step is left alone, and unless the app moves on by itself the
  // wait fails after 15 seconds.
  for (let seen = 'Portfolio'; seen !== 'StartFunding'; ) {
    await expect.poll(() => page.title(), { timeout: 15_000 }).not.toBe(seen);
    seen = await page.title();
    await shows(seen);
    await steps[seen]?.(it);
  }
  expect(person.profile).toMatchObject({
    personalDetails: {
      ...{ firstName: 'Somchai', firstNameTh: 'สมชาย', maritalStatusCode: 'M', nationalityCode: '0' },
      identification: { no: '1100000000067', typeCode: '1' },
    },
    occupationDetails: { occupationCode: '010', sourceOfFundCode: '77' },
    contactAddress: { districtCode: '2001' },
  });

  // Opens the account at the back end. The app learns of it at the next sign-in, which is why it
  // is loaded anew.
  await fetch(`${server.url}/demo/applications/F/open`, { method: 'POST' });
  await page.reload();
  await shows('Login');
  await laterOn(page);
  await it.signIn('somchai');
  await shows('AccountApprove');
  await tap(it, 'ตกลง');
  await shows('Feed');
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ซื้อ');
  await shows('SpecifyAmount');
  await page.getByLabel('จำนวน', { exact: true }).fill('5000');
  await tap(it, 'ซื้อทันที');
  await shows('ConfirmTransaction');
  await page.getByRole('checkbox').click();
  await tap(it, 'ชำระเงิน');
  await typeCode(it);
  await shows('SelectBank');
  // The whole book is compared: one order with one line of 5,000 and nothing besides.
  expect(bookOf(person).purchases.map(({ lines }) => lines.map(({ amount }) => amount))).toEqual([[5000]]);
});
