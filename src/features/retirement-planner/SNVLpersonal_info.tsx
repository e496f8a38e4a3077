/*
 * Takes the ages, the salary, the spending and the yearly rates, and turns them into the first
 * part of the plan for the provident fund step. The ages live in a ref beside the fields of
 * PlannerStep, because AgesCard reports them on its own; a state tells only whether they are too
 * young. While they are, the "Next" button gives way to one that waits and gets the reason and the
 * place of the card. On going on, the ages and the typed values are joined over the last plan.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';
import investment from '@/assets/pictures/banner-investment';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { withdrawalPercentForAge } from '@/services/retirementPlan';
import type { RetirementCalculationInput } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Banner } from '@/ui/pictures/Banner';
import { AgesCard, ageTexts } from './AgesCard';
import { type Ages, isTooYoung } from './ages';
import { rules } from './numberFields';
import { bannerWidth, PlannerStep, units } from './PlannerStep';
import { useLastPlan } from './useLastPlan';

const texts = textTable({
  title: ['Personal Information', 'ข้อมูลส่วนบุคคล'],
  salary: ['Monthly salary', 'เงินเดือน'],
  spending: ['Monthly spending after retirement', 'ค่าใช้จ่ายต่อเดือนหลังเกษียณ'],
  today: ['(THB, in today’s prices)', '(บาท ตามราคาวันนี้)'],
  increase: ['Salary increase', 'เงินเดือนเพิ่มขึ้น'],
  aboutIncrease: [
    'By how much your salary rises each year until you retire.',
    'อัตราที่เงินเดือนของท่านเพิ่มขึ้นในแต่ละปีจนถึงวันเกษียณ',
  ],
  before: ['Return of the provident fund', 'ผลตอบแทนกองทุนสำรองเลี้ยงชีพ'],
  aboutBefore: [
    'What your provident fund earns each year until you retire.',
    'ผลตอบแทนต่อปีที่ท่านคาดว่ากองทุนสำรองเลี้ยงชีพจะได้รับจนถึงวันเกษียณ',
  ],
  after: ['Return after retirement', 'ผลตอบแทนหลังเกษียณ'],
  aboutAfter: [
    'What your savings earn each year while you live on them.',
    'ผลตอบแทนต่อปีของเงินออมในช่วงที่ท่านใช้เงินหลังเกษียณ',
  ],
  inflation: ['Inflation', 'อัตราเงินเฟ้อ'],
  aboutInflation: [
    'By how much prices rise each year. In Thailand it has mostly been between 1% and 3%.',
    'อัตราที่ราคาสินค้าเพิ่มขึ้นในแต่ละปี ที่ผ่านมาในประเทศไทยมักอยู่ระหว่าง 1% ถึง 3%',
  ],
});

/**
 * The salary is entered by the month but kept by the year: first divides it by 12, and onNext
 * multiplies it again. The other fields are kept in the unit in which they are typed.
 */
const fields = {
  salary: { label: texts.salary, unit: units.baht, rule: rules.salary, element: 'Salary' },
  spending: { label: texts.spending, unit: texts.today, rule: rules.amount, element: 'Expected Monthly Spending' },
  increase: {
    label: texts.increase,
    unit: units.yearly,
    rule: rules.increase,
    element: 'Expected Increase Salary',
    about: texts.aboutIncrease,
  },
  before: {
    label: texts.before,
    unit: units.yearly,
    rule: rules.yield,
    element: 'Annual Expected PVD Return',
    about: texts.aboutBefore,
    picture: <Banner of={investment} text="investment" width={bannerWidth} />,
  },
  after: {
    label: texts.after,
    unit: units.yearly,
    rule: rules.yield,
    element: 'Expected Post Retirement Return',
    about: texts.aboutAfter,
  },
  inflation: {
    label: texts.inflation,
    unit: units.yearly,
    rule: rules.inflation,
    element: 'Inflation',
    about: texts.aboutInflation,
  },
};

/**
 * totalAmount isn't used on this page; it travels on to the next step, which shows it as the
 * fund's value.
 */
type Params = PageProps<{ message: string; bodyPart3: RetirementCalculationInput; totalAmount: number }>;

/** The ages of a plan, the salary, and what life will cost. */
export default function SNVLpersonal_info({ route: { params } }: Params) {
  const t = useText();
  const { message, bodyPart3, totalAmount } = params ?? {};
  // Also fills the fields at first. Where it has no salary increase or no inflation, the page
  // starts them at 3% a year.
  const last = useLastPlan(bodyPart3);
  // A missing or empty age falls back to 25, 60 or 80. The order is now, retirement, end, and
  // onNext takes them apart in the same order. As a ref, a change of ages alone doesn't draw the
  // page again.
  const ages = useRef<Ages>([
    Number(last.P_Age_Start || 25),
    Number(last.P_Age_Retire || 60),
    Number(last.P_Age_End || 80),
  ]);
  // State and not a ref, because the button at the foot has to change with it.
  const [tooYoung, setTooYoung] = useState(isTooYoung(ages.current));
  // Marks the view around the ages, so that the waiting button is given the place as well as the
  // words.
  const place = useRef<ComponentRef<typeof View>>(null);
  return (
    <PlannerStep
      step={1}
      title={texts.title}
      section="Sunvale"
      message={message}
      fields={fields}
      cards={[
        ['salary', 'spending'],
        ['increase', 'before', 'after', 'inflation'],
      ]}
      first={{
        salary: Number(last.P_Salary_PerYear) / 12,
        spending: last.P_Want_Use,
        increase: last.P_Salary_PercentUp || 3,
        before: last.P_PrePVD_Percent,
        after: last.P_PostReturn_Percent,
        inflation: last.P_Inflation_Percent || 3,
      }}
      missing={tooYoung && { words: t(ageTexts.tooYoung), place }}
      onNext={({ salary, spending, increase, before, after, inflation }) => {
        // Read at the moment of the tap, so these are the ages last reported by AgesCard.
        const [now, retirement, end] = ages.current;
        // Later entries replace those of the last plan. String(Number(…)) drops the zeros at the
        // end, so "3.50" is kept as "3.5". The withdrawal percentage isn't asked for: it is worked
        // out from the retirement age, and so changes with it.
        const bodyPart1 = {
          ...last,
          P_CalType: 'Y',
          P_Age_Start: String(now),
          P_Age_Retire: String(retirement),
          P_Age_End: String(end),
          // In whole satang: twelve times 25,000.10 is 300,001.20 and no more.
          P_Salary_PerYear: String((Math.round(Number(salary) * 100) * 12) / 100),
          P_Salary_PercentUp: String(Number(increase)),
          P_PrePVD_Percent: String(Number(before)),
          P_PostReturn_Percent: String(Number(after)),
          P_Inflation_Percent: String(Number(inflation)),
          P_Want_Use: String(Number(spending)),
          P_Withdrawl_Percent: String(withdrawalPercentForAge(retirement)),
        };
        go('SNVLprovident_fund', { message: 'next', bodyPart1, totalAmount });
      }}
    >
      <View ref={place}>
        <AgesCard
          first={ages.current}
          onChange={(next) => {
            // The ref takes each change, and the state only the verdict: while that stays the
            // same, React has no reason to draw the page again.
            ages.current = next;
            setTooYoung(isTooYoung(next));
          }}
        />
      </View>
    </PlannerStep>
  );
}
