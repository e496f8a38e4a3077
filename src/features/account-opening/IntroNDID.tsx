/*
 * Explains NDID before the customer sets out on it and offers three ways on: back, a web page with
 * more details, or the Disclaimer page. Each way first reports the tap through the shared
 * `records` and then navigates. Nothing is fetched and no state is kept, so the page can be opened
 * again without any preparation.
 */
import { useEffect } from 'react';
import digitalId from '@/assets/pictures/digital-id';
import { back, go } from '@/navigation/go';
import { config } from '@/platform/config';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { recordsOf } from './records';

const texts = textTable({
  title: ['Identity Verification By NDID', 'ยืนยันตัวตนด้วยบริการ NDID'],
  text: [
    'Identity Verification via The National Digital ID (NDID) platform is a service for a person who need to verify the Identity through digital platforms. You have to had a facial recognition with an identity provider you preferred before doing the identity verification.',
    'การยืนยันตัวตนผ่านแพลตฟอร์ม National Digtal ID (NDID) เป็นบริการสำหรับผู้ที่ต้องการ ยืนยันตัวตนทางดิจิทัลเพื่อสมัครใช้บริการต่างๆ โดยท่านจะต้องเคยบันทึกภาพใบหน้า (Facial recognition) ไว้กับผู้\u2060ให้\u2060บริการพิสูจน์และยืนยันตัวตน',
  ],
  more: ['More details about NDID', 'เรียนรู้เพิ่มเติมเกี่ยวกับ NDID'],
});

/**
 * The picture module holds several pictures in a fixed order. This page takes the second,
 * MobileBanking the first, so a reordering changes both. A missing entry becomes an empty string.
 */
const [, picture = ''] = digitalId;
const records = recordsOf('ndid introduction');

/** What it means to be vouched for. */
export default function IntroNDID() {
  const t = useText();
  // The empty list makes this run once per mount, so a change of language does not report the page
  // as opened again.
  useEffect(records.opened, []);
  const leave = () => {
    records.left();
    back();
  };
  const showMore = () => {
    records.tapped('more details', { type: 'text' });
    go('WebViewPage', { source: config.NDID_HELP, title: 'NDID more details' });
  };
  const next = () => {
    records.tapped('next');
    go('Disclaimer');
  };
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={leave} />}
      picture={picture}
      title={t(texts.title)}
      text={t(texts.text)}
      before={{ content: t(texts.more), onPress: showMore }}
      action={{ content: t(mapOnboarding.ok), onPress: next }}
    />
  );
}
