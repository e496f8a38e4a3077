import leaving from '@/assets/pictures/notice-question';
import { go } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { deletionTitle } from './ContactCallCenter';

const texts = textTable({
  sure: [
    'Are you sure you want to delete your\naccount? You won’t be able to restore\nand you will be logged out\nimmediately!',
    'ท่านมีความประสงค์ลบบัญชีใช่หรือไม่?\nท่านจะไม่สามารถกู้คืนข้อมูล\nและจะถูกออกจากระบบโดยอัตโนมัติ',
  ],
  confirm: ['Confirm', 'ยืนยัน'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/** Says what a deletion means, before the password allows it. */
export default function ConfirmDeleteAccount() {
  const t = useText();
  const giveUp = () => go('AppSettings');
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={giveUp} />}
      picture={leaving}
      title={t(deletionTitle)}
      text={t(texts.sure)}
      action={{ content: t(texts.confirm), onPress: () => go('EnterSN_DeleteAccount') }}
      second={{ content: t(texts.cancel), onPress: giveUp }}
    />
  );
}
