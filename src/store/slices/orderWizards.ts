import type { Answer, AtsAccount, Fund, SavingsPlan } from '@/services/types';
import { requestFamily, signal, slice } from '../slice';
import type { ReferenceItem } from './reference';

/** What came of a request: the service's answer, or the error. Empty text until then. */
type Outcome = '' | Answer;

const ats = slice({
  bankList: [] as ReferenceItem[],
  requestingBankList: false,
  uploadingATSImage: false,
  uploadingATSDetails: false,
  responseATSImage: {} as Answer,
  responseATSDetails: {} as Answer,
  requestingATSList: false,
  atsList: [] as AtsAccount[],
});
const rsp = slice({
  rspList: [] as SavingsPlan[],
  /** The accounts that a plan can debit stand in `data`; the empty list has none. */
  rspApprovedList: [] as Answer<AtsAccount[]>,
  fundList: [] as Fund[],
  createRSPResponse: '' as Outcome,
  cancelRSPResponse: '' as Outcome,
  requestingListOfFunds: false,
  requestingRSPList: false,
  requestingApprovedRSPList: false,
  requestingCreateRSP: false,
  requestingCancelRSP: false,
  rspValidatedRiskLevelResponse: null as Answer | null,
  requestingRSPValidateRiskLevel: false,
  rspEffectiveDateResponse: '' as Outcome,
  requestingRSPEffectiveDate: false,
});
const switching = slice({
  switchingResponse: '' as Outcome,
  requestingSwitching: false,
  effectiveDateResponse: '' as Outcome,
  requestingEffectiveDate: false,
  loading: false,
  fundList: [] as Fund[],
  isFundFetching: false,
});
const redeem = slice({
  redemptionResponse: '' as Outcome,
  requestingRedemption: false,
  effectiveDateResponse: '' as Outcome,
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

export const toggleSwitchLoader = switching.set('TOGGLE_SWITCH_LOADER', 'loading');
export const toggleRedeemLoader = redeem.set('TOGGLE_REDEEM_LOADER', 'loading');
