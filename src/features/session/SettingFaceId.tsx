import { BiometricOffer } from './BiometricOffer';

const texts = {
  title: { english: 'Login with Face ID', thai: 'ล็อกอินด้วย Face ID' },
  text: { english: 'Enable Face ID for next login', thai: 'เปิดใช้งาน Face ID เพื่อล็อกอินครั้งต่อไป' },
  use: { english: 'Use Face ID', thai: 'ใช้ Face ID' },
};

export default function SettingFaceId() {
  return <BiometricOffer texts={texts} page="mf_Setting_Face_id" sensor="face id" />;
}
