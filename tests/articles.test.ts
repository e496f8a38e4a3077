import { expect, test } from 'vitest';
import type { World } from '../backend/world.ts';
import { type Phone, phones } from './browser.ts';

const phone = phones();

/** Signs in to a home with only this section. */
async function home(section: string, troubles: World['troubles']) {
  const opened = await phone('', ({ server }) => {
    server.world.feedOrder = [section];
    server.world.troubles = troubles;
  });
  await opened.shows('Login');
  await opened.signIn();
  await opened.shows('Feed');
  return opened;
}

const tap = ({ page }: Phone, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
const heading = ({ page }: Phone, name: string) => page.getByRole('heading', { name, exact: true }).last().waitFor();

test('an article reads while its funds hang, and each hashtag has a page of its own', async () => {
  const opened = await home('มุมมองการลงทุน', [{ path: 'getRelatedFundsByFeed', how: 'hang', times: 9 }]);
  const { page, shows } = opened;
  const gold = page.getByRole('button', { name: 'ทองคำใกล้จุดสูงสุด ซื้อ ถือ หรือรอ', exact: true });
  await tap(opened, /^สัปดาห์สุดท้ายของปี/);
  await shows('ArticleDetail');
  await page.getByText('25 ธันวาคม 2569').waitFor();

  await tap(opened, 'หุ้นไทย');
  await heading(opened, 'หุ้นไทย');
  await tap(opened, 'หุ้นไทยปีหน้า ใครได้ประโยชน์จากนักท่องเที่ยว');
  await page.getByText('18 ธันวาคม 2569').waitFor();
  await tap(opened, 'มุมมองตลาด');
  await heading(opened, 'มุมมองตลาด');
  await gold.last().waitFor();

  await tap(opened, 'ย้อนกลับ');
  await heading(opened, 'หุ้นไทยปีหน้า ใครได้ประโยชน์จากนักท่องเที่ยว');
  await tap(opened, 'ย้อนกลับ');
  await heading(opened, 'หุ้นไทย');
  expect(await gold.count()).toBe(0);
});

test('a text leads to no script, a video tells that it plays, and a list that failed comes when it is tried again', async () => {
  const opened = await home('คู่มือนักลงทุน', [{ path: 'article/hashtag', how: 'fail', times: 1 }]);
  const { page, server, shows } = opened;
  await tap(opened, /^ข้อความนี้มาจากเราจริงหรือ/);
  await page.getByRole('link', { name: '02 000 0000' }).waitFor();
  await page.getByText('รับโบนัส 500 บาททันที').click();
  expect(await page.getByRole('link', { name: 'รับโบนัส' }).count()).toBe(0);
  await tap(opened, 'ย้อนกลับ');

  await shows('Feed');
  await tap(opened, /^ซื้อกองทุนครั้งแรกในแอป/);
  await shows('ArticleDetail');
  const states = () => server.world.analytics.filter(({ values }) => values?.element_name === 'play video button');
  await expect.poll(() => states().length).toBe(1);
  await page.frameLocator('iframe').getByRole('button').click();
  await expect.poll(() => states().length).toBe(2);

  await tap(opened, 'การใช้แอป');
  await shows('Hashtag');
  await tap(opened, 'ลองอีกครั้ง');
  await page.getByRole('button', { name: 'ตั้งแผนลงทุนประจำใน 2 นาที' }).last().waitFor();
});
