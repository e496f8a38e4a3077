import type { Answer, AtsAccount, Fund, Id, PlanRiskCheck, SavingsPlan } from '@/services/types';
import { type Language, text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';
import { endWith, payload, requestFamily, signal, slice } from '../slice';
import type { ReferenceItem } from './reference';

/** What came of a request: the service's answer, or the error. Empty text until then. */
type Outcome = '' | Reply;
/** The answer as it comes, or the error of one that was lost. */
export type Reply<Data = unknown> = Answer<Data> & { error?: string };

/** An order that a page has placed by itself. */
export type PlacedOwn = Reply<{ transactionNo?: Id }>;
/** The answer to a new plan, with the plan that it is about. */
type PlanReply = Reply & { plan: NewPlan };
/** The day on which an order is carried out. */
interface OrderDate {
  effectiveDate: string;
}

const ats = slice({
  bankList: [] as ReferenceItem[],
  requestingBankList: false,
  uploadingATSImage: false,
  uploadingATSDetails: false,
  responseATSImage: {} as Reply,
  responseATSDetails: {} as Reply,
  requestingATSList: false,
  atsList: [] as AtsAccount[],
});
const rsp = slice({
  rspList: [] as SavingsPlan[],
  /** The accounts that a plan can debit stand in `data`; the empty list has none. */
  rspApprovedList: [] as Reply<AtsAccount[]>,
  fundList: [] as Fund[],
  createRSPResponse: '' as '' | PlanReply,
  cancelRSPResponse: '' as Outcome,
  requestingListOfFunds: false,
  requestingRSPList: false,
  requestingApprovedRSPList: false,
  requestingCreateRSP: false,
  requestingCancelRSP: false,
  /** Null while nobody knows, also after a failed check. */
  rspValidatedRiskLevelResponse: null as PlanRiskCheck | null,
  requestingRSPValidateRiskLevel: false,
  rspEffectiveDateResponse: '' as Outcome,
  requestingRSPEffectiveDate: false,
});
const switching = slice({
  switchingResponse: '' as '' | PlacedOwn,
  requestingSwitching: false,
  effectiveDateResponse: '' as '' | OrderDate,
  requestingEffectiveDate: false,
  loading: false,
  /** What the units of one fund can be moved into. */
  fundList: [] as Fund[],
  fundListOf: '' as Id,
  isFundFetching: false,
  fundListFailed: false,
});
const redeem = slice({
  redemptionResponse: '' as '' | PlacedOwn,
  requestingRedemption: false,
  effectiveDateResponse: '' as '' | OrderDate,
  requestingEffectiveDate: false,
  loading: false,
});

export const atsReducer = ats.reducer;
export const rspReducer = rsp.reducer;
export const switchReducer = switching.reducer;
export const redeemReducer = redeem.reducer;

/** Forgets what the wizards were answered. Lists stay. */
export const clearResponse = signal('CLEAR_RESPONSE');
ats.answer(clearResponse, () => ({ responseATSImage: {}, responseATSDetails: {} }));
rsp.answer(clearResponse, () => ({
  rspApprovedList: rsp.initial.rspApprovedList,
  createRSPResponse: '',
  requestingCreateRSP: false,
  cancelRSPResponse: '',
  requestingCancelRSP: false,
}));
switching.answer(clearResponse, () => ({ switchingResponse: '', requestingSwitching: false }));
redeem.answer(clearResponse, () => ({ redemptionResponse: '', requestingRedemption: false }));

/** Accounts for direct debit. `goBackOnFail` leaves the page when they can't be loaded. */
export const {
  request: requestATSList,
  receive: receiveATSList,
  failed: failedATSList,
} = requestFamily(
  ats,
  'ATS_LIST',
  'requestingATSList',
  'atsList',
  (goBackOnFail = false) => ({ goBackOnFail }),
  (atsList: AtsAccount[]) => ({ atsList }),
);
/** Savings plans. */
export const {
  request: requestRSPList,
  receive: receiveRSPList,
  failed: failedRSPList,
} = requestFamily(
  rsp,
  'RSP_LIST',
  'requestingRSPList',
  'rspList',
  () => ({}),
  (rspList: SavingsPlan[]) => ({ rspList }),
);

// Accounts for direct debit

/** The banks whose accounts can be debited. */
export const {
  request: requestListOfBanks,
  receive: receiveListOfBanks,
  failed: failedListOfBanks,
} = requestFamily(
  ats,
  'LIST_OF_BANKS',
  'requestingBankList',
  'bankList',
  (selectedLanguage: Language) => ({ selectedLanguage }),
  (bankList: ReferenceItem[]) => ({ bankList: bankList.map((bank) => ({ ...bank, value: bank.name })) }),
);

/** Hands in one half of an application for direct debit. Its page judges the answer, or the error, by itself. */
const upload = <Body>(
  name: 'IMAGE' | 'DETAILS',
  flag: 'uploadingATSImage' | 'uploadingATSDetails',
  field: 'responseATSImage' | 'responseATSDetails',
) => {
  const send = ats.on(
    `UPLOAD_ATS_${name}`,
    (selectedLanguage: Language, data: Body) => ({ selectedLanguage, data }),
    () => ({ [flag]: true, [field]: {} }),
  );
  const end = (type: string) =>
    ats.on(
      `${type}_ATS_${name}`,
      (data: Reply) => ({ data }),
      (_, { data }) => ({ [flag]: false, [field]: data }),
    );
  const failed = end('FAILED');
  endWith(send, () => failed({ error: text(connectionError) }));
  return { send, success: end('SUCCESS'), failed };
};
export const {
  send: uploadATSImage,
  success: successUploadATSImage,
  failed: failedUploadATSImage,
} = upload<FormData>('IMAGE', 'uploadingATSImage', 'responseATSImage');
export const {
  send: uploadATSDetails,
  success: successUploadATSDetails,
  failed: failedUploadATSDetails,
} = upload<Record<string, string | undefined>>('DETAILS', 'uploadingATSDetails', 'responseATSDetails');

// Savings plans

/** How often a plan buys a fund. The services count its days from today. */
export interface PlanSchedule {
  FundNo: Id;
  TimeFreqCode: string;
  EveryDate: string;
  TransCode: 'SUB';
}
/** A plan as it is set up. */
export interface NewPlan extends PlanSchedule {
  Amount: string;
  Unit: 0;
  BankAccountNo: string;
  BankCode: string;
  StartDate: string;
  AcceptRiskLevel?: string;
  AcceptRiskFX?: string;
}
/** What the service is told of a plan that ends. */
export type EndedPlan = Pick<
  SavingsPlan,
  | 'FundNo'
  | 'TransCode'
  | 'StartDate'
  | 'TimeFreqCode'
  | 'EveryDate'
  | 'Amount'
  | 'BankAccountNo'
  | 'BankCode'
  | 'TransNo'
>;

/** The funds that a plan can buy. */
export const {
  request: requestListOfFunds,
  receive: receiveListOfFunds,
  failed: failedListOfFunds,
} = requestFamily(
  rsp,
  'LIST_OF_FUNDS',
  'requestingListOfFunds',
  'fundList',
  () => ({}),
  (fundList: Fund[]) => ({ fundList }),
);
/** The accounts that a plan can be debited from. */
export const {
  request: requestApprovedRSPList,
  receive: receiveApprovedRSPList,
  failed: failedApprovedRSPList,
} = requestFamily(
  rsp,
  'APPROVED_RSP_LIST',
  'requestingApprovedRSPList',
  'rspApprovedList',
  () => ({}),
  (rspApprovedList: Reply<AtsAccount[]>) => ({ rspApprovedList }),
);
export const {
  request: requestCreateRSP,
  receive: receiveCreateRSP,
  failed: failedCreateRSP,
} = requestFamily(
  rsp,
  'CREATE_RSP',
  'requestingCreateRSP',
  'createRSPResponse',
  (data: NewPlan) => ({ data }),
  (createRSPResponse: PlanReply) => ({ createRSPResponse }),
);
/** A plan leaves the list once the service says that it has ended. */
export const {
  request: requestCancelRSP,
  receive: receiveCancelRSP,
  failed: failedCancelRSP,
} = requestFamily(
  rsp,
  'CANCEL_RSP',
  'requestingCancelRSP',
  'cancelRSPResponse',
  (data: EndedPlan) => ({ data }),
  (cancelRSPResponse: Reply, { rspList }) => ({
    cancelRSPResponse,
    ...(cancelRSPResponse.description && {
      rspList: rspList.filter(({ TransNo }) => String(TransNo) !== String(cancelRSPResponse.value)),
    }),
  }),
);
/** What the customer has to accept with the fund of a plan. */
export const {
  request: requestRSPValidateRiskLevel,
  receive: receiveRSPValidateRiskLevel,
  failed: failedRSPValidateRiskLevel,
} = requestFamily(
  rsp,
  'RSP_VALIDATE_RISKLEVEL',
  'requestingRSPValidateRiskLevel',
  'rspValidatedRiskLevelResponse',
  (body: PlanSchedule) => ({ body }),
  (rspValidatedRiskLevelResponse: PlanRiskCheck) => ({ rspValidatedRiskLevelResponse }),
);
/** The day on which a plan buys first. */
export const {
  request: requestRSPEffectiveDate,
  receive: receiveRSPEffectiveDate,
  failed: failedRSPEffectiveDate,
} = requestFamily(
  rsp,
  'RSP_EFFECTIVE_DATE',
  'requestingRSPEffectiveDate',
  'rspEffectiveDateResponse',
  (body: PlanSchedule) => ({ body }),
  (rspEffectiveDateResponse: Reply) => ({ rspEffectiveDateResponse }),
);
// The last answer was about another fund or frequency.
rsp.answer(requestRSPValidateRiskLevel, () => ({
  requestingRSPValidateRiskLevel: true,
  rspValidatedRiskLevelResponse: null,
}));
rsp.answer(requestRSPEffectiveDate, () => ({ requestingRSPEffectiveDate: true, rspEffectiveDateResponse: '' }));

// Switching and redeeming

/** An order that a page places by itself. */
export interface OwnOrder {
  amount: number;
  unit: number;
  fundNo: Id;
  toFundNo?: Id;
  effectiveDate?: string;
}

export const {
  request: requestSwitching,
  receive: receiveSwitching,
  failed: failedSwitching,
} = requestFamily(
  switching,
  'SWITCHING',
  'requestingSwitching',
  'switchingResponse',
  (body: OwnOrder) => ({ body }),
  (switchingResponse: PlacedOwn) => ({ switchingResponse }),
);
export const {
  request: requestRedemption,
  receive: receiveRedemption,
  failed: failedRedemption,
} = requestFamily(
  redeem,
  'REDEMPTION',
  'requestingRedemption',
  'redemptionResponse',
  (body: OwnOrder) => ({ body }),
  (redemptionResponse: PlacedOwn) => ({ redemptionResponse }),
);
export const {
  request: requestSWEffectiveDate,
  receive: receiveSWEffectiveDate,
  failed: failedSWEffectiveDate,
} = requestFamily(
  switching,
  'SW_EFFECTIVE_DATE',
  'requestingEffectiveDate',
  'effectiveDateResponse',
  (data: { fundNo: Id; toFundNo: Id }) => ({ data }),
  (effectiveDateResponse: OrderDate) => ({ effectiveDateResponse }),
);
export const {
  request: requestEffectiveDate,
  receive: receiveEffectiveDate,
  failed: failedEffectiveDate,
} = requestFamily(
  redeem,
  'EFFECTIVE_DATE',
  'requestingEffectiveDate',
  'effectiveDateResponse',
  (data: { fundNo: Id }) => ({ data }),
  (effectiveDateResponse: OrderDate) => ({ effectiveDateResponse }),
);

/** Loads what a held fund can be switched into. The list of another one goes at once. */
export const getFundToSwitch = switching.on('GET_FUND_TO_SWITCH', payload<Id>, (state, { payload: fundNo }) => ({
  isFundFetching: true,
  fundListFailed: false,
  fundListOf: fundNo,
  fundList: String(state.fundListOf) === String(fundNo) ? state.fundList : [],
}));
export const getFundToSwitchResp = switching.set('GET_FUND_TO_SWITCH_RESP', 'fundList');
export const failedFundToSwitch = switching.fix('FAILED_FUND_TO_SWITCH', { fundListFailed: true });
export const toggleFundIsFetch = switching.set('TOGGLE_FUND_IS_FETCH', 'isFundFetching');
endWith(getFundToSwitch, () => toggleFundIsFetch(false));

export const toggleSwitchLoader = switching.set('TOGGLE_SWITCH_LOADER', 'loading');
export const toggleRedeemLoader = redeem.set('TOGGLE_REDEEM_LOADER', 'loading');
