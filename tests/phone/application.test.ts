import { expect, test } from 'vitest';
import { type Phone, phones } from './phone.ts';

const phone = phones();

/** The papers whose pictures have arrived from the phone. */
const arrived = ({ server }: Phone) => server.world.uploads.filter(({ key, isNoted }) => key && isNoted);

test('the card and its owner are photographed, stamped and sent', async () => {
  const it = await phone();
  await it.signIn('manop');
  await it.shows('Feed');
  it.open('idcard_front_example');
  for (const photo of ['idcard_front_action', 'selfie_idcard_action']) {
    await it.press('ถัดไป');
    await it.shows('take_photo');
    await it.press('ถ่ายภาพ');
    await it.shows(photo);
    await it.press('ถัดไป');
  }
  await it.shows('NDID_Personal_Details');
  await expect.poll(() => arrived(it).length).toBe(2);
  const today = new Date().toLocaleDateString('en-GB').replaceAll('/', '-');
  expect(arrived(it).map(({ paper, picture }) => [paper, picture?.includes(today)])).toEqual([
    ['identification-front', true],
    ['identification-selfie', true],
  ]);
  expect(it.backedUp()).toEqual([]);

  // The pages on which an application was once begun have a camera of their own.
  it.open('ScanOrUpload');
  for (const side of [0, 1]) {
    await it.press('ถ่ายภาพ', side);
    await it.shows('CameraScreen');
    await it.press('ถ่ายภาพ');
    await it.press('ใช้รูปนี้');
    await it.shows('ScanOrUpload');
  }
  await it.press('ถัดไป');
  await it.shows('Selfie');
  await it.press('ถ่ายภาพ');
  await it.shows('ShowSelfie');
  await it.press('ถัดไป');
  await it.shows('PersonalDetails');
  expect(
    arrived(it)
      .slice(2)
      .map(({ paper, picture }) => [paper, picture?.includes(today)]),
  ).toEqual([
    ['identification-front', true],
    ['identification-back', true],
    ['avatar', false],
  ]);

  it.open('FamilyDetails');
  for (const name of ['+ เพิ่มข้อมูลบุตร', 'ลบ ข้อมูลบุตรคนที่หนึ่ง']) await it.press(name);

  it.open('Logout');
  await it.press('กลับไปหน้าเข้าสู่ระบบ');
  await it.shows('Login');
  expect(it.files()).toEqual([]);
});

test('an application is handed in with its pictures', async () => {
  const it = await phone();
  await it.signIn('manop');
  await it.shows('Feed');
  it.server.world.tell({ type: 'fill', step: '7' });
  await it.shows('AllDetails');
  await it.press('ข้าพเจ้ายอมรับเงื่อนไขข้อตกลง');
  await it.press('ตกลง');
  await it.typeCode();
  await it.shows('StartFunding');
  expect(it.person('manop').record.statusCode).toBe('1');
  const papers = ['acknowledgementSignature', 'bankbook', 'identification-front', 'identification-selfie'];
  await expect
    .poll(() =>
      arrived(it)
        .map(({ paper }) => paper)
        .sort(),
    )
    .toEqual(papers);
});
