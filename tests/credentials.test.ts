/*
 * Plays the ways to recover or change credentials in a browser page: with a code, with a link in a
 * mail, with papers when the user name is lost, and from the settings of a signed-in customer.
 * Helpers bring the page to a form and fill it; the tests then take codes and mails from the
 * server's world and check the people on record there. A code is to be read after its page has
 * shown, because `codes.at(-1)` is simply the latest one sent. Where a test is about a lost or
 * failed call, `world.troubles` is set just before the step that makes it.
 */
import { expect, test } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();

/** From the sign-in page to the address of somebody who has forgotten the password. */
async function forget({ page, shows }: Phone, account: string, address: string) {
  await shows('Login');
  await page.getByRole('link', { name: /ลืมรหัส/ }).click();
  await page.getByRole('radio', { name: account, exact: true }).click();
  await next(page, 'ถัดไป');
  await page.getByRole('radio', { name: 'ลืมรหัสผ่าน' }).click();
  await next(page, 'ถัดไป');
  await shows('Email');
  await page.getByLabel('อีเมล', { exact: true }).fill(address);
  await next(page, 'ถัดไป');
}
/**
 * Pages left behind can stay in the document with a button of the same name. Without the filter
 * Playwright would find two and refuse to click.
 */
const next = (page: Phone['page'], name: string) =>
  page.getByRole('button', { name }).filter({ visible: true }).click();

async function choosePassword({ page }: Phone, password: string) {
  // `exact` is needed because the name of the second field contains that of the first.
  await page.getByRole('textbox', { name: 'รหัสผ่าน', exact: true }).fill(password);
  await page.getByLabel('ยืนยันรหัสผ่าน').fill(password);
  await next(page, 'ตกลง');
}

/** Whether a password signs in, and what the phone has kept of the road there. */
async function signsIn({ page, shows }: Phone, name: string, password: string) {
  // Returns once the button is pressed, whatever the answer. The caller decides between a refusal
  // and the feed by what it waits for.
  await shows('Login');
  await laterOn(page);
  await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(`${name}@example.com`);
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'เข้าสู่ระบบ' }).click();
}

test('a forgotten password is replaced with the code of an SMS, and whoever else is signed in is out', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const mali = server.world.person('mali');
  // A token granted before the change stands for a session on another device; after the change
  // `bearer` must no longer know it.
  const elsewhere = server.world.grant(mali).access_token;
  await forget(it, 'บัญชีกองทุนรวม', 'mali@example.com');
  await shows('Otp');
  await page.getByText('081-234-5xxx').waitFor();
  // No button is pressed after this: a complete code is enough to move the page on.
  await page.getByLabel('รหัส OTP 6 หลัก').fill(server.world.codes.at(-1)?.digits ?? '');
  await shows('NewPassword');
  await choosePassword(it, 'Abcdef12');
  await shows('succeseChangepassword');
  expect(server.world.bearer(elsewhere)).toBeUndefined();
  // The inbox holds text messages as well, so the entries are told apart by their kind.
  expect(server.world.inbox.filter(({ kind }) => kind === 'mail')).toHaveLength(1);
  // Gathers the places where the phone could have left a trace: the address, the history entry and
  // both storages. Neither password nor any key of a proof may be among them.
  const kept = await page.evaluate(() => JSON.stringify([location.href, history.state, localStorage, sessionStorage]));
  expect(kept).not.toMatch(/Abcdef12|Varnel2026/);
  for (const secret of [...server.world.proofs.keys()]) expect(kept).not.toContain(secret);

  await next(page, 'ลงชื่อเข้าใช้');
  // The old password is tried first and must be refused; the new one then works from the same
  // page.
  await signsIn(it, 'mali', 'Varnel2026');
  await page.getByText('รหัสผู้ใช้งานหรือรหัสผ่านไม่ถูกต้อง').waitFor();
  await signsIn(it, 'mali', 'Abcdef12');
  await shows('Feed');
});

test('a member sets a new password through the link in a mail, which works once', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  // The label has an invisible word joiner (U+2060) before its last syllable. The radio is looked
  // up by its exact name, so the character must stay.
  await forget(it, 'บัญชีกองทุนสำรองเลี้ยง\u2060ชีพ', 'anan@example.com');
  await shows('SuccessEmail');
  const [mail] = server.world.inbox;
  await page.getByText(`VR${mail?.title.match(/VR(\d{4})/)?.[1]}`).waitFor();
  // The request is made inside the page, where a path without a host goes to the page's own
  // origin. The id is handed in because the function cannot see variables of the test.
  const follow = () => page.evaluate((id) => fetch(`/demo/inbox/${id}`, { method: 'POST' }), mail?.id);
  await follow();
  await shows('NewPassword');
  await choosePassword(it, 'Abcdef12');
  await shows('Success');
  await next(page, 'ลงชื่อเข้าใช้');
  await shows('Login');
  // The same link a second time: it no longer opens the password page but leads back to the
  // address, and the password set the first time stays.
  await follow();
  await shows('Email');
  await page.getByText('คุณไม่ได้ทำในเวลาที่กำหนด').click();
  const anan = server.world.person('anan');
  expect(anan.password).toBe('Abcdef12');

  // An account whose address was never confirmed gets no link.
  anan.status = 'User not found';
  await page.getByLabel('อีเมล', { exact: true }).filter({ visible: true }).fill('anan@example.com');
  await next(page, 'ถัดไป');
  await shows('nomigrate');
});

test('members who have forgotten the user name get in by their papers, and by a code where there is a number', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  // Derives the reference from the employee number, so 2001 goes with R2001. Opening the page
  // directly lets the test start afresh with the next person from wherever it stands.
  const prove = async (employee: string) => {
    server.world.tell({ type: 'open', name: 'nouser_pvd' });
    await shows('nouser_pvd');
    await field('รหัสบริษัท').fill('DEMO');
    await field('รหัสพนักงาน').fill(employee);
    await field('เลขที่อ้างอิง').fill(`R${employee}`);
    await next(page, 'ถัดไป');
  };
  const choose = async (address: string) => {
    await shows('email_pvd');
    await field('อีเมล').fill(address);
    await field('ยืนยันอีเมล').fill(address);
    await next(page, 'บันทึก');
  };
  // Searches the list anew at each call, so it gives the address as it is on record now.
  const emailOf = (key: string) => server.world.people.find((each) => each.key === key)?.email;
  await shows('Login');
  // These papers are not accepted, and the page offers to correct them.
  await prove('1234');
  await next(page, 'แก้ไขข้อมูล');

  // This member has a number on record and must pass a code before choosing an address. 2004 below
  // gets to the address without one.
  await prove('2001');
  await shows('confirm_email_forgot_pvd');
  await next(page, 'เปลี่ยนอีเมล');
  await shows('Otp');
  const code = page.getByLabel('รหัส OTP 6 หลัก');
  await code.fill('000000');
  await page.getByText('หมายเลข OTP ของท่านไม่ถูกต้อง').waitFor();
  await code.fill(server.world.codes.at(-1)?.digits ?? '');
  // The address belongs to another member, so it is refused and the record must stay as it was.
  await choose('anan@example.com');
  await shows('unsuccess_changemail');
  expect(emailOf('5')).toBe('gan@example.com');
  await next(page, 'แก้ไขอีเมล');
  await choose('gan.new@example.com');
  await shows('SuccessEmail');
  expect(emailOf('5')).toBe('gan.new@example.com');

  // The address is changed, but no mail goes out: the same one is free for her at the next try.
  await prove('2004');
  server.world.troubles = [{ path: 'CreateTokenForResetPassword', how: 'fail', times: 1 }];
  await choose('hansa@example.com');
  await page.getByText('Service Error').waitFor();
  await choose('hansa@example.com');
  await shows('SuccessEmail');
  // The latest entry stands first in the inbox, ahead of the mail from the change before.
  expect(server.world.inbox[0]).toMatchObject({ to: 'hansa@example.com', title: expect.stringContaining('Reset') });
});

test('a signed-in customer changes the password, and the number once the button in the mail is pressed', async () => {
  const it = await phone();
  const { page, server, shows, signIn } = it;
  const mali = server.world.person('mali');
  await signIn();
  await shows('Feed');
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  // Both changes begin with the current password, but on pages of different names, hence `first`.
  const open = async (row: string, first: string) => {
    server.world.tell({ type: 'open', name: 'AppSettings' });
    await shows('AppSettings');
    await page.getByText(row, { exact: true }).click();
    await shows(first);
    await laterOn(page);
    await field('รหัสผ่าน').fill('Varnel2026');
    await next(page, 'ถัดไป');
  };
  const typeCode = async () => {
    await shows('new_otp');
    // Waits for the reference of the new code. Taken too soon, `at(-1)` could still be the code of
    // the change before.
    await page.getByText(/รหัสอ้างอิง : \w{8}/).waitFor();
    await page.getByLabel('รหัส OTP 6 หลัก').fill(server.world.codes.at(-1)?.digits ?? '');
  };

  await open('เปลี่ยนหมายเลขโทรศัพท์', 'Password');
  await shows('newMobile');
  const number = field('หมายเลขโทรศัพท์');
  // Types the number with a wrong last digit and leaves the field. The keys below then turn
  // 0823456781 into 0823456789.
  await number.fill('0823456781');
  await number.blur();
  // One digit of the number as it shows now is put right.
  await number.press('End');
  await number.press('Backspace');
  await number.press('9');
  await next(page, 'บันทึก');
  await typeCode();
  await shows('confirmChangeEmail');
  // The one text message goes to the new number, which proves that the customer has it, while the
  // record keeps the old one until the mail is answered.
  expect(server.world.inbox.filter(({ kind }) => kind === 'sms').map(({ to }) => to)).toEqual(['0823456789']);
  expect(mali.mobile).toBe('0812345678');
  await fetch(server.world.inbox[0]?.link?.url ?? '', { method: 'POST' });
  await shows('changeMobileSuccess');
  expect(mali.mobile).toBe('0823456789');
  await next(page, 'ตกลง');
  await shows('Feed');

  await open('เปลี่ยนรหัสผ่าน', 'oldSelfPassword');
  await shows('newSelfPassword');
  const choose = async (password: string) => {
    await field('รหัสผ่าน').fill(password);
    await field('ยืนยันรหัสผ่าน').fill(password);
    await laterOn(page);
    await next(page, 'บันทึก');
  };
  // The current password is refused as a new one, and the way back leads to the same form.
  await choose('Varnel2026');
  await shows('changeSelfPasswordErrorOkta');
  await next(page, 'แก้ไขรหัสผ่าน');
  await shows('newSelfPassword');
  await choose('Abcdef12');
  // The answer gets lost, and the change is made all the same.
  server.world.troubles = [{ path: 'changeUserPassword', how: 'drop', times: 1 }];
  // Typing the code sends the change, so the trouble above has to be in place before this line.
  await typeCode();
  await shows('changeSelfPasswordSuccess');
  await next(page, 'ลงชื่อเข้าใช้');
  // Signing in with the new password proves that the change was made, not merely reported.
  await signsIn(it, 'mali', 'Abcdef12');
  await shows('Feed');
});
