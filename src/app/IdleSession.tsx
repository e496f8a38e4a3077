import { useCallback, useEffect, useState } from 'react';
import leaving from '@/assets/pictures/notice-waiting';
import { appControl } from '@/platform/appControl';
import { appState } from '@/platform/appState';
import { storage } from '@/platform/storage';
import { signOut } from '@/services/session';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { lastTouch } from './Touches';

const limit = 300_000;
const texts = {
  title: { thai: 'เซสชันหมดอายุุ', english: 'Session Expired' },
  text: {
    thai: 'คุณไม่ได้ทำรายการในเวลาที่กำหนด\nกรุณาเข้าสู่ระบบอีกครั้ง ',
    english: 'The session has expired.\nPlease Login again',
  },
};

/** Ends a session in which nobody has touched the screen and nothing has happened for five minutes. */
export function IdleSession() {
  const t = useText();
  const [expired, setExpired] = useState(false);
  const [ending, setEnding] = useState(false);

  const check = useCallback(async () => {
    const acted = Number((await storage.read('lastActivity')) ?? Date.now());
    const idle = Date.now() - Math.max(acted, lastTouch());
    if (store.getState().auth.id && idle > limit) setExpired(true);
  }, []);
  useEffect(() => {
    const timer = setInterval(check, 10_000);
    const stop = appState.watch(check);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [check]);

  /** The dialog stays to the end: the session behind it is not to be used any more. */
  const end = async () => {
    setEnding(true);
    await storage.write('SESSION_EXPIRE', 'true').catch(() => {});
    await signOut();
    await appControl.restart();
  };
  return (
    <Dialog
      place="session"
      visible={expired}
      picture={<Picture of={leaving} on="white" width={120} />}
      title={t(texts.title)}
      text={t(texts.text)}
      actions={<PrimaryButton content="Ok" busy={ending} onPress={end} />}
    />
  );
}
