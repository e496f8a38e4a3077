import { useState } from 'react';
import leaving from '@/assets/pictures/notice-question';
import refused from '@/assets/pictures/notice-refused';
import { goToTab } from '@/navigation/go';
import { appControl } from '@/platform/appControl';
import { activityLog, tapEvent } from '@/services/activity';
import { leavePhone } from '@/services/session/session';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { NoticePage } from '@/ui/NoticePage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { size } from '@/ui/theme';

const texts = textTable({
  title: ['Unable to proceed', 'ทำรายการไม่สำเร็จ'],
  text: [
    'This account has already been registered. Please use your existing\nusername to log in.',
    'บัญชีนี้ถูกลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพแล้ว\nกรุณาใช้รหัสผู้ใช้งานที่ท่านเคย\nลงทะเบียนไว้ เข้าสู่ระบบ',
  ],
  home: ['Back to home', 'กลับไปหน้าแรก'],
  or: ['or', 'หรือ'],
  logIn: ['Logout to re-login', 'ออกจากระบบเพื่อเข้าสู่ระบบใหม่'],
  logOut: ['Logout', 'ออกจากระบบ'],
  meaning: ['This device will be signed out of\nYour User ID', 'อุปกรณ์เครื่องนี้ จะถูกลงชื่อออกจาก\nรหัสผู้ใช้งานของคุณอัตโนมัติ'],
  ok: ['OK', 'ตกลง'],
  cancel: ['CANCEL', 'ยกเลิก'],
});

function record(element: string) {
  const screen = 'duplicate pvd user';
  tapEvent('tap_button', { section: 'new to pvd flow', screen, element, location: 'company code', type: 'icon' });
  activityLog(`${screen} : icon chevron left`, '');
}

/** The member has another user name already, and can sign in with that. */
export default function DuplicateMember() {
  const t = useText();
  const [asks, setAsks] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const goHome = () => {
    record('back to home');
    goToTab();
  };
  const ask = () => {
    record('re-login');
    setAsks(true);
  };
  const logOut = () => {
    setLeaving(true);
    leavePhone().finally(appControl.restart);
  };
  const close = isLeaving ? undefined : () => setAsks(false);
  return (
    <>
      <NoticePage
        picture={refused}
        title={t(texts.title)}
        text={t(texts.text)}
        action={{ content: t(texts.home), onPress: goHome }}
        or={t(texts.or)}
        link={{ content: t(texts.logIn), onPress: ask }}
      />
      <Dialog
        visible={asks}
        picture={<Picture of={leaving} on="white" width={size(120)} />}
        title={t(texts.logOut)}
        text={t(texts.meaning)}
        onClose={close}
        actions={
          <>
            <PrimaryButton content={t(texts.ok)} busy={isLeaving} onPress={logOut} />
            <PrimaryButton content={t(texts.cancel)} kind="outline" disabled={isLeaving} onPress={close} />
          </>
        }
      />
    </>
  );
}
