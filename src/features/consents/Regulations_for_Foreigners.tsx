import { goToTab } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { OfficeVisit } from '@/ui/account/OfficeVisit';

const home = () => goToTab('Feed');

/** Foreigners prove who they are at the office. */
export default function Regulations_for_Foreigners() {
  const t = useText();
  useWayBack(home);
  return <OfficeVisit accept={{ content: t(mapOnboarding.ok), onPress: home }} />;
}
