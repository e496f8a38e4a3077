import { useEffect } from 'react';
import success from '@/assets/pictures/notice-success';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap } from '@/services/activity';
import { arrive } from '@/services/session/destination';
import { useAppSelector, useText } from '@/store/hooks';
import { getUnitholderMF, getUnitholderPVD } from '@/store/selectors';
import { NoticePage } from '@/ui/NoticePage';
import { flowName } from './biometricAnswer';

const texts = {
  title: { english: 'Success!', thai: 'สำเร็จ!' },
  text: {
    english: 'You have set Biometric\nfor logging in',
    thai: 'ท่านได้ตั้งค่า BIOMETRIC\nสำหรับลงชื่อเข้าใช้งาน',
  },
  next: { english: 'Next', thai: 'ถัดไป' },
};

const screen = 'complete setup biometric';

/** From now on the customer signs in by face or finger. */
export default function SettingBiometricSuccess() {
  const t = useText();
  const hasBoth = useAppSelector((state) => getUnitholderPVD(state) && getUnitholderMF(state));
  useEffect(() => {
    flowName().then((section) => recordScreen(section, screen));
  }, []);
  const next = async () => {
    recordTap({ section: await flowName(), screen, element: 'next' });
    await storage.remove('prevScreen');
    await arrive(hasBoth ? 'Portfolio' : 'Feed');
  };
  return (
    <NoticePage
      picture={success}
      title={t(texts.title)}
      text={t(texts.text)}
      action={{ content: t(texts.next), onPress: next }}
    />
  );
}
