import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useText } from '@/store/hooks';
import { OrderResult } from './OrderResult';
import { useOrder } from './useOrder';

const schedule = {
  english:
    'The system will deduct the money from your registered account at 16:00 P.M.\n\nIf you make the transaction after 15:30 P.M., system will deduct the money on the next business day.\n\nRemark: Allotment date may be changed according to fund holidays.',
  thai: 'ระบบจะทำการหักเงินจากบัญชีที่ท่าน ลงทะเบียน ณ เวลา 16:00 น. \n\nหากท่านทำรายการหลังเวลา 15:30 น. ระบบจะทำการหักเงินในวันทำการ ถัดไป\n\nหมายเหตุ: วันจัดสรรหน่วยลงทุนอาจมีการเปลี่ยนแปลง หากมีการเปลี่ยนแปลงวันหยุดทำการของกองทุน',
};

interface Params {
  dataFromPaymentChannel: [UnitholderId: string, OrderId: string];
}

/** The order will be debited from an account of the customer. */
export default function ConfirmPayment({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const [UnitholderId, OrderId] = params?.dataFromPaymentChannel ?? ['', ''];
  const rows = useOrder({ OrderId, UnitholderId, onMissing: () => go('Main2') });
  return <OrderResult rows={rows} date={rows?.[0]?.TransDate} text={t(schedule)} isPurchase />;
}
