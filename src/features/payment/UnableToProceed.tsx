import refused from '@/assets/pictures/notice-refused';
import { config } from '@/platform/config';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { CallCenterNotice } from '@/ui/CallCenterNotice';

const texts = textTable({
  title: ['Unable to proceed', 'ขออภัยทำรายการไม่สำเร็จ'],
  text: [
    'If you have any questions or\nconcerns, please contact Call Center\nMonday - Friday  8:30 - 17:00\nTel. ',
    'หากมีข้อสงสัยหรือต้องการ\nสอบถามรายละเอียดเพิ่มเติม\nกรุณาติดต่อฝ่ายบริการลูกค้า\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
  ],
  home: ['Back to home', 'กลับไปยังหน้าแรก'],
});

/** Nothing more can be done in the app. */
export function UnableToProceed({ onLeave }: { onLeave: () => void }) {
  const t = useText();
  return (
    <CallCenterNotice
      picture={refused}
      title={t(texts.title)}
      text={t(texts.text) + config.CALL_CENTER}
      link={{ content: t(texts.home), onPress: onLeave }}
    />
  );
}
