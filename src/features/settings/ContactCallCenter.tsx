import leaving from '@/assets/pictures/notice-question';
import { back } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { config } from '@/platform/config';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { CallCenterNotice } from '@/ui/CallCenterNotice';

export const deletionTitle = { english: 'Delete my account', thai: 'ปิดบัญชีของฉัน' };

const texts = textTable({
  active: [
    'You have an active account.\nIf you want to delete an account\nPlease contact Call Center\nMonday - Friday  8:30 - 17:00\nTel. ',
    'บัญชีของท่าน\nยังมีรายการใช้งานอยู่\nหากท่านประสงค์ปิดบัญชี\nกรุณาติดต่อ ฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
  ],
  back: ['Back', 'กลับ'],
});

/** Who holds an account with the company can't delete the one of the app alone. */
export default function ContactCallCenter() {
  const t = useText();
  useWayBack(back);
  return (
    <CallCenterNotice
      picture={leaving}
      title={t(deletionTitle)}
      text={t(texts.active) + config.CALL_CENTER_INTERNATIONAL}
      link={{ content: t(texts.back), onPress: back }}
    />
  );
}
