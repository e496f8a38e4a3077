/*
 * Confirms that a device has been removed and names it in the message. The button and the way back
 * share goOn, which closes this page and opens ManageDevice in the current language.
 */
import success from '@/assets/pictures/notice-success';
import { backFrom, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useWayBack } from '@/navigation/wayBack';
import { useLanguage, useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const title = { english: 'Successfully deleted\nthe device', thai: 'ลบอุปกรณ์สำเร็จ' };
const ok = { english: 'Ok', thai: 'ตกลง' };

/** A phone is removed. */
export default function SuccessDeleteDevice({ route: { params } }: PageProps<{ deviceName: string }>) {
  const t = useText();
  const language = useLanguage();
  const name = params?.deviceName ?? '';
  // Built at each render because the name is part of both texts. Without parameters the name is
  // empty, so the word "undefined" does not appear.
  const text = {
    english: `${name} has already\nsigned out of your user ID`,
    thai: `ท่านได้ลบอุปกรณ์ ${name}\nสำเร็จแล้ว`,
  };
  const goOn = () => {
    backFrom('SuccessDeleteDevice');
    go('ManageDevice', { language });
  };
  useWayBack(goOn);
  return <NoticePage picture={success} title={t(title)} text={t(text)} action={{ content: t(ok), onPress: goOn }} />;
}
