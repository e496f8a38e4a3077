import { useEffect } from 'react';
import type { PageProps } from '@/navigation/pages';
import type { Id } from '@/services/types';
import { mapRSPCreate as texts } from '@/shared/texts/savingsPlan';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getName } from '@/store/selectors';
import { requestRSPList } from '@/store/slices/orderWizards';
import { Completion } from '../Completion';
import { leaveFlow } from '../leaveFlow';

const message = {
  english:
    "We'll notify you upon creation of\nyour units within the next business\nday. Your investment details has\nbeen sent to your email address.",
  thai: 'เราจะแจ้งให้ท่านทราบเกี่ยวกับหน่วยลง\nทุนของท่านภายในวันทำการถัดไปโดย\nเราได้ส่งรายละเอียดการลงทุนของท่าน\nไปที่อีเมลของท่านแล้ว',
};

/** The plan has been set up. */
export default function PlanCompletion({
  route: { params: { ReferenceID = '', popToFund } = {} },
}: PageProps<{ ReferenceID: Id; popToFund: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const name = useAppSelector(getName) ?? '';
  // Not everybody leaves by the button.
  useEffect(() => void dispatch(requestRSPList()), [dispatch]);
  return (
    <Completion
      title={`${t(texts.rspCongratulations)} ${name}${t(texts.rspAllSet)}`}
      reference={`${t(texts.rspRefID)}: ${ReferenceID}`}
      message={t(message)}
      onDone={() => {
        dispatch(requestRSPList());
        leaveFlow(popToFund, { rspEnabled: true });
      }}
    />
  );
}
