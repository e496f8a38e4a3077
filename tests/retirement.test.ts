import { expect, test } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();

const button = ({ page }: Phone, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter({ visible: true })
    .last();
const next = (it: Phone) => button(it, 'ถัดไป').click();

/** Fills in the fields whose labels begin like this. */
async function fill({ page }: Phone, values: Record<string, string>) {
  for (const [label, value] of Object.entries(values)) {
    await page
      .getByRole('textbox', { name: new RegExp(`^${label}`) })
      .filter({ visible: true })
      .fill(value);
  }
}
async function slide({ page }: Phone, name: string, to: number) {
  const slider = page.getByRole('slider', { name }).filter({ visible: true });
  const { x = 0, width = 0 } = (await slider.boundingBox()) ?? {};
  await slider.click({ position: { x: 10 + ((width - 20) * to) / 100, y: 24 } });
  expect([x > 0, await slider.getAttribute('aria-valuenow')]).toEqual([true, String(to)]);
}
/** The card of the planner stands among the highlights. */
const openCard = (it: Phone) => button(it, /^ชีวิตหลังเกษียณ/).dispatchEvent('click');

test('a newcomer plans their retirement, changes one figure, and finds the score behind the card', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  await it.signIn('jintana');
  await button(it, 'ยินยอม').click();
  await shows('Feed');
  await openCard(it);
  await button(it, 'เริ่มเลย').click();
  await shows('SNVLpersonal_info');
  await next(it);
  await page.getByText('โปรดระบุจำนวนตั้งแต่ 1.00').waitFor();
  await slide(it, 'อายุปัจจุบัน', 90);
  expect(await page.getByRole('slider').evaluateAll((all) => all.map((each) => each.ariaValueNow))).toEqual([
    '90',
    '90',
    '90',
  ]);
  await slide(it, 'อายุปัจจุบัน', 35);
  await slide(it, 'อายุเกษียณ', 60);
  await slide(it, 'วางแผนถึงอายุ', 85);
  await fill(it, { 'เงินเดือน \\(': '30000', ค่าใช้จ่าย: '20000', ผลตอบแทนกองทุน: '4', ผลตอบแทนหลัง: '3', อัตราเงินเฟ้อ: '11' });
  await next(it);
  await page.getByText('โปรดระบุจำนวน 1.00% - 10.00%').waitFor();
  await fill(it, { อัตราเงินเฟ้อ: '3' });
  await laterOn(page);
  await next(it);
  await shows('SNVLprovident_fund');
  await fill(it, { มูลค่า: '200000', อัตราสะสม: '5', อัตราสมทบ: '5' });
  await next(it);
  await shows('SNVLinvestment_amount');
  await fill(it, { เงินบำนาญ: '7500', 'เงินลงทุนใน RMF': '100000', เงินลงทุนเพิ่ม: '20000', ผลตอบแทนที่: '5' });
  await next(it);
  await shows('VLScore');
  await page.getByText('43%').waitFor();
  for (const amount of ['6,000,000', '3,373,191']) await page.getByText(`${amount} บาท`).waitFor();

  await button(it, /^ข้อมูลกองทุนสำรองเลี้ยงชีพ/).click();
  await shows('SNVLprovident_fund');
  await expect.poll(() => page.getByRole('textbox', { name: /^มูลค่า/ }).inputValue()).toBe('200,000.00');
  await fill(it, { อัตราสะสม: '6' });
  await next(it);
  await shows('SNVLinvestment_amount');
  server.world.troubles.push({ path: 'TSN_Calculate', how: 'fail', times: 1 });
  await next(it);
  await page.getByText('[SN05]').waitFor();
  // The earlier plan shows, and what was entered is not lost.
  await page.getByText('43%').waitFor();
  await button(it, /^ข้อมูลกองทุนสำรองเลี้ยงชีพ.*สะสม 6%/).click();
  await shows('SNVLprovident_fund');
  await next(it);
  await shows('SNVLinvestment_amount');
  await next(it);
  await page.getByText('45%').waitFor();

  await button(it, 'ย้อนกลับ').click();
  await shows('Feed');
  await openCard(it);
  await shows('VLScore');
  await page.getByText('45%').waitFor();
  expect(server.world.calls.filter(({ path }) => path.endsWith('TSN_Calculate')).length).toBeGreaterThan(5);
});

test('both views show one plan while it is calculated again, whatever becomes of that', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const worlds = async () => {
    const found = [];
    for (const name of ['ไม่รวมเงินเฟ้อ', 'รวมเงินเฟ้อ']) {
      await page.getByRole('radio', { name, exact: true }).click();
      found.push(
        await page
          .getByText(/^\d+%$/)
          .filter({ visible: true })
          .nth(2)
          .textContent(),
      );
    }
    return found;
  };
  await it.signIn();
  await shows('Feed');
  await openCard(it);
  await page.getByText('43%').waitFor();
  expect(await worlds()).toEqual(['127%', '43%']);
  await button(it, 'ย้อนกลับ').click();
  await shows('Feed');
  server.world.troubles.push({ path: 'TSN_Calculate', how: 'fail', times: 1, after: 1 });
  await openCard(it);
  await page.getByText('[SN04]').waitFor();
  expect(await worlds()).toEqual(['127%', '43%']);
  server.world.troubles.push({ path: 'TSN_Calculate', how: 'fail', times: 1 });
  await button(it, 'ใช้ค่าเริ่มต้น').click();
  await page.getByText('[SN06]').waitFor();
  expect(await worlds()).toEqual(['127%', '43%']);
  await button(it, 'ใช้ค่าเริ่มต้น').click();
  await page.getByText('ตัวเลขเหล่านี้ไม่ใช่ข้อมูลของท่าน').waitFor();
  await button(it, 'ลองอีกครั้ง').click();
  await page.getByText('43%').waitFor();

  await button(it, 'เพิ่มอัตรา เงินสะสม').click();
  await shows('SNregisterPVD');
  await button(it, 'ย้อนกลับ').click();
  await button(it, 'ลงทุนใน กองทุนรวม').click();
  await shows('Funds');
});
