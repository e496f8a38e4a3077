import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { PaymentOrder } from '@/services/types';
import { useText } from '@/store/hooks';
import { mailNotice, OrderResult } from './OrderResult';
import { useOrder } from './useOrder';

/** A bank has debited the account that the customer has registered with it. */
export default function BankPayment({ route: { params } }: PageProps<{ body: { order: PaymentOrder } }>) {
  const t = useText();
  const { OrderId = '', UnitholderId = '', Channel } = params?.body?.order ?? {};
  const rows = useOrder({
    OrderId,
    UnitholderId,
    onMissing: (why) => go(why === 'empty' ? 'Main2' : 'unsuccessfully_call_center'),
  });
  return <OrderResult rows={rows} text={t(mailNotice)} bank={Channel === '3' ? 'VUD' : 'KASIKORNTHAI'} isPurchase />;
}
