/*
 * Tells the customer that saving failed and offers three ways on: the call center, the page
 * before, or the home tab. Trying again sends nothing by itself; it merely goes back to where the
 * customer came from. The page reads no params, so it says the same whatever the cause.
 */
import refused from '@/assets/pictures/notice-refused';
import { back, goToTab } from '@/navigation/go';
import { callCenter } from '@/platform/callCenter';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['Unable to proceed', 'ทำรายการไม่สำเร็จ'],
  text: ['We are unable to proceed with your request. Please try again.', 'ขออภัยท่านทำรายการไม่สำเร็จ\nกรุณาลองอีกครั้ง'],
  call: ['Contact call center', 'ติดต่อ ฝ่ายบริการลูกค้า'],
  or: ['or', 'หรือ'],
  again: ['Try again', 'ลองอีกครั้ง'],
  home: ['Back to home', 'กลับไปที่หน้าแรก'],
});

/** The tax form was not saved. */
export default function CrsFormError() {
  const t = useText();
  return (
    <NoticePage
      picture={refused}
      title={t(texts.title)}
      text={t(texts.text)}
      before={{ content: t(texts.call), onPress: callCenter }}
      or={t(texts.or)}
      action={{ content: t(texts.again), onPress: back }}
      second={{ content: t(texts.home), onPress: () => goToTab('Feed') }}
    />
  );
}
