import type { PageProps } from '@/navigation/pages';
import { leavePayment } from '@/services/payments';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { requestPortfolio } from '@/store/slices/dashboard';
import { clearPaymentData } from '@/store/slices/payment';
import { Incomplete } from './Incomplete';

const texts = textTable({
  title: ['Transaction Incomplete', 'ทำรายการไม่สำเร็จ'],
  text: [
    'We cannot do this for you. The\nCustomer Service Department will\ncontact you to clarify the problem.',
    'เราไม่สามารถดำเนินการให้ท่านได้\nแผนกลูกค้าสัมพันธ์จะติดต่อท่านเพื่อ\nชี้แจ้งปัญหา',
  ],
  unconfirmed: ['Payment not confirmed yet', 'ยังไม่ได้รับการยืนยันการชำระเงิน'],
  unconfirmedText: [
    'The bank has not told us yet whether this payment was made. If you have paid, please do not pay again: your receipt will open in this app.',
    'ธนาคารยังไม่แจ้งผลการชำระเงินของรายการนี้ หากท่านชำระเงินแล้ว กรุณาอย่าชำระซ้ำ ใบเสร็จของท่านจะแสดงในแอปนี้',
  ],
});

/** The end of every payment that failed. What the cart holds by now was not bought: it stays. */
export default function FailedPayment({ route: { params } }: PageProps<{ unconfirmed: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const close = () => {
    leavePayment();
    dispatch(requestPortfolio());
    dispatch(clearPaymentData());
  };
  const [title, words] = params?.unconfirmed ? [texts.unconfirmed, texts.unconfirmedText] : [texts.title, texts.text];
  return <Incomplete title={t(title)} texts={[t(words)]} onPress={close} />;
}
