import limit from '@/assets/pictures/notice-limit';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size } from '../theme';

const texts = textTable({
  title: ['Your purchase amount is more than\nfund rule specified', 'จำนวนเงินลงทุนของท่านเกินกว่าที่กำหนด'],
  text: ['You cannot invest more than', 'จำนวนเงินลงทุนของท่านเกินกว่าที่กำหนด'],
  edit: ['Edit your purchase amount', 'กลับไปแก้ไขจำนวนเงิน '],
});

interface Props {
  /** What the service says against the amount; an empty text where it gives no reason. Undefined: nothing to tell. */
  reason: string | undefined;
  onClose: () => void;
}

/** The order service doesn't take an amount. */
export function AmountLimitDialog({ reason, onClose }: Props) {
  const t = useText();
  return (
    <Dialog
      visible={reason !== undefined}
      onClose={onClose}
      picture={<Picture of={limit} on="white" width={size(120)} />}
      title={t(texts.title)}
      text={reason || t(texts.text)}
      actions={<PrimaryButton content={t(texts.edit)} onPress={onClose} />}
    />
  );
}
