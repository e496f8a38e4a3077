import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { PageProps, RouteName } from '@/navigation/pages';
import { analytics } from '@/platform/analytics';
import { fetchRemoteConfig } from '@/platform/remoteConfig';
import { activityLog } from '@/services/activity';
import {
  channelOf,
  dayToCome,
  fromOrderWorker,
  openUnpaidOrders,
  transferDate,
  waitAtBank,
} from '@/services/orders/payments';
import type { Fund, Id, PendingOrder } from '@/services/types';
import { formatDate, knownMoney } from '@/shared/formats';
import { mapCart } from '@/shared/texts/cart';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getApprovedAccounts, getBankWait } from '@/store/selectors';
import type { Bank } from '@/store/slices/dashboard';
import { requestATSList } from '@/store/slices/orderWizards';
import { AppText } from '@/ui/AppText';
import { PayButton, PayCard } from '@/ui/bank/PayButton';
import { Card } from '@/ui/Card';
import { Header } from '@/ui/Header';
import { Icon, type IconName } from '@/ui/Icon';
import { OrderSummary } from '@/ui/order/OrderSummary';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Ring } from '@/ui/Ring';
import { Facts } from '@/ui/Row';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';
import { debitOf } from './debitOf';
import { noteChannel, reportTap } from './reports';
import { useWaitingOrder } from './useWaitingOrder';

const texts = textTable({
  qr: ['QR Code', 'QR Code'],
  qrNote: ['(Pay via mobile banking with all\u00a0banks)', '(ชำระผ่าน Mobile banking ได้ทุก\u2060ธนาคาร)'],
  showCode: ['Show the QR Code', 'แสดง QR Code'],
  effectiveDate: ['Effective Date: ', 'วันที่มีผล : '],
  number: ['Transaction Number: ', 'เลขที่อ้างอิง : '],
  wasFound: ['You have already placed this order, for the amounts below.', 'ท่านสั่งซื้อรายการนี้ไว้แล้ว ตามจำนวนเงินด้านล่าง'],
  stays: ['Your later changes are still in your cart.', 'การแก้ไขหลังจากนั้นยังอยู่ในตะกร้า'],
  left: ['Not ordered, and still in your cart: ', 'ยังไม่ได้สั่งซื้อและยังอยู่ในตะกร้า: '],
  failed: ['The payment channels could not be loaded.', 'โหลดช่องทางการชำระเงินไม่สำเร็จ'],
  again: ['Try again', 'ลองอีกครั้ง'],
});

interface Params {
  item: PendingOrder;
  /** Who has opened the page. */
  fromPage: string;
  fromTopUp: boolean;
  fund: Fund;
  amount: string | number;
  isTopup: boolean;
  backScreen: RouteName;
  param: string;
  /** An earlier order, which the customer believed lost. */
  wasFound: boolean;
  /** Codes of the funds that were to be ordered with it, and were not. */
  left: Id[];
}

export default function SelectBank({ route: { params = {} } }: PageProps<Params>) {
  const { item } = params;
  return item ? <Payment {...params} item={item} /> : null;
}

/** Whether the operator lets orders be paid with this bank just now. */
function useVudSwitch() {
  const [isOn, setOn] = useState(true);
  useEffect(() => {
    fetchRemoteConfig(1)
      .then((settings) => setOn([true, 1].includes(JSON.parse(settings.text('payment_vud_enable')))))
      .catch(() => {});
  }, []);
  return isOn;
}

/** A placed order, and the ways in which it can be paid. */
function Payment({ item, ...params }: Partial<Params> & Pick<Params, 'item'>) {
  const t = useText();
  const { order, isBusy, hasFailed, load } = useWaitingOrder(item);
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(requestATSList()), [dispatch]));
  useEffect(() => {
    analytics.sale('screen_view', { screen_class: 'transaction flow', screen_name: 'payment' });
    analytics.tagScreenName('payment');
    activityLog('payment', 'transaction flow');
  }, []);
  const goBack = () => {
    reportTap('icon chevron left', 'icon');
    if (params.backScreen) go(params.backScreen);
    else if (params.param === 'cart') openUnpaidOrders();
    else go('Dashboard');
  };
  const shown = order ?? item;
  const [line] = shown.OrderDetail;
  return (
    <Screen
      ground="blue"
      style={styles.page}
      header={<Header stepBarEnabled={false} headerTitle={t(mapCart.make_payment)} onLeftPress={goBack} />}
    >
      {isBusy ? (
        <ProcessingOverlay />
      ) : (
        <>
          <News {...params} />
          {params.fromTopUp ? (
            <OrderSummary
              name={params.fund?.fund_name ?? line?.FundCode ?? ''}
              amount={knownMoney(shown.OrderAmount)}
              effectiveDate={line?.EffectiveDate}
            />
          ) : (
            <Order order={shown} />
          )}
          {order ? (
            <Channels order={order} params={params} />
          ) : hasFailed ? (
            <View style={styles.failed}>
              <AppText type="t16" style={styles.heading}>
                {t(texts.failed)}
              </AppText>
              <PrimaryButton kind="clear" content={t(texts.again)} onPress={load} />
            </View>
          ) : (
            <View style={styles.wait}>
              <Ring size={size(48)} color={tone.white} />
            </View>
          )}
        </>
      )}
    </Screen>
  );
}

/** What of the order differs from the one that was just confirmed. */
function News({ wasFound, left = [], fromTopUp }: Partial<Params>) {
  const t = useText();
  const keepsMore = useAppSelector((state) => state.dashboardReducer.selectedFunds.length > 0) && !fromTopUp;
  if (!wasFound && !left.length) return null;
  const news = [
    ...(wasFound ? [t(texts.wasFound)] : []),
    ...(left.length ? [t(texts.left) + left.join(', ')] : wasFound && keepsMore ? [t(texts.stays)] : []),
  ];
  return <Notice icon="info" text={news.join('\n')} />;
}

const Notice = ({ icon, text }: { icon: IconName; text: string }) => (
  <View role="status" style={styles.notice}>
    <Icon name={icon} size={size(24)} color={tone.riskRead} />
    <AppText type="t14" style={styles.words}>
      {text}
    </AppText>
  </View>
);

function Order({ order }: { order: PendingOrder }) {
  const t = useText();
  const lines = [...order.OrderDetail].sort((one, other) => one.EffectiveDate.localeCompare(other.EffectiveDate));
  return (
    <Card style={styles.order}>
      <Facts
        facts={[
          [t(mapPayment.payment_orderNumber), order.OrderId],
          [t(mapPayment.payment_orderDate), formatDate(order.OrderDate)],
        ]}
      />
      <View style={[styles.row, styles.rule]}>
        <AppText type="t12" style={styles.grey}>
          {t(mapPayment.payment_fundName)}
        </AppText>
        <AppText type="t12" style={styles.grey}>
          {`${t(mapPayment.payment_amount)} (${t(mapPayment.thb)})`}
        </AppText>
      </View>
      {lines.map((line) => (
        <View key={line.TransNo} style={styles.row}>
          <View style={styles.words}>
            <AppText type="b16">{line.FundCode}</AppText>
            <AppText type="t12" style={styles.grey}>
              {t(texts.effectiveDate) + (dayToCome(line.EffectiveDate) || t(mapPayment.payment_nextDay))}
            </AppText>
            <AppText type="t12" style={styles.grey}>
              {t(texts.number) + (line.TransNo ?? '-')}
            </AppText>
          </View>
          <AppText type="b16">{knownMoney(line.TransAmount)}</AppText>
        </View>
      ))}
      <View style={[styles.row, styles.rule, styles.total]}>
        <AppText type="t14">{t(mapPayment.payment_TotalInvestment)}</AppText>
        <AppText type="b20" style={styles.sum}>
          {knownMoney(order.OrderAmount, 2, ` ${t(mapPayment.thb)}`)}
        </AppText>
      </View>
    </Card>
  );
}

/** Whether a moment is still to come. The page is drawn again when it has. */
function useIsAhead(moment: number) {
  const [, draw] = useState(0);
  const left = moment - Date.now();
  useEffect(() => {
    if (left <= 0) return;
    const timer = setTimeout(() => draw(moment), left);
    return () => clearTimeout(timer);
  }, [left, moment]);
  return left > 0;
}

function Channels({ order, params }: { order: PendingOrder; params: Partial<Params> }) {
  const t = useText();
  const [account] = useAppSelector(getApprovedAccounts);
  const wait = useAppSelector(getBankWait(order.OrderId));
  const waits = useIsAhead(wait?.verdict === 'waiting' ? wait.until : 0);
  const hasVud = useVudSwitch();
  const channel = channelOf(order);
  const prevEffectiveDate = transferDate(order);
  const isNew = channel === '' && params.fromPage === fromOrderWorker;
  const open = (message: 'QR' | 'ATS') => () => go('payment_channel', { message, data: order, prevEffectiveDate });
  const openBank = (key: Bank) => () => {
    const name = key === 'kb' ? 'kplus' : 'vud';
    reportTap(name);
    noteChannel(name);
    const { backScreen: _, ...rest } = params;
    go('Bank', { ...rest, data: order, bank: { key } });
  };
  const mark = (name: 'qr' | 'debit') => <Icon name={name} size={size(40)} color={tone.press} />;
  const option = (onPress: () => void, content: React.ReactNode) => (
    <TapArea disabled={waits} onPress={onPress} style={(pressed) => [(pressed || waits) && styles.faint]}>
      {content}
    </TapArea>
  );
  return (
    <View style={styles.channels}>
      {wait && waits && <Notice icon="clock" text={t(waitAtBank(wait))} />}
      {(isNew || channel === 'ats') && (
        <AppText type="b16" role="heading" style={styles.heading}>
          {t(mapPayment.payment_pleaseSelectEither)}
        </AppText>
      )}
      {channel === 'qr'
        ? option(() => go('thaiqr_payment', { data: order }), <PayCard mark={mark('qr')} title={t(texts.showCode)} />)
        : option(open('QR'), <PayCard mark={mark('qr')} title={t(texts.qr)} note={t(texts.qrNote)} />)}
      {account &&
        option(
          open('ATS'),
          <PayCard mark={mark('debit')} title={t(mapPayment.ats)} note={t(debitOf(account, prevEffectiveDate))} />,
        )}
      {option(openBank('kb'), <PayButton of="kasikorn" />)}
      {hasVud && option(openBank('vud'), <PayButton of="vud" />)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(24) },
  order: { gap: size(16) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: size(16) },
  rule: { paddingTop: size(16), borderTopWidth: 1, borderTopColor: tone.line },
  /** A large sum takes a line of its own. */
  total: { flexWrap: 'wrap', alignItems: 'center', rowGap: 0 },
  sum: { marginLeft: 'auto' },
  words: { flex: 1 },
  grey: { color: tone.grey },
  channels: { gap: size(8) },
  heading: { marginBottom: size(8), color: tone.white },
  faint: { opacity: 0.6 },
  notice: {
    flexDirection: 'row',
    gap: size(16),
    padding: size(16),
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  wait: { alignItems: 'center', paddingVertical: size(48) },
  failed: { gap: size(16) },
});
