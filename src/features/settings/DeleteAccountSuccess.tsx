import { useState } from 'react';
import success from '@/assets/pictures/notice-success';
import { appControl } from '@/platform/appControl';
import { leavePhone } from '@/services/session/session';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['Your account has\nbeen deleted', 'บัญชีของท่านถูกปิดแล้ว'],
  logOut: ['You will be logged out immediately!', 'ท่านจะถูกออกจากระบบโดยอัตโนมัติ'],
  login: ['Back to login', 'กลับสู่หน้าแรก'],
});

/** The account is gone. What the phone knows of its owner goes with the way back to the sign-in. */
export default function DeleteAccountSuccess() {
  const t = useText();
  const [busy, setBusy] = useState(false);
  const start = () => {
    setBusy(true);
    leavePhone('nothing').finally(appControl.restart);
  };
  return (
    <NoticePage
      picture={success}
      title={t(texts.title)}
      text={t(texts.logOut)}
      action={{ content: t(texts.login), busy, onPress: start }}
    />
  );
}
