import { BiometricOffer } from './BiometricOffer';

const texts = {
  title: { english: 'Login with Fingerprint', thai: 'ล็อกอินด้วย Fingerprint' },
  text: {
    english: 'Enable Fingerprint\nfor next login ',
    thai: 'เปิดใช้งาน Fingerprint\nเพื่อล็อกอินครั้งต่อไป',
  },
  use: { english: 'Use fingerprint', thai: 'ใช้ Fingerprint' },
};

export default function SettingFingerprintId() {
  return <BiometricOffer texts={texts} page="mf_SettingFingerPrint" sensor="fingerprint" />;
}
