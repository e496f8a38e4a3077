import type { Browser } from 'playwright-core';
import type { World } from '../../backend/world.ts';
import { openPhone } from './customer.ts';

function memberAlone({ people }: World) {
  const person = people.find(({ providentFund, unitholderId }) => providentFund && !unitholderId);
  if (!person) throw new Error('Nobody has a provident fund alone.');
  return person;
}

/** A member comes back to a provident fund that the phone has read already, and looks at what it has earned. */
export async function visitFund(browser: Browser, app: string, slowed: number) {
  const { page, figures, aim, tap, measure, close } = await openPhone(browser, app, slowed, memberAlone);
  await tap('button', 'เข้าสู่ระบบ');
  await page.getByText('ส่วนของนายจ้าง').waitFor();
  await tap('tab', /^กองทุน$/);
  await measure('Portfolio tab, provident fund', await aim('tab', 'พอร์ตลงทุน'), 'ส่วนของนายจ้าง', true);
  await measure('Change of its view', await aim('tab', 'ผลประโยชน์'), 'ผลประโยชน์ (ตั้งแต่จัดตั้ง)');
  await close();
  return figures;
}
