import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

test('the password page lets nobody pass but its own right answer', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Password', params: { nextScreen: 'PrivacyPolicy' } });
  await shows('Password');
  const submit = async (password: string) => {
    await laterOn(page);
    await page.getByLabel('รหัสผ่าน', { exact: true }).fill(password);
    await page.getByRole('button', { name: 'ถัดไป' }).click();
  };
  await submit('wrong');
  await page.getByText('กรุณากรอกรหัสผ่านให้ถูกต้อง').waitFor();

  // Something else has the tokens renewed meanwhile: a removal of a phone that the service refuses.
  const mali = server.world.person('mali');
  mali?.devices.push({ firebaseFid: 'old', deviceName: 'Old phone' });
  const removal = { userId: mali?.id, firebaseFid: 'old', deviceName: '', email: '' };
  await page.evaluate((value) => localStorage.setItem('deleteDeviceData', value), JSON.stringify(removal));
  server.world.troubles = [{ path: 'deregisterDevice', how: 'fail', status: 401, times: 2 }];
  server.world.calls = [];
  server.world.tell({ type: 'link', url: 'zolmapp://verifyEmail?token=old' });
  const asked = (name: string) => server.world.calls.filter(({ path }) => path.endsWith(name)).length;
  await expect.poll(() => asked('deregisterDevice')).toBe(2);
  expect(asked('/oauth/token')).toBe(1);
  expect(await page.title()).toBe('Password');

  await submit('Varnel2026');
  await shows('PrivacyPolicy');
});

test('on a slow line the way into an application shows that it works, up to the next page', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Password', params: { nextScreen: 'NDID_Personal_Details' } });
  await shows('Password');
  await laterOn(page);
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill('Varnel2026');
  const until = new Promise((resolve) => setTimeout(resolve, 3000));
  server.world.troubles = [{ path: '/me/personalDetails', how: 'late', until, times: 1 }];
  // An empty field that nothing works on reads like a wrong password.
  const end = page.waitForFunction(() => {
    const isEmpty = document.querySelector<HTMLInputElement>('input[type=password]')?.value === '';
    if (document.title === 'Password' && isEmpty && !document.querySelector('[aria-busy=true]')) return 'emptied';
    return document.title !== 'Password' && document.title;
  });
  await page.getByRole('button', { name: 'ถัดไป' }).click();
  expect(await (await end).jsonValue()).toBe('idcard_front_example');
});

test('a phone with a sensor is offered it once; to switch it on again takes the password', async () => {
  const { page, server, shows, signIn } = await phone('?biometry=FaceID');
  await signIn();
  await shows('SettingFaceId');
  await page.getByRole('button', { name: 'ใช้ Face ID', exact: true }).click();
  await shows('SettingBiometricSuccess');
  await page.getByRole('button', { name: 'ถัดไป' }).click();
  await shows('Feed');

  server.world.tell({ type: 'open', name: 'BiometricSettings' });
  const toggle = page.getByRole('switch', { name: 'เข้าสู่ระบบด้วย Face ID' });
  await toggle.and(page.locator('[aria-checked=true]')).click();
  await toggle.and(page.locator('[aria-checked=false]')).click();
  const check = async (typed: string) => {
    await laterOn(page);
    await page.getByLabel('รหัสผ่าน', { exact: true }).fill(typed);
    await page.getByRole('button', { name: 'ถัดไป' }).click();
  };
  const choice = () => page.evaluate('localStorage.getItem("hasAllowBiometric")');
  await check('wrong12');
  await page.getByText('กรุณากรอกรหัสผ่านให้ถูกต้อง').waitFor();
  expect(await choice()).toBe('false');
  await check('Varnel2026');
  await toggle.and(page.locator('[aria-checked=true]')).waitFor();
  expect(await choice()).toBe('true');
});

test('a newcomer who declines the offer is asked for their risk level first', async () => {
  const { page, shows, signIn } = await phone('?biometry=TouchID');
  await signIn('niran');
  await shows('SettingFingerprintId');
  await page.getByRole('button', { name: 'ไม่ใช้ตอนนี้' }).click();
  await shows('NewRiskAssessment');
});

test('the link in a mail registers a new phone, and only then the sign-in passes', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn('wanida');
  await shows('SuccessEmail');
  await page.getByText('wa**da@example.com').waitFor();
  const mailed = () => server.world.inbox.filter(({ link }) => link);
  const shown = async () => (await page.getByText(/VR\d{4}/).textContent())?.slice(-6);
  expect(mailed()[0]?.title).toContain(await shown());

  server.world.troubles = [{ path: 'verifyEmail', how: 'fail', times: 1 }];
  await page.getByRole('button', { name: 'ส่งอีเมลอีกครั้ง' }).click();
  await page.getByText('ส่งอีเมลไม่สำเร็จ').waitFor();
  expect(mailed()[0]?.title).toContain(await shown());

  await page.evaluate((id) => fetch(`/demo/inbox/${id}`, { method: 'POST' }), mailed()[0]?.id);
  await shows('Feed');
});
