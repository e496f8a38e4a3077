import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { makeKnown } from '@/services/makeKnown';
import type { Fund, Holding } from '@/services/types';
import { fundWithoutPlans } from '@/shared/appConstants';
import { formatMoney } from '@/shared/formats';
import { mapFundInfo as texts } from '@/shared/texts/funds';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getRiskLevel, isFundPresentInRsp, isUserApproved, mustComplete } from '@/store/selectors';
import { cancelTransaction, getEffectiveDate } from '@/store/slices/dashboard';
import { getTransactionsByFundNo } from '@/store/tableSelectors';
import { AppText } from '@/ui/AppText';
import { Figures } from '@/ui/Figures';
import { FundActionButtons } from '@/ui/fund/FundActionButtons';
import { StatusIndicatorLabel } from '@/ui/fund/StatusIndicatorLabel';
import { ValueChangeLabel } from '@/ui/fund/ValueChangeLabel';
import { Icon } from '@/ui/Icon';
import { ScrollableGrid } from '@/ui/ScrollableGrid';
import { Section } from '@/ui/Section';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

const noOrders = { english: 'There are no orders for this fund yet.', thai: 'ยังไม่มีรายการของกองทุนนี้' };

interface Props {
  fund: Fund;
  holding: Partial<Holding>;
  /** A savings plan has just been set up. */
  hasNewPlan?: boolean;
  onTopUp: () => void;
}

/** What the customer holds of the fund, what can be done with it, and what has been. */
export function FundInfoHolding({ fund, holding, hasNewPlan, onTopUp }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { amount = 0, costInvest = 0, navPrice = 0, unit = 0, profitLoss = 0, profitPercent } = holding;
  const hasPlan = useAppSelector(isFundPresentInRsp(fund.fund_no));
  const isApproved = useAppSelector(isUserApproved);

  const open = async (wizard: 'Redeem' | 'Switch') => {
    if (!(await makeKnown(mustComplete))) return;
    if (mustComplete(store.getState())) {
      if (!(await makeKnown(getRiskLevel))) return;
      return go(getRiskLevel(store.getState()) ? 'AccountOpeningIntro' : 'RiskAssessment');
    }
    if (wizard === 'Redeem') dispatch(getEffectiveDate({ fundNo: fund.fund_no, transCode: 'RED' }));
    go(wizard, { fund });
  };
  const baht = (figure: string) => `${figure} ${t(texts.fundInfo_THB)}`;
  const figures = [
    { label: t(texts.fundInfo_marketValue), value: baht(amount > 0 ? formatMoney(amount) : '-') },
    { label: t(texts.fundInfo_costInvested), value: baht(costInvest > 0 ? formatMoney(costInvest) : '-') },
    { label: t(texts.fundInfo_NAV), value: baht(formatMoney(navPrice, 4)) },
    { label: t(texts.fundInfo_noOfUnits), value: unit > 0 ? formatMoney(unit, 4) : '-' },
  ];
  const takesPlans = isApproved !== false && fund.fund_code?.[0] !== fundWithoutPlans;
  return (
    <View style={styles.block}>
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
        thb={amount > 0 ? profitLoss : 0}
        percents={profitPercent}
        currency={t(texts.fundInfo_THB)}
      />
      {amount > 0 && (
        <StatusIndicatorLabel label={t(texts.fundInfo_regularSavingsPlan)} enabled={hasPlan || Boolean(hasNewPlan)} />
      )}
      <View style={styles.ruled}>
        <OrderHistory fund={fund} />
        <TapArea
          disabled={!takesPlans}
          onPress={() => go('Contribute', { fund, popToFund: true, backScreen: 'FundInfo' })}
          style={(pressed) => [styles.plans, (pressed || !takesPlans) && styles.faded]}
        >
          <Icon name="repeat" size={size(30)} color={tone.blue} />
          <AppText type="b16">{t(texts.fundInfo_manageRsp)}</AppText>
        </TapArea>
      </View>
    </View>
  );
}

function OrderHistory({ fund: { fund_no: fundNo } }: { fund: Fund }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const orders = useAppSelector(useMemo(() => getTransactionsByFundNo(fundNo), [fundNo]));
  const loading = useAppSelector((state) => state.dashboardReducer.transactionsHistoryLoading);
  // Without an order there would be only the column of names. Unknown orders aren't said to be none.
  const hasNone = useAppSelector((state) => state.dashboardReducer.transactions[fundNo]?.length === 0);
  return (
    <Section title={t(texts.fundInfo_transactionHistory)} busy={loading}>
      <View style={styles.orders}>
        {hasNone && (
          <AppText type="t14" style={{ color: tone.grey }}>
            {t(noOrders)}
          </AppText>
        )}
        <ScrollableGrid
          data={hasNone ? [] : orders}
          horizontal
          meta={['first', 'second', 'third']}
          minRowHeight={size(70)}
          firstColumnShadow
          onCellPress={(cell) => {
            if ('transNo' in cell) {
              dispatch(cancelTransaction({ transNo: cell.transNo, transCode: cell.transCode, fundNo }));
            }
          }}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  block: { gap: size(24), marginBottom: size(24) },
  ruled: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: tone.line },
  orders: { paddingVertical: size(8) },
  plans: { flexDirection: 'row', alignItems: 'center', gap: size(16), minHeight: size(56), marginLeft: size(-5) },
  faded: { opacity: 0.5 },
});
