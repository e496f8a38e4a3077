import { storage } from '@/platform/storage';
import { activityLog, recordScreen, recordTap, type Tap, tapEvent } from '../activity';

const channel = () => storage.read('Account_Opening_Channel');

/** The last digits of these are enough to know them by. */
const numbers = ['numberId', 'identificationNo', 'accountNumber', 'accountNo'];

/** What was filled in, as the activity log may know it. */
function logged(values: object) {
  const { lazerCode: _, ...others } = values as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(others).map(([name, value]) => [name, numbers.includes(name) ? String(value).slice(-4) : value]),
  );
}

interface Names {
  /** The step as its taps are reported: "step 2 address info". */
  taps: string;
  /** The same where no bank has proven the identity, if that differs. */
  otherTaps?: string;
  /** The page as it is left, where that is always the same. */
  leaves?: string;
  /** The same only where no bank has proven the identity. */
  otherLeaves?: string;
  /** The names under which the page itself is known: verified at a shop, and in any other way. Without one it isn't reported. */
  shop?: string;
  other?: string;
  /** With a passport, where that has a name of its own; empty where it isn't reported. */
  foreigner?: string;
  /** What the activity log calls the last one, where that has a name of its own there. */
  otherLogged?: string;
  section?: string;
}

/** What the reports hear of one step of the application. They name its page by the way in which the identity was proven. */
export function kycRecords(names: Names) {
  const {
    taps,
    otherTaps = taps,
    leaves,
    otherLeaves,
    shop,
    foreigner,
    other,
    otherLogged = other,
    section = 'kyc flow',
  } = names;
  const name = async () => ((await channel()) === 'NDID' ? `ndid ${taps}` : `seven eleven ${otherTaps}`);
  const tell = async (event: string, tap: Omit<Tap, 'section' | 'screen'>) =>
    tapEvent(event, { section: 'kyc flow', screen: await name(), ...tap });
  const pressed = async (element: string, tap: Partial<Tap> = {}) =>
    recordTap({ section: 'kyc flow', screen: await name(), element, ...tap });
  return {
    async opened() {
      const way = await channel();
      const page = way === '7-11' ? shop : way === 'NDID' ? other : (foreigner ?? other);
      if (page) recordScreen(section, page, page === other ? otherLogged : page);
    },
    /** Something was typed or chosen. */
    entered: (element: string, element_value: unknown, tap: Partial<Tap> = {}) =>
      void tell('tap_input', { element, type: 'dropdown', ...tap, more: { element_value } }),
    /** The page is left by its button, with what was filled in. */
    async next(values: object = {}) {
      tell('tap_button', { element: 'next' });
      activityLog(`${await name()} : next`, logged(values));
    },
    async left() {
      const screen = leaves ?? ((await channel()) === 'NDID' ? undefined : otherLeaves);
      return pressed('icon chevron left', { type: 'icon', ...(screen && { screen }) });
    },
    pressed,
  };
}
export type KycRecords = ReturnType<typeof kycRecords>;

/** What the reports call the parts of an address. */
export const addressParts = {
  address1: 'address number',
  province: 'province',
  district: 'district amphur',
  subDistrict: 'subdistrict tambon',
  zipCode: 'postal code',
  country: 'country',
};
