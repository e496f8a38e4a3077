import { analytics } from '@/platform/analytics';
import { activityLog, tapEvent } from '@/services/activity';
import type { Id } from '@/services/types';
import { store } from '@/store';
import { requestSaveRiskFernlink, toggleSubmitRiskResult } from '@/store/slices/riskQuiz';

/** An assessment has come to its end, whatever becomes of the level. */
export function recordAccepting(known = { section: 'suitability flow', screen: 'risk result' }) {
  tapEvent('tap_button', { ...known, element: 'accept' });
  analytics.sale('completed_suitability', {});
  analytics.attribution('af_complete_suitability', {});
  activityLog('risk result : accept', '');
}

/** Has the level saved. `screen` tells where the assessment was started, and so where it leads back to. */
export function acceptLevel(riskLevel: Id, screen?: string) {
  recordAccepting();
  store.dispatch(toggleSubmitRiskResult(true));
  store.dispatch(requestSaveRiskFernlink({ riskLevel, screen }));
}
