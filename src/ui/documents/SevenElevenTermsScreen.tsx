/*
 * Shows the shop's terms on a `TermsPage` and goes on to the one-time password form once they are
 * accepted. The mark is kept here, while `TermsPage` keeps whether the text has been read to its
 * end.
 */
import { useState } from 'react';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { useAppSelector } from '@/store/hooks';
import { GradientBackground } from '../Screen';
import { TermsPage } from './TermsPage';

const clauses = [
  'บริษัทให้บริการพิสูจน์และยืนยันตัวตนทางดิจิทัลผ่านเครือข่าย National Digital ID (NDID) โดยท่านแสดงตนที่เคาน์เตอร์ของร้านเซเว่น-อีเลฟเว่น',
  'ท่านต้องใช้บัตรประชาชนตัวจริงของท่านเอง และยินยอมให้ร้านอ่านข้อมูลจากบัตรและถ่ายภาพใบหน้าของท่าน เพื่อส่งให้บริษัทใช้พิสูจน์ตัวตน',
  'QR Code มีอายุจำกัดและใช้ได้เฉพาะกับตัวท่านเท่านั้น โปรดอย่าส่งต่อให้ผู้อื่น',
  'บริษัทจะใช้ข้อมูลดังกล่าวเพื่อเปิดบัญชีและปฏิบัติตามกฎหมาย โดยดูแลข้อมูลตามคำประกาศนโยบายความเป็นส่วนตัวของบริษัท',
  `เครือข่าย NDID มีข้อตกลงและเงื่อนไขของเครือข่ายเอง ซึ่งท่านอ่านได้ที่ ${config.NDID_HELP}`,
];
/**
 * The numbers come from the order of the clauses. As one string, the terms are drawn by `HtmlText`
 * in `TermsPage`.
 */
const terms = clauses.map((clause, index) => `<p>${index + 1}. ${clause}</p>`).join('');

/** The terms of proving one's identity at a shop. In Thai, whatever the language. */
export function SevenElevenTermsScreen() {
  const isLoading = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const [isChecked, setChecked] = useState(false);
  // The mark is taken away before leaving, so that whoever comes back has to agree again.
  const accept = () => {
    setChecked(false);
    go('otp_form', { message: '7-11' });
  };
  // This unmounts `TermsPage`, so the text must be read to its end again afterwards, though
  // `isChecked` survives.
  if (isLoading) return <GradientBackground />;
  return (
    <TermsPage
      title={'ข้อตกลงและเงื่อนไขการใช้\nบริการของ เซเว่น-อีเลฟเว่น'}
      leave={{ onPress: () => go('SevenEleven') }}
      terms={terms}
      agreement={{ text: null, isChecked, onChange: setChecked }}
      accept={{ content: 'ยอมรับ', onPress: accept }}
    />
  );
}
