import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { laterOn, type Phone, phones, tapOnAndOn } from './browser.ts';

const phone = phones();

const press = async (page: Page, name: string | RegExp) => {
  await laterOn(page);
  await page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .and(page.locator(':visible'))
    .click();
};

async function fillIn(page: Page, number: string) {
  await page.getByLabel('เลขบัตรประชาชน').fill(number);
  await page.getByLabel('ชื่อ', { exact: true }).fill('นลิน');
  await page.getByLabel('นามสกุล').fill('สุขสวัสดิ์');
  await page.getByLabel('หมายเลขหลังบัตรประชาชน 12 หลัก').fill('jt0123456789');
}
const answer = ({ server }: Phone, how: string) =>
  fetch(`${server.url}/demo/identityChecks/N/${how}`, { method: 'POST' });

test('a newcomer is vouched for by a bank, from the portfolio to the congratulation', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  const nalin = server.world.person('nalin');
  await signIn('nalin');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Portfolio' });
  await shows('Portfolio');
  await press(page, 'เริ่มลงทุน');
  await shows('TermsAndCondition');
  await page.getByRole('checkbox').click();
  expect(await tapOnAndOn(page, 'ถัดไป')).toBe('ConsentFund');
  await press(page, 'ยินยอม');
  await shows('AccountOpeningIntro');
  await press(page, 'เริ่มกรอกข้อมูล');
  await shows('WhatIsYourNationality');
  // A step of an application with other papers is none to go on from.
  const step = `${nalin.id}_onboarding_step`;
  await page.evaluate((key) => localStorage.setItem(key, '1'), step);
  await press(page, 'ไทย');
  await shows('VerifyMethod');
  expect(await page.evaluate((key) => localStorage.getItem(key), step)).toBeNull();
  await press(page, /NDID/);
  await shows('VerifyByNDID');

  // Another card's data come back as they were typed.
  await fillIn(page, '1100000000199');
  await page.getByRole('combobox', { name: 'วันเกิด' }).click();
  for (const part of ['2543', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2543']) await press(page, part);
  await press(page, 'ถัดไป');
  await shows('Modal');
  await press(page, 'แก้ไขข้อมูล');
  await shows('VerifyByNDID');
  expect(await page.getByLabel('เลขบัตรประชาชน').inputValue()).toBe('1 1000 00000 19 9');
  await page.getByLabel('เลขบัตรประชาชน').fill('1100000000164');
  await press(page, 'ถัดไป');
  await shows('IntroNDID');
  expect(nalin.card).toMatchObject({ no: '1100000000164', birthDate: '2000-02-29' });
  await press(page, 'ตกลง');

  await shows('Disclaimer');
  await page.getByRole('checkbox').click();
  expect(await page.getByRole('checkbox').getAttribute('aria-checked')).toBe('false');
  await page.getByText('9. เมื่อยอมรับ').hover();
  await page.mouse.wheel(0, 5000);
  await expect
    .poll(async () => {
      await page.getByRole('checkbox').click();
      return page.getByRole('checkbox').getAttribute('aria-checked');
    })
    .toBe('true');
  await press(page, 'ยอมรับ');
  await shows('ReferenceCode');
  await page.getByText(nalin.verification?.referenceCode ?? '-').waitFor();
  await press(page, 'ตกลง');
  await shows('ndid_mobile_banking');
  await press(page, 'เริ่มยืนยันตัวตน');
  await shows('ListOfBanks');
  await press(page, 'VUD Bank');
  await shows('ConfirmAccountOpening');
  await press(page, 'ตกลง');
  await shows('VerifyBank');
  await press(page, 'ตกลง');
  await shows('Feed');
  await answer(opened, 'accept');
  await shows('newCongratulation');
  await expect
    .poll(() => nalin.progress)
    .toMatchObject({ isIdentityVerified: true, channel: 'ndid', congratulationStatus: 1 });
  expect(JSON.stringify(server.world.activity)).not.toMatch(/1100000000|JT0/);

  // Who goes on here another day finds the banks that know them, too.
  server.world.tell({ type: 'open', name: 'ListOfBanks' });
  await shows('ListOfBanks');
  await page.getByRole('button', { name: 'Torvik Bank' }).waitFor();
});

test('a request that fails is withdrawn before another one begins', async () => {
  const opened = await phone('', ({ page }) => page.clock.install());
  const { page, server, shows, signIn } = opened;
  await signIn('kamon');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'VerifyBank' });
  await shows('VerifyBank');
  expect(await page.getByRole('timer').textContent()).toMatch(/^(39:\d\d|40:00)$/);
  await press(page, 'ตกลง');
  await shows('Feed');
  server.world.calls = [];
  server.world.troubles = [{ path: 'ndid/cancel', how: 'hang', times: 1 }];
  await fetch(`${server.url}/demo/identityChecks/O/fail`, { method: 'POST' });
  await shows('NDID_Error_Message_All');
  const again = page.getByRole('button', { name: 'ลองอีกครั้งด้วยรหัสอ้างอิงใหม่' });
  expect(await again.getAttribute('aria-busy')).toBe('true');
  // Nobody waits longer than ten seconds for an answer that doesn't come.
  await page.clock.fastForward(10_000);
  await again.and(page.locator('[aria-busy=false]')).click();
  await shows('ReferenceCode');
  const asked = server.world.calls
    .filter(({ path }) => /ndid(\/cancel)?$/.test(path))
    .map(({ method, path }) => `${method} ${path.split('/me/')[1]}`);
  expect(asked.indexOf('PUT ndid/cancel')).toBeLessThan(asked.indexOf('PUT ndid'));
});

test('a request that fails takes its waiting page along, and the next one is waited for like the first', async () => {
  const { page, server, shows, signIn } = await phone();
  const kamon = server.world.person('kamon');
  const fail = async () => {
    await fetch(`${server.url}/demo/identityChecks/O/fail`, { method: 'POST' });
    for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
    await shows('NDID_Error_Message_All');
  };
  if (kamon.card) kamon.profile.personalDetails = { identification: { no: kamon.card.no } };
  await signIn('kamon');
  await shows('Feed');
  await press(page, /^ยืนยันตัวตนภายใน/);
  await shows('VerifyBank');
  await fail();
  await press(page, 'ลองอีกครั้งด้วยรหัสอ้างอิงใหม่');
  await shows('ReferenceCode');
  await press(page, 'ตกลง');
  await shows('ndid_mobile_banking');
  await press(page, 'เริ่มยืนยันตัวตน');
  await shows('ListOfIdps');
  await press(page, 'VUD Bank');
  await shows('ConfirmAccountOpening');
  // Without a network the bank isn't asked later either, when nobody expects it any more.
  await page.context().setOffline(true);
  await press(page, 'ตกลง');
  await page.getByText('มีปัญหาในการเชื่อม').first().click();
  await page.context().setOffline(false);
  await press(page, 'ตกลง');
  await shows('VerifyBank');
  await expect.poll(() => kamon.progress?.channel).toBe('ndid');

  // Back leads to the question, not to a wait for nothing. Asking it again makes a new request.
  const before = kamon.verification?.referenceCode;
  await fail();
  await expect.poll(() => kamon.verification?.verificationStatus).toBe('CANCELLED');
  await expect.poll(() => kamon.progress?.channel).toBe('');
  await press(page, 'ย้อนกลับ');
  await shows('ConfirmAccountOpening');
  await press(page, 'ตกลง');
  await shows('VerifyBank');
  expect(kamon.verification).toMatchObject({ verificationStatus: 'PENDING', verificationErrors: [] });
  expect(kamon.verification?.referenceCode).not.toBe(before);
});

test('who watches the countdown hears what became of their request', async () => {
  const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
  const kamon = server.world.person('kamon');
  const request = { ...kamon.verification };
  await signIn('kamon');
  await shows('Feed');
  const countDown = async () => {
    server.world.tell({ type: 'open', name: 'VerifyBank' });
    await page.getByRole('timer').waitFor();
  };
  await countDown();
  Object.assign(kamon.verification ?? {}, { verificationStatus: 'CANCELLED' });
  // The app asks every eight seconds.
  await page.clock.fastForward(8000);
  await shows('Feed');
  Object.assign(kamon.verification ?? {}, request);
  await countDown();
  await fetch(`${server.url}/demo/identityChecks/O/accept`, { method: 'POST' });
  await page.clock.fastForward(8000);
  await shows('newCongratulation');
});
