/*
 * Shows one change of the contribution rate from the order passed in the params; nothing is
 * fetched here. Cancelling does not happen on this page: it opens the page for the one-time code
 * with the order's number, and the origin travels along.
 */
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { RateOrder } from '@/services/pvd/pvdChanges';
import { isPending } from '@/services/pvd/pvdOrders';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { MemberPage } from '@/ui/pvd/MemberPage';
import { OrderPage } from '@/ui/pvd/OrderPage';
import { tone } from '@/ui/theme';
import { inPercent, leaveHistory, type Origin } from './rateHistory';

/**
 * Sent as the message when cancelling, so it must keep matching what the page for the code
 * expects.
 */
const page = 'Contribution_Rate_Change_History_Detail';

const texts = textTable({
  date: ['Transaction Date', 'วันที่ดำเนินการ'],
  effectiveDate: ['Effective Date', 'วันที่มีผล'],
  currentRate: ['Current Rate', 'อัตราเงินสะสมเก่า'],
  newRate: ['New Rate', 'อัตราเงินสะสมใหม่'],
});

/** One change of the rate. As long as it waits it can be taken back. */
export default function Contribution_Rate_Change_History_Detail({
  route: { params },
}: PageProps<Origin & { param: RateOrder }>) {
  const t = useText();
  const { param: order, fromPage, otherData } = params ?? {};
  // Without an order there are no facts to show, so only the empty frame appears. This stands
  // after `useText`, since hooks must run on every render.
  if (!order) return <MemberPage />;
  const { transNo, transDate, effectivedate, currentRate, newRate } = order;
  const cancel = () =>
    push('OTP_Transaction', {
      message: page,
      data_changeInvestment: { transNo },
      otherMessage: fromPage,
      otherData,
    });
  // `onCancel` is undefined once the order no longer waits, and the callback is passed only while
  // `isPending` holds.
  return (
    <OrderPage
      order={order}
      facts={[
        [t(texts.date), dayInDigits(transDate)],
        [t(texts.effectiveDate), dayInDigits(effectivedate)],
        [t(texts.currentRate), inPercent(currentRate)],
        [
          t(texts.newRate),
          <AppText key="new" type="b20" style={{ color: tone.deep }}>
            {inPercent(newRate)}
          </AppText>,
        ],
      ]}
      onCancel={isPending(order) ? cancel : undefined}
      onLeave={leaveHistory(fromPage)}
    />
  );
}
