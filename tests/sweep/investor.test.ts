import { expect } from 'vitest';
import { laterOn } from '../browser.ts';
import { investor, investorSteps } from './investor.ts';
import { signInSteps } from './signIn.ts';
import { press, type Road, shown, sweep } from './sweep.ts';

/** An investor of the earlier systems has filled in the steps. Nobody is congratulated before the service has them. */
const comingAlong: Road = {
  async begin(it) {
    await it.shows('Login');
    await it.signIn('kwan');
    await it.shows('Disclaimer');
    it.server.world.tell({ type: 'open', name: 'Select_acc' });
    for (const page of ['Select_acc', 'Confirm_acc', 'Otp'] as const) {
      await it.shows(page);
      if (page === 'Otp') await shown(it, /รหัสอ้างอิง : *\S/).waitFor();
      await laterOn(it.page);
      await investorSteps[page](it);
    }
    await it.shows('Check_your_acc');
  },
  spoils: /PUT .*(Address|Details|Policy|Stat|Acknowledgement|Kyc|convertCustomer)|documents|RiskProfiles/,
  steps: {
    ...signInSteps('kwan'),
    ...investorSteps,
    Check_your_acc: async ({ server }) => server.world.tell({ type: 'fill', step: '7' }),
    // Only a plain no leads here.
    Not_available_acc: (it) => press(it, 'กลับไปยังหน้าแรก'),
    async Status_done(it) {
      expect(investor(it).earlier?.isConverted).toBe(true);
      await investorSteps.Status_done(it);
    },
    // Whose account has just been opened is welcomed on any tab.
    AccountApprove: (it) => press(it, 'ตกลง'),
    Feed: ({ page }) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click(),
    Portfolio: (it) => press(it, 'ลองอีกครั้ง'),
  },
  async hasEnded(it, seen) {
    const accounts = [/1100958832/, /7981604/].map((number) => shown(it, number).count());
    return seen.at(-1) === 'Portfolio' && (await Promise.all(accounts)).every(Boolean);
  },
};

sweep('an investor of the earlier systems comes along', comingAlong);
