import { goToTab } from '@/navigation/go';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { OfficeVisit } from '@/ui/account/OfficeVisit';

/** Foreigners prove who they are at the office. */
export default function Regulations_for_Foreigners() {
  const t = useText();
  return <OfficeVisit accept={{ content: t(mapOnboarding.ok), onPress: () => goToTab('Feed') }} />;
}
