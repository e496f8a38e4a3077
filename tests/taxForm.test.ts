import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

/** An application at its fifth step, as somebody left it who answers every question with no. */
async function atQuestions() {
  const opened = await phone();
  await opened.signIn('manop');
  await opened.shows('Feed');
  opened.server.world.tell({ type: 'fill', step: '5' });
  await opened.shows('Poll');
  await opened.page.getByRole('checkbox').click();
  return opened;
}

test('an applicant adds a country to their own, and nothing that could not be read is replaced', async () => {
  const { page, server, shows } = await atQuestions();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  server.world.troubles = [{ path: 'FATCA_CRS_B2C', how: 'fail', times: 1 }];
  await press('ถัดไป');
  await shows('Modal');
  await press('ตกลง');
  await shows('Poll');
  await laterOn(page);
  await press('ถัดไป');
  await shows('crsFormList');
  await page.getByText('1100000000172').waitFor();
  expect(await page.getByRole('button', { name: /^(แก้ไข|ลบ) / }).count()).toBe(0);

  await press('+ เพิ่ม');
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: 'ญี่ปุ่น' }).click();
  await page.getByRole('radio', { name: 'กรอกเลข' }).click();
  await page.getByRole('textbox').fill('JP 12 34');
  await press('บันทึก');
  await page.getByRole('button', { name: 'แก้ไข ญี่ปุ่น' }).waitFor();
  await page.getByRole('checkbox').click();
  await press('ยืนยัน');
  await shows('crsCondition');
  await page.getByRole('checkbox').click();
  const sent = page.waitForRequest('**/SaveFATCA_CRS_B2C');
  await press('ยืนยัน');
  const { fatca_crs } = (await sent).postDataJSON();
  expect(fatca_crs).toMatchObject({
    CRS_Tax_Residence: [
      { CRS_Tax_Country: 'TH', CRS_TIN: '1100000000172' },
      { CRS_Tax_Country: 'JP', CRS_TIN: 'JP1234' },
    ],
    CRS_US_Flag: 'Y',
    CRS_Form_Version: '2023-1',
  });
  for (const field of ['UnitholderID', 'CRS_TestDate', 'FATCA_TestDate']) expect(fatca_crs).not.toHaveProperty(field);
  await shows('UploadBankDetails');
});
