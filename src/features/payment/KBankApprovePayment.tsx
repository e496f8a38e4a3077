import { useEffect, useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { leavePayment, openUnpaidOrders } from '@/services/orders/payments';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getBankWait } from '@/store/selectors';
import { requestPortfolio } from '@/store/slices/dashboard';
import { requestPendingOrders } from '@/store/slices/payment';
import { Incomplete } from './Incomplete';

const titles = textTable({
  waits: ['Your payment is waiting', 'รายการรอการชำระเงิน'],
  ended: ['Sorry, we are unable to proceed', 'ทำรายการไม่สำเร็จ'],
});

function closeAfterTimeOut() {
  const { dashboardReducer, paymentReducer } = store.getState();
  const isDeferred = Object.keys(paymentReducer.deferredPayment).length > 0;
  if (dashboardReducer.selectedFunds.length > 0 && !isDeferred) openUnpaidOrders();
  else go('Main2');
}

function close() {
  leavePayment();
  store.dispatch(requestPortfolio());
}

/** Whether the bank still waits for the customer, as far as anybody knows, or the receipt is on its way. */
function useIsWaiting() {
  const dispatch = useAppDispatch();
  const { orderNo, pendingOrdersLoading, loading, toldPayments } = useAppSelector((state) => state.paymentReducer);
  const wait = useAppSelector(getBankWait(orderNo));
  const [hasAsked, setAsked] = useState(false);
  useEffect(() => {
    dispatch(requestPendingOrders());
    setAsked(true);
  }, [dispatch]);
  return !hasAsked || pendingOrdersLoading || loading || toldPayments.includes(orderNo) || wait !== undefined;
}

/** The payment waits for the customer in the bank's app. With `timeOut` it was the registration there that took too long. */
export default function KBankApprovePayment({ route: { params } }: PageProps<{ timeOut: boolean }>) {
  const t = useText();
  const hasEnded = !useIsWaiting() || params?.timeOut;
  return (
    <Incomplete
      title={t(hasEnded ? titles.ended : titles.waits)}
      texts={[t(mapPayment.payment_pleaseGoToKPlus), t(mapPayment.status_check)]}
      onPress={params?.timeOut ? closeAfterTimeOut : close}
    />
  );
}
