import refused from '@/assets/pictures/notice-not-found';
import { config } from '@/platform/config';
import { recordTap } from '@/services/activity';
import { startAnew } from '@/services/session';
import { useText } from '@/store/hooks';
import { CallCenterNotice } from '@/ui/CallCenterNotice';

const texts = {
  title: {
    english: 'We are sorry, \nthis account is not \navailable on Varnel TH App',
    thai: 'ขออภัย\nบัญชีนี้ไม่สามารถใช้งาน\nบน Varnel TH ได้',
  },
  contact: {
    english: 'If you have any questions or\nconcerns, please contact Call Center\nMonday - Friday  8:30 - 17:00\nTel. ',
    thai: 'หากมีข้อสงสัยหรือต้องการ\nสอบถามรายละเอียดเพิ่มเติม\nกรุณาติดต่อฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
  },
  home: { english: 'Back to home', thai: 'กลับไปยังหน้าแรก' },
};

const here = { section: 'convert customer flow', screen: 'agent login not allow message' };

/** The end of the road for a customer whose account can't be used here. */
export default function Not_available_acc() {
  const t = useText();
  const restart = () => {
    recordTap({ ...here, element: 'back to feed', type: 'text' });
    startAnew();
  };
  return (
    <CallCenterNotice
      picture={refused}
      title={t(texts.title)}
      text={t(texts.contact) + config.CALL_CENTER}
      onCall={() => recordTap({ ...here, element: 'contact call center' })}
      link={{ content: t(texts.home), onPress: restart }}
    />
  );
}
