import { leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { Id } from '@/services/types';
import { mapRSPCancel as texts } from '@/shared/texts/savingsPlan';
import { useText } from '@/store/hooks';
import { Completion } from '../Completion';

const message = {
  english:
    'You have cancelled your Regular\nSavings Plan. If you wish to set it\nagain, please do so from the goal\ndetail page.',
  thai: 'ท่านได้ยกเลิกแผนกำหนดแผนการทำ\nรายการอัตโนมัติแล้ว หากท่านต้องการ\nกำหนดแผนการลงทุนแบบประจำอีก\nครั้งโปรดกำหนดจากหน้ารายละเอียด\nเป้าหมาย',
};

/** The plan has ended. The list of plans lies below. */
export default function HasBeenCanceled({
  route: { params: { ReferenceID = '' } = {} },
}: PageProps<{ ReferenceID: Id }>) {
  const t = useText();
  return (
    <Completion
      title={t(texts.rspCancelled)}
      reference={`${t(texts.rspCancelRefID)}: ${ReferenceID}`}
      message={t(message)}
      onDone={() => leave({ dismiss: true })}
    />
  );
}
