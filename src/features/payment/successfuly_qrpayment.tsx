import type { PageProps } from '@/navigation/pages';
import { useText } from '@/store/hooks';
import { mailNotice, OrderResult } from './OrderResult';
import { useOrder } from './useOrder';

interface Params {
  dataFromNotification: { type: string; order_id: string; unitholder_id: string; partial?: string };
}

/** A message has told of an order: its bill has been paid, or its units have been allotted. */
export default function PaymentMessage({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const { type, order_id = '', unitholder_id = '', partial } = params?.dataFromNotification ?? {};
  const order = useOrder({
    OrderId: order_id,
    UnitholderId: unitholder_id,
    news: [type, order_id, partial].join(),
  });
  return (
    <OrderResult order={order} text={t(mailNotice)} partial={partial === 'true'} isPurchase={type === 'qr_code'} />
  );
}
