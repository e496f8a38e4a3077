import dayjs from 'dayjs';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayToCome, openHoldings } from '@/services/orders/payments';
import type { OrderRow } from '@/services/types';
import { dayInDigits, thaiClock } from '@/shared/dates';
import { formatDate, knownMoney } from '@/shared/formats';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { ordersChanged } from '@/store/slices/dashboard';
import { requestOrder } from '@/store/slices/payment';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { LoadingModal } from '@/ui/LoadingModal';
import { PageTrouble } from '@/ui/PageTrouble';
import { Figures, ReceiptPage } from '@/ui/ReceiptPage';
import { Facts } from '@/ui/Row';
import { Tag } from '@/ui/Tag';
import { radius, size, tone } from '@/ui/theme';
import { reportPurchase } from './reports';
import type { useOrder } from './useOrder';

const texts = textTable({
  title: ['Transaction Complete', 'ทำรายการสำเร็จ'],
  unitholder: ['Unitholder Number\n(Ref 1)', 'เลขที่ผู้ถือหน่วยลงทุน\n(รหัสอ้างอิง 1)'],
  order: ['Order Number\n(Ref 2)', 'เลขที่รายการ\n(รหัสอ้างอิง 2 )'],
  at: ['AT', 'เวลา'],
  partial: [
    'We are unable to charge you on\ncertain transaction(s). They are\nautomatically cancelled. Please\nsee the details below.\n',
    'ท่านมีรายการสั่งซื้อกองทุนที่ชำระเงิน\nไม่สำเร็จ กรุณาเลื่อนลงเพื่อตรวจสอบ\nรายละเอียดธุรกรรม\n',
  ],
  details: ['Transaction details', 'รายละเอียดธุรกรรม'],
  ok: ['OK', 'ตกลง'],
  fundName: ['Fund name', 'ชื่อกองทุน'],
  status: ['Status', 'สถานะ'],
  fundCode: ['Fund Code', 'รหัสกองทุน'],
  investment: ['Initial investment value', 'มูลค่าเงินลงทุนเริ่มแรก'],
  bank: ["Customer's bank name", 'ชื่อธนาคารของลูกค้า'],
  effectiveDate: ['Effective date', 'วันที่มีผล'],
  amount: ['Amount', 'จำนวนเงิน'],
  thb: [' THB', ' บาท'],
});

/** What happens next with an order that has been paid. */
export const mailNotice = {
  english:
    'Your investment details were sent to your registered email address.\nThe transactio will be completed after your NAV was allotted depending on specific funds.\n\nTransactions after trading time will be effective on the next business day.\n\nRemark: Allotment date may be changed according to fund holidays.',
  thai: 'เราส่งรายละเอียดการทำรายการของ\nท่านไปทางอีเมลเรียบร้อยแล้ว รายการ\nนี้จะเสร็จสมบูรณ์ หลังจากหน่วยลงทุน\nของท่านได้รับการจัดสรรโดยขึ้นอยู่กับ\nกองทุนที่ท่านทำรายการ\n\nหากท่านทำรายการภายหลังกำหนดเวลา\nในการทำรายการของกองทุนนั้นระบบจะทำการหักเงินในวันทำการถัดไป\n\nหมายเหตุ: วันจัดสรรหน่วยลงทุนอาจมี\nการเปลี่ยนแปลง หากมีการ เปลี่ยนแปลงวันหยุดทำการของกองทุน\n',
};

const tags = { 2: 'refused', 3: 'done', 4: 'refused', 5: 'done' } as const;

interface Props {
  /** While nobody has said what its funds are, the page waits. */
  order: ReturnType<typeof useOrder>;
  /** What follows from the payment. */
  text: string;
  /** When it was made; now, unless told. */
  date?: string;
  /** Some funds of the order could not be charged. */
  partial?: boolean;
  /** Who was paid with, where the order doesn't tell. */
  bank?: string;
  /** Tells the reports of a purchase. */
  isPurchase: boolean;
}

/** What came of the payment of an order, with each of its funds. */
export function OrderResult({ order, text, date, partial, bank, isPurchase }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { OrderId, UnitholderId } = order;
  const hasFailed = order.rows === 'failed';
  const rows = order.rows === 'failed' ? undefined : order.rows;
  const isKnown = order.rows !== undefined;
  useEffect(() => {
    if (isKnown) dispatch(ordersChanged());
  }, [dispatch, isKnown]);
  const reported = useRef(rows);
  useEffect(() => {
    if (!rows || !isPurchase || reported.current === rows) return;
    reported.current = rows;
    reportPurchase(rows);
  }, [rows, isPurchase]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the moment at which they came
  const now = useMemo(() => dayjs(thaiClock()), [rows]);
  if (!isKnown) return <LoadingModal />;
  const form = `DD-MM-YYYY [${t(texts.at)}] HH:mm:ss`;
  return (
    <ReceiptPage
      title={t(texts.title)}
      details={{
        title: t(texts.details),
        open: true,
        // What has been paid stands, though its funds can't be read.
        children: hasFailed ? (
          <PageTrouble small onRetry={() => dispatch(requestOrder(OrderId, UnitholderId))} />
        ) : (
          rows?.map((row, index) => (
            <View key={row.TransNo} style={index > 0 && styles.next}>
              <OrderRowCard row={row} bank={bank} />
            </View>
          ))
        ),
      }}
      action={{ content: t(texts.ok), onPress: openHoldings }}
    >
      <Facts
        facts={[
          [t(texts.unitholder), UnitholderId],
          [t(texts.order), OrderId],
        ]}
      />
      <AppText type="t14" style={styles.date}>
        {date === undefined ? now.format(form) : formatDate(date, form)}
      </AppText>
      {partial && (
        <View role="alert" style={styles.partial}>
          <Icon name="alert" size={size(24)} color={tone.white} />
          <AppText type="t14" style={styles.warning}>
            {t(texts.partial)}
          </AppText>
        </View>
      )}
      <AppText type="t14">{text}</AppText>
    </ReceiptPage>
  );
}

function OrderRowCard({ row, bank }: { row: OrderRow; bank?: string }) {
  const t = useText();
  const amount = knownMoney(row.Amount, 2, t(texts.thb));
  const waits = String(row.Status) === '0';
  const day = waits ? dayToCome(row.EffectiveDate) || t(mapPayment.payment_nextDay) : dayInDigits(row.EffectiveDate);
  const of = (thai: string, english: string) => t({ thai, english }) || '-';
  return (
    <Figures
      figures={[
        [t(texts.fundName), of(row.Fund_Name_TH, row.Fund_Name_EN), 'wide'],
        [
          t(texts.status),
          <Tag key="status" kind={tags[row.Status as unknown as keyof typeof tags] ?? 'waits'}>
            {of(row.StatusDesc_TH, row.StatusDesc_EN)}
          </Tag>,
          'wide',
        ],
        [t(texts.fundCode), row.Fund_Code],
        [t(mapPayment.payment_referenceID), row.TransNo],
        [t(texts.investment), amount],
        [t(texts.bank), bank ?? of(row.BankName_TH, row.BankName_EN)],
        [t(texts.effectiveDate), day],
        [t(texts.amount), amount],
      ]}
    />
  );
}

const styles = StyleSheet.create({
  date: { marginTop: size(8), marginBottom: size(16), color: tone.grey },
  partial: {
    flexDirection: 'row',
    gap: size(16),
    marginBottom: size(16),
    padding: size(16),
    borderRadius: radius.card,
    backgroundColor: tone.loss,
  },
  warning: { flex: 1, color: tone.white },
  next: { paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.line },
});
