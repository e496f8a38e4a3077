/*
 * Tells that the risk profile has run out and offers the way to a new assessment. The caller owns
 * `visible`, so both buttons end in `onClose`, and only the first one also navigates.
 */
import warning from '@/assets/pictures/notice-warning';
import { go } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '../Dialog';
import { PrimaryButton } from '../PrimaryButton';
import { Picture } from '../pictures/Picture';
import { size } from '../theme';

const texts = textTable({
  expired: ['Please do risk assetment again.', 'กรุณาทำแบบประเมินความเสี่ยงใหม่ เนื่องจากครบกำหนดแล้ว'],
  ok: ['Ok', 'ตกลง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** No order without a risk profile that still holds. A new one leads back to the cart. */
export function RiskExpiredDialog({ visible, onClose }: Props) {
  const t = useText();
  // Closes before it navigates, so that the dialog isn't still open over the page that comes next.
  // `screen: 'cart'` tells the assessment where it was started from.
  const assess = () => {
    onClose();
    go('RiskAssessment', { screen: 'cart' });
  };
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      picture={<Picture of={warning} on="white" width={size(120)} />}
      title={t(texts.expired)}
      actions={
        <>
          <PrimaryButton content={t(texts.ok)} onPress={assess} />
          <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={onClose} />
        </>
      }
    />
  );
}
