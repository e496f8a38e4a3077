/*
 * These tests answer the consent pages that come after signing in or from the privacy settings,
 * and compare the answers with the person's `consents` at the back end. There each type has its
 * number, with '1' for an agreement and '2' for a refusal. Troubles and held requests bring about
 * failures and overlapping pages at a chosen moment.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();

/**
 * `exact` matters here: 'ยินยอม' is also the end of 'ไม่ยินยอม', so a loose match could press the
 * refusal.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const tick = (page: Page) => page.getByRole('checkbox').last().click();
const person = ({ server }: Phone, name: string) => server.world.person(name);

/**
 * Which page follows depends on the person's consents, so this waits just until Login is gone.
 */
async function enter({ page, shows, signIn }: Phone, name: string) {
  await shows('Login');
  await signIn(name);
  await page.waitForFunction(() => document.title !== 'Login');
}

/** Reads the terms to their end and agrees. */
async function agree({ page }: Phone) {
  // The first tick comes too early on purpose: before the terms are read to the end it must have
  // no effect.
  await tick(page);
  await laterOn(page);
  expect(await page.getByRole('checkbox').last().getAttribute('aria-checked')).toBe('false');
  // The wheel turns whatever lies under the mouse, so the mouse has to be over the terms.
  await page.getByText(/^ข้อตกลงนี้ใช้กับ/).hover();
  await page.mouse.wheel(0, 5000);
  // The scrolling may go on after the call for it returns, so the tick is tried until it holds. It
  // stops at the first 'true', as one more click would take the tick away.
  await expect
    .poll(async () => {
      await laterOn(page);
      await tick(page);
      return page.getByRole('checkbox').last().getAttribute('aria-checked');
    })
    .toBe('true');
  await press(page, 'ยอมรับ');
}

test('each missing consent has its page in turn, and the home is there again', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  const home = () => page.getByRole('tab', { name: 'หน้าแรก' }).waitFor();
  await enter(opened, 'kosin');
  await shows('PrefixPdpa');
  await agree(opened);
  await shows('TermsAndCondition');
  await laterOn(page);
  await tick(page);
  await press(page, 'ยอมรับ');
  await shows('ConsentMarketing');
  await press(page, 'ยินยอม');
  await shows('ConsentFund');
  await press(page, 'ไม่ยินยอม');
  await press(page, 'ยืนยัน');
  await shows('Feed');
  await home();
  // Type 4 is the refusal given on ConsentFund; the other three were agreed to.
  await expect.poll(() => person(opened, 'kosin')?.consents).toEqual({ 1: '1', 2: '1', 3: '1', 4: '2' });

  // With one consent taken back, its page alone comes up at the next sign-in, and Feed follows
  // directly.
  await fetch(`${server.url}/demo/consents/1`, { method: 'POST' });
  server.world.tell({ type: 'signIn', username: 'kosin@example.com', password: 'Varnel2026' });
  await shows('PrefixPdpa');
  await agree(opened);
  await shows('Feed');
  await home();
});

test('a consent page comes over what is open, and goes from under what has come over it', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  delete person(opened, 'mali')?.consents[2];
  const over: Record<string, string> = { 2: 'RiskExpired', 4: 'TermsAndConditionSetting' };
  // Holds the question about a consent until another page is open. RiskExpired is thus there
  // before ConsentMarketing comes over it, and TermsAndConditionSetting covers ConsentMarketing
  // once that is answered.
  await page.route('**/consentByConsentType', async (route) => {
    const name = over[route.request().postDataJSON().consentType];
    if (name) {
      server.world.tell({ type: 'open', name });
      await shows(name);
    }
    await route.continue();
  });
  await enter(opened, 'mali');
  await shows('ConsentMarketing');
  await press(page, 'ไม่ยินยอม');
  await shows('TermsAndConditionSetting');
  await press(page, 'ย้อนกลับ');
  // The answered consent page has gone from between the two, so the way back doesn't pass it.
  await shows('RiskExpired');
});

test('who changes an answer hears when it was not written, and no empty tax form opens over a full one', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  const trouble = (path: string, how: 'fail' | 'hang') => server.world.troubles.push({ path, how, times: 1 });
  await enter(opened, 'emma');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'PrivacyPolicy' });
  await shows('PrivacyPolicy');

  trouble('/pdpa_v3', 'fail');
  await page.getByText('ความยินยอมให้เปิดเผยข้อมูล').click();
  await shows('ConsentMarketing');
  // The inquiry fails once, so there is nothing to fill the tax form with: the first tap on CRS
  // brings a message, and the second opens the form.
  trouble('FATCA_CRS_Inquiry', 'fail');
  await press(page, 'ไม่ยินยอม');
  await page.getByText('มีปัญหาในการเชื่อมต่อ').waitFor();
  expect(person(opened, 'emma')?.consents[2]).toBe('1');

  const crs = page.getByText('แบบฟอร์ม CRS');
  await crs.click();
  await shows('Modal');
  await press(page, 'ตกลง');
  await shows('PrivacyPolicy');
  await laterOn(page);
  await crs.click();
  await shows('crsFormList');
});

test('a tax notice without a text can’t be agreed to', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  const data = [1, 2, 3, 4, 5].map((consentTypeId) => ({ consentTypeId, consentVersion: '1.0', consentDetailTH: '' }));
  // Enough repeats that asking again gets the same answer, until the list of troubles is emptied
  // below.
  server.world.troubles = [{ path: '/consentVersion', how: 'answer', body: { data }, times: 9 }];
  await enter(opened, 'emma');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'ConsentFund', params: { fromScreen: 'Settings' } });
  await shows('ConsentFund');
  const retry = page.getByRole('button', { name: 'ลองอีกครั้ง' });
  await retry.waitFor();
  const agrees = page.getByRole('button', { name: 'ยินยอม', exact: true });
  // `count` doesn't wait. The retry button has to be there first, or a page still loading would
  // pass as well.
  expect(await agrees.count()).toBe(0);
  server.world.troubles = [];
  await retry.click();
  await agrees.waitFor();
});
