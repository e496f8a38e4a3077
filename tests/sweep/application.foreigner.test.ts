import { expect } from 'vitest';
import { inFiveYears } from '../../backend/wallTime.ts';
import { dayInWords } from '../../src/shared/dates.ts';
import type { Phone } from '../browser.ts';
import { applicationSteps, fillingIn } from './application.ts';
import { signInSteps } from './signIn.ts';
import { button, press, sweep } from './sweep.ts';

const sakda = ({ server }: Pick<Phone, 'server'>) => server.world.person('sakda');
/** Chooses from long lists by a few letters. */
async function choose({ page }: Phone, choices: Record<string, string>) {
  for (const [name, option] of Object.entries(choices)) {
    const list = page
      .getByRole('combobox', { name: new RegExp(`^${name}(,|$)`) })
      .filter({ visible: true })
      .first();
    if ((await list.textContent())?.endsWith(option)) continue;
    if ((await list.getAttribute('aria-expanded')) !== 'true') await list.click();
    const search = page.getByPlaceholder('ค้นหา');
    if (await search.count()) await search.fill(option);
    await page.getByRole('option', { name: option, exact: true }).click();
    await page.getByRole('option').first().waitFor({ state: 'detached' });
  }
}
async function pickDay({ page }: Phone, name: string, ...parts: string[]) {
  const field = page.getByRole('combobox', { name: new RegExp(`^${name}`) });
  if ((await field.textContent())?.endsWith(parts.at(-1) as string)) return;
  await field.click();
  for (const part of parts) await page.getByRole('button', { name: part, exact: true }).click();
}

sweep('a foreigner fills in an application', {
  async begin(it) {
    const proofs = { isIdentityVerified: false, isKycCompleted: false, isApproved: false, isRiskCompleted: true };
    Object.assign(sakda(it), { progress: { ...proofs, channel: 'foreigner', progress: 1 }, taxResidences: [] });
    await it.shows('Login');
    await it.signIn('sakda');
    await it.shows('Feed');
    it.server.world.tell({ type: 'fill', step: '1' });
    await it.shows('NDID_Personal_Details');
  },
  steps: {
    ...fillingIn.steps,
    ...signInSteps('sakda'),
    Feed: (it) => press(it, 'เปิดบัญชี', 'ลองอีกครั้ง'),
    Foreigner_selfie_passport_action: (it) => button(it, 'ถัดไป').click(),
    async NDID_Personal_Details(it) {
      const { page } = it;
      const dialog = page.getByRole('dialog').getByRole('button', { name: 'ตกลง' });
      if (await dialog.count()) return dialog.click();
      await choose(it, { คำนำหน้าชื่อ: 'นาย', ประเทศที่ออกบัตร: 'ลาว', สัญชาติ: 'ลาว', โปรดเลือกสถานภาพของท่าน: 'โสด' });
      await page.getByLabel('เลขหนังสือเดินทาง', { exact: true }).fill('LA4821736');
      await pickDay(it, 'วันเกิด', '2533', 'พฤษภาคม', '17 พฤษภาคม 2533');
      const expiry = dayInWords(inFiveYears('05-16'));
      await pickDay(it, 'วันหมดอายุ', expiry.slice(-4), 'พฤษภาคม', expiry);
      await button(it, 'ถัดไป').click();
    },
    async PersonalAdd(it) {
      const field = (name: string) => it.page.getByLabel(name, { exact: true }).first();
      await choose(it, { ประเทศ: 'ลาว' });
      const words = {
        ที่อยู่: '12 Lane Xang',
        จังหวัด: 'Vientiane',
        'เขต / อำเภอ': 'Chantha',
        'แขวง / ตำบล': 'Hatsady',
        รหัสไปรษณีย์: '01000',
      };
      for (const [name, value] of Object.entries(words)) await field(name).fill(value);
      await applicationSteps.PersonalAdd(it);
    },
    async crsFormCountry({ page, ...it }) {
      await page.getByRole('radio').first().click();
      await page.getByRole('textbox').first().fill('482173605');
      const box = page.getByRole('checkbox');
      if (!(await box.isChecked())) await box.click();
      await button({ page, ...it }, 'บันทึก').click();
    },
  },
  /** The rest is asked and sent as by everybody. */
  spoils: /nationalities|countr|FATCA|detailRes/,
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'UploadBankDetails') return false;
    const { profile, taxRecord } = sakda(it);
    expect(profile).toMatchObject({
      personalDetails: { nationalityCode: expect.stringMatching(/\d+/), birthDate: '1990-05-17' },
      residentialAddress: { provinceCode: 'Vientiane', postCode: '01000' },
      contactAddress: { provinceCode: 'Vientiane' },
    });
    expect(taxRecord).toMatchObject({ CRS_Tax_Residence: [{ CRS_Tax_Country: 'LA', CRS_TIN: '482173605' }] });
    return true;
  },
});
