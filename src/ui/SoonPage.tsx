import { useRoute } from '@react-navigation/native';
import waiting from '@/assets/pictures/notice-waiting';
import { type LeaveOptions, leave, ref, reset } from '@/navigation/go';
import { useOpensTab } from '@/navigation/useOpensTab';
import { useWayBack } from '@/navigation/wayBack';
import { useText } from '@/store/hooks';
import { PrimaryButton } from './PrimaryButton';
import { Picture } from './pictures/Picture';
import { Screen } from './Screen';
import { StateNotice } from './StateNotice';
import { widthPercentageToDP } from './theme';

const texts = {
  title: { english: 'This page is coming soon', thai: 'หน้านี้กำลังจะเปิดให้บริการ' },
  text: {
    english: 'We are still working on it.\nThank you for your patience.',
    thai: 'เรากำลังเตรียมหน้านี้ให้พร้อมใช้งาน\nขออภัยในความไม่สะดวก',
  },
  back: { english: 'Go back', thai: 'ย้อนกลับ' },
};

/** Stands where a page is still to come, and leads back. On a tab the bar does. */
export default function SoonPage() {
  const t = useText();
  const opensTab = useOpensTab();
  const { backScreen } = (useRoute().params ?? {}) as LeaveOptions;
  const goBack = () => (ref.canGoBack() ? leave({ backScreen }) : reset('Login'));
  useWayBack(opensTab ? undefined : goBack);
  return (
    <Screen>
      <StateNotice
        fill
        picture={<Picture of={waiting} on="white" width={120} />}
        title={t(texts.title)}
        text={t(texts.text)}
        action={
          !opensTab && (
            <PrimaryButton content={t(texts.back)} onPress={goBack} style={{ width: widthPercentageToDP(60) }} />
          )
        }
      />
    </Screen>
  );
}
