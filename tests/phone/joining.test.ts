import { expect, test } from 'vitest';
import { assessRisk, typeCard } from './newcomer.ts';
import { phones } from './phone.ts';

const phone = phones();

test('a newcomer joins the provident fund, and has its questions tell their risk level', async () => {
  const it = await phone();
  await it.signIn('nalin');
  await it.shows('Feed');
  it.open('PVDOnboadingVerifyMember');
  await it.type('รหัสบริษัท', 'DEMO');
  await it.type('รหัสพนักงาน', '1001');
  await it.type('เลขที่อ้างอิง', 'R1001');
  await it.press('ถัดไป');
  await it.press('ไทย');
  await typeCard(it);
  await it.type('หมายเลขโทรศัพท์', '0871112222');
  await it.press('ตกลง');
  await it.typeCode();
  await it.shows('PVDOnboardingComplete');
  await it.press('ตกลง');
  await it.shows('RiskResultPVDwithNewPVDMF');
  await it.press('ทำแบบประเมินความเสี่ยงใหม่');
  await assessRisk(it);
  await it.says('(ระดับความเสี่ยง 5)');
  await it.press('รับทราบ');
  await it.shows('RiskSuccess');
  expect(it.person('nalin')).toMatchObject({ providentFund: true, mobile: '0871112222', riskLevel: '5' });
});
