import refused from '@/assets/pictures/notice-refused';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { openUnpaidOrders } from '@/services/orders/payments';
import type { RefusalTexts } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['Transaction is failed.', 'ทำรายการไม่สำเร็จ'],
  unknown: ['Something went wrong', 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง'],
  ok: ['Ok', 'ตกลง'],
});

interface Params {
  /** Which kind of answer `data` is. */
  from: 'cancel' | 'nolink' | (string & {});
  /** What the service said against it. */
  data: {
    ErrorDetails?: RefusalTexts[];
    error?: string;
    CreateNewOrderSubscription_Multiple_V2Result?: { ResultDesc_TH: string; ResultDesc_EN: string };
  };
}

function reasonOf({ from, data = {} }: Partial<Params>) {
  if (from === 'nolink') return { thai: data.error, english: data.error };
  const [first] = data.ErrorDetails ?? [];
  const result = data.CreateNewOrderSubscription_Multiple_V2Result;
  return from === 'cancel'
    ? { thai: first?.ErrorDesc_TH, english: first?.ErrorDesc_EN }
    : { thai: result?.ResultDesc_TH, english: result?.ResultDesc_EN };
}

/** What was not ordered is still there. */
const openCart = () => go('Main2', { screen: 'Cart' });

/** An order has not been placed, or not been cancelled. */
export default function Failed({ route: { params = {} } }: PageProps<Params>) {
  const t = useText();
  const { thai, english } = reasonOf(params);
  return (
    <NoticePage
      picture={refused}
      title={t(texts.title)}
      text={t({ thai: thai || texts.unknown.thai, english: english || texts.unknown.english })}
      action={{ content: t(texts.ok), onPress: params.from === 'cancel' ? openUnpaidOrders : openCart }}
    />
  );
}
