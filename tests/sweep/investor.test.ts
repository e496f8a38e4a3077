import { expect } from 'vitest';
import { investor, investorSteps } from './investor.ts';
import { signInSteps } from './signIn.ts';
import { press, type Road, shown, sweep } from './sweep.ts';

/** An investor of the earlier systems comes along after seven steps. Nobody is congratulated before the service has them. */
const comingAlong: Road = {
  spoils: /PUT .*(Details|detailRes|Address|Survey|avatar|Acknowledgement|Kyc|convertCustomer)|RiskProfiles/,
  steps: {
    ...signInSteps('kwan'),
    ...investorSteps,
    // Only a plain no leads here.
    Not_available_acc: (it) => press(it, 'กลับไปยังหน้าแรก'),
    async Status_done(it) {
      expect(investor(it).earlier?.isConverted).toBe(true);
      await investorSteps.Status_done(it);
    },
    Feed: ({ page }) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click(),
    Portfolio: (it) => press(it, 'ลองอีกครั้ง'),
  },
  async hasEnded(it, seen) {
    const accounts = [/1100958832/, /7981604/].map((number) => shown(it, number).count());
    return seen.at(-1) === 'Portfolio' && (await Promise.all(accounts)).every(Boolean);
  },
};

sweep('an investor of the earlier systems comes along', comingAlong);
