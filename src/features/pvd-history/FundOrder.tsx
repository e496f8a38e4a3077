/*
 * Shows a single order of whichever kind the route belongs to. The kind supplies what differs: its
 * optional facts, the component for the details, the question, and the rule and data for
 * cancelling. The order comes complete in the params, and a cancellation goes on to the page for
 * the one-time code.
 */
import { useRoute } from '@react-navigation/native';
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { PvdOrderRow } from '@/services/pvd/pvdChanges';
import { momentOf } from '@/services/pvd/pvdOrders';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { MemberPage } from '@/ui/pvd/MemberPage';
import { OrderPage } from '@/ui/pvd/OrderPage';
import { type Kind, kinds } from './kinds';
import { historyTexts } from './texts';

const texts = textTable({
  number: ['Transaction Number', 'เลขที่รายการ'],
  channel: ['Transaction Channel', 'ช่องทางที่ทำรายการ'],
  kind: ['Transaction Type', 'ประเภทรายการ'],
  effectiveDate: ['Effective Date', 'วันที่มีผล'],
});

/** Each kind has a spelling of its own for the day from which an order counts. */
type Order = PvdOrderRow & { effectiveDate?: string; effectivedate?: string };

/** One order of a history. The name of the page tells its kind. */
export default function FundOrder({ route: { params } }: PageProps<{ param: Order }>) {
  const t = useText();
  const { name } = useRoute();
  // Here the route is matched against each kind's `page`, not against the keys of `kinds` as in
  // the list, because this is the page that the list opens.
  const kind = Object.values<Kind>(kinds).find(({ page }) => page === name);
  const order = params?.param;
  // An unknown route or a missing order leaves the empty frame; everything below relies on both
  // being there.
  if (!kind || !order) return <MemberPage />;
  const { called, money, total, Details, canCancel, question, cancel } = kind;
  // Of the two spellings `effectiveDate` wins, and the other is read only where it is null or
  // undefined.
  const { transNo, channelDesc, transTypeDesc_EN, transTypeDesc_TH, effectiveDate, effectivedate } = order;
  // A name set by the kind in `called` goes before the type names in the order. What cancelling
  // sends is built only when it is pressed.
  return (
    <OrderPage
      order={order}
      facts={[
        [t(texts.number), transNo],
        [t(texts.channel), channelDesc],
        [t(texts.kind), t(called ?? { english: transTypeDesc_EN, thai: transTypeDesc_TH })],
        ...(money ? [[t(historyTexts.money), t(money(order))] as const] : []),
        [t(historyTexts.date), momentOf(order)],
        [t(texts.effectiveDate), dayInDigits(effectiveDate ?? effectivedate)],
        ...(total ? [[t(historyTexts.total), t(total(order)), 'total'] as const] : []),
      ]}
      question={question}
      onCancel={canCancel(order) ? () => push('OTP_Transaction', cancel(transNo)) : undefined}
    >
      <Details order={order} />
    </OrderPage>
  );
}
