import { config } from '@/platform/config';
import type { Id, RiskAnswer, RiskAnswerRecord, RiskScore } from '@/services/types';
import { type TextEntry, text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';
import { endWith, payload, signal, slice } from '../slice';

/** One chosen option of the question list. */
export interface SuitabilityAnswer {
  answerId: number;
  choice: TextEntry;
  questionId: number;
  score: number;
  title: TextEntry;
}

/** The answers of the flow that asks one question at a time, by number of the question. */
export type QuizAnswers = Record<number, { question: string; answer: { text: string; score: string }[] }>;

/** That flow asks one question at a time, and the service scores the answers. */
export const serverScores = () => config.NEW_RISK_QUESTION === 'false';

export interface RiskQuizState {
  requestingResult: boolean;
  /** The customer's risk level, 1 to 5; 0 while there is none. */
  result: number;
  /** The same as it was received. */
  resultLevel: Id;
  /** The level that was last saved, as text, empty without one. An assessment under way changes only `result`. */
  savedLevel?: string;
  fundRiskLevel: string;
  InvestorRiskDescEN: string;
  InvestorRiskDescTH: string;
  InvestorRiskShortDescEN: string;
  InvestorRiskShortDescTH: string;
  errorMessage: string;
  completedQuiz: boolean;
  /** What is to be saved with the level. */
  answers: RiskAnswerRecord[] | null;
  currentAnswers: QuizAnswers;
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

const { reducer, on, set, fix } = slice<RiskQuizState>({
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
  savedLevel: String(action.payload),
}));
export const toggleRiskLevelLoader = set('TOGGLE_RISK_LEVEL_LOADER', 'loading');
export const saveRiskFXStatus = set('SAVE_RISK_FX_STATUS', 'riskFXStatus');

export const resetResult = fix('RESET_RESULT', {
  requestingResult: false,
  result: 0,
  resultLevel: '',
  errorMessage: '',
  completedQuiz: false,
});
type ResultRequest = {
  data: SuitabilityAnswer[] | { data: RiskAnswerRecord[] };
  answers: QuizAnswers | '';
  score?: number;
  age?: number;
};
export const requestResult = on(
  'REQUEST_RESULT',
  (data: ResultRequest['data'], answers: ResultRequest['answers'], score?: number, age?: number): ResultRequest => ({
    data,
    answers,
    ...(!serverScores() && { score, age }),
  }),
  () => ({ requestingResult: true }),
);
export const receiveResult = on(
  'RECEIVE_RESULT',
  (result: RiskScore) => ({ result }),
  (_, { result }) => ({
    requestingResult: false,
    result: Number(result.InvestorRisklevel),
    resultLevel: result.InvestorRisklevel,
    fundRiskLevel: result.FundRisklevel,
    InvestorRiskDescEN: result.InvestorRiskDescEN ?? '',
    InvestorRiskDescTH: result.InvestorRiskDescTH ?? '',
    InvestorRiskShortDescEN: result.InvestorRiskShortDescEN ?? '',
    InvestorRiskShortDescTH: result.InvestorRiskShortDescTH ?? '',
    completedQuiz: true,
  }),
);
export const failedResult = on(
  'FAILED_RESULT',
  (error: string) => ({ error }),
  (_, { error }) => ({ requestingResult: false, errorMessage: error }),
);
endWith(requestResult, () => failedResult(text(connectionError)));
export const toggleQuizDone = fix('TOGGLE_QUIZ_DONE', { completedQuiz: false });
export const saveAnswers = on(
  'SAVE_ANSWERS',
  (answers: RiskAnswerRecord[], score: number | null, riskFXStatus: string) => ({ answers, score, riskFXStatus }),
  (_, { answers, score, riskFXStatus }) => ({ answers, score, riskFXStatus }),
);
export const saveCurrentAnswers = set('SAVE_CURRENT_ANSWERS', 'currentAnswers');
export const toggleSubmitRiskResult = set('SUBMIT_RISK_RESULT', 'isSubmitRisk');
/** Saves the accepted level with the prepared answers. `screen` tells where the assessment began. */
export const requestSaveRiskFernlink = signal(
  'REQUEST_SAVE_RISK_FERNLINK',
  payload<{ riskLevel: Id; screen?: string }>,
);
endWith(requestSaveRiskFernlink, () => toggleSubmitRiskResult(false));
export const setFernlinkRiskProfile = on(
  'SET_FERNLINK_RISK_PROFILE',
  payload<{ expireDate: string | null; answers: RiskAnswer[]; riskIsExpired_Fernlink: boolean }>,
  (_, { payload: profile }) => ({
    expireDate_Fernlink: profile.expireDate,
    riskAnswers_Fernlink: profile.answers,
    riskIsExpired_Fernlink: profile.riskIsExpired_Fernlink,
  }),
);
