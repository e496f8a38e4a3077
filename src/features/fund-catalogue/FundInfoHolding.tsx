/*
 * Shows what a held fund is worth, with the buttons to buy more, redeem, switch or manage savings
 * plans, and the list of its orders. The figures come from the page, while plan, approval and
 * completion are read from the store. Redeeming and switching pass through `open`, which first
 * makes sure that the customer's details are complete. Buying more is left to the page's
 * `onTopUp`.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { makeKnown } from '@/services/makeKnown';
import { startPlan } from '@/services/orders/startPlan';
import type { Fund, Holding } from '@/services/types';
import { fundWithoutPlans } from '@/shared/appConstants';
import { formatMoney, knownMoney } from '@/shared/formats';
import { mapFundInfo as texts } from '@/shared/texts/funds';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel, isFundPresentInRsp, isUserApproved, mustComplete } from '@/store/selectors';
import { getEffectiveDate } from '@/store/slices/dashboard';
import { requestRSPList } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { Figures } from '@/ui/Figures';
import { FundActionButtons } from '@/ui/fund/FundActionButtons';
import { StatusIndicatorLabel } from '@/ui/fund/StatusIndicatorLabel';
import { ValueChangeLabel } from '@/ui/fund/ValueChangeLabel';
import { Icon } from '@/ui/Icon';
import { useCompletion } from '@/ui/kyc/useCompletion';
import { Ring } from '@/ui/Ring';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { FundInfoOrders } from './FundInfoOrders';

interface Props {
  fund: Fund;
  /**
   * Any figure may be missing, as the page merges it from the route and the store.
   */
  holding: Partial<Holding>;
  /** A savings plan has just been set up. */
  hasNewPlan?: boolean;
  onTopUp: () => void;
}

/** What the customer holds of the fund, what can be done with it, and what has been. */
export function FundInfoHolding({ fund, holding, hasNewPlan, onTopUp }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  // The defaults replace only `undefined`. A `null` gets through, but the comparisons with 0 below
  // are false for it, so it ends as a dash too.
  const { amount = 0, costInvest = 0, navPrice, unit = 0, profitLoss, profitPercent } = holding;
  const hasPlan = useAppSelector(isFundPresentInRsp(fund.fund_no));
  const isApproved = useAppSelector(isUserApproved);
  const plan = useWork(() => startPlan(fund, 'FundInfo'));
  const completion = useCompletion();
  // The new plan counts until the list that holds it has come.
  const isLoading = useAppSelector((state) => state.rspReducer.requestingRSPList);
  // `undefined` means that the last request has not failed.
  const hasFailed = useAppSelector(requestRSPList.error) !== undefined;
  // A plan just set up is believed while the list is loading or could not be had. Once the list
  // has come, `hasPlan` alone decides, so a plan that isn't in it is no longer shown as active.
  const isExpected = hasNewPlan === true && (isLoading || hasFailed);

  // Ends in one of three ways: the wizard opens, the customer is sent to 'RiskAssessment', or
  // nothing happens because a needed answer could not be had. If details are missing but a risk
  // level exists, the completion starts with `open` itself as its continuation, so everything is
  // checked again before the wizard appears.
  const open = async (wizard: 'Redeem' | 'Switch'): Promise<void> => {
    if (!(await makeKnown(mustComplete))) return;
    if (mustComplete(store.getState())) {
      if (!(await makeKnown(getRiskLevel))) return;
      return getRiskLevel(store.getState()) ? completion.start('anew', () => open(wizard)) : go('RiskAssessment');
    }
    // Only redeeming needs this date, and it is requested before the page opens, without waiting
    // for the answer.
    if (wizard === 'Redeem') dispatch(getEffectiveDate({ fundNo: fund.fund_no, transCode: 'RED' }));
    go(wizard, { fund });
  };
  const baht = (figure: string) => `${figure} ${t(texts.fundInfo_THB)}`;
  // Zero counts as nothing to show: an amount of 0 gives a dash, with the currency after it, and 0
  // units a dash alone.
  const figures = [
    { label: t(texts.fundInfo_marketValue), value: baht(amount > 0 ? formatMoney(amount) : '-') },
    { label: t(texts.fundInfo_costInvested), value: baht(costInvest > 0 ? formatMoney(costInvest) : '-') },
    { label: t(texts.fundInfo_NAV), value: baht(knownMoney(navPrice, 4)) },
    { label: t(texts.fundInfo_noOfUnits), value: unit > 0 ? formatMoney(unit, 4) : '-' },
  ];
  // Only an explicit `false` blocks plans, so a customer whose approval isn't known yet can still
  // press. The one fund code kept in `fundWithoutPlans` never takes any.
  const takesPlans = isApproved !== false && fund.fund_code?.[0] !== fundWithoutPlans;
  // Without a positive market value the profit is passed as 0 and the label of the savings plan is
  // left out.
  return (
    <View style={styles.block}>
      {completion.view}
      <FundActionButtons
        fund={fund}
        marketValue={holding.amount}
        onTopUpPress={onTopUp}
        onRedeemPress={() => open('Redeem')}
        onSwitchPress={() => open('Switch')}
      />
      <Figures figures={figures} />
      <ValueChangeLabel
        label={t(texts.fundInfo_unrealisedProfit)}
        thb={(amount > 0 && profitLoss) || 0}
        percents={profitPercent}
        currency={t(texts.fundInfo_THB)}
      />
      {amount > 0 && (
        <StatusIndicatorLabel label={t(texts.fundInfo_regularSavingsPlan)} enabled={hasPlan || isExpected} />
      )}
      <View style={styles.ruled}>
        <FundInfoOrders fund={fund} />
        <TapArea
          disabled={!takesPlans}
          onPress={plan.start}
          style={(pressed) => [styles.plans, (pressed || !takesPlans) && styles.faded]}
        >
          {plan.waits ? <Ring size={size(30)} /> : <Icon name="repeat" size={size(30)} color={tone.blue} />}
          <AppText type="b16">{t(texts.fundInfo_manageRsp)}</AppText>
        </TapArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: size(24), marginBottom: size(24) },
  ruled: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: tone.line },
  plans: { flexDirection: 'row', alignItems: 'center', gap: size(16), minHeight: size(56), marginLeft: size(-5) },
  faded: { opacity: 0.5 },
});
