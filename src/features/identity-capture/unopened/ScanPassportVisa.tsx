import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen } from '@/services/activity';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { loadDocument, sendIdCard } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { PictureSlot } from '@/ui/kyc/PictureSlot';
import { NextButton } from '@/ui/NextButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const name = 'MF_ScanPassportVisa';

/** The first page of the passport, in one step. */
export default function ScanPassportVisa({ route: { params = {} } }: PageProps<{ isReKyc: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const isSending = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const [passportFront, setPassportFront] = useState('');
  useEffect(() => recordScreen(name, name), []);
  const submit = () => {
    dispatch(sendIdCard({ passportFront }));
    dispatch(loadDocument({ passportFront }));
  };
  return (
    <Screen
      ground="blue"
      header={<Header ofForm onLeftPress={() => leave({ pop: params.isReKyc })} />}
      style={{ paddingHorizontal: '8%' }}
    >
      {isSending ? (
        <ProcessingOverlay />
      ) : (
        <>
          <AppText type="l30" role="heading" style={styles.title}>
            {t(mapOnboarding.scanPassport)}
          </AppText>
          <PictureSlot asksFirst image={passportFront} onPicture={setPassportFront}>
            {t(mapOnboarding.scanFirstPage)}
          </PictureSlot>
          <NextButton whiteButton isCheckDisabled={!passportFront} onCheckPressed={submit} buttonStyle={styles.next} />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: size(24), color: tone.white },
  next: { alignSelf: 'flex-end', marginTop: size(24) },
});
