import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { recordScreen } from '@/services/activity';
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
  ok: ['Ok', 'ตกลง'],
});

/** The one account that a member of a provident fund can still add. */
export default function AddAccount({ route }: PageProps<{ params: string }>) {
  const t = useText();
  const { id, pvd_onboarding } = useAppSelector(({ auth }) => auth);
  useEffect(() => {
    storage.write('userid', JSON.stringify(id));
    recordScreen('feed section', 'feed');
  }, [id]);
  const next = () => go('PVDOnboadingVerifyMember', { params: route.params?.params });
  return (
    <BluePage
      title={t(texts.title)}
      leave={{ onPress: back }}
      footer={!pvd_onboarding && <PrimaryButton content={t(texts.ok)} onPress={next} />}
    >
      <AppText type="t16" style={styles.choose}>
        {t(texts.choose)}
      </AppText>
      {!pvd_onboarding && (
        <View style={styles.option}>
          <AppText type="b16" style={styles.white}>
            {t(texts.mutualFund)}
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
  white: { color: tone.white },
});
