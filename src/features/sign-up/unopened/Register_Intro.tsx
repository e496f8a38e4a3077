/*
 * Greets the newcomer and offers three ways on: back, to the terms, and to the page about data
 * protection. Each handler records its tap first and navigates second. The page holds no state and
 * passes no parameters on.
 */
import assessment from '@/assets/pictures/notice-assessment';
import { go, pop } from '@/navigation/go';
import { tapEvent } from '@/services/activity';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { SecurityLine } from '@/ui/account/SecurityLine';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';

/**
 * Fixes the section and the screen for all taps here. `type` may be left out, as for 'next', and
 * is then undefined.
 */
const record = (element: string, type?: string) =>
  tapEvent('tap_button', { section: 'soft onboarding flow', screen: 'greeting', element, type });

/** Greets a newcomer before the terms. */
export default function Register_Intro() {
  const t = useText();
  const leave = () => {
    record('icon chevron left', 'icon');
    pop();
  };
  const next = () => {
    record('next');
    go('Register_Condition');
  };
  const learnMore = () => {
    record('learn more', 'text');
    go('Detail_soft_register_01');
  };
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={leave} />}
      picture={assessment}
      title={t(mapOnboarding.introTitle)}
      action={{ content: t(mapOnboarding.next), onPress: next }}
    >
      <SecurityLine icon="lock" onLearnMore={learnMore} />
    </NoticePage>
  );
}
