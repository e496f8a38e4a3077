import { sessionCredentials } from '@/platform/secrets';
import { within } from '@/shared/within';
import { store } from '@/store';
import { receiveResultStatus, setPortfolioToken, setUserRefNo } from '@/store/slices/session';
import { apiErrorRecord } from '../answer';
import { type ApiResult, put, renewToken, statusOf } from '../http';
import { authPaths } from '../paths/authPaths';
import { customerPaths } from '../paths/customerPaths';
import { entryOf } from '../paths/paths';
import { ofSession, withoutMemberId } from '../paths/pvdPaths';
import { noteCustomer, perCustomer } from '../perCustomer';
import type { Answer, Id } from '../types';

/** What the provident fund's own service answers. */
export type PvdAnswer<Body = unknown> = ApiResult<Body> & {
  value?: Id;
  /** Why it could not even be asked. */
  noAccess?: NoAccess;
};

/** The step that has failed on the way to a token, by the code that customers report. */
export interface NoAccess {
  code: 'PO01' | 'PO01-1' | 'PO04' | 'PO04-1' | 'PO05';
  /** The words of the service. */
  told?: string;
  /** The fund knows nobody of this name. */
  isStranger?: boolean;
}
interface Access {
  userRefno: string;
  access_token: string;
}

/** What a step has given, or why it gave nothing: no answer came, or the service said no, perhaps in its own words. */
interface Step {
  value?: string;
  isUnanswered?: boolean;
  told?: string;
  /** The token of the sign-in has run out. */
  isLate?: boolean;
}

interface Lookup {
  Verify_UserResult: { ResultSatus?: string; ResultValue?: string };
}

/** A service that fails has answered, too: the code of a step tells that from a lost connection. */
const isRefusal = (answer: object) => (statusOf(answer) ?? 200) !== 200;

/** The customer's reference in the fund: empty for who has none. */
async function lookUpReference(): Promise<Step> {
  const { username } = store.getState().auth;
  const Password = (await sessionCredentials.get())?.password ?? '';
  const params = { user_login: { UserName: username, Password } };
  const answer = await put<Lookup>(customerPaths.verifyUser, { params });
  const { Verify_UserResult: result } = answer;
  if (!result) return { isUnanswered: !isRefusal(answer) };
  if (result.ResultValue) store.dispatch(receiveResultStatus(result.ResultSatus ?? ''));
  return { value: result.ResultValue ?? '' };
}

/** The fund's service has a token of its own. That of the sign-in vouches for the customer. */
async function requestToken(username: string): Promise<Step> {
  const params = { username, password: store.getState().auth.access_token };
  const answer = await put<{ value: Id; data: { access_token?: string } | string | null }>(
    authPaths.putPortfolio_token,
    { params },
  );
  const { value, data } = answer;
  if (typeof data === 'string') return { told: value === undefined ? data : undefined };
  return {
    value: (Number(value) === 200 && data?.access_token) || undefined,
    isUnanswered: value === undefined && !isRefusal(answer),
    isLate: Number(value) === 401,
  };
}

/** Gets what is missing to be let in. Nothing is kept for a customer who has left meanwhile. */
async function findAccess(): Promise<Access | NoAccess> {
  const { userRefNo } = store.getState().auth;
  const isHere = noteCustomer();
  const reference = userRefNo ? { value: userRefNo } : await lookUpReference();
  const userRefno = reference.value;
  if (!userRefno) return { code: reference.isUnanswered ? 'PO04-1' : 'PO04', isStranger: userRefno === '' };
  if (isHere()) store.dispatch(setUserRefNo(userRefno));
  let token = await requestToken(userRefno);
  if (token.isLate && isHere() && (await renewToken())) token = await requestToken(userRefno);
  const { value: access_token, isUnanswered, told } = token;
  if (!access_token) {
    if (userRefNo) return { code: isUnanswered ? 'PO01-1' : 'PO01', told };
    return { code: isUnanswered ? 'PO04-1' : 'PO05', told };
  }
  if (isHere()) store.dispatch(setPortfolioToken({ access_token }));
  return { userRefno, access_token };
}

const search = perCustomer(findAccess);

/** What lets the customer in at the fund. All who ask at once get the same answer. `spent` is a token that no longer does. */
export async function pvdAccess(spent?: string): Promise<Access | NoAccess> {
  const { userRefNo: userRefno, portfolio_token } = store.getState().auth;
  const access_token = portfolio_token ? portfolio_token.access_token : '';
  if (userRefno && access_token && access_token !== spent) return { userRefno, access_token };
  return search();
}

/** The next question begins with a new token: with each visit of a portfolio, and after a failure that nobody can explain. */
export const forgetAccess = () => void store.dispatch(setPortfolioToken(''));

/** Later than this nobody waits for an answer any more. An order is waited for as long as it can be on its way. */
const patience = 15_000;
export const patienceForOrder = 35_000;
const never = () => new Promise<never>(() => {});

/** The fund's token has run out. It may say so by 403 as well: to an order, that can be its answer, and no reason to send it again. */
const isSpent = (answer: PvdAnswer, path: string) =>
  [statusOf(answer), Number(answer.value)].some((code) => code === 401 || (code === 403 && entryOf(path).repeats));

/**
 * Asks the provident fund, in the name of the customer as they are known when it goes out; `fields` that are given count
 * more. What a customer has asked is answered to nobody else: after a log-out no answer comes any more.
 */
export async function pvdRequest<Body = Answer>(
  path: string,
  fields: object = {},
  ask = put,
  longest = patience,
): Promise<PvdAnswer<Body>> {
  const isHere = noteCustomer();
  let isGivenUp = false;
  const given = Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
  const askWith = (access: Access) => {
    const memberId = store.getState().auth.unitholderPVD;
    return ask<Body>(path, {
      headers: ofSession.includes(path) ? undefined : { Authorization: `Bearer ${access.access_token}` },
      params: { ...(!withoutMemberId.includes(path) && { memberId }), ...access, ...given },
    }) as Promise<PvdAnswer<Body>>;
  };
  const attempt = async (): Promise<PvdAnswer<Body>> => {
    const access = await pvdAccess();
    if (!isHere() || isGivenUp) return never();
    if ('code' in access) return { ...apiErrorRecord(), noAccess: access } as PvdAnswer<Body>;
    const answer = await askWith(access);
    if (!isSpent(answer, path) || !isHere()) return answer;
    const renewed = await pvdAccess(access.access_token);
    // Without another token the service has said why not.
    return 'code' in renewed || !isHere() || isGivenUp ? answer : askWith(renewed);
  };
  const answer = await within(longest, attempt());
  // An order that nobody waits for any more must not go out yet.
  isGivenUp = true;
  return isHere() ? (answer ?? (apiErrorRecord() as PvdAnswer<Body>)) : never();
}

/** The words with which the fund says yes. */
const yes = ['SUC', 'Success'];

const isLost = (answer: PvdAnswer<Answer>) => Boolean(answer.error) || (statusOf(answer) ?? 0) >= 500;

/** Its word for how it has answered, which most replies have in their data, under one name or another. */
function wordIn(answer: PvdAnswer<Answer>) {
  const said = { ...answer, ...([answer.data].flat()[0] as object | undefined) } as Record<string, unknown>;
  const word = said.validateSatus ?? said.resultSatus ?? said.ResultSatus ?? said.riskSatus ?? said.status;
  return typeof word === 'string' ? word : '';
}

/** How the fund has answered: by its word, or where it has none, by a `value`. Undefined when it says neither yes nor no. */
export function pvdVerdict(answer: PvdAnswer<Answer>): boolean | undefined {
  if (isLost(answer)) return undefined;
  const word = wordIn(answer);
  if (word) return yes.includes(word);
  return answer.value === undefined ? undefined : Number(answer.value) === 200;
}

/**
 * The same for an order, or for taking it back. Money hangs on it: only a word is a yes, and only "ERR" or a `value` from 400
 * to 499 a no.
 */
export function orderVerdict(answer: PvdAnswer<Answer>): boolean | undefined {
  if (isLost(answer)) return undefined;
  const word = wordIn(answer);
  if (yes.includes(word)) return true;
  return word === 'ERR' || (!word && Math.floor(Number(answer.value) / 100) === 4) ? false : undefined;
}
