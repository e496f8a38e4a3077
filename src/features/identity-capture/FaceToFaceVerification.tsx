/*
 * Offers an office visit as a page with three ways out, and records the screen once when it
 * mounts. Accepting goes on to the passport page, refusing goes back, and the header's arrow
 * leaves by the route's params.
 */
import { useEffect } from 'react';
import { back, go, leave } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen, recordTap } from '@/services/activity';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { OfficeVisit } from '@/ui/account/OfficeVisit';

const name = 'MF_FaceToFaceVerification';

/** Foreigners prove who they are at the office. Their passport is photographed before. */
export default function FaceToFaceVerification({ route: { params = {} } }: PageProps<{ backScreen: string }>) {
  const t = useText();
  useEffect(() => recordScreen(name, name), []);
  // The tap is recorded before the page is left. Unlike refusing, which calls back, this hands the
  // params to leave, so the caller's backScreen travels with them.
  const goBack = () => {
    recordTap({ section: 'suitability flow', screen: 'select risk level', element: 'icon chevron left', type: 'icon' });
    leave(params);
  };
  return (
    <OfficeVisit
      leave={{ onPress: goBack }}
      refuse={{ content: t(mapOnboarding.cancel), onPress: back }}
      accept={{ content: t(mapOnboarding.ok), onPress: () => go('Foreigner_passport_ex') }}
    />
  );
}
