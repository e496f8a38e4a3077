/*
 * Introduces the PIN and leads to the page that sets it. On opening, it records the visit and
 * prepares the customer's record in the phone's storage.
 */
import { useEffect } from 'react';
import secure from '@/assets/pictures/notice-secure';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { recordScreen } from '@/services/activity';
import { store } from '@/store';
import { NoticePage } from '@/ui/NoticePage';

const screen = 'mf_soft_set_pin_01';

/** What this phone keeps of each customer, under their id. */
async function beginRecord() {
  // Without an id there is no key to write under. A record that exists is left alone, so a second
  // visit does not reset it.
  const { id } = store.getState().auth;
  if (!id || (await storage.read(id)) !== null) return;
  await storage.write(id, JSON.stringify({ id, pincode: '', bio: false }));
  await storage.write('userid', JSON.stringify(id));
}

/** Introduces the PIN that confirms orders. In Thai, whatever the language. */
export default function SettingPincode({ route: { params: { message } = {} } }: PageProps<{ message: string }>) {
  // A failure of the storage is swallowed, so the page stays usable.
  useEffect(() => {
    recordScreen(screen, screen);
    beginRecord().catch(() => {});
  }, []);
  // Passes 'set new pin' through; anything else, also no message, becomes 'soft register'.
  const next = () => go('Pin', { message: message === 'set new pin' ? message : 'soft register' });
  return (
    <NoticePage
      picture={secure}
      title={'ตั้งรหัส PIN CODE สำหรับ\nคำสั่งซื้อขายและยืนยันตัวตน'}
      action={{ content: 'ตั้งรหัสผ่าน PIN CODE', onPress: next }}
    />
  );
}
