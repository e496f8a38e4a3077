import { useRoute } from '@react-navigation/native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import { consentRecord } from '@/services/consents';
import { marketingConsent } from '@/shared/texts/legalParagraphs';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isConverting } from '@/store/selectors';
import { getUserConsentTaxReduceFund } from '@/store/slices/feed';
import { saveConsentMktRegister, updateUserPdpa } from '@/store/slices/onboarding';
import { TermsPage } from '@/ui/documents/TermsPage';
import { useBusy } from '@/ui/useBusy';
import { agree, decline } from './texts';

const title = {
  english: 'Consent to disclose\ninformation for marketing purposes',
  thai: 'ความยินยอมให้เปิดเผยข้อมูลเพื่อ\nวัตถุประสงค์ทางการตลาด',
};

const record = (element: string, type?: string) =>
  tapEvent('tap_button', { section: 'soft onboarding flow', screen: 'marketing consent', element, type });

/** Whether the customer's data may be used for marketing: asked after the sign-in, in the settings, and on the way to an account. */
export default function ConsentMarketing({
  route: { params: { checkPdpaFrom, fromScreen } = {} },
}: PageProps<{ checkPdpaFrom: string; fromScreen: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const converts = useAppSelector(isConverting);
  const [busy, setBusy] = useBusy<'1' | '2'>();
  const inSettings = fromScreen === 'Settings';
  /** On the sign-up there is no customer yet: the answer goes out with the new account. */
  const isNew = checkPdpaFrom !== 'Feed' && !inSettings && !converts;

  const moveOn = () => {
    if (checkPdpaFrom === 'Feed') dispatch(getUserConsentTaxReduceFund(key));
    else if (inSettings) back();
    else if (converts) go('Select_acc', { data_params: '' });
    else go('SecureYourAccount');
  };
  const answer = (agrees: boolean) => {
    record(agrees ? 'consent' : 'REJECT');
    const consent = consentRecord('marketing', agrees);
    setBusy(consent.status);
    dispatch(isNew ? saveConsentMktRegister(consent.status) : updateUserPdpa(consent, inSettings));
    moveOn();
  };
  const close = () => {
    record('icon close', 'icon');
    // Who comes here once more and leaves without an answer has taken back the one before.
    if (isNew) dispatch(saveConsentMktRegister(''));
    moveOn();
  };
  return (
    <TermsPage
      title={t(title)}
      leave={{ icon: inSettings ? 'left' : 'x', onPress: close, onBack: isNew ? back : undefined }}
      terms={marketingConsent}
      accept={{ content: t(agree), busy: busy === '1', disabled: busy === '2', onPress: () => answer(true) }}
      refuse={{ content: t(decline), busy: busy === '2', disabled: busy === '1', onPress: () => answer(false) }}
    />
  );
}
