/*
 * Times how long the camera page takes to show a picture once its shutter is pressed. takePhoto
 * starts a server of its own, signs a suitable customer in and walks the application up to the
 * camera. There it leaves timeUntilPicture waiting inside the page, and only then presses the
 * shutter.
 */
import type { Browser } from 'playwright-core';
import { startServer } from '../../backend/server.ts';
import type { Figures } from './customer.ts';

/** The time from the next touch until a picture has been drawn on another page. */
const timeUntilPicture = () =>
  new Promise<number>((resolve) => {
    addEventListener(
      'pointerup',
      ({ timeStamp }) => {
        const look = () => {
          const picture = document.querySelector<HTMLImageElement>('[role=img] img');
          // An image without a natural width has not loaded yet, so the search goes on in the next
          // frame.
          if (!picture?.naturalWidth) return requestAnimationFrame(look);
          // The event's timestamp and performance.now() count from the same origin, so their
          // difference is in milliseconds.
          scheduler.postTask(() => resolve(performance.now() - timeStamp), { priority: 'user-blocking' });
        };
        look();
      },
      { capture: true, once: true },
    );
  });

/** A customer whose identity is verified photographs their ID card. */
export async function takePhoto(browser: Browser, app: string, slowed: number): Promise<Figures> {
  const server = await startServer({ app });
  const person = server.world.people.find(({ progress }) => progress?.isIdentityVerified && !progress.isKycCompleted);
  if (!person) throw new Error('Nobody has an application to fill in.');
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'th-TH' });
  const page = await context.newPage();
  const press = async (name: string) => {
    await page.getByRole('button', { name, exact: true }).click();
    // A tap at once would count as the same one.
    await page.waitForTimeout(1000);
  };
  const password = page.getByLabel('รหัสผ่าน', { exact: true });
  await page.goto(`${server.url}/app`);
  await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(person.username);
  await password.fill(person.password);
  await press('เข้าสู่ระบบ');
  await page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  await press('กรอกข้อมูลใบสมัคร');
  await press('ตกลง');
  await password.fill(person.password);
  await press('ถัดไป');
  await press('ถัดไป');
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  // The processor is slowed only here, so the way to the camera runs at full speed.
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowed });
  // Not awaited yet: the promise settles only after the press below, and waiting here would never
  // end.
  const time = page.evaluate(timeUntilPicture);
  await press('ถ่ายภาพ');
  const figures = { 'The shutter to the stamped picture, ms': await time };
  await context.close();
  await server.close();
  return figures;
}
