/*
 * Invites the user to the risk questions and offers a second way that depends on membership. The
 * main button reports the tap and opens the first question; the second leads members to their
 * portfolio and others to NewRiskAssessment. With show false nothing is drawn.
 */
import assessment from '@/assets/pictures/notice-assessment';
import { go } from '@/navigation/go';
import { tapEvent } from '@/services/activity';
import { useAppSelector } from '@/store/hooks';
import { getUnitholderPVD } from '@/store/selectors';
import { offerTo, PromptBlock } from '@/ui/account/Prompt';

function start() {
  const element = 'start risk assetment';
  tapEvent('tap_button', { section: 'fund section', screen: 'fund listing', element, type: 'text' });
  go('RiskAssessment', { currentQuestion: 1 });
}

/** Stands in place of the fund list for who has neither a risk level nor an account. */
export function StartRiskBanner({ show }: { show: boolean }) {
  // Read before the early return, because hooks have to run in the same order on each draw.
  const member = useAppSelector(getUnitholderPVD);
  if (!show) return null;
  return (
    <PromptBlock
      picture={assessment}
      texts={[12, 13, 14]}
      or={false}
      second={offerTo(member)}
      onPress={start}
      onSecond={() => (member ? go('Portfolio') : go('NewRiskAssessment'))}
    />
  );
}
