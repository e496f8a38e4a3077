import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, shown, sweep } from './sweep.ts';

const field = ({ page }: Phone, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
async function fill(it: Phone, values: Record<string, string>) {
  for (const [name, value] of Object.entries(values)) await field(it, name).fill(value);
}
const next = (it: Phone) => button(it, /^(ตกลง|ถัดไป)$/).click();
const toPortfolio = ({ page }: Phone) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
const nalin = ({ server }: Phone) => server.world.person('nalin');

/** A newcomer joins the provident fund. Nobody is congratulated before they are in. */
const joining: Road = {
  isMain: true,
  spoils: /Member|dopa|updateMobile|sms|customerUnitholders|B2cPvd.token|RiskPVDProfile|Verify_V2/,
  steps: {
    ...signInSteps('nalin'),
    Feed: toPortfolio,
    async Portfolio(it) {
      if (!(await press(it, /^ลงทะเบียนใช้งาน/))) await button(it, 'ลองอีกครั้ง').click();
    },
    async PVDOnboadingVerifyMember(it) {
      if (await press(it, 'แก้ไขข้อมูล')) return;
      await fill(it, { รหัสบริษัท: 'DEMO', รหัสพนักงาน: '1001', เลขที่อ้างอิง: 'R1001' });
      await next(it);
    },
    PVDOnboardingChooseNationality: (it) => press(it, 'ไทย'),
    async PVDOnboardingDOPA(it) {
      await fill(it, { เลขบัตรประชาชน: '1100000000164', ชื่อ: 'นลิน', นามสกุล: 'สุขสวัสดิ์' });
      await fill(it, { 'หมายเลขหลังบัตรประชาชน 12 หลัก': 'JT0123456789' });
      if (await shown(it, '29 กุมภาพันธ์ 2543').count()) return next(it);
      await it.page.getByRole('combobox', { name: 'วันเกิด' }).filter({ visible: true }).click();
      for (const part of ['2543', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2543']) {
        await it.page.getByRole('button', { name: part, exact: true }).click();
      }
    },
    Modal: (it) => press(it, 'ตรวจสอบข้อมูลอีกครั้ง', 'แก้ไขข้อมูล', 'รับทราบ'),
    async Otp_form(it) {
      await fill(it, { หมายเลขโทรศัพท์: '0898765432' });
      await laterOn(it.page);
      await next(it);
    },
    Otp: typeCode,
    async PVDOnboardingComplete(it) {
      if (await shown(it, /ยินดีด้วย/).count()) expect(nalin(it)?.providentFund).toBe(true);
      await press(it, 'ตกลง', 'กลับไปหน้าแรก');
    },
    errorRefScreen: (it) => press(it, 'กลับไปหน้าแรก'),
    RiskResultPVDwithNewPVDMF: ({ page }) => page.goBack(),
  },
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'Portfolio' || !(await shown(it, 'รหัสสมาชิก : 7981001').count())) return false;
    expect(nalin(it)).toMatchObject({ providentFund: true, mobile: '0898765432' });
    return true;
  },
};

sweep('a newcomer joins the provident fund', joining);
