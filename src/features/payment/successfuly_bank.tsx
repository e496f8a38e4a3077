import type { PageProps } from '@/navigation/pages';
import type { PaymentOrder } from '@/services/types';
import { useText } from '@/store/hooks';
import { mailNotice, OrderResult } from './OrderResult';
import { useOrder } from './useOrder';

/** A bank has debited the account that the customer has registered with it. */
export default function BankPayment({ route: { params } }: PageProps<{ body: { order: PaymentOrder } }>) {
  const t = useText();
  const { OrderId = '', UnitholderId = '', Channel } = params?.body?.order ?? {};
  const order = useOrder({ OrderId, UnitholderId });
  return <OrderResult order={order} text={t(mailNotice)} bank={Channel === '3' ? 'VUD' : 'KASIKORNTHAI'} isPurchase />;
}
