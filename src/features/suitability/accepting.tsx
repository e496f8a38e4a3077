import { analytics } from '@/platform/analytics';
import { recordTap } from '@/services/activity';
import type { Id } from '@/services/types';
import { store } from '@/store';
import { requestSaveRiskFernlink, toggleSubmitRiskResult } from '@/store/slices/riskQuiz';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { GradientBackground } from '@/ui/Screen';

/** Has the level saved. `screen` tells where the assessment was started, and so where it leads back to. */
export function acceptLevel(riskLevel: Id, screen?: string) {
  recordTap({ section: 'suitability flow', screen: 'risk result', element: 'accept' });
  analytics.event('completed_suitability');
  analytics.attribution('af_complete_suitability', {});
  store.dispatch(toggleSubmitRiskResult(true));
  store.dispatch(requestSaveRiskFernlink({ riskLevel, screen }));
}

export const Accepting = () => (
  <GradientBackground>
    <ProcessingOverlay />
  </GradientBackground>
);
