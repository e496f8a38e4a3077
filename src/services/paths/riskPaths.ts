import { again } from './paths';

/** The answers are saved at `authPaths.putRiskAnswers`. */
export const riskPaths = {
  calculateRiskScore: again('/risk-profile/api/v1/calculateRiskScore', 'record'),
} as const;
