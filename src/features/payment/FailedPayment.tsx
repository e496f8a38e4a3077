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
});

/** The end of every payment that failed. What the cart holds by now was not bought: it stays. */
export default function FailedPayment() {
  const t = useText();
  const dispatch = useAppDispatch();
  const close = () => {
    leavePayment();
    dispatch(requestPortfolio());
    dispatch(clearPaymentData());
  };
  return <Incomplete title={t(texts.title)} texts={[t(texts.text)]} onPress={close} />;
}
