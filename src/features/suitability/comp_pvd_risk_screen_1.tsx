import { go, pop } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import type { FundAssessment } from './fundAssessment';
import { LevelChoice } from './LevelChoice';

const known = { section: 'new to pvd suitabilities flow', screen: 'new to pvd risk level' };

/** The same choice for a member of the provident fund, which asks its own questions then. */
export default function FundLevelChoice({ route: { params = {} } }: PageProps<FundAssessment>) {
  const { resultValue, memberId, message } = params;
  const leave = () => {
    tapEvent('tap_button', { ...known, element: 'back' });
    pop();
  };
  return (
    <LevelChoice
      known={known}
      onLeave={leave}
      onNext={(id) => go('comp_pvd_risk_screen_2', { id, resultValue, memberId, message })}
    />
  );
}
