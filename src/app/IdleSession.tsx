import { useCallback, useEffect, useState } from 'react';
import waiting from '@/assets/pictures/notice-waiting';
import { appControl } from '@/platform/appControl';
import { appState } from '@/platform/appState';
import { storage } from '@/platform/storage';
import { signOut } from '@/services/session';
import { store } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import { expireSession } from '@/store/slices/global';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { lastTouch } from './Touches';

const limit = 300_000;
const texts = {
  title: { thai: 'เซสชันหมดอายุ', english: 'Session Expired' },
  idle: { thai: 'คุณไม่ได้ทำรายการในเวลาที่กำหนด', english: 'The session has expired.' },
  again: { thai: 'กรุณาเข้าสู่ระบบอีกครั้ง', english: 'Please Login again' },
};

/**
 * Ends a session in which nobody has touched the screen and nothing has happened for five minutes, and one that can't be
 * renewed. Only the sign-in page is left behind the notice.
 */
export function IdleSession() {
  const t = useText();
  const why = useAppSelector(({ globalReducer }) => globalReducer.sessionEnded);
  const [leaving, setLeaving] = useState(false);

  const check = useCallback(async () => {
    const acted = Number((await storage.read('lastActivity')) ?? Date.now());
    const idle = Date.now() - Math.max(acted, lastTouch());
    if (store.getState().auth.id && idle > limit) store.dispatch(expireSession('idle'));
  }, []);
  useEffect(() => {
    const timer = setInterval(check, 10_000);
    const stop = appState.watch(check);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [check]);

  useEffect(() => {
    if (why) signOut();
  }, [why]);

  /** The notice stays to the end: the app behind it starts anew. */
  const restart = async () => {
    setLeaving(true);
    await storage.write('SESSION_EXPIRE', 'true').catch(() => {});
    await appControl.restart();
  };
  return (
    <Dialog
      place="session"
      visible={why !== null}
      picture={<Picture of={waiting} on="white" width={120} />}
      title={t(texts.title)}
      text={why === 'lost' ? t(texts.again) : `${t(texts.idle)}\n${t(texts.again)}`}
      actions={<PrimaryButton content="Ok" busy={leaving} onPress={restart} />}
    />
  );
}
