import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { leavePayment, openUnpaidOrders } from '@/services/payments';
import { mapPayment } from '@/shared/texts/payment';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { requestPortfolio } from '@/store/slices/dashboard';
import { Incomplete } from './Incomplete';

const title = { english: 'Sorry, we are unable to proceed', thai: 'ทำรายการไม่สำเร็จ' };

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

/** The payment waits for the customer in the bank's app. */
export default function KBankApprovePayment({ route: { params } }: PageProps<{ timeOut: boolean }>) {
  const t = useText();
  return (
    <Incomplete
      title={t(title)}
      texts={[t(mapPayment.payment_pleaseGoToKPlus), t(mapPayment.status_check)]}
      onPress={params?.timeOut ? closeAfterTimeOut : close}
    />
  );
}
