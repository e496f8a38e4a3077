import type { PageProps } from '@/navigation/pages';
import { transferDate } from '@/services/orders/payments';
import { useAppSelector, useText } from '@/store/hooks';
import { getPendingOrder } from '@/store/selectors';
import { OrderResult } from './OrderResult';
import { useOrder } from './useOrder';

const schedule = (day: string) => ({
  english: `The system will deduct the money from your registered account on ${day || 'the next business day'} at 16:00\u00a0P.M.\n\nIf you make the transaction after 15:30\u00a0P.M., system will deduct the money on the next business day.\n\nRemark: Allotment date may be changed according to fund holidays.`,
  thai: `ระบบจะทำการหักเงินจากบัญชีที่ท่าน ลงทะเบียน ${day ? `วัน\u2060ที่ ${day}` : 'ในวัน\u2060ทำการถัดไป'} ณ เวลา 16:00\u00a0น. \n\nหากท่านทำรายการหลังเวลา 15:30\u00a0น. ระบบจะทำการหักเงินในวันทำการ ถัดไป\n\nหมายเหตุ: วันจัดสรรหน่วยลงทุนอาจมีการเปลี่ยนแปลง หากมีการเปลี่ยนแปลงวันหยุดทำการของกองทุน`,
});

interface Params {
  dataFromPaymentChannel: [UnitholderId: string, OrderId: string];
}

/** The order will be debited from an account of the customer. */
export default function ConfirmPayment({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const [UnitholderId, OrderId] = params?.dataFromPaymentChannel ?? ['', ''];
  const order = useOrder({ OrderId, UnitholderId });
  const waiting = useAppSelector(getPendingOrder(OrderId));
  const rows = order.rows === 'failed' ? waiting?.OrderDetail : order.rows;
  const text = t(schedule(transferDate({ OrderDetail: rows ?? [] })));
  return <OrderResult order={order} date={rows?.[0]?.TransDate ?? ''} text={text} isPurchase />;
}
