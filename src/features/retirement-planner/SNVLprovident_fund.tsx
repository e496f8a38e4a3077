/*
 * Asks for the value of the provident fund and the two contribution rates, and adds them to the
 * plan on its way from the personal step to the investment step. The typing and the checks are
 * left to PlannerStep, and the answers replace their counterparts in the last plan.
 */
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { RetirementCalculationInput } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { rules } from './numberFields';
import { PlannerStep, units } from './PlannerStep';
import { useLastPlan } from './useLastPlan';

const texts = textTable({
  title: ['Provident Fund', 'ข้อมูลกองทุนสำรองเลี้ยงชีพ'],
  value: ['Current Investment Value in PVD', 'มูลค่ากองทุนปัจจุบัน'],
  aboutValue: ['Your current investment value in\nPVD.', 'มูลค่ากองทุนปัจจุบันของท่านใน\nกองทุนสำรองเลี้ยงชีพ'],
  employee: ['Employee’s Contribution Rate', 'อัตราสะสมลูกจ้าง'],
  employer: ['Employer’s Contribution Rate', 'อัตราสมทบนายจ้าง'],
  percent: ['(%)', '(%)'],
});

/**
 * The keys are those used in cards, first and onNext. Both rates follow the same rule, each by
 * itself; no check here looks at their sum.
 */
const fields = {
  value: {
    label: texts.value,
    unit: units.baht,
    rule: rules.amount,
    element: 'Cuurent PVD Amount',
    about: texts.aboutValue,
  },
  employee: { label: texts.employee, unit: texts.percent, rule: rules.contribution, element: 'Employee Contribution' },
  employer: { label: texts.employer, unit: texts.percent, rule: rules.contribution, element: 'Employer Contribution' },
};

type Params = PageProps<{ message: string; bodyPart1: RetirementCalculationInput; totalAmount: number }>;

/** What lies in the provident fund, and what goes into it each month. */
export default function SNVLprovident_fund({ route: { params } }: Params) {
  // totalAmount is undefined when no balance was found for the customer. The field then starts
  // from the last plan, while a balance of 0 is kept, because ?? passes over just null and
  // undefined.
  const { message, bodyPart1, totalAmount } = params ?? {};
  const last = useLastPlan(bodyPart1);
  return (
    <PlannerStep
      step={2}
      title={texts.title}
      section="PVD Information"
      message={message}
      fields={fields}
      cards={[['value', 'employee', 'employer']]}
      first={{
        value: totalAmount ?? last.P_PVD_Balance,
        employee: last.P_CON_MBR_Percent,
        employer: last.P_CON_EMP_Percent,
      }}
      onNext={({ value, employee, employer }) => {
        // Starts from the plan so far, so the ages and the salary of the step before aren't lost.
        const bodyPart2 = {
          ...last,
          P_PVD_Balance: String(Number(value)),
          P_CON_MBR_Percent: String(Number(employee)),
          P_CON_EMP_Percent: String(Number(employer)),
        };
        go('SNVLinvestment_amount', { message: 'next', bodyPart2 });
      }}
    />
  );
}
