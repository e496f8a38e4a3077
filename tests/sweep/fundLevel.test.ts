import type { Phone } from '../browser.ts';
import { signInSteps } from './signIn.ts';
import { press, shown, sweep } from './sweep.ts';

const member = ({ server }: Pick<Phone, 'server'>) => server.world.person('nalin');

/** Where somebody arrives who has just joined the fund, whose register the phone still has. */
async function arrive({ page, server }: Phone) {
  const record = JSON.stringify({ UnitholderNo: '7981001-0157', UnitholderType: 'PVD' });
  await page.evaluate((text) => localStorage.setItem('PVD_ONBOARDING_UNITHOLDER', text), record);
  server.world.tell({ type: 'open', name: 'RiskResultPVDwithNewPVDMF' });
}

async function answer(it: Phone) {
  if (await press(it, 'ลองอีกครั้ง')) return;
  await press(it, 'ต่ำกว่า 35 ปี');
  for (const no of await it.page.getByRole('radio', { name: 'ไม่ได้' }).all()) await no.click();
  await press(it, 'ยืนยัน');
}

sweep('a new member learns their risk level', {
  prepare: async (it) => Object.assign(member(it) ?? {}, { providentFund: true, employeeCode: '1001' }),
  steps: {
    ...signInSteps('nalin'),
    Feed: arrive,
    Portfolio: arrive,
    RiskResultPVDwithNewPVDMF: (it) => press(it, 'ทำแบบประเมินความเสี่ยงใหม่'),
    Unitholder_New_Risk: (it) => press(it, 'ทำแบบประเมินความเสี่ยง'),
    async comp_pvd_risk_screen_1(it) {
      if (!(await shown(it, '60%').count())) await press(it, 'เสี่ยงสูงมาก');
      await press(it, 'ดำเนินการต่อ');
    },
    comp_pvd_risk_screen_2: answer,
    RiskResultPVDwithMF: (it) => press(it, 'รับทราบ'),
  },
  spoils: /pvd|riskAnswers|convertCustomer/i,
  hasEnded: async (it, seen) => seen.at(-1) === 'RiskSuccess' && member(it)?.riskLevel === '5',
});
