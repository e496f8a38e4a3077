import { expect, test } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';
import { account, applicant, choosePicture, applicationSteps as steps } from './sweep/application.ts';
import { button, shown } from './sweep/sweep.ts';

const phone = phones();

async function follow(it: Phone, ...pages: (keyof typeof steps)[]) {
  for (const page of pages) {
    await it.shows(page);
    if (page === 'Otp') await shown(it, /รหัสอ้างอิง : *\S/).waitFor();
    await laterOn(it.page);
    await steps[page](it);
  }
}
const papersOf = ({ server }: Phone) => server.world.uploads.filter(({ isNoted }) => isNoted).map(({ paper }) => paper);

test('whoever has proven who they are fills in seven steps and hands them in with one code', async () => {
  const it = await phone();
  await it.signIn('manop');
  await it.shows('Feed');
  await it.page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  await button(it, 'กรอกข้อมูลใบสมัคร').click();
  await follow(it, 'newCongratulation', 'Password', 'idcard_front_example', 'take_photo', 'idcard_front_action');
  await follow(it, 'selfie_idcard_example', 'take_photo', 'selfie_idcard_action');
  await follow(it, 'NDID_Personal_Details', 'PersonalAdd', 'PersonalOcc', 'PersonalAddforDoc', 'Poll');
  await follow(it, 'crsFormList', 'crsCondition', 'UploadBankDetails', 'AllDetails', 'Otp');
  await it.shows('StartFunding');

  const { profile, record } = applicant(it);
  const office = { address1: '999 ถนนพระราม 4', districtCode: '1004', subDistrict: 'สีลม', postCode: '10500' };
  expect(record.statusCode).toBe('1');
  expect(profile).toMatchObject({
    personalDetails: { lastName: 'Dechar', maritalStatusCode: 'S', identification: { no: '1100000000172' } },
    residentialAddress: { districtCode: '1039', postCode: '10110' },
    contactAddress: { districtCode: '1039', postCode: '10110' },
    occupationDetails: { occupationCode: '010', totalAssetValue: '1,500,000' },
    workplaceAddress: office,
    mailingAddress: { mailingAddressType: '3', ...office },
    onboardingSurvey: { politicallyExposedPerson: 'N' },
    bankDetails: account,
  });
  expect(new Set(papersOf(it))).toEqual(
    new Set(['identification-front', 'identification-selfie', 'avatar', 'bankbook', 'acknowledgementSignature']),
  );
  expect(it.server.world.codes).toHaveLength(1);
  await button(it, 'กลับสู่หน้าแรก').click();
  await it.shows('Feed');
  await shown(it, 'ส่งใบสมัครของท่านเรียบร้อยแล้ว').waitFor();
  // Twenty pages take a busy machine longer than other roads.
}, 300_000);

test('a lost application is never called submitted, and what was corrected on the way goes along', async () => {
  const it = await phone();
  const { page, server } = it;
  await it.signIn('manop');
  await it.shows('Feed');
  server.world.tell({ type: 'fill', step: '7' });
  await it.shows('AllDetails');
  await button(it, 'ย้อนกลับ').click();
  await it.shows('UploadBankDetails');
  const number = page.getByLabel('เลขบัญชี', { exact: true });
  await number.fill('999-9-98888-8');
  await choosePicture(it, 'selfie');
  expect(await number.inputValue()).toBe('9999988888');
  await button(it, 'ถัดไป').click();

  server.world.troubles = [{ path: 'personalDetailsAcknowledgement', how: 'fail', times: 1 }];
  await follow(it, 'AllDetails', 'Otp', 'Modal');
  for (const code of server.world.codes) Object.assign(code, { used: true, sentAt: 0 });
  // The company has it, and only the answer gets lost.
  server.world.troubles = [{ path: 'personalDetailsAcknowledgement', how: 'drop', times: 1 }];
  await follow(it, 'AllDetails', 'Otp');
  await it.shows('StartFunding');
  const { id, profile } = applicant(it);
  expect(profile.bankDetails?.accountNo).toBe('9999988888');
  expect(await page.evaluate((key) => localStorage.getItem(key), `${id}_onboarding_step`)).toBe('8');
  // What waited for the answer may still lie over the page, and would take the press.
  await button(it, 'กลับสู่หน้าแรก').click({ trial: true });
  await page.goBack();
  await it.shows('Feed');
});

test('what the review is left for to be corrected is sent as it was meant, or not at all', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  await it.signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '7' });
  await shows('AllDetails');
  const edit = async (place: number, name: string) => {
    await laterOn(page);
    await page.getByRole('button', { name: 'แก้ไขข้อมูล' }).nth(place).click();
    await shows(name);
  };
  const field = (name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true }).first();
  const { profile } = applicant(it);
  const name = profile.personalDetails?.firstNameTh;

  await edit(0, 'NDID_Personal_Details');
  await field('ชื่อภาษาไทย').fill('สมหมาย ');
  await field('หมายเลขโทรศัพท์').fill('+66 81-234-5678');
  server.world.troubles = [{ path: 'personalDetails', how: 'fail', times: 9 }];
  await button(it, 'ถัดไป').click();
  await shows('Modal');
  await page.getByRole('dialog').getByRole('button').first().click();
  await shows('NDID_Personal_Details');
  expect(await button(it, 'ย้อนกลับ').count()).toBe(0);
  await laterOn(page);
  await page.goBack();
  await shows('AllDetails');
  await shown(it, name ?? '').waitFor();
  expect(await shown(it, 'สมหมาย').count()).toBe(0);

  server.world.troubles = [];
  await edit(0, 'NDID_Personal_Details');
  await field('ชื่อภาษาไทย').fill('สมหมาย ');
  await field('หมายเลขโทรศัพท์').fill('+66 81-234-5678');
  await button(it, 'ถัดไป').click();
  await shows('AllDetails');
  await shown(it, '081-234-5678').waitFor();
  expect(profile.personalDetails?.firstNameTh).toBe('สมหมาย');

  await edit(3, 'PersonalOcc');
  const assets = field('มูลค่าทรัพย์สิน');
  await assets.press('End');
  await assets.press('Backspace');
  await assets.blur();
  expect(await assets.inputValue()).toBe('150,000');
  await assets.fill('1500,50');
  await button(it, 'ถัดไป').click();
  await shows('AllDetails');
  expect(profile.occupationDetails?.totalAssetValue).toBe('1,500.5');
});

test('Back undoes a correction up to the review, but not where mail has lost its address', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  await it.signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '7' });
  const edit = async (place: number) => {
    await shows('AllDetails');
    await laterOn(page);
    await page.getByRole('button', { name: 'แก้ไขข้อมูล' }).nth(place).click();
  };
  const choose = async (list: RegExp, option: string) => {
    await page.getByRole('combobox', { name: list }).filter({ visible: true }).first().click();
    await page.getByRole('option', { name: option }).first().click();
    await page.getByRole('option').first().waitFor({ state: 'detached' });
  };
  const goBack = async () => {
    await laterOn(page);
    await page.goBack();
  };
  await edit(0);
  await choose(/^โปรดเลือกสถานภาพ/, 'สมรส');
  await button(it, 'ถัดไป').click();
  await shows('SpouseDetail');
  await shown(it, 'ข้อมูลคู่สมรส').waitFor();
  await goBack();
  await shows('NDID_Personal_Details');
  await goBack();
  await shows('AllDetails');
  await shown(it, 'โสด').waitFor();

  await edit(5);
  await page.getByRole('radio', { name: 'ที่อยู่ที่ทำงาน' }).click();
  await button(it, 'ถัดไป').click();
  await edit(3);
  await choose(/^อาชีพ/, 'เกษียณอายุ');
  await button(it, 'ถัดไป').click();
  await shows('PersonalAddforDoc');
  await goBack();
  await page.getByRole('radio', { name: 'ที่อยู่ปัจจุบัน' }).click();
  await button(it, 'ถัดไป').click();
  await shows('AllDetails');
});

test('a bank account that was typed and given up is not the one that money goes to', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  await it.signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '7' });
  const pictures = () =>
    page
      .locator('img[src^="data:image/jpeg"]')
      .evaluateAll((all) => all.map((each) => each.getAttribute('src')?.slice(-40)));
  await shows('AllDetails');
  await expect.poll(pictures).toHaveLength(3);
  const before = await pictures();
  for (const isSent of [false, true]) {
    await laterOn(page);
    await button(it, 'แก้ไขข้อมูล ข้อมูลธนาคาร').click();
    await shows('UploadBankDetails');
    await page.getByLabel('เลขบัญชี', { exact: true }).fill('9999988888');
    await choosePicture(it, 'selfie');
    if (isSent) {
      server.world.troubles = [{ path: 'bankbookUploadStat', how: 'fail', times: 1 }];
      // The alert leaves after four seconds.
      await Promise.all([page.getByText('ไม่สามารถบันทึกเอกสารของท่านได้').waitFor(), button(it, 'ถัดไป').click()]);
      expect(applicant(it).profile.bankDetails?.accountNo).toBe('9999988888');
    }
    await laterOn(page);
    await page.goBack();
    await shows('AllDetails');
    await expect.poll(pictures).toEqual(before);
  }
  await laterOn(page);
  await steps.AllDetails(it);
  await shows('Otp');
  expect(applicant(it).profile.bankDetails?.accountNo).toBe(account.accountNo);
});

test('the company gets what the review shows, whatever became of corrections', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  await it.signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '3' });
  for (const name of ['PersonalOcc', 'PersonalAddforDoc', 'Poll', 'crsFormList', 'crsCondition'] as const) {
    await shows(name);
    await laterOn(page);
    await steps[name](it);
  }
  await shows('UploadBankDetails');
  await steps.UploadBankDetails(it);
  const type = async (before: string, position: string) => {
    await shows('AllDetails');
    await laterOn(page);
    await page.getByRole('button', { name: 'แก้ไขข้อมูล แหล่งที่มารายได้' }).click();
    await shows('PersonalOcc');
    const field = page.getByLabel('ตำแหน่งงาน', { exact: true }).filter({ visible: true });
    expect(await field.inputValue()).toBe(before);
    await field.fill(position);
    await laterOn(page);
  };
  await type('วิศวกร', 'ครู');
  await button(it, 'ถัดไป').click();
  await type('ครู', 'นักบิน');
  await page.goBack();
  await type('ครู', 'แพทย์');
  server.world.troubles = [{ path: 'workplaceAddress', how: 'fail', times: 9 }];
  await button(it, 'ถัดไป').click();
  await shows('Modal');
  await page.getByRole('dialog').getByRole('button').first().click();
  await shows('PersonalOcc');
  await laterOn(page);
  await page.goBack();
  await shows('AllDetails');
  await shown(it, 'ครู').waitFor();
  const { profile } = applicant(it);
  expect(profile.occupationDetails?.position).toBe('แพทย์');
  server.world.troubles = [];
  await laterOn(page);
  await steps.AllDetails(it);
  await shows('Otp');
  expect(profile.occupationDetails?.position).toBe('ครู');

  // The steps on the way back have it, too.
  await page.getByLabel('รหัส OTP 6 หลัก').waitFor();
  await laterOn(page);
  await page.goBack();
  for (const name of ['AllDetails', 'UploadBankDetails', 'Poll', 'PersonalAddforDoc']) {
    await shows(name);
    await laterOn(page);
    await button(it, 'ย้อนกลับ').click();
  }
  await shows('PersonalOcc');
  expect(await page.getByLabel('ตำแหน่งงาน', { exact: true }).filter({ visible: true }).inputValue()).toBe('ครู');
});

test('a foreigner goes on where they stopped, and is asked and told about their passport', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const sakda = server.world.person('sakda');
  const unproven = { isIdentityVerified: false, isKycCompleted: false, isApproved: false };
  Object.assign(sakda, { progress: { ...unproven, isRiskCompleted: true, channel: 'foreigner', progress: 1 } });
  await it.signIn('sakda');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '7' });
  await shows('AllDetails');
  for (const words of ['สัญชาติ', 'ที่อยู่ตามเอกสาร']) await shown(it, words).waitFor();
  server.world.tell({ type: 'fill', step: '1' });
  await shows('NDID_Personal_Details');

  await page.reload();
  await it.signIn('sakda');
  await shows('Feed');
  await page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  await button(it, 'เริ่มลงทุน').click();
  await shows('NDID_Personal_Details');
  await page.getByLabel('เลขหนังสือเดินทาง', { exact: true }).fill('P4821736 ');
  expect(await page.getByLabel('เลขหนังสือเดินทาง', { exact: true }).inputValue()).toBe('P4821736');
  await laterOn(page);
  const photographs = ['selfie_passport_action', 'selfie_passport_ex', 'passport_action', 'passport_ex'];
  for (const name of photographs) {
    await page.goBack();
    if (name.endsWith('_ex')) {
      await shows('take_photo');
      await laterOn(page);
      await page.goBack();
    }
    await shows(`Foreigner_${name}`);
    await laterOn(page);
  }
  await page.goBack();
  await shows('Portfolio');

  // A shop reads their new Thai card.
  server.world.tell({ type: 'fill', step: '4' });
  await shows('PersonalAddforDoc');
  Object.assign(sakda.progress ?? {}, { channel: 'counter_service', isIdentityVerified: true });
  const card = { no: '1100000000211', birthDate: '1988-02-29', firstName: 'ศักดา', lastName: 'วงสา' };
  Object.assign(sakda, { card, counter: 'IS SUCCESS', counterRecordUntil: Date.now() + 3_600_000 });
  await page.reload();
  await it.signIn('sakda');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'NDID_Personal_Details' });
  const number = page.getByLabel('เลขบัตรประชาชน', { exact: true });
  await expect.poll(() => number.inputValue()).toBe(card.no);
});
