import { back } from '@/navigation/go';
import { termsOfUse } from '@/shared/texts/legalParagraphs';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { TermsPage } from '@/ui/documents/TermsPage';

/** The terms of use, to read once more. */
export default function TermsAndConditionSetting() {
  const t = useText();
  return <TermsPage title={t(mapOnboarding.PleasereadTerms)} leave={{ onPress: back }} terms={termsOfUse} />;
}
