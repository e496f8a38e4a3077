import success from '@/assets/pictures/notice-success';
import { openSignIn } from '@/services/session/session';
import { mapFernlink as texts } from '@/shared/texts/conversion';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { NoticePage } from '@/ui/NoticePage';

/** The account is there: its owner signs in. */
export default function SuccessFernlink() {
  const t = useText();
  return (
    <NoticePage
      picture={success}
      title={t(texts.fernlink_success)}
      text={t(texts.fernlink_youMay)}
      action={{ content: t(mapOnboarding.next), onPress: () => openSignIn() }}
    />
  );
}
