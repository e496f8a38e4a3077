import refused from '@/assets/pictures/notice-refused';
import { back } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';
import { reportTexts } from './texts';
import { toReports } from './useReport';

const texts = textTable({
  title: ['Unable to proceed', 'ทำรายการไม่สำเร็จ'],
  text: ['We are unable to process with your\nrequest, please try again.', 'กรุณาทำรายการใหม่อีกครั้ง'],
});

/** A report was not sent, as far as anybody knows. Going back, one finds what one chose. */
export default function Fail_Sent_Email() {
  const t = useText();
  useWayBack(back);
  return (
    <NoticePage
      picture={refused}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(reportTexts.ok), onPress: toReports }}
    />
  );
}
