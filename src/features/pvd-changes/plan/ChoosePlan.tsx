import { useRoute } from '@react-navigation/native';
import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { PlanChoice } from '../PlanChoice';
import { checkedLines, isOwn, type Plan, type Switching } from '../plans';
import { fields } from '../shares';
import { changeTexts, planTitle } from '../texts';
import { type Chosen, isOfOne, type Planned } from './planChange';

/** What gets another plan. */
const titles: Readonly<Record<Switching, TextEntry>> = {
  'Reallocation Plan': changeTexts.switchReallocation,
  ...textTable({
    'Rebalancing Plan': ['Switch Rebalancing Plan to', 'สับเปลี่ยนแผนการลงทุน\nเงินปัจจุบันไปยัง'],
    'Rebalancing and Reallocation Plan': [
      'Switch Reallocation and Rebalancing\nPlan to',
      'สับเปลี่ยนแผนการลงทุน\nเงินเข้าใหม่และเงินปัจจุบันไปยัง',
    ],
  }),
};

const ofOne = {
  steps: [2, 3],
  line: (plan?: Plan) => planTitle(plan?.planCode),
  messageCode: '1',
  field: fields.own,
  next: 'PVD_Change_Investment_Single_step_3',
} as const;
const ofSeveral = {
  steps: [3, 4],
  line: () => changeTexts.plan,
  messageCode: '2',
  field: fields.ownOfSeveral,
  next: 'PVD_Change_Investment_Multiple_step_4',
} as const;

/** The new plan of a fund. The name of the page tells whether there are other funds. */
export default function ChoosePlan({ route: { params = {} } }: PageProps<Chosen>) {
  const { next, ...look } = isOfOne(useRoute().name) ? ofOne : ofSeveral;
  const { message = 'Reallocation Plan', fund_No, moneySelection } = params;
  return (
    <PlanChoice
      {...look}
      lead={titles[message]}
      menu="switching"
      fund_No={fund_No}
      moneySelection={moneySelection}
      onNext={async (plan) => {
        await askFund(pvdChangePaths.rebalance.validateRebalanceAndReallocate_Confirm, {
          fund_No,
          moneySelection,
          planId: plan.planId,
          subFundDetails: checkedLines(plan.subFundDetails),
        });
        // The menu may call one's own percentages by a number. The preview and the order know them by this text.
        const planned: Partial<Planned> = { ...params, fundDetails: [isOwn(plan) ? { ...plan, planId: '-1' } : plan] };
        return [next, planned];
      }}
    />
  );
}
