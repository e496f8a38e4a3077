import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { leavePayment } from '@/services/orders/payments';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { requestPortfolio } from '@/store/slices/dashboard';
import { clearPaymentData } from '@/store/slices/payment';
import { Incomplete } from './Incomplete';

const title = { english: 'Transaction Incomplete', thai: 'ทำรายการไม่สำเร็จ' };
const notConfirmed = { english: 'Payment not confirmed yet', thai: 'ยังไม่ได้รับการยืนยันการชำระเงิน' };
const texts = textTable({
  failed: [
    'We cannot do this for you. The\nCustomer Service Department will\ncontact you to clarify the problem.',
    'เราไม่สามารถดำเนินการให้ท่านได้\nแผนกลูกค้าสัมพันธ์จะติดต่อท่านเพื่อ\nชี้แจ้งปัญหา',
  ],
  refused: [
    'Your bank did not make this payment. Your order is still waiting: please try again, or choose another way to pay.',
    'ธนาคารไม่ได้ตัดเงินสำหรับรายการนี้ รายการสั่งซื้อของท่านยังรอการชำระเงิน กรุณาชำระอีกครั้งหรือเลือกช่องทางอื่น',
  ],
  unconfirmed: [
    'The bank has not told us yet whether this payment was made. If you have paid, please do not pay again: your receipt will open in this app.',
    'ธนาคารยังไม่แจ้งผลการชำระเงินของรายการนี้ หากท่านชำระเงินแล้ว กรุณาอย่าชำระซ้ำ หลัก\u2060ฐานการชำระเงินจะแสดงในแอปนี้',
  ],
});

/**
 * The end of every payment that failed. What the cart holds by now was not bought: it stays. An `order` to sell has nothing
 * to be paid.
 */
export default function FailedPayment({ route: { params } }: PageProps<{ why: 'refused' | 'unconfirmed' | 'order' }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const close = () => {
    if (params?.why === 'order') go('Main2');
    else leavePayment();
    dispatch(requestPortfolio());
    dispatch(clearPaymentData());
  };
  const why = params?.why === 'order' ? 'failed' : (params?.why ?? 'failed');
  return <Incomplete title={t(why === 'unconfirmed' ? notConfirmed : title)} texts={[t(texts[why])]} onPress={close} />;
}
