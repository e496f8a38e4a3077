import { useEffect, useState } from 'react';
import waiting from '@/assets/pictures/notice-waiting';
import { appControl } from '@/platform/appControl';
import { appState } from '@/platform/appState';
import { storage } from '@/platform/storage';
import { signOut } from '@/services/session/session';
import { useAppSelector, useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { endIfIdle } from './endIfIdle';

const texts = {
  title: { thai: 'เซสชันหมดอายุ', english: 'Session Expired' },
  idle: { thai: 'คุณไม่ได้ทำรายการในเวลาที่กำหนด', english: 'The session has expired.' },
  again: { thai: 'กรุณาเข้าสู่ระบบอีกครั้ง', english: 'Please Login again' },
};

/** Ends a session that nobody uses, or that can't be renewed. Only the sign-in page is left behind the notice. */
export function IdleSession() {
  const t = useText();
  const why = useAppSelector(({ globalReducer }) => globalReducer.sessionEnded);
  const [leaving, setLeaving] = useState(false);

  useEffect(() => {
    const timer = setInterval(endIfIdle, 10_000);
    const stop = appState.watch(endIfIdle);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, []);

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
