/*
 * Lists the customer's orders for one fund and lets a waiting one be cancelled after a question.
 * The table and the raw orders both come from the store under the fund's number: the table is for
 * drawing, the orders for finding what was pressed. `FundInfoFirstOrders` wraps the same list for
 * a fund that isn't held, requests the orders itself and stays invisible until there is one.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fund, Transaction } from '@/services/types';
import { mapFundInfo as texts } from '@/shared/texts/funds';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getUnitholderId } from '@/store/selectors';
import { cancelTransaction, requestTransactions } from '@/store/slices/dashboard';
import { getTransactionsByFundNo } from '@/store/tableSelectors';
import { AppText } from '@/ui/AppText';
import { CancelQuestion } from '@/ui/order/CancelQuestion';
import { ScrollableGrid } from '@/ui/ScrollableGrid';
import { Section } from '@/ui/Section';
import { size, tone } from '@/ui/theme';

const noOrders = { english: 'There are no orders for this fund yet.', thai: 'ยังไม่มีรายการของกองทุนนี้' };

/** The customer's orders for a fund. Those that wait can be cancelled. */
export function FundInfoOrders({ fund: { fund_no: fundNo } }: { fund: Fund }) {
  const t = useText();
  const dispatch = useAppDispatch();
  // Built once per fund number. A new selector on each render would lose whatever the former one
  // had remembered.
  const table = useAppSelector(useMemo(() => getTransactionsByFundNo(fundNo), [fundNo]));
  const loading = useAppSelector((state) => state.dashboardReducer.transactionsHistoryLoading);
  // `undefined` means that the orders aren't known yet, an empty array that there are none.
  const orders = useAppSelector((state) => state.dashboardReducer.transactions[fundNo]);
  // The order that the question is about; without one there is nothing to ask.
  const [asked, ask] = useState<Transaction>();
  // Without an order there would be only the column of names. Unknown orders aren't said to be none.
  const hasNone = orders?.length === 0;
  const close = () => ask(undefined);
  // Closing first is fine: `asked` belongs to this render and still holds the order after the
  // state was cleared.
  const cancel = () => {
    close();
    if (asked) dispatch(cancelTransaction({ transNo: asked.transNo, transCode: asked.transCode, fundNo }));
  };
  // Only cells that carry a `transNo` react to a press. The number is looked up among the raw
  // orders, because `cancelTransaction` also needs the order's `transCode`.
  return (
    <Section title={t(texts.fundInfo_transactionHistory)} busy={loading}>
      <View style={styles.orders}>
        {hasNone && (
          <AppText type="t14" style={{ color: tone.grey }}>
            {t(noOrders)}
          </AppText>
        )}
        <ScrollableGrid
          data={hasNone ? [] : table}
          horizontal
          meta={['first', 'second', 'third']}
          minRowHeight={size(70)}
          firstColumnShadow
          onCellPress={(cell) => 'transNo' in cell && ask(orders?.find(({ transNo }) => transNo === cell.transNo))}
        />
      </View>
      <CancelQuestion order={asked} onConfirm={cancel} onClose={close} />
    </Section>
  );
}

/** The same for a fund that isn't held, once something of it was ordered. */
export function FundInfoFirstOrders({ fund }: { fund: Fund }) {
  const dispatch = useAppDispatch();
  const account = useAppSelector(getUnitholderId);
  // Reduced to a boolean, so that a further order doesn't render this wrapper again.
  const hasOrders = useAppSelector((state) => Boolean(state.dashboardReducer.transactions[fund.fund_no]?.length));
  useEffect(() => {
    // Without an account there can be no orders to ask for. When the account becomes known later,
    // the effect runs again and asks then.
    if (account) dispatch(requestTransactions(fund.fund_no));
  }, [account, fund.fund_no, dispatch]);
  return hasOrders && <FundInfoOrders fund={fund} />;
}

const styles = StyleSheet.create({ orders: { paddingVertical: size(8) } });
