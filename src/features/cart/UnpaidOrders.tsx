/*
 * Shows the orders that wait for payment, as the payment slice holds them, one card for each
 * order. The code here asks for them itself only on a retry. `UnpaidOrders` decides between
 * trouble, skeleton, empty notice and list, and the order of those checks matters: orders on hand
 * stay visible through a reload or an error. `OrderCard` passes its whole order on to the bank
 * selection.
 */
import { StyleSheet, View } from 'react-native';
import empty from '@/assets/pictures/notice-empty';
import { go } from '@/navigation/go';
import { channelOf, transferDate } from '@/services/orders/payments';
import type { PendingOrder } from '@/services/types';
import { dayInDigits } from '@/shared/dates';
import { knownMoney } from '@/shared/formats';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestPendingOrders } from '@/store/slices/payment';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { PageTrouble } from '@/ui/PageTrouble';
import { Picture } from '@/ui/pictures/Picture';
import { Facts } from '@/ui/Row';
import { type BoneLines, Skeleton } from '@/ui/Skeleton';
import { StateNotice } from '@/ui/StateNotice';
import { Tag } from '@/ui/Tag';
import { cardSide, figureLine, size, tone } from '@/ui/theme';
import { useOutOfDate } from '@/ui/useOutOfDate';

/**
 * `debited` opens a bracket that `OrderCard` closes after the date, as in "(Automatic Transfer by
 * the next business day)". Both places have to change together.
 */
const texts = textTable({
  none: ['No pending payments', 'ไม่มีรายการรอการชำระเงิน'],
  status: ['Status', 'สถานะ'],
  waits: ['Pending Payment', 'รอการชำระเงิน'],
  debited: ['(Automatic Transfer\nby ', '(ตัดชำระเงินอัตโนมัติ\n'],
  nextDay: ['the next business day', 'ในวันทำการถัดไป'],
  unitholder: ['Unitholder Number', 'เลขที่ผู้ถือหน่วยลงทุน'],
  date: ['Transaction Date', 'วันที่ทำรายการ'],
  channel: ['Payment Channel', 'ช่องทางการชำระเงิน'],
  more: ['More details', 'รายละเอียดเพิ่มเติม'],
});

/**
 * Placeholder lines for one order card. They are written by hand, so a change to `OrderCard`
 * doesn't carry over to them.
 */
const orderLines: BoneLines = [
  [24, 40, 88],
  [25],
  [24, 128],
  [4],
  [32, 56, 136],
  [25],
  [16, 104, 80],
  [8],
  [16, 72, 64],
  [8],
  [16, 88, 72],
  [8],
  [16, 96, 16],
  [48],
];

/**
 * Uses the same list style as the real cards, so that the side margins don't jump when those
 * replace it.
 */
export const OrdersSkeleton = () => <Skeleton rows={1} lines={orderLines} style={styles.list} />;

/** Orders that wait for their payment. A tap leads on to it. */
export function UnpaidOrders() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { pendingOrders, pendingOrdersLoading } = useAppSelector((state) => state.paymentReducer);
  const error = useAppSelector(requestPendingOrders.error);
  // That nothing waited a while ago says nothing: an order may have been placed since.
  const isUnknown = !pendingOrders?.length;
  // With orders on hand an error is passed on here and the list stays. With none it is withheld,
  // because the trouble page below shows it. As a hook, this has to stand before the early
  // returns.
  useOutOfDate(isUnknown ? undefined : error);
  // Asked before the loading flag, so a known error wins over the skeleton. Comparing with
  // undefined lets an error count even if its value is falsy.
  if (isUnknown && error !== undefined) return <PageTrouble onRetry={() => dispatch(requestPendingOrders())} />;
  // Only without orders: a reload behind a filled list leaves the cards in place.
  if (isUnknown && pendingOrdersLoading) return <OrdersSkeleton />;
  // An empty list is taken as "none pending" only here, with no error and no load under way.
  if (!pendingOrders?.length) {
    return <StateNotice fill picture={<Picture of={empty} on="white" width={size(120)} />} title={t(texts.none)} />;
  }
  return (
    <View style={styles.list}>
      {pendingOrders.map((order) => (
        <OrderCard key={order.OrderId} order={order} />
      ))}
    </View>
  );
}

/**
 * One card for an order, however many funds it has. With a single fund the row shows just its
 * code, as the amount below would repeat it. With two funds of 1000 and 500, each row shows its
 * own amount and the line beneath is labelled as the total. That total is the order's
 * `OrderAmount`; it isn't added up here.
 */
function OrderCard({ order }: { order: PendingOrder }) {
  const t = useText();
  // Lends the card its transaction date. If the order has no details this is undefined, hence the
  // `?.` where it is read.
  const [first] = order.OrderDetail;
  const hasSeveral = order.OrderDetail.length > 1;
  // The card as a whole takes the tap; the "More details" row has no handler of its own. The debit
  // note appears only for the 'ats' channel and falls back to the next business day if
  // `transferDate` gives nothing.
  return (
    <Card onPress={() => go('SelectBank', { param: 'cart', item: order })} style={styles.card}>
      <View style={styles.row}>
        <AppText type="t12" style={[styles.label, styles.besideTag]}>
          {t(texts.status)}
        </AppText>
        <View style={styles.status}>
          <View>
            <Tag kind="waits">{t(texts.waits)}</Tag>
          </View>
          {channelOf(order) === 'ats' && (
            <AppText type="b12" style={styles.debited}>
              {`${t(texts.debited)}${transferDate(order) || t(texts.nextDay)})`}
            </AppText>
          )}
        </View>
      </View>
      <View style={styles.funds}>
        {order.OrderDetail.map(({ TransNo, FundCode, TransAmount }) => (
          <View key={TransNo} style={[figureLine.line, styles.fund]}>
            <AppText type="b16" style={figureLine.label}>
              {FundCode}
            </AppText>
            {hasSeveral && (
              <AppText type="t14" style={figureLine.figure}>
                {knownMoney(TransAmount)}
              </AppText>
            )}
          </View>
        ))}
        <View style={figureLine.line}>
          <AppText type="t12" style={[styles.label, figureLine.label]}>
            {t(hasSeveral ? mapPayment.payment_TotalInvestment : mapPayment.payment_amount)}
          </AppText>
          <AppText type="b20" style={figureLine.figure}>
            {knownMoney(order.OrderAmount, 2, ` ${t(mapPayment.thb)}`)}
          </AppText>
        </View>
      </View>
      <Facts
        facts={[
          [t(texts.unitholder), order.UnitholderId],
          [t(mapPayment.payment_orderNumber), order.OrderId],
          [t(texts.date), dayInDigits(first?.TransDate)],
          [t(texts.channel), t({ english: order.PaymentChannel_EN, thai: order.PaymentChannel_TH }) || '-'],
        ]}
      />
      <View style={styles.more}>
        <AppText type="t12" style={{ color: tone.deep }}>
          {t(texts.more)}
        </AppText>
        <Icon name="right" size={size(16)} color={tone.deep} />
      </View>
    </Card>
  );
}

/**
 * `fund` stands after `figureLine.line` in its style array, so its `alignItems` wins: code and
 * amount line up at the top if one of them wraps.
 */
const styles = StyleSheet.create({
  list: { gap: size(8), marginHorizontal: cardSide },
  card: { gap: size(8), paddingBottom: size(8) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: size(16) },
  label: { color: tone.grey },
  besideTag: { marginTop: size(4) },
  status: { alignItems: 'flex-end', gap: size(4) },
  debited: { textAlign: 'right', color: tone.riskRead },
  funds: {
    gap: size(4),
    marginVertical: size(4),
    paddingVertical: size(12),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: tone.line,
  },
  fund: { alignItems: 'flex-start' },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    minHeight: size(40),
    marginTop: size(8),
    borderTopWidth: 1,
    borderTopColor: tone.line,
  },
});
