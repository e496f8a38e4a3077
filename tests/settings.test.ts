/*
 * Browser tests of the menu and the pages behind it: log-out, language, registered devices, the
 * deletion of an account and payment details. Each test opens a page with `phone`, signs in
 * through `openMenu`, and then works on both sides: it taps on the page and writes to
 * `server.world`. Troubles are set before the tap whose request is to meet them, and a trouble
 * whose `times` is still 1 shows that no such request was made. Results are read from page titles,
 * local storage, the inbox and the recorded calls.
 */
import { expect, test } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();

/**
 * Waits for the sign-in page before it types, so it serves a first start and the way back from a
 * log-out alike. The tab is found by its Thai name, so the page must still be in Thai when this is
 * called.
 */
async function openMenu({ page, shows, signIn }: Phone, name = 'mali') {
  await shows('Login');
  await signIn(name);
  await page.getByRole('tab', { name: 'เมนู' }).click();
  await shows('Settings');
}

/**
 * Ends on the Logout page, not on the sign-in page: the caller has to tap the way back itself. The
 * names are Thai, which is why the test that switches to English taps its own buttons.
 */
async function logOut({ page, shows }: Phone) {
  await page.getByRole('button', { name: 'ออกจากระบบ' }).click();
  await page.getByRole('button', { name: 'ยืนยัน' }).click();
  await shows('Logout');
}

/**
 * The spread turns the storage into a plain object, which can be handed from the page to the test
 * and compared with toEqual. An entry too many fails such a comparison as much as a missing one.
 */
const stored = ({ page }: Phone) => page.evaluate(() => ({ ...localStorage }));

test('whoever signs in after a log-out finds nothing of the customer before, and loads everything once', async () => {
  const opened = await phone('', ({ server }) => {
    // Not all of them: a browser asks one server for six things at a time, and the next page is one.
    server.world.troubles = [{ path: '/funds/api/v1/get', how: 'hang', times: 50 }];
  });
  const { page, server } = opened;
  await openMenu(opened);
  await page.getByRole('heading', { name: 'คุณ มะลิ' }).waitFor();
  await logOut(opened);
  // The name of the phone stays for others who have confirmed it.
  await expect.poll(() => stored(opened)).toEqual({ _LANGUAGE_KEY: 'thai', FID: expect.any(String) });
  // The last part of each path, in the order of the calls. The comparison below therefore checks
  // two things: each of the two calls went out once, and the phone was deregistered before the
  // session ended.
  const told = server.world.calls.map(({ path }) => path.split('/').at(-1));
  expect(told.filter((path) => path === 'deregisterDevice' || path === 'logout')).toEqual([
    'deregisterDevice',
    'logout',
  ]);

  // The next customer's requests must be answered, or the poll for unanswered ones further down
  // would never come to an empty list.
  server.world.troubles = [];
  const asked: string[] = [];
  const answered: string[] = [];
  // The body is part of the key, so two posts to one address with different contents count as
  // different requests, not as a repetition.
  const line = (request: { method(): string; url(): string; postData(): string | null }) =>
    `${request.method()} ${request.url()} ${request.postData() ?? ''}`;
  // Listening starts after the log-out and before the way back to the sign-in page. What the first
  // customer asked for stays out of the lists, while whatever the new start loads is in them.
  page.on('request', (request) => {
    if (request.resourceType() === 'fetch' && !/\/demo\/|activityLog/.test(request.url())) asked.push(line(request));
  });
  // An answer with an error status is not noted, so its request stays unanswered in the poll below
  // and fails the test.
  page.on('response', (response) => response.ok() && answered.push(line(response.request())));
  await page.getByRole('button', { name: 'กลับไปหน้าเข้าสู่ระบบ' }).click();
  await openMenu(opened, 'anan');
  await page.getByRole('heading', { name: 'คุณ อนันต์' }).waitFor();
  // Waits until the traffic has settled before repetitions are looked for. Requests are matched by
  // their text, so one good answer covers all requests that read the same.
  await expect.poll(() => asked.filter((each) => !answered.includes(each))).toEqual([]);
  // Each of the four addresses has its own list of districts, and of postcodes. An empty cart has to be told twice, and the
  // provident fund looks for its member before each portfolio.
  const again = /districts|postCodes|remoteStorage\/cart|upsertMemberCode/;
  // indexOf gives the first place of a text, so this keeps the second and later ones: of a, b, a
  // the last a remains.
  const alike = asked.filter((each, index) => asked.indexOf(each) !== index && !again.test(each));
  expect(alike).toEqual([]);
  // Guards the checks around it: with no requests recorded, a search for repetitions or for the
  // first customer's name would pass without proving anything.
  expect(asked.join()).toContain('/funds/');
  // Storage, requests and markup are searched as one string, so a trace of the first customer in
  // any of the three is enough to fail.
  expect(JSON.stringify([await stored(opened), asked, await page.content()])).not.toMatch(/mali|มะลิ|aaaaaaaa/i);
});

test('a language chosen in one menu holds everywhere, and outlives a log-out without a connection', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  await openMenu(opened, 'anan');
  server.world.tell({ type: 'open', name: 'FundInfo' });
  await shows('FundInfo');
  // Opens the settings once more, over FundInfo, while the menu was opened before. Hence `last()`
  // below, which takes the language tab that stands later in the document.
  server.world.tell({ type: 'open', name: 'Settings', params: { message: 'setting' } });
  await shows('Settings');
  await page.getByRole('tab', { name: 'ENGLISH' }).last().click();
  await page.getByRole('button', { name: 'Back' }).click();
  await shows('FundInfo');
  // Leads back to the menu, which was drawn in Thai before. It has to show the language chosen on
  // the other page as selected, and its own tab in English.
  server.world.tell({ type: 'open', name: 'Main2' });
  await shows('Settings');
  await page.getByRole('tab', { name: 'ENGLISH', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'Menu' }).waitFor();

  // The log-out has to finish on the phone alone. The connection returns before the way back to
  // the sign-in page is tapped.
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await shows('Logout');
  // The comparison is exact, so FID, which outlives the answered log-out of the first test, has to
  // be gone here along with the session.
  await expect.poll(() => stored(opened)).toEqual({ _LANGUAGE_KEY: 'english' });
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Back to the log-in page' }).click();
  await page.getByRole('button', { name: 'Log in' }).waitFor();
});

test('a service that never answers holds a log-out up for seconds, and the restart waits for its end', async () => {
  // The clock is installed before the page is used, so that its timers can be run forward by
  // `runFor` and the test need not wait real seconds.
  const opened = await phone('', ({ page }) => page.clock.install());
  const { page, server, shows } = opened;
  await openMenu(opened);
  server.world.troubles = ['/deregisterDevice', '/user/logout'].map((path) => ({ path, how: 'hang', times: 1 }));
  await logOut(opened);
  const restart = page.getByRole('button', { name: 'กลับไปหน้าเข้าสู่ระบบ' });
  // Tapped while the log-out is still waiting for the service. The checks below show that the
  // session is not cut off early by it.
  await restart.click();
  await page.clock.runFor(4000);
  // After 4 seconds the log-out still waits, and the entry of the session is kept. After 5 both
  // calls have met their hang, which empties the troubles, and after 7 nothing but the language is
  // left.
  expect(await stored(opened)).toHaveProperty('OKTA_USER');
  await page.clock.runFor(1000);
  await expect.poll(() => server.world.troubles).toEqual([]);
  await page.clock.runFor(2000);
  await expect.poll(() => stored(opened)).toEqual({ _LANGUAGE_KEY: 'thai' });
  // The earlier tap fell into the running log-out; this one comes after its end and has to lead to
  // the sign-in page.
  await restart.click();
  await shows('Login');
});

/**
 * Pages underneath can hold buttons of the same name, so hidden ones are dropped and the last of
 * the rest is taken. The name matches as a part unless it is a pattern. As a locator it is looked
 * up anew at each use, so it may be kept across a change of page.
 */
const button = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

async function openSettings(opened: Phone, name?: string) {
  await openMenu(opened, name);
  await button(opened, 'ตั้งค่าแอปพลิเคชัน').click();
  await opened.shows('AppSettings');
}
/**
 * Upper and lower case count: "Remove a device" finds the mail that follows a removal by code,
 * "remove a device" the one that is acted on to confirm a removal.
 */
const mails = ({ server }: Phone, subject: string) => server.world.inbox.filter(({ title }) => title.includes(subject));

test('a lost phone goes only with the right code, and once the service has removed it', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  // `button` ends in `last()`, so this is 1 while the phone is listed and 0 once it is gone, never
  // more.
  const listed = () => button(opened, 'ลบอุปกรณ์ Office phone').count();
  // Takes the first text message of the inbox, where the newest stands in front, and its first six
  // digits. It is read anew at each call, since the second removal gets its own code. Without a
  // message it gives an empty string.
  const code = () => /\d{6}/.exec(server.world.inbox.find(({ kind }) => kind === 'sms')?.text ?? '')?.[0] ?? '';
  const remove = async () => {
    await laterOn(page);
    await button(opened, 'ลบอุปกรณ์ Office phone').click();
    await button(opened, 'ตกลง').click();
    await shows('Otp');
    await page.getByText('รหัสอ้างอิง').waitFor();
  };
  await openSettings(opened);
  await button(opened, 'อุปกรณ์ที่ลงทะเบียน').click();
  await remove();
  // Set before the wrong code is typed, so that the same trouble serves two checks: the wrong code
  // must leave it unused, and the right one must run into it.
  server.world.troubles = [{ path: 'deregisterDevice', how: 'fail', times: 1 }];
  // Always a wrong code: 111111, unless that happens to be the right one, and then 222222.
  await page.getByLabel('รหัส OTP 6 หลัก').fill(code() === '111111' ? '222222' : '111111');
  await page.getByText('ไม่ถูกต้อง').waitFor();
  expect(server.world.troubles[0]?.times).toBe(1);
  await page.getByLabel('รหัส OTP 6 หลัก').fill(code());
  await shows('ManageDevice');
  await page.getByText('ลบอุปกรณ์ไม่สำเร็จ').waitFor();
  // The code was right but the service failed, so the phone must still be listed and no mail may
  // claim its removal.
  expect([await listed(), mails(opened, 'Remove a device')]).toEqual([1, []]);

  // Makes the codes sent so far half a minute older, in place of waiting that long before another
  // one is asked for.
  for (const each of server.world.codes) each.sentAt -= 30_000;
  await page.getByText('ลบอุปกรณ์ไม่สำเร็จ').click();
  await remove();
  await page.getByLabel('รหัส OTP 6 หลัก').fill(code());
  await shows('SuccessDeleteDevice');
  await expect.poll(() => mails(opened, 'Remove a device').length).toBe(1);
  await button(opened, 'ตกลง').click();
  await shows('ManageDevice');
  expect(await listed()).toBe(0);

  // Who holds an account can't delete the one of the app, whatever the list of accounts says.
  for (const trouble of [undefined, { how: 'null' }, { how: 'answer', status: 204 }] as const) {
    server.world.troubles = trouble ? [{ path: 'customerUnitholders', times: 1, ...trouble }] : [];
    // Back to AppSettings, from ManageDevice in the first round and from ContactCallCenter in the
    // later ones. The rounds are the list as it is, an answer of null and an empty answer with
    // status 204.
    await page.goBack();
    await shows('AppSettings');
    await laterOn(page);
    await button(opened, 'ลบบัญชี').click();
    await shows('ContactCallCenter');
    await page.getByText('ปิดบัญชีของฉัน').waitFor();
  }
});

test('what a slow service allows to change comes later, and moves nothing', async () => {
  const opened = await phone();
  const { page } = opened;
  // Holds the configuration back until `resolve` is called, so the test itself decides when the
  // slow answer arrives.
  const slow = Promise.withResolvers<void>();
  await openMenu(opened);
  await page.route('**/remoteConfig', (route) => slow.promise.then(() => route.continue()));
  await button(opened, 'ตั้งค่าแอปพลิเคชัน').click();
  const below = button(opened, 'ลบบัญชี');
  await below.waitFor();
  const place = await below.boundingBox();
  // The button that depends on the configuration must not be there yet. Otherwise the position
  // measured above would already include it, and the comparison at the end would prove nothing.
  expect(await button(opened, 'เปลี่ยนรหัสผ่าน').count()).toBe(0);
  slow.resolve();
  await button(opened, 'เปลี่ยนรหัสผ่าน').waitFor();
  expect(await below.boundingBox()).toEqual(place);
});

test('who followed the link of a removal before the sign-in finds the way out of the settings', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  await openSettings(opened, 'fah');
  await button(opened, 'อุปกรณ์ที่ลงทะเบียน').click();
  const ask = async () => {
    await laterOn(page);
    await button(opened, 'ลบอุปกรณ์ Office phone').click();
    await button(opened, 'ตกลง').click();
  };
  // The first attempt fails to send the mail: that is told, and the page stays where it is. The
  // second attempt gets through and leads on.
  server.world.troubles = [{ path: 'verifyEmail', how: 'fail', times: 1 }];
  await ask();
  await page.getByText('ส่งอีเมลไม่สำเร็จ').click();
  expect(await page.title()).toBe('ManageDevice');
  await ask();
  await shows('SendEmailDeleteDevice');
  // Starts the page afresh, which ends on the sign-in page. The removal is then confirmed while
  // nobody is signed in.
  await page.reload();
  await shows('Login');
  const [mail] = mails(opened, 'remove a device');
  // Sent by the test and not by the page, as if the link had been opened elsewhere. The page
  // learns of it after the next sign-in.
  await fetch(`${server.url}/demo/inbox/${mail?.id}`, { method: 'POST' });
  await laterOn(page);
  await signIn('fah');
  await shows('SuccessDeleteDevice');
  await button(opened, 'ตกลง').click();
  // Nothing was opened by hand after this sign-in, yet going back has to pass through both pages
  // before it reaches Feed.
  for (const name of ['ManageDevice', 'AppSettings']) {
    await shows(name);
    await button(opened, 'ย้อนกลับ').click();
  }
  await shows('Feed');
});

test('an account is deleted with its password alone, also when the answer got lost, and leaves nothing behind', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  await openSettings(opened, 'fah');
  await button(opened, 'ลบบัญชี').click();
  await shows('ConfirmDeleteAccount');
  await button(opened, 'ยืนยัน').click();
  await shows('EnterSN_DeleteAccount');
  const enter = async (password: string) => {
    await laterOn(page);
    await page.getByLabel('รหัสผ่าน', { exact: true }).filter({ visible: true }).fill(password);
    await button(opened, 'ยืนยัน').click();
  };
  // Stays in place through the wrong password, which must not reach the deletion. The right one
  // then meets it, and the lost answer must still end on the page of success.
  server.world.troubles = [{ path: 'userAccountMobileDel', how: 'drop', times: 1 }];
  await enter('Varnel2027');
  await page.getByText('กรุณากรอกรหัสผ่านให้ถูกต้อง').waitFor();
  expect(server.world.troubles[0]?.times).toBe(1);
  await enter('Varnel2026');
  await shows('DeleteAccountSuccess');
  await button(opened, 'กลับสู่หน้าแรก').click();
  await shows('Login');
  // The pattern stops before the last digit, so it finds the wrong password as well as the right
  // one.
  expect(JSON.stringify(await stored(opened))).not.toMatch(/fah|ฟ้า|Varnel202/i);
  await laterOn(page);
  // Proves the deletion on the side of the service: the same customer is refused, although the
  // answer to the deletion never came.
  await signIn('fah');
  await page.getByText('ไม่ถูกต้อง').waitFor();
});

test('savings plans wait for an account, and the earlier form keeps what its tick confirms', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  await openMenu(opened, 'fah');
  await button(opened, 'ข้อมูลการชำระเงิน').click();
  await shows('PaymentInformation');
  for (const name of ['สมัครบริการหักบัญชี', 'จัดการแผนลงทุนประจำ']) {
    expect(await button(opened, new RegExp(name)).isDisabled()).toBe(true);
  }

  // Opens the form anew and returns its address field, so each call shows what a fresh form starts
  // with.
  const edit = async () => {
    server.world.tell({ type: 'open', name: 'Edit', params: { sectionName: 'contact' } });
    await shows('Edit');
    return page.getByLabel('Address Line 1').filter({ visible: true });
  };
  // Places count from 0 among the visible lists. The option is awaited by its click, so a list
  // that is filled only after an earlier choice can be used as soon as it has come.
  const choose = async (place: number) => {
    await laterOn(page);
    await page.getByRole('combobox').filter({ visible: true }).nth(place).click();
    await page.getByRole('option').first().click();
  };
  await (await edit()).fill('1 Some Road');
  await button(opened, 'ย้อนกลับ').click();
  await shows('PaymentInformation');
  const line = await edit();
  // Going back without the button that saves must drop what was typed. The text saved below, "2
  // Other Road", has to be there when the form opens again.
  expect(await line.inputValue()).toBe('');
  await line.fill('2 Other Road');
  // The districts of the province come, then the postcodes of the district.
  for (const place of [1, 1, 3]) await choose(place);
  await button(opened, 'Save').click();
  await shows('PaymentInformation');
  expect(await (await edit()).inputValue()).toBe('2 Other Road');
  await page.getByText('กรุงเทพมหานคร').filter({ visible: true }).waitFor();
});
