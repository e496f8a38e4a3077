import success from '@/assets/pictures/notice-success';
import { openUnpaidOrders } from '@/services/orders/payments';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['Cancelled', 'ยกเลิก\nรายการสำเร็จ'],
  text: ['Please click “Ok”\nto view your order', 'กรุณากด ตกลง\nเพื่อตรวจสอบการทำรายการของท่าน'],
  ok: ['Ok', 'ตกลง'],
});

/** An order has been cancelled. */
export default function Cancelled() {
  const t = useText();
  return (
    <NoticePage
      picture={success}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.ok), onPress: openUnpaidOrders }}
    />
  );
}
