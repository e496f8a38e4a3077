import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { consentRecord, isAnswered } from '@/services/consents';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { within } from '@/shared/within';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { getUserConsentMaketing } from '@/store/slices/feed';
import { updateUserPdpa } from '@/store/slices/onboarding';
import { requestOnBoarding } from '@/store/slices/reference';
import { BluePage } from '@/ui/BluePage';
import { LegalDocumentList } from '@/ui/documents/LegalDocumentList';
import { TermsButtons } from '@/ui/documents/TermsButtons';
import { TermsCheckRow } from '@/ui/documents/TermsCheckRow';
import { size } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';
import { accept } from './texts';

const patience = 15_000;

const flow = 'kyc flow';
const screen = 'terms and conditions';
/** The activity log has a shorter name for the page. */
function record(element: string, type?: string) {
  tapEvent('tap_button', { section: flow, screen, element, type });
  activityLog(`terms and cons : ${element}`, '');
}
const documents = {
  disclaimer: 'terms and conditions',
  investmentGuide: 'investor guide',
  ltfRMF: 'ssf rmf investment guide',
  suitabilityDisclaimer: 'suitability disclaimer',
  privacyNotice: 'privacy notice',
};

/** The documents that come with an account. An account opening begins here; investors see them again when they change. */
export default function TermsAndCondition({
  route: { params: { checkPdpaFrom } = {} },
}: PageProps<{ checkPdpaFrom: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const id = useAppSelector(getId);
  const isAsked = checkPdpaFrom === 'Feed';
  const [isChecked, setChecked] = useState(false);
  const [busy, setBusy] = useBusy<true>();
  useEffect(() => recordScreen(flow, screen), []);
  // The forms of an application offer them.
  useEffect(() => {
    if (!isAsked) dispatch(requestOnBoarding());
  }, [isAsked, dispatch]);

  const tick = () => {
    const more = { element_value: isChecked };
    tapEvent('tap_input', { section: flow, screen, element: 'accept terms and cons', type: 'checkbox', more });
    setChecked(!isChecked);
  };
  const leave = () => {
    record('icon chevron left', 'icon');
    back();
  };
  const agree = async () => {
    const isHere = noteHere();
    record('next');
    recordScreen(flow, 'ssf and rmf consent');
    if (!isAsked && !id) return;
    setBusy(true);
    const answered = isAsked || (await within(patience, isAnswered('taxDeduction')));
    dispatch(updateUserPdpa(consentRecord('fundTerms', true)));
    if (isAsked) dispatch(getUserConsentMaketing(key));
    // Whoever has gone back meanwhile stays there.
    else if (isHere()) go(answered === false ? 'ConsentFund' : 'AccountOpeningIntro');
  };
  return (
    <BluePage
      title={t(mapOnboarding.read)}
      leave={isAsked ? undefined : { onPress: leave }}
      footer={
        <View style={styles.foot}>
          <TermsCheckRow isChecked={isChecked} onClick={tick} />
          <TermsButtons
            agrees={isChecked}
            accept={{ content: t(isAsked ? accept : mapOnboarding.next), busy, onPress: agree }}
          />
        </View>
      }
    >
      <LegalDocumentList onPress={(name) => record(documents[name], 'text')} />
    </BluePage>
  );
}

const styles = StyleSheet.create({ foot: { gap: size(24) } });
