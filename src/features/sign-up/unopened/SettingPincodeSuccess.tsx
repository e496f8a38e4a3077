/*
 * Confirms the new PIN and leads on. The message from the route decides where to, and the same
 * button serves both cases.
 */
import { useEffect } from 'react';
import success from '@/assets/pictures/notice-success';
import { go, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen, recordTap } from '@/services/activity';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

/**
 * Goes through `t`, while the other words are written straight into the markup.
 */
const title = { english: 'Success!', thai: 'สำเร็จ!' };
const screen = 'mf_soft_register_08';

/** The PIN is set. All but the title is in Thai, whatever the language. */
export default function SettingPincodeSuccess({ route: { params: { message } = {} } }: PageProps<{ message: string }>) {
  const t = useText();
  useEffect(() => recordScreen(screen, screen), []);
  // 'change pin' returns to the settings. Any other message, or none, opens the feed.
  const next = () => {
    recordTap({ section: 'login flow', screen: 'setup biometric', element: 'next' });
    if (message === 'change pin') go('AppSettings');
    else goToTab('Feed');
  };
  return (
    <NoticePage
      picture={success}
      title={t(title)}
      text={'ท่านได้ตั้งรหัสผ่าน PIN CODE\nสำหรับคำสั่งซื้อขายและยืนยันตัวตนแล้ว'}
      action={{ content: 'ถัดไป', onPress: next }}
    />
  );
}
