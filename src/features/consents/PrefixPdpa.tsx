import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { recordScreen, tapEvent } from '@/services/activity';
import { consentRecord } from '@/services/consents';
import { termsOfUse } from '@/shared/texts/legalParagraphs';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useText } from '@/store/hooks';
import { getUserConsentFund } from '@/store/slices/feed';
import { updateUserPdpa } from '@/store/slices/onboarding';
import { TermsPage } from '@/ui/documents/TermsPage';
import { useBusy } from '@/ui/useBusy';
import { accept } from './texts';

/** The terms of use in a new version. Without them the app isn't used, so there is no way around. */
export default function PrefixPdpa() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const [isChecked, setChecked] = useState(false);
  const [busy, setBusy] = useBusy<true>();
  useEffect(() => recordScreen('MF_Disclaimer', 'MF_account_opening_ndid_termandcondition'), []);

  const agree = () => {
    setBusy(true);
    dispatch(updateUserPdpa(consentRecord('termsOfUse', true)));
    dispatch(getUserConsentFund(key));
  };
  const onTap = () =>
    tapEvent('tap_input', {
      section: 'kyc flow',
      screen: 'ndid terms and cons',
      element: 'accept terms and cons',
      type: 'checkbox',
      more: { element_status: isChecked },
    });
  return (
    <TermsPage
      title={t(mapOnboarding.PleasereadTerms)}
      terms={termsOfUse}
      agreement={{ isChecked, onChange: setChecked, onTap }}
      accept={{ content: t(accept), busy, onPress: agree }}
    />
  );
}
