import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { radius, size, tone } from '@/ui/theme';

const texts = textTable({
  title: ['Add account', 'เพิ่มบัญชี'],
  choose: ['Please select an account', 'กรุณาเลือก บัญชีที่ท่านต้องการ'],
  mutualFund: ['Opening Mutual Fund Account', 'เปิดบัญชีกองทุนรวม'],
  providentFund: ['Register to use Provident Fund', 'ลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพ'],
  ok: ['Ok', 'ตกลง'],
});

const providentFund = { section: 'new to pvd flow', screen: 'register new to pvd' };

/** The one account that a customer can still add: the page's name tells which. */
export default function AddAccount({ route }: PageProps<{ params: string }>) {
  const t = useText();
  const { id, pvd_onboarding } = useAppSelector(({ auth }) => auth);
  const joins = useRoute().name === 'add_account_pvd';
  const isOffered = joins || !pvd_onboarding;
  useEffect(() => {
    if (joins) return recordScreen(providentFund.section, providentFund.screen);
    storage.write('userid', JSON.stringify(id));
    recordScreen('feed section', 'feed');
  }, [id, joins]);
  const record = (element: string) => joins && recordTap({ ...providentFund, element, type: 'icon' });
  const next = () => {
    record('next');
    go('PVDOnboadingVerifyMember', joins ? { message: 'pvd_onboarding' } : { params: route.params?.params });
  };
  const leave = () => {
    record('icon chevron left');
    back();
  };
  return (
    <BluePage
      title={t(texts.title)}
      leave={{ onPress: leave }}
      footer={isOffered && <PrimaryButton content={t(texts.ok)} onPress={next} />}
    >
      <AppText type="t16" style={styles.choose}>
        {t(texts.choose)}
      </AppText>
      {isOffered && (
        <View style={styles.option}>
          <AppText type="b16" style={styles.white}>
            {t(joins ? texts.providentFund : texts.mutualFund)}
          </AppText>
        </View>
      )}
    </BluePage>
  );
}

const styles = StyleSheet.create({
  choose: { marginTop: size(8), color: tone.white },
  option: {
    alignItems: 'center',
    marginTop: size(24),
    padding: size(24),
    borderRadius: radius.card,
    backgroundColor: tone.deep,
  },
  white: { color: tone.white, textAlign: 'center' },
});
