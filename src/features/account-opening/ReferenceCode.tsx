/*
 * Shows the reference number of the open request and leads on to ndid_mobile_banking. The number
 * has two sources: the store, and readReferenceCode through useAnswer. The processing page is
 * shown only while neither has anything to offer. The way out depends on whether the customer came
 * from a failed request.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { back, go, goToTab } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { readReferenceCode } from '@/services/account-opening/ndid';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingPage } from '@/ui/ProcessingPage';
import { size, tone } from '@/ui/theme';
import { useAnswer } from '@/ui/useAnswer';
import { recordsOf } from './records';

const records = recordsOf('ndid reference number');

/** The number under which the provider's app will show the request: customers compare the two. */
export default function ReferenceCode({ route: { params } }: PageProps<{ message: string }>) {
  const t = useText();
  // Also serves as the key of the answer below, which ties what is read to the request that is
  // open now.
  const opened = useAppSelector(({ onboardingReducer }) => onboardingReducer.referenceCode);
  // A request that is opened while this page stands has a number of its own.
  const { answer } = useAnswer(opened, readReferenceCode);
  useEffect(records.opened, []);

  const next = () => {
    records.tapped('accept', { type: 'icon' });
    go('ndid_mobile_banking');
  };
  // NDID_Error_Message_All sends "onboarding_failed" and removes itself from the stack. From there
  // the customer leaves to the Feed tab; with another message, or none, the page below is shown
  // again.
  const leave = () => {
    records.left();
    if (params?.message === 'onboarding_failed') goToTab('Feed');
    else back();
  };
  // A number in the store is shown at once, without waiting for the reading. Once the answer is
  // there it takes precedence, and an empty or null one gives way to the number from the store.
  if (answer === undefined && !opened) return <ProcessingPage />;
  return (
    <BluePage
      isForm
      isLarge
      title={t(mapOnboarding.requestForAccount).trim()}
      leave={{ onPress: leave }}
      footer={<PrimaryButton content={t(mapOnboarding.ok)} onPress={next} />}
    >
      <AppText type="t16" style={styles.words}>
        {t(mapOnboarding.viaNDID)}
      </AppText>
      <AppText type="b18" style={styles.words}>
        {t(mapOnboarding.referenceNO) + (answer || opened)}
      </AppText>
      <AppText type="t16" style={styles.words}>
        {evenLines(t(mapOnboarding.toProceedVerify))}
      </AppText>
    </BluePage>
  );
}

const styles = StyleSheet.create({ words: { marginTop: size(24), color: tone.white } });
