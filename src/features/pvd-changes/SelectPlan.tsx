import { useRoute } from '@react-navigation/native';
import type { RouteName } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import { useText } from '@/store/hooks';
import { PlanChoice } from './PlanChoice';
import { checkedLines } from './plans';
import { changeTexts, nameOf } from './texts';
import { afterPlan, type Choices, pageOf } from './ways';

/** Another plan for the new contributions of a fund. The name of the page tells which fund, and why. */
export default function SelectPlan({
  route: { params },
}: {
  route: { params?: Choices & { fund_Name_TH?: string; fund_Name_EN?: string } };
}) {
  const t = useText();
  const { name } = useRoute();
  const { way, fund } = pageOf(name);
  const split = params ?? ({} as NonNullable<typeof params>);
  const fund_No = fund === 'A' ? split.from_fund_No : split.to_fund_No;
  return (
    <PlanChoice
      steps={way === 'transfer' ? [4, 5] : [2, 3]}
      lead={changeTexts.switchReallocation}
      about={t(nameOf(split))}
      line={() => changeTexts.plan}
      menu="contributions"
      fund_No={fund_No}
      moneySelection="F"
      showsCodes={way === 'allocation' && fund === 'B'}
      onNext={async (plan) => {
        const subFundDetails = checkedLines(plan.subFundDetails);
        await askFund(pvdChangePaths.rebalance.validateRebalanceAndReallocate_Confirm, {
          fund_No,
          moneySelection: 'F',
          planId: plan.planId,
          subFundDetails,
        });
        return afterPlan(way, fund, name as RouteName, {
          ...split,
          [`changeReallocate_Plan_${fund}`]: 'Y',
          [`planID_${fund}`]: plan.planId,
          [`subFundDetails_${fund}`]: subFundDetails,
        });
      }}
    />
  );
}
