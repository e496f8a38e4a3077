import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import refused from '@/assets/pictures/notice-refused';
import { back, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useWayBack } from '@/navigation/wayBack';
import { reportActivity } from '@/services/activity';
import { reasonOf } from '@/services/http';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { useCallCenter } from '@/ui/CallCenterNotice';
import { Dialog } from '@/ui/Dialog';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { type NoticeEntry, notices, recordCall } from './notices';

const texts = textTable({
  or: ['or', 'หรือ'],
  report: ['Send information to Call Center', 'ส่งข้อมูลให้ฝ่ายบริการลูกค้า'],
  sent: ['Send information success', 'ส่งข้อมูลสำเร็จ'],
  goHome: [
    "You've successfully sent the\ninformation to customer service.\nPlease press Ok to go back to home.",
    'ท่านส่งข้อมูลให้ฝ่ายบริการลูกค้า\nสำเร็จแล้ว กรุณากดปุ่มตกลง\nเพื่อกลับไปยังหน้าแรก',
  ],
  ok: ['OK', 'ตกลง'],
});

/** Tells the call centre of a change that has failed. It is only said to be sent when the service has it. */
function useReport(page: string) {
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState(false);
  const [isSent, setSent] = useState(false);
  const send = async () => {
    setBusy(true);
    const sent = await reportActivity(`${page} : send information to call center`, '');
    setBusy(false);
    if (sent) setSent(true);
    else dispatch(showAlert(reasonOf()));
  };
  return { busy, isSent, send };
}

/** How a change of a password, an address, a name or a number has ended. The name of the page tells which. */
export default function Notice({ route: { params } }: PageProps<{ message: string }>) {
  const t = useText();
  const { name } = useRoute();
  const entry: NoticeEntry = notices[name as keyof typeof notices];
  const { picture, before, action, calls, reports, link, hasArrow, onOpen } = entry;
  const { title, text } = (params?.message === 'changeEmail' && entry.ofEmail) || entry;
  const call = useCallCenter(calls ? undefined : recordCall);
  const { busy, isSent, send } = useReport(name);
  useEffect(() => void onOpen?.(), [onOpen]);
  // What was refused can be put right.
  useWayBack(picture === refused && !hasArrow ? action?.[1] : undefined);

  const control = (of: NoticeEntry['link']) => of && { content: t(of[0]), onPress: () => void of[1]() };
  const other = reports ? { content: t(texts.report), busy, onPress: send } : control(link);
  return (
    <>
      <NoticePage
        picture={picture}
        title={t(title)}
        text={t(text)}
        header={hasArrow && <Header onLeftPress={back} stepBarEnabled={false} />}
        before={control(before)}
        action={control(action) ?? call}
        second={calls && call}
        or={action && (calls || other) ? t(texts.or) : undefined}
        link={other}
      />
      <Dialog
        visible={isSent}
        title={t(texts.sent)}
        text={t(texts.goHome)}
        actions={<PrimaryButton content={t(texts.ok)} onPress={() => goToTab('Settings')} />}
      />
    </>
  );
}
