import question from '@/assets/pictures/notice-question';
import { channelOf } from '@/services/orders/payments';
import type { Transaction } from '@/services/types';
import { formatMoney, knownMoney } from '@/shared/formats';
import { paymentHistory as dialog, mapPaymentHistory } from '@/shared/texts/orders';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getUnpaidOrderOf } from '@/store/selectors';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size } from '../theme';

const oldCode = {
  english: 'Please do not pay with a QR Code that you have saved for it: its amount is no longer right.',
  thai: 'กรุณาอย่าชำระเงินด้วย QR Code ที่บันทึกไว้ เนื่องจากจำนวนเงินจะไม่ถูกต้องแล้ว',
};

/** "1,234.50 บาท", or the units of a sale: they have no amount until their price is known. */
export function useOrdered() {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const baht = (amount?: number | null) => {
    const [figure, thb] = [knownMoney(amount), t(mapPaymentHistory.thb)];
    if (figure === '-') return figure;
    return isThai ? `${figure} ${thb}` : `${thb} ${figure}`;
  };
  const ordered = ({ amount, unit }: Transaction) =>
    amount == null && unit ? `${formatMoney(unit, 4)} ${t(mapPaymentHistory.units)}` : baht(amount);
  return { baht, ordered };
}

interface Props {
  /** Asks nothing while there is none. */
  order?: Transaction;
  onConfirm: () => void;
  onClose: () => void;
}

/** Names the order that is about to be cancelled, and lets the customer think again. */
export function CancelQuestion({ order, onConfirm, onClose }: Props) {
  const t = useText();
  const { ordered } = useOrdered();
  const unpaid = useAppSelector(getUnpaidOrderOf(order?.transNo));
  const hasCode = unpaid && channelOf(unpaid) === 'qr';
  const facts = order && `${order.fundCode}\n${ordered(order)}`;
  return (
    <Dialog
      visible={order !== undefined}
      onClose={onClose}
      picture={<Picture of={question} on="white" width={size(120)} />}
      title={t(dialog[12])}
      text={[t(dialog[13]), facts, hasCode && t(oldCode)].filter(Boolean).join('\n\n')}
      actions={
        <>
          <PrimaryButton content={t(dialog[14])} onPress={onConfirm} />
          <PrimaryButton kind="outline" content={t(dialog[15])} onPress={onClose} />
        </>
      }
    />
  );
}
