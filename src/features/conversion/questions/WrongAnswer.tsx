import { useRoute } from '@react-navigation/native';
import refused from '@/assets/pictures/notice-refused';
import { removeBelow, replacePage } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { callCenter } from '@/platform/callCenter';
import { config } from '@/platform/config';
import { startAnew } from '@/services/session/session';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { CallCenterNotice } from '@/ui/CallCenterNotice';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  wrong: ["Sorry, you've got\nthe wrong answers.", 'ขออภัย\nท่านตอบคำถามไม่ถูกต้อง'],
  again: [
    'Please answer the questions again or\nkindly contact to Call center during\nthe business days and working hours.',
    'กรุณาตอบคำถามใหม่ หรือติดต่อ\nCall Center ภายในวันและเวลาทำการ',
  ],
  answer: ['ANSWER THE QUESTIONS', 'ตอบคำถามใหม่'],
  contact: ['Contact Call Center', 'ติดต่อ Call Center'],
  blocked: [
    "Sorry, you've got\nthe wrong answers\nexceeded the limitation.",
    'ขออภัย\nท่านตอบคำถามไม่ถูกต้อง\nเกินจำนวนที่กำหนด',
  ],
  call: [
    'Please contact to Call center during\nthe business days and working hours.',
    'กรุณาติดต่อ Call Center\nภายในวันและเวลาทำการ',
  ],
  callNow: ['CONTACT CALL CENTER', 'ติดต่อ Call Center'],
  back: ['Back', 'กลับไปที่หน้าแรก'],
});
const number = `\n${config.CALL_CENTER}`;

/** The answers were wrong: once more, or only the call centre can help. */
export default function WrongAnswer({ route: { params } }: PageProps<{ result: 'wrong' | 'block' }>) {
  const t = useText();
  const { key } = useRoute();
  const again = () => {
    removeBelow(key);
    replacePage(key, 'SecretQuestion_1');
  };
  if (params?.result === 'block') {
    return (
      <CallCenterNotice
        picture={refused}
        title={t(texts.blocked)}
        text={t(texts.call) + number}
        words={texts.callNow}
        // Nobody gets into the app who has not proved who they are.
        link={{ content: t(texts.back), onPress: startAnew }}
      />
    );
  }
  return (
    <NoticePage
      picture={refused}
      title={t(texts.wrong)}
      text={t(texts.again) + number}
      action={{ content: t(texts.answer), onPress: again }}
      link={{ content: t(texts.contact), onPress: callCenter }}
    />
  );
}
