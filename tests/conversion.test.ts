/*
 * Plays whole conversions from the earlier systems in a browser page and compares what the pages
 * show with the records in the server's world. The tests drive the app by pressing and filling on
 * the page, and by telling the world to sign somebody in or to open a page. One-time codes and
 * mails come back through `world.codes` and `world.inbox`, from which a test reads what the
 * customer would receive. `proves` brings a member with gaps on record to the first page of proof
 * and lends its helpers to the shorter tests. A page has to be shown before it is acted on,
 * because names of buttons and fields repeat from page to page.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { convert } from '../backend/earlier.ts';
import { laterOn, phones } from './browser.ts';
import { applicationSteps, field, next } from './sweep/application.ts';
import { investor, investorSteps as steps } from './sweep/investor.ts';
import { button, shown } from './sweep/sweep.ts';

const phone = phones();

/** Reads the terms to their end. */
async function agree(page: Page) {
  const box = page.getByRole('checkbox');
  // One round scrolls, clicks and reads the box; a box that is not yet ticked gets another round.
  // Polling ends at the first 'true', so a ticked box is not clicked again and thereby emptied.
  await expect
    .poll(async () => {
      // The wheel turns whatever lies under the pointer, so the pointer has to be over the terms
      // first.
      await page.mouse.move(195, 400);
      // The wheel returns before the scrolling is done, which is one more reason for several
      // rounds.
      await page.mouse.wheel(0, 9000);
      await box.click();
      return box.getAttribute('aria-checked');
    })
    .toBe('true');
}

/**
 * The keys serve twice: they name the rows of `test.each`, and they are the very values stored
 * under `_LANGUAGE_KEY`. Whoever renames one has to change it in both places.
 */
const names = {
  thai: {
    ok: 'ตกลง',
    account: /7981602/,
    code: 'รหัส OTP 6 หลัก',
    done: 'ยินดีด้วย!',
  },
  english: { ok: 'Ok', account: /7981602/, code: '6-digit OTP', done: 'Congratulations!' },
} as const;

test.each(['thai', 'english'] as const)('a member from the earlier systems comes along in %s', async (language) => {
  const words = names[language];
  // An init script runs before the scripts of the page, on a reload too, so the language is in
  // storage by the time the app can look for it.
  const { page, server, shows } = await phone('', ({ page }) =>
    page.addInitScript((chosen) => localStorage.setItem('_LANGUAGE_KEY', chosen), language),
  );
  // `exact` keeps longer names that contain the word out, and `last` settles for one button where
  // several pages hold the same.
  const press = (button: string) => page.getByRole('button', { name: button, exact: true }).last().click();
  const signIn = () => server.world.tell({ type: 'signIn', username: 'jakkrit@example.com', password: 'Varnel2026' });
  // Without LOOK in the environment this yields undefined and takes no picture. With it, the first
  // Thai picture is called thai-1.png.
  const look = (name: string) =>
    process.env.LOOK && page.screenshot({ path: `${process.env.LOOK}/${language}-${name}.png` });
  await shows('Login');
  signIn();
  await shows('Disclaimer');
  await look('1');
  await agree(page);
  await press(words.ok);
  await shows('Select_acc');
  await page.getByRole('checkbox', { name: words.account }).click();
  await look('2');
  await press(words.ok);
  await shows('Confirm_acc_none_radio');
  await look('3');
  await press(words.ok);
  await shows('Otp');
  // No other part of the number than before: together they would tell all of it.
  await page.getByText('084 xxx x229').last().waitFor();
  // The page can show before its code is on the server, hence the poll. The count of 1 also says
  // that opening the page did not send a second code.
  await expect.poll(() => server.world.codes.length).toBe(1);
  // The defaults satisfy the types for an empty list; after the poll above there is an entry.
  const [{ reference = '-', digits = '' } = {}] = server.world.codes;
  await page.getByText(reference).waitFor();
  await page.getByRole('textbox', { name: words.code }).fill(digits);
  await shows('Send_email');
  await look('4');
  // Entries without a link are passed over, so the first one with a button to press is found.
  const mail = server.world.inbox.find(({ link }) => link);
  // The title of the mail carries VR and four digits, and the page has to show the same reference,
  // so that the customer can tell which mail is meant.
  await page.getByText(/VR\d{4}/.exec(mail?.title ?? '')?.[0] ?? '-').waitFor();
  await press(words.ok);
  await shows('Login');
  // Before the button nothing has come along.
  await laterOn(page);
  // The second sign-in ends at the disclaimer again: as long as the mail is unanswered, the member
  // still counts as one to be converted.
  signIn();
  await shows('Disclaimer');
  // Stands for the button in the mail. The page itself is not touched, yet it has to move on to
  // Status_done.
  await fetch(mail?.link?.url ?? '', { method: 'POST' });
  await shows('Status_done');
  await look('5');
  await page.getByText(words.done).waitFor();
  await press(words.ok);
  await shows('Portfolio');
  await look('6');
  // This is another number than the 7981602 that was ticked at the start. It can stand on the page
  // more than once, hence `first`.
  await page.getByText('7981603').first().waitFor();
});

/** Signs Jakkrit in with this much on record, and leads him to the ways in which he can prove who he is. */
async function proves(lacks: Partial<Record<'mobile' | 'email', ''>>) {
  const it = await phone();
  const { page, server, shows } = it;
  const jakkrit = server.world.person('jakkrit');
  // Writes into the person the server itself works with, and has to come before the accounts are
  // chosen. The type admits nothing but '' as a value, so a field can be emptied here but not
  // changed.
  Object.assign(jakkrit, lacks);
  await shows('Login');
  server.world.tell({ type: 'signIn', username: 'jakkrit@example.com', password: 'Varnel2026' });
  await shows('Disclaimer');
  // Opens the accounts directly and so skips reading the terms, which the first test covers.
  server.world.tell({ type: 'open', name: 'Select_acc' });
  await shows('Select_acc');
  const press = (button: string) => page.getByRole('button', { name: button, exact: true }).last().click();
  const fill = (field: string, value: string) =>
    page.getByRole('textbox', { name: field, exact: true }).last().fill(value);
  // Expects the number as the server sends to it: 0877776666 typed in a form becomes 66877776666.
  // Waiting for the number, not for a count, keeps a code for somebody else's phone from being
  // taken.
  const typeCode = async (mobile: string, wrongFirst = false) => {
    await shows('Otp');
    await expect.poll(() => server.world.codes.at(-1)?.mobile).toBe(mobile);
    const { reference = '-', digits = '' } = server.world.codes.at(-1) ?? {};
    await page.getByText(reference).waitFor();
    if (wrongFirst) {
      // The wrong code must differ from the right one whatever that is: 000000 serves, unless the
      // right code is 000000 itself, and then 111111 does.
      await fill(words.code, digits === '000000' ? '111111' : '000000');
      await page.getByText(/รหัส.*ไม่ถูกต้อง/).waitFor();
    }
    // `digits` was read before the wrong try, so this also shows that one miss does not use up the
    // code.
    await fill(words.code, digits);
  };
  const typeAddress = async (address: string) => {
    await shows('email_pvd');
    await fill('อีเมล', address);
    await fill('ยืนยันอีเมล', address);
    await press('บันทึก');
    await shows('Send_email');
    // Sending the mail must not write the address yet; the POST to its link does that.
    expect(jakkrit.email).toBe('');
    const mail = server.world.inbox.find(({ link }) => link);
    await fetch(mail?.link?.url ?? '', { method: 'POST' });
    // Read straight after the answer without a poll, so the server has to store the address before
    // it replies.
    expect(jakkrit.email).toBe(address);
  };
  const words = names.thai;
  // What follows depends on the gaps: with neither address nor number the nationality is asked,
  // otherwise Confirm_acc_none_radio comes. That is why callers wait for the next page themselves.
  await press(words.ok);
  return { ...it, jakkrit, press, fill, typeCode, typeAddress };
}

test('a phone that was left at the code needs one, also after its customer has come along on another', async () => {
  const { page, server, jakkrit, shows, press } = await proves({});
  await shows('Confirm_acc_none_radio');
  await press('ตกลง');
  await shows('Otp');
  await page.reload();
  await shows('Login');
  // Converts the member on the server with no page involved, as if it had been done on another
  // phone, while this one waits at the sign-in.
  convert(jakkrit);
  // Emptied so that the check below sees just the calls made from this sign-in on.
  server.world.calls = [];
  await laterOn(page);
  server.world.tell({ type: 'signIn', username: 'jakkrit@example.com', password: 'Varnel2026' });
  await shows('Otp');
  const { calls } = server.world;
  // Until the code is typed, this phone may neither register itself nor change an address.
  expect(calls.filter(({ method, path }) => method === 'PUT' && /registerDevice|Email.Update/.test(path))).toEqual([]);
});

test('without an address on record a right code asks for a new one, which counts from the button on', async () => {
  const { shows, press, typeCode, typeAddress } = await proves({ email: '' });
  await shows('Confirm_acc_none_radio');
  await press('ตกลง');
  await typeCode('66845550229', true);
  await typeAddress('new@example.com');
  await shows('Status_done');
});

test('without a number on record any number takes the code, and the mail goes to the address there', async () => {
  const { server, jakkrit, shows, press, fill, typeCode } = await proves({ mobile: '' });
  await shows('Confirm_acc_none_radio');
  await press('ตกลง');
  await shows('Otp_form');
  await fill('หมายเลขโทรศัพท์', '0877776666');
  await press('ตกลง');
  await typeCode('66877776666');
  await shows('Send_email');
  const mail = server.world.inbox.find(({ link }) => link);
  // The number typed has received the code, but the record stays empty until the button in the
  // mail is pressed.
  expect([mail?.to, jakkrit.mobile]).toEqual(['jakkrit@example.com', '']);
  await fetch(mail?.link?.url ?? '', { method: 'POST' });
  await shows('Status_done');
  expect(jakkrit.mobile).toBe('0877776666');
});

test('a member without both proves who they are by their own card, or by their own passport', async () => {
  const { page, server, jakkrit, shows, press, fill, typeCode, typeAddress } = await proves({ email: '', mobile: '' });
  await shows('WhatIsYourNationality_CC');
  await press('ต่างชาติ');
  await shows('PVDConvertPassportInfo');
  // The date is picked by year, month and day, in years of the Buddhist era: 2527 is 1984.
  const fillNames = async () => {
    await fill('ชื่อ', 'จักรกฤษณ์');
    await fill('นามสกุล', 'ภูมิชัย');
    await page.getByRole('combobox', { name: 'วันเกิด' }).last().click();
    for (const part of ['2527', 'มีนาคม', '21 มีนาคม 2527']) await press(part);
  };
  await fill('เลขหนังสือเดินทาง', '210441753');
  await fillNames();
  await press('ถัดไป');
  await page.getByText(/^ข้อมูลหนังสือเดินทางไม่ตรง/).waitFor();
  // The names are left as they were filled in, so the form has to keep them after a refusal. Small
  // letters in the passport number are accepted.
  await fill('เลขหนังสือเดินทาง', 'aa7302194');
  await press('ถัดไป');
  await shows('Otp_form');
  // Two steps back lead to the nationality again, from where the same member tries the card
  // instead.
  await press('ย้อนกลับ');
  await shows('PVDConvertPassportInfo');
  await press('ย้อนกลับ');
  await shows('WhatIsYourNationality_CC');
  await press('ไทย');
  await shows('Dopa_PVD_Convert');
  await fill('หมายเลขหลังบัตรประชาชน 12 หลัก', 'JT0123456789');
  await fillNames();
  // Replaces the card number alone; the names and the code from the back of the card stay in the
  // form between tries.
  const send = async (number: string) => {
    await fill('เลขบัตรประชาชน', number);
    await press('ถัดไป');
  };
  await send('1100000000016');
  await shows('Modal');
  await press('แก้ไขข้อมูล');
  await shows('Dopa_PVD_Convert');
  // Failing nine times outlasts repeated calls. The list has to be emptied before the next try, or
  // what is left of the nine would hit that too.
  server.world.troubles = [{ path: '/dopa', how: 'fail', times: 9 }];
  await send('1100000000229');
  await shows('Modal');
  server.world.troubles = [];
  await press('ตรวจสอบข้อมูลอีกครั้ง');
  await shows('Dopa_PVD_Convert');
  // The number from the failed try still stands in the form, so nothing is typed again.
  await press('ถัดไป');
  await shows('Otp_form');
  await fill('หมายเลขโทรศัพท์', '0877776666');
  await press('ตกลง');
  await typeCode('66877776666');
  await typeAddress('new@example.com');
  expect(jakkrit.mobile).toBe('0877776666');
});

test('an investor from the earlier systems comes along with all accounts after seven steps', async () => {
  const it = await phone();
  const { page, shows, signIn } = it;
  investor(it).riskLevel = '5';
  await signIn('kwan');
  await shows('Disclaimer');
  await agree(page);
  await next(it);
  // Waits for a page, then runs the step kept under the same name. The argument type admits just
  // names that have a step.
  const follow = async (...names: (keyof typeof steps)[]) => {
    for (const name of names) {
      await shows(name);
      // The label can stand there before its reference has come, so the pattern asks for a
      // character after the colon.
      if (name === 'Otp') await shown(it, /รหัสอ้างอิง : *\S/).waitFor();
      await laterOn(page);
      await steps[name](it);
    }
  };
  // What the register finds wrong stands on the page before the one that sends it.
  const { earlier = {} } = investor(it);
  // A shallow copy is enough, since one plain field is swapped. The record is changed in place and
  // not replaced, because the server holds on to that object.
  const own = { ...earlier };
  Object.assign(earlier, { card: '1100000000016' });
  await follow('Select_acc', 'Confirm_acc', 'Otp', 'Check_your_acc', 'Converted_step_1', 'PersonalAdd');
  await shows('Modal');
  // The right card has to be back on record before the second pass, or PersonalAdd would end in
  // the same Modal.
  Object.assign(earlier, own);
  await button(it, 'แก้ไขข้อมูล').click();
  await follow('Converted_step_1', 'PersonalAdd', 'PersonalOcc', 'Converted_step_4_change_all');
  await shows('Converted_step_5');

  // On another phone the steps hold what the company has of them.
  const kept = await page.evaluate(() => {
    const first = { ...localStorage };
    localStorage.clear();
    return first;
  });
  await page.reload();
  await shows('Login');
  await signIn('kwan');
  await shows('Disclaimer');
  await agree(page);
  await next(it);
  await follow('Select_acc', 'Confirm_acc', 'Otp');
  // These pages are passed without typing, which works just if the server has given back what was
  // filled in before.
  for (const name of ['Check_your_acc', 'Converted_step_1', 'PersonalAdd', 'PersonalOcc']) {
    await shows(name);
    await laterOn(page);
    await next(it);
  }
  await shows('Converted_step_4_change_all');
  // Clearing first keeps entries of the second phone from mixing with those of the first. The copy
  // goes in as an argument because the function runs inside the page.
  await page.evaluate((first) => {
    localStorage.clear();
    Object.assign(localStorage, first);
  }, kept);

  // On another day all is as it was filled in.
  const goOn = async (...pages: string[]) => {
    for (const name of pages) {
      await shows(name);
      await laterOn(page);
      await (name.endsWith('_idcard') ? applicationSteps.take_photo(it) : next(it));
    }
  };
  await page.reload();
  await shows('Login');
  await signIn('kwan');
  // With the storage of the first phone restored, the sign-in leads straight to this page, past
  // the terms, the accounts and the code.
  await goOn('Check_your_acc', 'Converted_step_1', 'PersonalAdd', 'PersonalOcc');
  for (const name of ['Converted_step_4_change_all', 'Converted_step_3']) {
    await shows(name);
    await laterOn(page);
    await button(it, 'ย้อนกลับ').click();
  }
  // Who comes back to the address photographs the card after it.
  await shows('Converted_step_2');
  await field(it, 'ที่อยู่').fill('9 ถนนเจริญนคร');
  // Builds the three pages of one picture: 'selfie_idcard' gives Converted_selfie_idcard_example,
  // the camera, and Converted_selfie_idcard_action.
  const photograph = (what: string) =>
    goOn(`Converted_${what}_example`, 'Converted_take_photo_idcard', `Converted_${what}_action`);
  await next(it);
  for (const what of ['take_photo_idcard_front', 'take_photo_idcard_back', 'selfie_idcard']) await photograph(what);
  await goOn('Converted_step_3', 'Converted_step_4_change_all');

  await follow('Converted_step_5', 'Converted_step_6');
  await shows('Converted_step_7');
  await page.getByRole('tab', { name: 'ที่อยู่ในการจัดส่งเอกสาร' }).click();
  await shown(it, /7981604/).waitFor();
  await follow('Converted_step_7');
  await shows('Risk_level_your_accept');
  await shown(it, 'ระดับความเสี่ยง 3').first().waitFor();

  // A new level that was refused is none: whoever then keeps theirs keeps those on record.
  const { world } = it.server;
  // The same page of accounts, opened this time to choose a new risk level.
  world.tell({ type: 'open', name: 'Select_acc', params: { data_params: 'new_risk_cc' } });
  await shows('Select_acc');
  await laterOn(page);
  // One failure is enough: the choice is refused, and the later step that keeps the levels goes
  // through.
  world.troubles = [{ path: 'personalDetailsAcknowledgement', how: 'fail', times: 1 }];
  await next(it);
  await shows('Modal');
  await steps.Modal(it);
  await shows('Select_acc');
  await button(it, 'ย้อนกลับ').click();
  await follow('Risk_level_your_accept', 'Status_done');
  expect(investor(it).earlier?.accounts.map(({ RiskLevel }) => RiskLevel)).toEqual(['3', '4', '3']);
  await shows('Portfolio');
  for (const account of [/1100958832/, /7981604/]) await shown(it, account).waitFor();
  // Compares the named fields alone. The address is the one typed after going back, which shows
  // that the later entry replaced the earlier.
  expect(investor(it).profile).toMatchObject({
    personalDetails: { genderCode: 'F', birthDate: '1987-03-21' },
    contactAddress: { address1: '9 ถนนเจริญนคร' },
    mailingAddress: { mailingAddressType: '3', subDistrict: 'สีลม' },
  });
});
