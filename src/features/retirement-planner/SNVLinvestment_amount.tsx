/*
 * Asks for the incomes after retirement and the RMF savings, joins them to the plan that the
 * earlier steps have built up, and sends the whole to the score page to be calculated. PlannerStep
 * does the typing and checking; what stands here is the fields, their first values and the way
 * back into the plan's P_ names. After going on, the planner's own pages are taken out of the
 * navigation.
 */
import socialSecurity from '@/assets/pictures/banner-social-security';
import { go, removePages } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { RetirementCalculationInput } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { Banner } from '@/ui/pictures/Banner';
import { rules } from './numberFields';
import { bannerWidth, PlannerStep, units } from './PlannerStep';
import { useLastPlan } from './useLastPlan';

const texts = textTable({
  title: ['Investment Amount', 'ข้อมูลการลงทุน'],
  passive: ['Passive income after retirement', 'รายได้จากทรัพย์สินหลังเกษียณ'],
  security: ['Social security income', 'เงินบำนาญประกันสังคม'],
  aboutSecurity: [
    'The pension that social security pays you each month after retirement: 7,500 THB at most.',
    'เงินบำนาญชราภาพที่ประกันสังคมจ่ายให้ท่านทุกเดือนหลังเกษียณ สูงสุด 7,500 บาท',
  ],
  other: ['Other income after retirement', 'รายได้อื่นหลังเกษียณ'],
  aboutOther: [
    'Whatever else you get each month after retirement, such as the annuity of an insurance.',
    'รายได้อื่นที่ท่านได้รับทุกเดือนหลังเกษียณ เช่น เงินบำนาญจากประกันชีวิต',
  ],
  monthly: ['(THB a month)', '(บาทต่อเดือน)'],
  rmf: ['RMF investment', 'เงินลงทุนใน RMF'],
  aboutRmf: ['What your retirement mutual funds are worth today.', 'มูลค่าปัจจุบันของกองทุนรวมเพื่อการเลี้ยงชีพของท่าน'],
  more: ['Yearly RMF investment', 'เงินลงทุนเพิ่มใน RMF'],
  aboutMore: [
    'What you add to your retirement mutual funds each year until you retire.',
    'จำนวนเงินที่ท่านลงทุนเพิ่มในกองทุนรวมเพื่อการเลี้ยงชีพทุกปีจนถึงวันเกษียณ',
  ],
  thisYear: ['(THB a year)', '(บาทต่อปี)'],
  earns: ['Expected return of the RMF', 'ผลตอบแทนที่คาดหวังจาก RMF'],
  aboutEarns: [
    'What your retirement mutual funds earn each year until you retire.',
    'ผลตอบแทนต่อปีที่ท่านคาดว่ากองทุนรวมเพื่อการเลี้ยงชีพจะได้รับจนถึงวันเกษียณ',
  ],
});

/**
 * Made once, outside the component, banner included. The keys tie the parts together: cards, first
 * and onNext use the same names, so a field that is added or renamed here must change in all of
 * them.
 */
const fields = {
  passive: { label: texts.passive, unit: texts.monthly, rule: rules.amount, element: 'Monthly Passive Income' },
  security: {
    label: texts.security,
    unit: texts.monthly,
    rule: rules.socialSecurity,
    element: 'Social Securiy Earn',
    about: texts.aboutSecurity,
    picture: <Banner of={socialSecurity} text="socialSecurity" width={bannerWidth} />,
  },
  other: {
    label: texts.other,
    unit: texts.monthly,
    rule: rules.amount,
    element: 'Other Post Retirement Income',
    about: texts.aboutOther,
  },
  rmf: { label: texts.rmf, unit: units.baht, rule: rules.amount, element: 'RMF Investment', about: texts.aboutRmf },
  more: {
    label: texts.more,
    unit: texts.thisYear,
    rule: rules.amount,
    element: 'Yearly RMF Investment',
    about: texts.aboutMore,
  },
  earns: {
    label: texts.earns,
    unit: units.yearly,
    rule: rules.yield,
    element: 'Annual Expected Earning',
    about: texts.aboutEarns,
  },
};

/**
 * bodyPart2 is the plan as the provident fund step hands it over.
 */
type Params = PageProps<{ message: string; bodyPart2: RetirementCalculationInput }>;

/** The incomes after retirement, and what is saved beside the provident fund. With them the plan is whole. */
export default function SNVLinvestment_amount({ route: { params } }: Params) {
  // The page can open without params; message and bodyPart2 are then undefined.
  const { message, bodyPart2 } = params ?? {};
  // Gives the fields their first values and also the base of the new plan, so whatever this page
  // doesn't ask for passes through unchanged.
  const last = useLastPlan(bodyPart2);
  return (
    <PlannerStep
      step={3}
      title={texts.title}
      section="Investment Information"
      message={message}
      fields={fields}
      cards={[
        ['passive', 'security', 'other'],
        ['rmf', 'more', 'earns'],
      ]}
      first={{
        passive: last.P_Pension_OTH,
        security: last.P_Pension_SSO,
        other: last.P_Pension_INS,
        rmf: last.P_RMF_Balance,
        more: last.P_Annual_Amount,
        earns: last.P_PreINV_Percent,
      }}
      onNext={({ passive, security, other, rmf, more, earns }) => {
        // The names don't match by sound: passive is kept as P_Pension_OTH, and other as
        // P_Pension_INS. The first values above read the same pairs, and swapping one side alone
        // would exchange the two incomes when the page is opened again. The spread comes first so
        // that the entries after it win; three balances that no field asks for are set to "0",
        // whatever the last plan held.
        const bodyPart3 = {
          ...last,
          P_CalType: 'Y',
          P_Pension_OTH: passive,
          P_Pension_SSO: security,
          P_Pension_INS: other,
          P_OTH_Balance: '0',
          P_RMF_Balance: rmf,
          P_Annual_Amount: more,
          P_PreINV_Percent: earns,
          P_LTF_SSF_Balance: '0',
          P_INS_Balance: '0',
        };
        // The score must be opened before the pages are removed, since this page is one of them.
        go('VLScore', { message: 'next', bodyPart3, calNewScore: true });
        // The first time the score lies above them: it takes their place.
        removePages('SNGetStart', 'SNVLpersonal_info', 'SNVLprovident_fund', 'SNVLinvestment_amount');
      }}
    />
  );
}
