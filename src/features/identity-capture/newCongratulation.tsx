import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import verified from '@/assets/pictures/notice-verified';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useText } from '@/store/hooks';
import { requestIdentityData } from '@/store/slices/onboarding';
import { NoticePage } from '@/ui/NoticePage';

const texts = textTable({
  shop: [
    'Congratulations!\nYou have successfully\nverified your identity\nwith 7-Eleven',
    'ยินดีด้วย!\nท่านได้ยืนยันตัวตนผ่าน\n7 - Eleven สำเร็จแล้ว',
  ],
  bank: [
    'Congratulations!\nYou have successfully\nverified your identity\nwith NDID.',
    'ยินดีด้วย!\nท่านได้ยืนยันตัวตนรูปแบบ\nดิจิทัล (NDID) สำเร็จแล้ว',
  ],
  next: ['Please complete your personal information', 'กรุณากรอกข้อมูลเพิ่มเติม\nเพื่อเปิดบัญชีให้สำเร็จ'],
  ok: ['Ok', 'ตกลง'],
});

/** How the pages and the reports name each way to verify an identity. */
const ways = {
  shop: { channel: '7-11', screen: 'seven eleven success', log: 'seven eleven succes : submit' },
  bank: { channel: 'NDID', screen: 'ndid success', log: 'tap_button ndid success : submit' },
} as const;

interface Params {
  /** "7-11": at the counter of a shop. Otherwise a bank has vouched for the customer. */
  message: string;
}

/** The identity is verified. After the password the application goes on. */
export default function NewCongratulation({ route: { params: { message = '' } = {} } }: PageProps<Params>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const way = message === '7-11' ? 'shop' : 'bank';
  const { channel, screen, log } = ways[way];
  useEffect(() => {
    storage.write('Account_Opening_Channel', channel);
    recordScreen('kyc flow', screen);
  }, [channel, screen]);
  useEffect(() => {
    const { id } = store.getState().auth;
    Keyboard.dismiss();
    dispatch(requestIdentityData());
    storage.remove(`${id}_ndid_confirmation`);
    storage.write(`${id}_congrat_screen`, 'true');
  }, [dispatch]);
  const goOn = () => {
    tapEvent('tap_button', { section: 'kyc flow', screen, element: 'submit' });
    activityLog(log, '');
    go('Password', { nextScreen: 'NDID_Personal_Details', type: message });
  };
  return (
    <NoticePage
      picture={verified}
      title={t(texts[way])}
      text={t(texts.next)}
      action={{ content: t(texts.ok), onPress: goOn }}
    />
  );
}
