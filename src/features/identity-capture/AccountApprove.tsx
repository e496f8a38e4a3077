import { useEffect } from 'react';
import verified from '@/assets/pictures/notice-verified';
import { goToTab } from '@/navigation/go';
import { analytics } from '@/platform/analytics';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useText } from '@/store/hooks';
import { approvedAcknowledge } from '@/store/slices/onboarding';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  title: ['Congratulations!\nYou have successfully\nverified your identity.', 'ยินดีด้วย!\nท่านได้ยืนยันตัวตน\nสำเร็จแล้ว'],
  start: ['Start investing online with\nVarnel', 'เริ่มลงทุนกับ Varnel'],
  accept: ['Accept', 'ตกลง'],
});

/** How the reports name the way in which the identity was verified. */
const reported: Record<string, string> = {
  NDID: 'ndid',
  '7-11': 'seven eleven',
  seven: 'seven eleven',
  counter_service: 'seven eleven',
};
const channel = async () => reported[(await storage.read('Account_Opening_Channel')) ?? ''];

async function recordAccept() {
  // Whoever came another way counts as one of the shops' here.
  const name = (await channel()) ?? 'seven eleven';
  recordTap({ section: 'kyc flow', screen: `${name} account approved`, element: 'submit', type: 'icon' });
  analytics.sale('approved_account', { channel: name });
}

/** The account is open: the customer reads it once, and starts to invest. */
export default function AccountApprove() {
  const t = useText();
  const dispatch = useAppDispatch();
  useEffect(() => {
    channel().then((name = 'foreigner') => recordScreen('kyc flow', `${name} account approved`));
    dispatch(approvedAcknowledge());
  }, [dispatch]);
  const accept = async () => {
    recordAccept();
    await storage.write(`${store.getState().auth.id}_trackapproved`, 'true');
    // What lies below may be a correction of the application, which is over.
    goToTab();
  };
  return (
    <NoticePage
      picture={verified}
      title={t(texts.title)}
      text={t(texts.start)}
      action={{ content: t(texts.accept), onPress: accept }}
    />
  );
}
