import { expect, test } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';
import { openOrders, personOf, tap } from './held.ts';

const phone = phones();

/** A customer whose identity is verified, on a page of the account opening. */
async function opening(name: string) {
  const it = await phone();
  await it.signIn('manop');
  await it.shows('Feed');
  it.server.world.tell({ type: 'open', name });
  await it.shows(name);
  return it;
}
async function press({ page }: Phone, name: string) {
  await laterOn(page);
  await page.getByRole('button', { name, exact: true }).click();
}
/** Takes a picture, once the camera sees something. */
async function shoot(it: Phone, confirmation: string) {
  await it.shows('take_photo');
  await it.page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);
  await press(it, 'ถ่ายภาพ');
  await it.shows(confirmation);
  return shown(it);
}
/** The picture on the page. */
async function shown({ page }: Phone) {
  const picture = page.getByRole('img').locator('img');
  await expect.poll(() => picture.evaluate((it: HTMLImageElement) => it.naturalWidth)).toBeGreaterThan(0);
  return picture.getAttribute('src');
}
const arrived = ({ server }: Phone) => server.world.uploads.filter(({ isNoted }) => isNoted).map(({ paper }) => paper);

test('who has verified their identity photographs the card and themselves, and goes on', async () => {
  const it = await opening('selfie_idcard_action');
  await press(it, 'ถัดไป');
  expect(await it.page.title()).toBe('selfie_idcard_action');

  // What the bank knows of them may take its time: no photograph waits for it.
  it.server.world.troubles.push({ path: 'ndid/identityData', how: 'hang', times: 1 });
  it.server.world.tell({ type: 'open', name: 'newCongratulation' });
  await it.shows('newCongratulation');
  it.server.world.tell({ type: 'open', name: 'idcard_front_example' });
  await it.shows('idcard_front_example');
  await press(it, 'ถัดไป');
  await shoot(it, 'idcard_front_action');
  await press(it, 'ถัดไป');
  await it.shows('selfie_idcard_example');
  await press(it, 'ถัดไป');
  const first = await shoot(it, 'selfie_idcard_action');
  await press(it, 'ถ่ายภาพใหม่');
  expect(await shoot(it, 'selfie_idcard_action')).not.toBe(first);
  await press(it, 'ถัดไป');
  await it.shows('NDID_Personal_Details');
  await expect.poll(() => arrived(it)).toEqual(['identification-front', 'identification-selfie']);
  const manop = it.server.world.person('manop');
  expect(JSON.parse(manop.storage.progress ?? '')).toEqual({ milestone: 1, nationality: 'THAI' });
});

test('a passport that could not be sent is still there, and goes out with the next press', async () => {
  const it = await opening('Foreigner_passport_ex');
  await press(it, 'ถัดไป');
  await it.shows('take_photo');
  const tooSmall = it.page.waitForEvent('dialog');
  const [chooser] = await Promise.all([it.page.waitForEvent('filechooser'), press(it, 'เลือกรูปภาพ')]);
  const pixel = 'R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
  await chooser.setFiles({ name: 'pixel.gif', mimeType: 'image/gif', buffer: Buffer.from(pixel, 'base64') });
  const dialog = await tooSmall;
  expect(dialog.message()).toContain('ภาพเล็กเกินไป');
  await dialog.accept();

  const picture = await shoot(it, 'Foreigner_passport_action');
  for (const path of ['identificationPresigned', 'POST /documents', 'identificationUploadStat']) {
    it.server.world.troubles.push({ path, how: 'drop', times: 1 });
    await press(it, 'ถัดไป');
    const alert = it.page.getByText('ไม่สามารถบันทึกเอกสารของท่านได้');
    await alert.waitFor();
    expect([await it.page.title(), await shown(it)], path).toEqual(['Foreigner_passport_action', picture]);
    await alert.click();
    await alert.waitFor({ state: 'detached' });
  }
  expect(arrived(it)).toEqual(['identification-passportFront']);
  // Nobody waits for a lost network to come back.
  await it.page.context().setOffline(true);
  await press(it, 'ถัดไป');
  await press(it, 'ลองอีกครั้ง');
  await it.shows('Foreigner_passport_action');
  await it.page.context().setOffline(false);
  await press(it, 'ถัดไป');
  await it.shows('Foreigner_selfie_passport_ex');
  await press(it, 'ย้อนกลับ');
  await it.shows('Foreigner_passport_action');
  expect(await shown(it)).not.toBe(null);
});

test('who goes on with an application of long ago photographs the card and themselves; their code outlives a lost check', async () => {
  const it = await phone();
  const somchai = personOf(it, 'somchai');
  // The back of the card came along with the account.
  Object.assign(somchai, { papers: [2, 4], storage: {} });
  await it.signIn('somchai');
  await it.shows('Feed');
  await openOrders(it, 'VARNEL INCOME');
  for (const step of ['ซื้อ', 'เริ่มกรอกข้อมูล', 'ไทย']) await tap(it, step);
  await it.shows('ScanOrUpload');
  const ways = it.page.getByRole('button', { name: 'ถ่ายภาพ', exact: true });
  expect(await ways.nth(1).isDisabled()).toBe(true);
  await ways.first().click();
  await it.shows('CameraScreen');
  await press(it, 'ถ่ายภาพ');
  await press(it, 'ใช้รูปนี้');
  await it.shows('ScanOrUpload');
  await press(it, 'ถัดไป');
  // The camera lies below its picture: going back and forth leaves no second one.
  for (const after of ['ย้อนกลับ', 'ถัดไป']) {
    await it.shows('Selfie');
    await press(it, 'ถ่ายภาพ');
    await it.shows('ShowSelfie');
    await press(it, after);
  }
  await it.shows('PersonalDetails');
  expect(arrived(it)).toEqual(['identification-front', 'avatar']);

  it.server.world.tell({ type: 'open', name: 'LetsVerify' });
  await it.shows('LetsVerify');
  await expect.poll(() => it.server.world.codes.length).toBe(1);
  await it.page.getByLabel('รหัส OTP 6 หลัก').fill(it.server.world.codes[0]?.digits ?? '');
  it.server.world.troubles.push({ path: 'validateOTP', how: 'fail', times: 1 });
  await press(it, 'ถัดไป');
  await it.page.getByRole('alert').click();
  await press(it, 'ถัดไป');
  await expect.poll(() => somchai.record.statusCode).toBe('1');
});
