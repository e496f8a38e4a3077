import warning from '@/assets/pictures/notice-warning';
import { pop } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = {
  title: { english: 'Unable to proceed', thai: 'ทำรายการไม่สำเร็จ' },
  text: {
    english: 'Due to high volume of transactions,\nour system is currently unavailable.\nPlease try again later.',
    thai: 'เนื่องจากขณะนี้มีผู้ใช้บริการเป็นจำนวนมาก\nกรุณาทำรายการใหม่อีกครั้ง',
  },
  ok: { english: 'Ok', thai: 'ตกลง' },
};

/** The service takes no more requests for now. An account creation left its waiting page below this one. */
export default function Rate_Limit({ route: { params } }: PageProps<{ afterSuccess: string }>) {
  const t = useText();
  const leave = () => pop(params?.afterSuccess === 'error_rate_limit_login' ? 2 : 1);
  return (
    <NoticePage
      picture={warning}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.ok), onPress: leave }}
    />
  );
}
