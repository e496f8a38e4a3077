import type { MemberVerification } from '@/shared/codePurposes';
import { withCountryCode } from '@/shared/mobileNumber';
import { within } from '@/shared/within';
import { store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { getUpdateProfile } from '@/store/slices/profile';
import { receive_unitholderPVD, receiveUnitholders, setUserRefNo } from '@/store/slices/session';
import type { SentCode } from '../credentials/selfService';
import { type ApiResult, put } from '../http';
import { latestArrival } from '../orders/shelf';
import { outcomeOf, whyNot } from '../outcome';
import { customerPaths } from '../paths/customerPaths';
import { pvdPaths } from '../paths/pvdPaths';
import type { Answer, FundProfile } from '../types';
import { type FundMember, joiningRecords } from './joiningRecords';
import { askUnitholders } from './providentFund';
import { pvdRequest, pvdVerdict } from './pvdRequest';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

interface Result {
  ResultSatus?: string;
  ErrorDetails?: { ErrorCode?: string }[];
  UnitholderDetails?: FundMember[];
  ResultValue?: string;
  ResultValue2?: string;
}

/** Asks the fund's register, which wraps what it says once more. */
async function askRegister(path: string, params: object, name: string) {
  const answer: ApiResult<Answer<Record<string, Result | undefined>>> =
    (await within(patience, put<Answer<Record<string, Result | undefined>>>(path, { params }))) ?? {};
  const result = answer.data?.[name] ?? {};
  return { answer, result, verdict: pvdVerdict({ error: answer.error, data: result }) };
}

export const tellWhyNot = (answer: object = {}) => store.dispatch(showAlert(whyNot(answer)));

/** The registration reads what the phone has kept: without it, or with that of an earlier try, nobody may go on. */
export const isKept = (written: Promise<unknown>) =>
  written.then(
    () => true,
    () => {
      tellWhyNot();
      return false;
    },
  );

/** Looks a member up. "wrong" codes are nobody's, "used" ones have joined already; whatever else is in the way is told. */
export async function findMember(codes: MemberVerification): Promise<FundMember | 'wrong' | 'used' | undefined> {
  const { answer, result, verdict } = await askRegister(pvdPaths.findMember, codes, 'Verify_Member_PVDResult');
  const [member] = result.UnitholderDetails ?? [];
  if (verdict && member) return member;
  const reason = result.ErrorDetails?.[0]?.ErrorCode ?? 'MEMBER';
  if (verdict === false && reason === 'MEMBER') return 'wrong';
  if (verdict === false && reason === 'REGISTERED') return 'used';
  tellWhyNot(answer);
  return undefined;
}

/** The fund writes days in Buddhist years, and without dashes. */
export function fundDay(birthDate: string) {
  const [year, month, day] = birthDate.split('-');
  return `${Number(year) > 2300 ? year : Number(year) + 543}${month}${day?.slice(0, 2)}`;
}

/** By what the fund knows its new customer. After a lost answer the reference is found with the first question. */
export interface Membership {
  RefresultValue?: string;
  memberId: string;
}

/** A lost answer may have been a yes: then the customer has an account with the fund. */
async function findMembership(): Promise<Membership | undefined> {
  const { data = [] } = (await within(patience, askUnitholders())) ?? {};
  const account = data.findLast(({ unitholderType }) => unitholderType === 'PVD');
  return account && { memberId: account.unitholderNo };
}

/** One in some hundred codes leaves the same. */
const remainderOf = ({ member }: MemberVerification) =>
  [...JSON.stringify(member).toLowerCase()].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 251, 0);

/**
 * The membership behind codes that are taken, if it was this customer's own try of a moment ago that has taken them. The list
 * of accounts may not know it yet.
 */
export async function ownTry(codes: MemberVerification): Promise<Membership | undefined> {
  const sent = await joiningRecords.lastTry(store.getState().auth.id);
  const isIt = sent?.codes === remainderOf(codes) && Math.abs(Date.now() - sent.at) < latestArrival;
  return isIt ? { memberId: sent.memberId } : undefined;
}

/**
 * Brings a membership into the app. The fund checks the code that went to the customer's number by itself. "wrong": it was
 * another one. Undefined when nobody can say, which is told.
 */
export async function joinFund(
  codes: MemberVerification,
  Mobile: string,
  { token, reference: referenceCode }: SentCode,
  OTP: string,
): Promise<Membership | 'wrong' | 'refused' | undefined> {
  const { id, username: UserName, email: Email } = store.getState().auth;
  await within(patience, put(customerPaths.putUpdateMobileNo, { params: { mobileNumber: withCountryCode(Mobile) } }));
  const [identity, unitholder] = await Promise.all([joiningRecords.identity(id), joiningRecords.member()]);
  if (!identity || !unitholder) return void tellWhyNot();
  const { UnitholderId, UnitholderMain_Flag, UnitholderName, UnitholderNo, UnitholderType } = unitholder;
  const account = { UnitholderId, UnitholderMain_Flag, UnitholderName, UnitholderNo, UnitholderType };
  const params = {
    member: {
      ...codes.member,
      UserName,
      Email,
      Mobile,
      DOPA_CardNo: identity.identification.no,
      DOPA_CardType: identity.identification.typeCode,
      DOPA_FirstName: identity.firstName,
      DOPA_LastName: identity.lastName,
      DOPA_BirthDate: fundDay(identity.birthDate),
      unitholders: [{ AgentNo: '', ...account, RiskLevel: '0' }],
    },
    otp_auth: { referenceCode, token, OTP },
  };
  const before = await ownTry(codes);
  // The app may be closed before the answer comes.
  await joiningRecords
    .keepTry(id, { memberId: UnitholderNo, codes: remainderOf(codes), at: Date.now() })
    .catch(() => {});
  const { answer, result, verdict } = await askRegister(pvdPaths.joinFund, params, 'Register_Member_PVDResult');
  if (store.getState().auth.id !== id) return undefined;
  const isTaken = [result.ErrorDetails?.[0]?.ErrorCode, answer.errorCode].includes('REGISTERED');
  const own = isTaken ? before : undefined;
  const isWrong = answer.errorCode === 'EO001';
  if (isWrong || (!own && (verdict === false || (!verdict && outcomeOf(answer) === 'refused')))) {
    if (!before) await joiningRecords.forgetTry(id);
    return isWrong ? 'wrong' : 'refused';
  }
  const { ResultValue: RefresultValue, ResultValue2: memberId = '' } = result;
  const joined = verdict ? { RefresultValue, memberId } : ((await findMembership()) ?? own);
  if (joined) joiningRecords.forgetIdentity(id);
  else tellWhyNot(answer);
  return joined;
}

/**
 * What the fund makes of what the customer has told the company of their attitude to risk. Empty where that is nothing,
 * undefined when the fund could not say: without a level there is nothing to confirm.
 */
export async function takeOverProfile(): Promise<FundProfile | '' | undefined> {
  const reply = await pvdRequest<Answer<FundProfile>>(pvdPaths.riskProfile);
  const isFound = pvdVerdict(reply);
  if (isFound === false) return '';
  return isFound && Number(reply.data?.investorRisklevel) ? reply.data : undefined;
}

/** The fund is there at once. Then all is asked for that hangs on it. The member's profile comes back. */
export async function enterFund({ RefresultValue, memberId }: Membership) {
  const { accounts } = store.getState().auth;
  const unitholderId = (await joiningRecords.member())?.UnitholderId ?? null;
  if (RefresultValue) store.dispatch(setUserRefNo(RefresultValue));
  const isListed = accounts?.some(({ unitholderNo }) => unitholderNo === memberId);
  const account = { unitholderType: 'PVD', unitholderId, unitholderNo: memberId };
  if (accounts && !isListed) store.dispatch(receiveUnitholders([...accounts, account]));
  else store.dispatch(receive_unitholderPVD(memberId));
  store.dispatch(getUpdateProfile());
  const [profile] = await Promise.all([takeOverProfile(), within(patience, askUnitholders())]);
  return profile;
}
