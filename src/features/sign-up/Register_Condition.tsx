/*
 * Shows the terms of use and decides where to go once they are accepted or refused. The flag
 * converts splits each step: a newcomer goes on to the marketing consent, while a converting
 * customer has the consent put in the store and goes on to Select_acc. Refusing is a step back for
 * a newcomer, but signs a converting customer off the phone.
 */
import { useEffect, useState } from 'react';
import { back, go, goToTab } from '@/navigation/go';
import { appControl } from '@/platform/appControl';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { recordScreen, recordTap, tapEvent } from '@/services/activity';
import { consentRecord } from '@/services/consents';
import { reasonOf } from '@/services/http';
import { deleteDeviceApi } from '@/services/session/devices';
import { leavePhone } from '@/services/session/session';
import { termsOfUse } from '@/shared/texts/legalParagraphs';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isConverting } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { updateUserPdpa } from '@/store/slices/onboarding';
import { SecurityLine } from '@/ui/account/SecurityLine';
import { TermsPage } from '@/ui/documents/TermsPage';
import { FullScreenLoader } from '@/ui/FullScreenLoader';

const title = { english: 'Terms and Conditions', thai: 'กรุณาอ่านข้อตกลงและเงื่อนไข' };

const signUp = { section: 'soft onboarding flow', screen: 'terms and cons' };
const conversion = { section: 'pvd convert flow', screen: 'convert terms and cons' };

/** The terms of use, before anything else: of a newcomer, and of a customer of the earlier systems who is signed in. */
export default function Register_Condition() {
  const t = useText();
  const dispatch = useAppDispatch();
  const { pvd_onboarding, registerDeviceStatus } = useAppSelector(({ auth }) => auth);
  const converts = useAppSelector(isConverting);
  // One of two constants, so the effect below records the screen again only if the flow itself
  // changes.
  const flow = converts ? conversion : signUp;
  const [isChecked, setChecked] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => recordScreen(flow.section, flow.screen), [flow]);

  // The setting is a text, so only the exact 'true' turns these records on.
  const record = (element: string, type: string) => {
    if (config.FIREBASE_ANALYTIC_EVENT === 'true') recordTap({ ...flow, element, type });
  };
  const agree = () => {
    record('next', 'primary btn');
    // Clears the tick, so that someone who comes back to this page has to agree again.
    setChecked(false);
    if (converts) {
      dispatch(updateUserPdpa(consentRecord('termsOfUse', true)));
      return go('Select_acc', { data_params: '' });
    }
    // Nothing is stored about the terms on this path; only the conversion above dispatches a
    // consent record.
    go('ConsentMarketing');
    recordScreen(signUp.section, 'marketing consent');
  };
  /** Whoever doesn't agree to a conversion leaves the phone as if they had never signed in. */
  const endConversion = async () => {
    setLeaving(true);
    const outcome = await deleteDeviceApi({ firebaseFid: (await storage.read('FID')) ?? '' });
    // Only 'saved' goes on to leave the phone. The restart hangs on finally, so it runs even if
    // leavePhone fails.
    if (outcome === 'saved') return leavePhone().finally(appControl.restart);
    // The device was not removed: the loader goes, an alert shows, and the customer stays signed
    // in on this page.
    setLeaving(false);
    dispatch(showAlert(reasonOf()));
  };
  // The back arrow has three outcomes: a conversion is ended, a phone with registerDeviceStatus
  // but no pvd_onboarding goes to the Feed tab, and otherwise the page before returns.
  const leave = () => {
    record('icon chevron left', 'icon');
    if (converts) endConversion();
    else if (!pvd_onboarding && registerDeviceStatus) goToTab('Feed');
    else back();
  };
  const onTap = () =>
    tapEvent('tap_input', {
      ...flow,
      element: 'accept terms and cons',
      type: 'checkbox',
      more: { element_value: isChecked },
    });
  return (
    <>
      <TermsPage
        title={t(title)}
        leave={{ onPress: leave }}
        terms={termsOfUse}
        agreement={{ isChecked, onChange: setChecked, onTap }}
        accept={{ content: t(mapOnboarding.ok), onPress: agree }}
      >
        <SecurityLine onLearnMore={() => go('LearnMore')} />
      </TermsPage>
      <FullScreenLoader isLoading={isLeaving} />
    </>
  );
}
