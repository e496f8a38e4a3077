import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('the plan picked last stays, and one without details leaves a way on and back', async () => {
  const { page, server, shows, signIn } = await phone('', ({ server }) => {
    server.world.feedOrder = ['แผนการลงทุนตัวอย่าง'];
  });
  const pick = async (name: string) => {
    await page.getByRole('combobox').click();
    await page.getByRole('option', { name, exact: true }).click();
  };
  await signIn();
  await page.getByRole('button', { name: 'แผนสร้างรายได้' }).click();
  await shows('AssetAllocationPlan');
  await page.getByText('3.00% ถึง 6.00%').waitFor();

  let late = () => {};
  await page.route('**/simpleAdvisory_detail', async (route) => {
    if (route.request().postDataJSON().id === 5) await new Promise<void>((resolve) => (late = resolve));
    await route.continue();
  });
  await pick('แผนเติบโตทั่วโลก');
  await pick('แผนสมดุล');
  await page.getByText('4.00% ถึง 8.00%').waitFor();
  const overtaken = page.waitForResponse('**/simpleAdvisory_detail');
  late();
  await (await overtaken).finished();
  await page.waitForTimeout(200);
  expect(await page.getByText('4.00% ถึง 8.00%').isVisible()).toBe(true);

  await pick('แผนเติบโตเชิงรุก');
  await page.getByText('ยังไม่มีรายละเอียดของแผนการลงทุนนี้').waitFor();
  server.world.troubles.push({ path: 'simpleAdvisory_detail', how: 'fail', times: 1 });
  await pick('แผนเติบโต');
  await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
  await page.getByText('5.00% ถึง 11.00%').waitFor();
  await page.getByRole('button', { name: 'ย้อนกลับ' }).click();
  await shows('Feed');
});

test('a plan has its report also after another one was picked, though its number came as text', async () => {
  const { page, server, shows, signIn } = await phone('', ({ server }) => {
    server.world.feedOrder = ['แผนการลงทุนตัวอย่าง'];
  });
  server.world.manner = 'texts';
  await signIn();
  await page.getByRole('button', { name: 'แผนสร้างรายได้' }).click();
  await shows('AssetAllocationPlan');
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: 'แผนสมดุล', exact: true }).click();
  await page.getByText('4.00% ถึง 8.00%').waitFor();
  await page.getByRole('button', { name: 'ดูรายงานแผนการลงทุน' }).click();
  await shows('AboutPdf');
});
