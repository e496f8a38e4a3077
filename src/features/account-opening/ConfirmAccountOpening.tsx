import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { sendIdpValue } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { ProviderCard } from '@/ui/bank/ProviderCard';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { size, tone } from '@/ui/theme';
import { recordsOf } from './records';

const records = recordsOf('ndid selected bank');

/** The last page before the provider is asked. */
export default function ConfirmAccountOpening({ route: { params } }: PageProps<{ bypassIdentityCheck: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  const { selectedBank, loading } = useAppSelector(({ onboardingReducer }) => onboardingReducer);
  useEffect(() => {
    records.opened();
    storage.remove(`${id}_VERIFY_BANK_COUNTDOWN`);
  }, [id]);

  const confirm = () => {
    records.tapped('accept');
    const { bypassIdentityCheck = false } = params ?? {};
    dispatch(sendIdpValue({ idpId: selectedBank.id ?? '', bypassIdentityCheck }));
  };
  const leave = () => {
    records.left();
    back();
  };
  if (loading) return <ProcessingPage />;
  return (
    <BluePage
      isForm
      isLarge
      title={t(mapOnboarding.confrimAccountOpening)}
      leave={{ onPress: leave }}
      footer={<PrimaryButton content={t(mapOnboarding.ok)} onPress={confirm} />}
    >
      <AppText type="t16" style={styles.words}>
        {evenLines(t(mapOnboarding.youHereByConfirm))}
      </AppText>
      <View style={styles.provider}>
        <AppText type="b16" style={styles.label}>
          {t(mapOnboarding.verificationBank)}
        </AppText>
        <ProviderCard provider={selectedBank} />
      </View>
    </BluePage>
  );
}

const styles = StyleSheet.create({
  words: { marginTop: size(24), color: tone.white },
  provider: { gap: size(8), marginTop: size(24) },
  label: { color: tone.white },
});
