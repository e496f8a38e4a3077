import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';

const texts = textTable({
  busy: [
    "Too many users are logged in at this moment.\nPlease click 'Ok' button once again to resume.",
    "ขณะนี้ระบบมีผู้ใช้งานเป็นจำนวนมาก \n กรุณากดปุ่ม 'ตกลง'  \n เพื่อทำรายการใหม่อีกครั้ง ",
  ],
  close: ['close', 'ปิด'],
});

/** A signature could not be sent: the page below sends it again. `errorCode` tells the call centre how far it came. */
export default function RetryProcessModal({
  route: { params: { errorCode = '' } = {} },
}: PageProps<{ errorCode: string }>) {
  const t = useText();
  return (
    <Dialog
      visible
      title={t(texts.busy) + errorCode}
      onClose={back}
      actions={<PrimaryButton content={t(texts.close)} onPress={back} />}
    />
  );
}
