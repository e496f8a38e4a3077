import type { Phone } from '../browser.ts';
import { button, press, type Road, shown, sweep } from './sweep.ts';

const leave = (it: Phone) => button(it, 'ย้อนกลับ').click();

/** What doesn't come is tried again. */
const read = (text: string | RegExp, goOn: (it: Phone) => Promise<unknown>) => async (it: Phone) =>
  (await shown(it, text).count()) ? goOn(it) : press(it, 'ลองอีกครั้ง');

/** Reads an article, then all that shares a hashtag with it, then a plan. Each page leads back. */
function reading(): Road {
  let hasRead = false;
  return {
    async prepare({ server }) {
      hasRead = false;
      server.world.feedOrder = ['มุมมองการลงทุน', 'แผนการลงทุนตัวอย่าง'];
    },
    async begin(it) {
      await it.shows('Login');
      await it.signIn();
      await button(it, /^สัปดาห์สุดท้ายของปี/).waitFor();
    },
    steps: {
      Feed: (it) => button(it, hasRead ? /แผนสร้างรายได้/ : /^สัปดาห์สุดท้ายของปี/).click(),
      ArticleDetail: (it) => (hasRead ? leave(it) : button(it, 'หุ้นไทย').click()),
      Hashtag: read(/^หุ้นไทยปีหน้า/, (it) => {
        hasRead = true;
        return leave(it);
      }),
      // Comes over any page where nobody could say whether it was answered.
      ConsentFund: (it) => button(it, 'ปิด').click(),
      AssetAllocationPlan: read('3.00% ถึง 6.00%', leave),
    },
    hasEnded: async (_, seen) => seen.at(-1) === 'Feed' && seen.includes('AssetAllocationPlan'),
  };
}

sweep('an article, its hashtag and a plan are read', reading());
