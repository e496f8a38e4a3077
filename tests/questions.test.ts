import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('an investor answers three questions: wrong ones can be put right, until only the call centre helps', async () => {
  const { page, server, shows, signIn } = await phone();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  const choice = (name: string, index = 0) =>
    page.getByRole('radio', { name, exact: true }).filter({ visible: true }).nth(index);
  const list = () => page.getByRole('combobox').filter({ visible: true });
  const next = () => press('ถัดไป');
  await signIn('kwan');
  await shows('Disclaimer');
  server.world.troubles = [{ path: 'fundsList', how: 'fail', times: 1 }];
  server.world.tell({ type: 'open', name: 'SecretQuestion' });

  const tellOfAccount = async () => {
    await shows('SecretQuestion_1');
    await choice('มี').click();
    await choice('ไม่มี', 1).click();
    await choice('ไม่มี', 2).click();
    await next();
    await shows('SecretQuestion_2');
  };
  await tellOfAccount();
  // The list of funds takes a second try, and an answer outlasts a look at the question before.
  await choice('ซื้อ').click();
  await page.getByText('ลองอีกครั้ง').first().waitFor();
  await list().click();
  await press('ย้อนกลับ');
  await shows('SecretQuestion_1');
  await next();
  await shows('SecretQuestion_2');
  expect(await choice('ซื้อ').isChecked()).toBe(true);
  await choice('ยังไม่เคยทำรายการ').click();
  await next();
  await shows('SecretQuestion_3');
  await choice('ยังไม่ได้ลงทะเบียน').click();
  await next();
  await shows('Wrong_Answer');

  await press('ตอบคำถามใหม่');
  await tellOfAccount();
  await choice('ซื้อ').click();
  await list().click();
  await page.getByRole('searchbox').fill('varnel bond');
  await page.getByRole('option', { name: /พันธบัตรไทย$/ }).click();
  await next();
  await shows('SecretQuestion_3');
  await choice('ลงทะเบียนไว้แล้ว').click();
  await list().click();
  await page.getByRole('option', { name: /กสิกรไทย/ }).click();
  await page.getByLabel('หมายเลขบัญชี').fill('401-0-00237-6');
  await next();
  await shows('Otp_form');

  await press('ย้อนกลับ');
  await shows('SecretQuestion_3');
  // On another phone three sets were wrong. The bank account outlasts a look at the question before.
  Object.assign(server.world.person('kwan').earlier ?? {}, { wrongSets: 3 });
  await press('ย้อนกลับ');
  await shows('SecretQuestion_2');
  await next();
  await shows('SecretQuestion_3');
  expect(await page.getByLabel('หมายเลขบัญชี').inputValue()).toBe('4010002376');
  await choice('ยังไม่ได้ลงทะเบียน').click();
  await next();
  await shows('Wrong_Answer');
  await press('กลับไปที่หน้าแรก');
  await shows('Login');
});
