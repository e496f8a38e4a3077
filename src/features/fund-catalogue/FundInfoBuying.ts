import { go } from '@/navigation/go';
import { openingOf, pressPrompt, tellRefusal } from '@/services/account-opening/invitation';
import { makeKnown } from '@/services/makeKnown';
import type { Fund, Id } from '@/services/types';
import { text } from '@/shared/language';
import { promptTexts } from '@/shared/texts/prompt';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { getRiskLevel, getUnitholderId, isApplicantRefused, isByPassport } from '@/store/selectors';
import { isFund, requestPublicValidateRiskLevel, requestValidateRiskLevel } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { buysOnItsOwnPage, isNumber } from './FundInfoFigures';

const texts = textTable({
  noAccount: ['You need an account to buy funds', 'ท่านต้องเปิดบัญชีกองทุนรวมก่อนซื้อกองทุน'],
  afterApproval: ['You can buy funds once it is approved', 'ท่านจะซื้อกองทุนได้หลังจากได้รับอนุมัติ'],
  closed: ['This fund cannot be bought at the moment', 'กองทุนนี้ยังไม่เปิดให้ซื้อในขณะนี้'],
});

/** The store keeps one answer for the whole app: that about this fund. */
let checked: Id | undefined;

/**
 * Has the order service say what the customer would have to accept with the fund. Where the order has its own page,
 * nothing waits for that, and nobody needs to hear that it failed.
 */
export function checkRisk({ FundNo, fund_no }: Fund) {
  const { auth, reducerRiskQuiz } = store.getState();
  const { riskFXStatus: riskFx, score: riskScore } = reducerRiskQuiz;
  const order = { fundNo: FundNo ?? fund_no, transCode: 'SUB' };
  checked = fund_no;
  store.dispatch(
    auth.email
      ? requestValidateRiskLevel(order, !buysOnItsOwnPage)
      : requestPublicValidateRiskLevel({ ...order, riskFx, riskScore }, !buysOnItsOwnPage),
  );
}

/** What it has said. Nothing after a failure, or when another fund has been looked at since. */
export const riskOf = ({ fund_no }: Fund) =>
  isFund(checked)(fund_no) ? store.getState().dashboardReducer.validatedRiskLevelResponse : null;

const refuse = (message: string) => store.dispatch(showAlert({ type: 'error', title: '', message }));

/** Without an account nothing can be bought: tells that it is on its way, or leads to its opening. */
function openAccount() {
  const { assessed, verified, filledIn, channel } = openingOf(store.getState());
  const comesInPerson = isByPassport({ channel });
  if (filledIn && (verified || comesInPerson)) {
    const message = `${text(promptTexts[comesInPerson ? 23 : 18])}\n${text(texts.afterApproval)}`;
    return store.dispatch(showAlert({ type: 'info', title: text(promptTexts[17]), message }));
  }
  refuse(text(texts.noAccount));
  if (assessed) pressPrompt('cart');
  else go('NewRiskAssessment');
}

export const isForSale = ({ can_buy, First_lowbuy_val, NAVperUnit }: Fund) =>
  can_buy !== false && isNumber(First_lowbuy_val) && isNumber(NAVperUnit);

/**
 * Leads to the amount for more of the fund, with the accounts that it can be bought for. Who holds it already needs no least
 * first purchase.
 */
export async function buyFund(fund: Fund, isHeld = false) {
  if (isHeld ? fund.can_buy === false : !isForSale(fund)) return refuse(text(texts.closed));
  if (!(await makeKnown(getUnitholderId, getRiskLevel))) return;
  const state = store.getState();
  const unitholderId = getUnitholderId(state);
  if (isApplicantRefused(state)) return tellRefusal();
  if (!unitholderId) return openAccount();
  const known = state.atsReducer.atsList.flatMap((account) => account.UnitholderId ?? []);
  // Without direct debit there is no such list, but the customer still has an account.
  const unitholder = [...new Set(known.length ? known : [unitholderId])];
  const fromWebPlatform = state.fernlinkReducer.userDetails_Fernlink !== null;
  go('SpecifyAmount', {
    fund,
    ...(fromWebPlatform ? { unitholder: unitholderId } : { unitholder, items: { holderID: unitholder[0] } }),
  });
}
