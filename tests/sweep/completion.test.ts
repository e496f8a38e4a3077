import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { personOf } from '../held.ts';
import { applicationSteps } from './application.ts';
import { signInSteps } from './signIn.ts';
import { button, type Road, sweep } from './sweep.ts';

/** Where each walk goes on, in turn. From the first of them the road leads through almost all steps. */
const milestones = [2, 7, 3, 5];
let walks = 0;

const somchai = (it: Pick<Phone, 'server'>) => personOf(it, 'somchai');
/** Everything is filled in. */
const next = (it: Phone) => button(it, 'ถัดไป').click();
const openPortfolio = ({ page }: Phone) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();

/** Opens the fund, then its orders, then one of them: whatever is there already is done. */
async function order({ page }: Phone) {
  for (const name of ['ลองอีกครั้ง', 'ซื้อ', 'ทำรายการ', 'รายละเอียดเพิ่มเติม']) {
    const found = page.getByRole('button', { name, exact: true }).filter({ visible: true });
    if (await found.count()) return found.first().click();
  }
}

const goingOn: Road = {
  prepare: ({ server }) =>
    fetch(`${server.url}/demo/milestones/F/${milestones[walks++ % milestones.length]}`, { method: 'POST' }),
  async begin(it) {
    await it.shows('Login');
    await it.signIn('somchai');
    await it.shows('Feed');
    await openPortfolio(it);
    await it.shows('Portfolio');
  },
  steps: {
    ...signInSteps('somchai'),
    ...applicationSteps,
    Feed: openPortfolio,
    Portfolio: order,
    FamilyDetails: next,
    OccupationDetails: next,
    NDID_Personal_Details: next,
    SpouseDetail: next,
    PersonalAdd: next,
    PersonalOcc: next,
    PersonalAddforDoc: next,
    UploadBankDetails: next,
  },
  spoils: /GET .*(progress|spouse|children|Address|Details|documents)(\?|$)|PUT .*(spouse|children|Acknowledgement)$/,
  /** Whatever got lost on the way, nothing on record did. */
  async hasEnded(it, seen) {
    const { record, profile } = somchai(it);
    const isIn = record.statusCode === '1';
    // Who hasn't heard that it is in finds that out at the next order.
    if (!['StartFunding', isIn ? 'SpecifyAmount' : ''].includes(seen.at(-1) ?? '')) return false;
    expect(isIn).toBe(true);
    expect(profile).toMatchObject({
      personalDetails: { title: '01', identification: { no: '1100000000067' } },
      spouse: { firstName: 'สุภา', identificationNo: '1100000000253' },
      children: [{ firstName: 'ต้นกล้า', birthDate: '2009-01-12' }, { firstName: 'ข้าวหอม' }],
      contactAddress: { districtCode: '2001' },
      occupationDetails: { businessType: '08', sourceOfFundCode: '77', objectiveInvestmentCode: '402' },
      workplaceAddress: { districtCode: '1004' },
      bankDetails: { accountNo: '4000000067' },
    });
    return true;
  },
};
sweep('an application begun long ago is handed in', goingOn);
