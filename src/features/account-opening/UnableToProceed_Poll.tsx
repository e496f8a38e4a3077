import refused from '@/assets/pictures/notice-refused';
import { back, goToTab } from '@/navigation/go';
import { mapErrorScreens } from '@/shared/texts/errors';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { callCenter } from './refusals';

/** After what was declared, nobody can open an account in the app. The way back leads to the answers. */
export default function UnableToProceed_Poll() {
  const t = useText();
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      picture={refused}
      title={t(mapOnboarding.verySorry)}
      text={t(callCenter)}
      action={{ content: t(mapErrorScreens.errorBackToHomepage), onPress: () => goToTab('Feed') }}
    />
  );
}
