import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import refused from '@/assets/pictures/notice-refused';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { AtsAccount, PendingOrder } from '@/services/types';
import { knownMoney } from '@/shared/formats';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getApprovedAccounts, getPendingOrder, paymentIsBusy } from '@/store/selectors';
import { changePayment, refusePayment } from '@/store/slices/payment';
import { AppText } from '@/ui/AppText';
import { BankMark } from '@/ui/bank/BankMark';
import { Card } from '@/ui/Card';
import { Dialog } from '@/ui/Dialog';
import { evenLines } from '@/ui/evenLines';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';
import { debitOf } from './debitOf';
import { noteChannel, reportTap } from './reports';

const texts = textTable({
  title: ['Your selected Payment Channel', 'ช่องทางการชำระ\u2060เงินที่ท่านเลือก'],
  qr: ['QR Code', 'QR Code'],
  qrNote: ['(Pay via mobile banking with all banks)', '(ชำระผ่าน Mobile banking ทุกธนาคาร)'],
  qrHeading: ['Steps to make a payment via QR Code', 'ขั้นตอนการชำระเงินผ่าน QR Code'],
  qrSteps: [
    '1. Save / screen-shot the QR Code\n2. Open your Mobile Banking application\n3. Select QR Code channel to make\n    a payment\n4. Upload QR Code photo \n5. Review payment details\n6. Confirm the payment\n7. System will send confirmation email to\n    your email address',
    '1. บันทึกรูปภาพ หรือ บันทึกหน้าจอ QR Code\n2. เปิด Mobile Banking ของธนาคาร\n    ที่ท่านต้องการชำระ\n3. เลือก QR Code เพื่อชำระเงิน\n4. อัปโหลด รูป  QR Code\n5. ตรวจสอบ ยอดเงิน และความถูกต้อง\n6. ยืนยันรายการชำระเงิน\n7. ระบบจะมีการส่งอีเมลยืนยันรายการ\n    ไปยังอีเมลของท่าน',
  ],
  qrConfirm: ['Confirm payment', 'ยืนยันชำระเงิน'],
  total: ['Grand Total', 'จำนวนเงิน '],
  thb: [' THB', ' บาท'],
  atsHeading: ['Automatic Transfer System (ATS)\ncondition', 'เงื่อนไขการหักบัญชีอัตโนมัติ (ATS)'],
  atsConfirm: ['Confirm payment', 'ยืนยันการทำรายการ'],
  close: ['Close', 'ปิด '],
});

const conditions = (date: string) => ({
  english: `1. Automatic Transfer will be made ${date ? `by\n    ${date}` : 'on the\n    next business day,'} 16:00 P.M. onwards.\n2. In case that your account does not have\n    enough money, the transaction will\n    automatically be cancelled.\n3. The transaction will be completed once\n    fund is allotted.`,
  thai: `1. ระบบจะทำการตัดชำระเงินอัตโนมัติ${date ? `ภายในวันที่\n    ${date}` : 'ใน\n    วันทำการถัดไป'} ตั้งแต่เวลา 16:00 น. เป็นต้นไป\n2. หากเงินในบัญชีของท่านไม่เพียงพอ\n    ระบบจะทำการยกเลิกรายการอัตโนมัติ\n3. รายการจะสมบูรณ์เมื่อจัดสรรหน่วยลงทุน\n    สำเร็จซึ่งขึ้นอยู่กับการดำเนินการของ\n    แต่ละกองทุน`,
});

/** Banks with a mark of their own, by their short names. */
const marks: Partial<Record<string, string>> = { KBANK: '004', VUD: 'idp6', KTB: '006', BBL: '002' };
const reported: Partial<Record<string, string>> = { KBANK: 'kplus', VUD: 'vud', TORVIK: 'torvik' };
const nameOf = ({ BankShortName }: AtsAccount) => BankShortName?.trim() ?? '';

interface Params {
  message: 'QR' | 'ATS';
  data: PendingOrder;
  prevEffectiveDate: string;
}

export default function PaymentChannel({ route: { params } }: PageProps<Params>) {
  const { data, message, prevEffectiveDate = '-' } = params ?? {};
  return data ? <Channel isQr={message !== 'ATS'} item={data} date={prevEffectiveDate} /> : null;
}

/** How the chosen way of paying works, until the customer confirms it. */
function Channel({ isQr, item, date }: { isQr: boolean; item: PendingOrder; date: string }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const order = useAppSelector(getPendingOrder(item.OrderId)) ?? item;
  const accounts = useAppSelector(getApprovedAccounts);
  const isBusy = useAppSelector(paymentIsBusy);
  const refusal = useAppSelector((state) => state.paymentReducer.paymentRefusal);
  const [chosen, setChosen] = useState<string>();
  const account = accounts.find(({ BankAccountNo }) => BankAccountNo === chosen) ?? accounts[0];
  const close = () => dispatch(refusePayment(null));
  const confirm = () => {
    if (isQr) return dispatch(changePayment({ order, channel: 'qr' }));
    if (!account) return;
    const name = reported[nameOf(account)];
    if (name) reportTap(name);
    noteChannel('ats');
    dispatch(changePayment({ order, channel: 'ats', account }));
  };
  return (
    <Screen
      ground="blue"
      style={styles.page}
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      footer={
        <PrimaryButton
          content={t(isQr ? texts.qrConfirm : texts.atsConfirm)}
          busy={isBusy}
          disabled={!isQr && !account}
          onPress={confirm}
        />
      }
    >
      <AppText type="b24" role="heading" style={styles.white}>
        {evenLines(t(texts.title))}
      </AppText>
      {isQr ? (
        <Card style={styles.card}>
          <Icon name="qr" size={size(40)} color={tone.press} />
          <View style={styles.words}>
            <AppText type="b16">{t(texts.qr)}</AppText>
            <AppText type="t12" style={styles.grey}>
              {t(texts.qrNote)}
            </AppText>
          </View>
        </Card>
      ) : (
        <>
          <View role="radiogroup" aria-label={t(mapPayment.ats)} style={styles.accounts}>
            {accounts.map((each) => (
              <Account
                key={each.BankAccountNo}
                account={each}
                date={date}
                isChosen={each === account}
                onPress={() => setChosen(each.BankAccountNo)}
              />
            ))}
          </View>
          <View style={styles.total}>
            <AppText type="t16" style={styles.white}>
              {t(texts.total)}
            </AppText>
            <AppText type="b20" style={styles.white}>
              {knownMoney(order.OrderAmount, 2, t(texts.thb))}
            </AppText>
          </View>
        </>
      )}
      <View style={styles.steps}>
        <AppText type="b16" style={styles.white}>
          {t(isQr ? texts.qrHeading : texts.atsHeading)}
        </AppText>
        <AppText type="t14" style={styles.white}>
          {t(isQr ? texts.qrSteps : conditions(date))}
        </AppText>
      </View>
      {isQr && (
        <AppText type="t14" style={[styles.white, styles.centred]}>
          {t(mapPayment.payment_qrNotice)}
        </AppText>
      )}
      <Dialog
        visible={refusal !== null}
        onClose={close}
        picture={<Picture of={refused} on="white" width={size(120)} />}
        title={t(mapPayment.payment_wecouldntprocess)}
        text={refusal ? t({ thai: refusal.ErrorDesc_TH, english: refusal.ErrorDesc_EN }) : undefined}
        actions={<PrimaryButton content={t(texts.close)} onPress={close} />}
      />
    </Screen>
  );
}

interface AccountProps {
  account: AtsAccount;
  date: string;
  isChosen: boolean;
  onPress: () => void;
}

function Account({ account, date, isChosen, onPress }: AccountProps) {
  const t = useText();
  const mark = marks[nameOf(account)];
  const color = isChosen ? tone.ink : tone.white;
  return (
    <TapArea role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.card, isChosen && styles.chosen]}>
      {mark && <BankMark of={mark} size={size(40)} />}
      <View style={styles.words}>
        <AppText type="b16" style={{ color }}>
          {evenLines(t(mapPayment.ats))}
        </AppText>
        <AppText type="t12" style={{ color }}>
          {t(debitOf(account, date))}
        </AppText>
      </View>
      {isChosen && mark && <Icon name="tick-ring" size={size(24)} color={tone.gain} />}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(24) },
  white: { color: tone.white },
  grey: { color: tone.grey },
  centred: { textAlign: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(72),
    padding: size(16),
    borderRadius: radius.card,
    boxShadow: `inset 0 0 0 1px ${tone.white}`,
  },
  chosen: { backgroundColor: tone.white },
  words: { flex: 1 },
  accounts: { gap: size(8) },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(16) },
  steps: { gap: size(8) },
});
