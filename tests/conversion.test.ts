import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

const names = {
  thai: {
    ok: 'ตกลง',
    account: /7981602/,
    code: 'รหัส OTP 6 หลัก',
    done: 'ยินดีด้วย!',
  },
  english: { ok: 'Ok', account: /7981602/, code: '6-digit OTP', done: 'Congratulations!' },
} as const;

test.each(['thai', 'english'] as const)('a member from the earlier systems comes along in %s', async (language) => {
  const words = names[language];
  const { page, server, shows } = await phone('', ({ page }) =>
    page.addInitScript((chosen) => localStorage.setItem('_LANGUAGE_KEY', chosen), language),
  );
  const press = (button: string) => page.getByRole('button', { name: button, exact: true }).last().click();
  const signIn = () => server.world.tell({ type: 'signIn', username: 'jakkrit@example.com', password: 'Varnel2026' });
  const look = (name: string) =>
    process.env.LOOK && page.screenshot({ path: `${process.env.LOOK}/${language}-${name}.png` });
  await shows('Login');
  signIn();
  await shows('Disclaimer');
  await look('1');
  const box = page.getByRole('checkbox');
  await expect
    .poll(async () => {
      await page.mouse.move(195, 400);
      await page.mouse.wheel(0, 9000);
      await box.click();
      return box.getAttribute('aria-checked');
    })
    .toBe('true');
  await press(words.ok);
  await shows('Select_acc');
  await page.getByRole('checkbox', { name: words.account }).click();
  await look('2');
  await press(words.ok);
  await shows('Confirm_acc_none_radio');
  await look('3');
  await press(words.ok);
  await shows('Otp');
  await expect.poll(() => server.world.codes.length).toBe(1);
  const [{ reference = '-', digits = '' } = {}] = server.world.codes;
  await page.getByText(reference).waitFor();
  await page.getByRole('textbox', { name: words.code }).fill(digits);
  await shows('Send_email');
  await look('4');
  const mail = server.world.inbox.find(({ link }) => link);
  await page.getByText(/VR\d{4}/.exec(mail?.title ?? '')?.[0] ?? '-').waitFor();
  await press(words.ok);
  await shows('Login');
  // Before the button nothing has come along.
  await laterOn(page);
  signIn();
  await shows('Disclaimer');
  await fetch(mail?.link?.url ?? '', { method: 'POST' });
  await shows('Status_done');
  await look('5');
  await page.getByText(words.done).waitFor();
  await press(words.ok);
  await shows('Portfolio');
  await look('6');
  await page.getByText('7981603').first().waitFor();
});
