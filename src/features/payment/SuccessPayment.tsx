import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { recordScreen, tapEvent } from '@/services/activity';
import { fundsFromPortfolio } from '@/services/orders/fundReports';
import { openHoldings } from '@/services/orders/payments';
import { thaiClock } from '@/shared/dates';
import { mapRedeem } from '@/shared/texts/orders';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { getPortfolioSelector } from '@/store/selectors';
import { ordersChanged, refreshRemoteCart, removeTransactionDetails } from '@/store/slices/dashboard';
import { resetFilters } from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { TransactionDetails } from '@/ui/order/TransactionDetails';
import { useReceiptSeen } from '@/ui/order/useReceiptSeen';
import { ReceiptPage } from '@/ui/ReceiptPage';
import { size, tone } from '@/ui/theme';
import { type Flow, reportCompletion } from './reports';

const texts = textTable({
  title: ['Transaction Completed', 'ทำรายการสำเร็จ'],
  ok: ['Ok', 'ตกลง'],
});

interface Params extends Flow {
  isAtsPayment: boolean;
}

/** What has been made, as it stood when the page opened: the next transaction writes over it. */
function completed({ isAtsPayment, redeemFlow, switchFlow }: Partial<Params>) {
  const state = store.getState();
  const details = Object.values(state.dashboardReducer.transactionDetails);
  const held = details.every(({ fundNo = '' }) => getPortfolioSelector(fundNo)(state).fundNo !== undefined);
  const { atsPaymentStatus, orderNo } = state.paymentReducer;
  const debited = (atsPaymentStatus.data ?? {}) as { orderNo?: string };
  const transactions = details.map(({ transactionNo }) => transactionNo).join(', ');
  const numbers = [
    [mapPayment.payment_orderNumber, isAtsPayment ? debited.orderNo : !redeemFlow && !switchFlow && orderNo],
    [mapPayment.payment_referenceID, !isAtsPayment && transactions],
  ] as const;
  return {
    details,
    isFirst: details.length > 1 || !held,
    numbers: numbers.filter(([, number]) => number),
    now: dayjs(thaiClock()),
  };
}

/** The end of every transaction that went well. Whether it did is known before: nothing is confirmed here. */
export default function SuccessPayment({ route: { params: flow = {} } }: PageProps<Params>) {
  const t = useText();
  const [{ details, isFirst, numbers, now }] = useState(() => completed(flow));
  const [isOpen, setOpen] = useState(false);
  useReceiptSeen();
  useEffect(() => {
    if (isFirst) store.dispatch(resetFilters());
    store.dispatch(refreshRemoteCart());
    store.dispatch(removeTransactionDetails());
    recordScreen('transaction flow', 'transaction completed');
  }, [isFirst]);
  const { switchFlow, redeemFlow } = flow;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reports count each opening and closing of the details
  useEffect(() => {
    const flows = { Buy_Fund: isFirst, Switching_Fund: switchFlow, Redemption_Fund: redeemFlow };
    for (const [name, isIt] of Object.entries(flows)) {
      if (isIt) recordScreen(`${name}_Completed`, `${name}_Completed`);
    }
  }, [isOpen, isFirst, switchFlow, redeemFlow]);
  const close = async () => {
    reportCompletion(details, flow, await fundsFromPortfolio());
    storage.remove('fundFromSimpleAsset');
    store.dispatch(ordersChanged());
    if (redeemFlow || switchFlow) go('Main2');
    else openHoldings();
  };
  const tapCard = () =>
    tapEvent('tap_button', {
      section: 'transaction flow',
      screen: 'transaction completed',
      element: 'transaction detail',
      type: 'collapse',
    });
  return (
    <ReceiptPage
      title={t(texts.title)}
      details={{
        title: t(mapPayment.payment_transactionDetails),
        isOpen,
        onChange: setOpen,
        children: details.map((order, index) => (
          <Pressable
            key={order.fundNo ?? index}
            accessible={false}
            tabIndex={-1}
            onPress={tapCard}
            style={[styles.card, index > 0 && styles.next]}
          >
            <TransactionDetails {...order} {...flow} isInitialInvestment={isFirst} />
          </Pressable>
        )),
      }}
      action={{ content: t(texts.ok), onPress: close }}
    >
      {numbers.map(([label, number]) => (
        <AppText key={label.english} type="b14">
          {`${t(label)} ${number}`}
        </AppText>
      ))}
      <AppText type="t14" style={styles.date}>
        {`${now.format('DD-MM-YYYY')} ${t(mapPayment.payment_at)} ${now.format('HH:mm:ss')}`}
      </AppText>
      <AppText type="t14">{t(redeemFlow ? mapRedeem.redeem_notifyYou : mapPayment.payment_wellnotifyyou)}</AppText>
      <AppText type="t14">{t(mapPayment.success_info)}</AppText>
      <AppText type="t12" style={styles.remark}>
        {t(mapPayment.remark)}
      </AppText>
    </ReceiptPage>
  );
}

const styles = StyleSheet.create({
  date: { marginBottom: size(16), color: tone.grey },
  card: { cursor: 'auto' },
  remark: { color: tone.grey },
  next: { paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.line },
});
