import offline from '@/assets/pictures/notice-offline';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { startAnew } from '@/services/session';
import { useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { size } from '@/ui/theme';

const texts = {
  sorry: { english: 'Sorry', thai: 'ขออภัย' },
  connection: {
    english: 'Connection error\nPlease try again',
    thai: 'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง',
  },
  ok: { english: 'Ok', thai: 'รับทราบ' },
};

/** A service could not be reached. Without its first code a new phone starts anew. */
export default function Modal({ route: { params } }: PageProps<{ message: string }>) {
  const t = useText();
  const close = () => (params?.message === 'Feed' ? startAnew() : back());
  return (
    <Dialog
      visible
      picture={<Picture of={offline} on="white" width={size(120)} />}
      title={t(texts.sorry)}
      text={t(texts.connection)}
      actions={<PrimaryButton content={t(texts.ok)} onPress={close} />}
    />
  );
}
