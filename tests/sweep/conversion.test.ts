import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { investorSteps } from './investor.ts';
import { signInSteps } from './signIn.ts';
import { button, press, type Road, shown, sweep } from './sweep.ts';

const jakkrit = ({ server }: Pick<Phone, 'server'>) => server.world.person('jakkrit');
const next = (it: Phone) => button(it, 'ตกลง').click();

/** A member of the earlier systems comes along. Nobody is congratulated before the service has them. */
const comingAlong: Road = {
  isMain: true,
  spoils:
    /isUserExists|Verify_V2|ForConvert|convertCustomer|Email.Update|putUuid|updateClientUser|OtpService|registerDevice/,
  steps: {
    ...signInSteps('jakkrit'),
    Disclaimer: investorSteps.Disclaimer,
    // Only a plain no leads here.
    Not_available_acc: (it) => press(it, 'กลับไปยังหน้าแรก'),
    Select_acc: next,
    Confirm_acc_none_radio: next,
    async Send_email(it) {
      const mail = it.server.world.inbox.find(({ link }) => link);
      await fetch(mail?.link?.url ?? '', { method: 'POST' });
      await next(it);
    },
    async Status_done(it) {
      expect(jakkrit(it).earlier?.isConverted).toBe(true);
      await next(it);
    },
    Feed: ({ page }) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click(),
    Portfolio: (it) => press(it, 'ลองอีกครั้ง'),
  },
  hasEnded: async (it, seen) => seen.at(-1) === 'Portfolio' && (await shown(it, /7981603/).count()) > 0,
};

sweep('a member of the earlier systems comes along', comingAlong);
