import type { Id, RiskAnswer } from '@/services/types';
import { payload, slice } from '../slice';

export interface RiskQuizState {
  requestingResult: boolean;
  /** The customer's risk level, 1 to 5; 0 while there is none. */
  result: number;
  /** The same as it was received. */
  resultLevel: Id;
  fundRiskLevel: string;
  InvestorRiskDescEN: string;
  InvestorRiskDescTH: string;
  InvestorRiskShortDescEN: string;
  InvestorRiskShortDescTH: string;
  errorMessage: string;
  completedQuiz: boolean;
  /** What is to be saved with the level. */
  answers: unknown;
  currentAnswers: Record<string, unknown>;
  score: number | null;
  /** "Y" when the customer accepts the risk of foreign currencies. */
  riskFXStatus: string | null;
  loading: boolean;
  /** The profile that a customer of the web platform brings along. */
  expireDate_Fernlink: string | null;
  riskAnswers_Fernlink: RiskAnswer[];
  riskIsExpired_Fernlink: boolean;
  isSubmitRisk: boolean;
}

const { reducer, on, set } = slice<RiskQuizState>({
  requestingResult: false,
  result: 0,
  resultLevel: '',
  fundRiskLevel: '',
  InvestorRiskDescEN: '',
  InvestorRiskDescTH: '',
  InvestorRiskShortDescEN: '',
  InvestorRiskShortDescTH: '',
  errorMessage: '',
  completedQuiz: false,
  answers: null,
  currentAnswers: {},
  score: null,
  riskFXStatus: null,
  loading: false,
  expireDate_Fernlink: null,
  riskAnswers_Fernlink: [],
  riskIsExpired_Fernlink: false,
  isSubmitRisk: false,
});

export { reducer as reducerRiskQuiz };

export const saveRiskLevel = on('SAVE_RISK_LEVEL', payload<Id>, (_, action) => ({
  result: Number(action.payload),
  resultLevel: action.payload,
}));
export const toggleRiskLevelLoader = set('TOGGLE_RISK_LEVEL_LOADER', 'loading');
