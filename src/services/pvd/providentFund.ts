import { store } from '@/store';
import { receivePVDPortfolioData } from '@/store/slices/dashboard';
import { receiveUnitholders } from '@/store/slices/session';
import { isUnfound } from '../answer';
import { get } from '../http';
import { framePaths } from '../paths/authPaths';
import { pvdPaths } from '../paths/pvdPaths';
import type { AssetPoint, CustomerAccount, PvdPortfolio } from '../types';
import { type PvdAnswer, pvdRequest } from './pvdRequest';

/** Whether a row says what it is about. In the provident fund the number is the member's; an account being opened has none. */
const isWhole = ({ unitholderType, unitholderNo }: CustomerAccount) =>
  Boolean(unitholderType && (unitholderType !== 'PVD' || unitholderNo));

/**
 * Asks for the customer's accounts, and keeps them unless somebody else has signed in meanwhile. A list that can't be read in
 * part says nothing.
 */
export async function askUnitholders() {
  const { id } = store.getState().auth;
  const answer = await get<{ data: CustomerAccount[] }>(framePaths.customerUnitholders);
  if (!answer.data?.every(isWhole)) answer.data = undefined;
  if (answer.data && store.getState().auth.id === id) store.dispatch(receiveUnitholders(answer.data));
  return answer;
}

/** The customer's accounts. Undefined when the service could not say. */
export const allUnitholders = async () => (await askUnitholders()).data;

/** Whether the fund has answered what it was asked, be it that there is nothing. */
export const isGiven = ({ value, data }: PvdAnswer<{ data: unknown }>) =>
  Number(value) === 200 && typeof (data ?? {}) === 'object';

const nothing = {
  totalAmount: 0,
  totalContribAmt: 0,
  totalCollectAmt: 0,
  totalPrnAmt: 0,
  totalBnfAmt: 0,
  ytdReturn: 0,
};

/** A new member has nothing in the fund, and it no figures for them. */
const isEmpty = ({ policy_Current, ...known }: PvdPortfolio) =>
  !policy_Current?.length && !Object.keys(nothing).some((figure) => figure in known);

/** The newest comes last. A day of which nothing is known is left out. */
export const inOrder = (history: readonly (AssetPoint | null)[]) =>
  history.filter((point) => point !== null).sort((one, other) => (one.asofDate < other.asofDate ? -1 : 1));

/** Whether others know of money in the fund: the summary of all accounts, or the latest day of the fund's own history. */
async function isMoneyKnown() {
  const { portfolioSummary } = store.getState().dashboardReducer;
  if (portfolioSummary?.data.some(({ accountType, totalAmout }) => accountType === 'PVD' && totalAmout)) return true;
  const { data } = await pvdRequest<{ data: (AssetPoint | null)[] }>(pvdPaths.assetHistory);
  return Array.isArray(data) && Boolean(inOrder(data).at(-1)?.totalAmount);
}

/** What is null is left out: it is unknown, or a list of nothing. */
async function readPortfolio() {
  const answer = await pvdRequest<{ data: PvdPortfolio }>(pvdPaths.portfolio);
  const known = Object.entries(answer.data ?? {}).filter(([, value]) => value !== null && !isUnfound(value));
  return { answer, portfolio: isGiven(answer) ? (Object.fromEntries(known) as unknown as PvdPortfolio) : undefined };
}

/**
 * Asks for what the member has in the fund, and keeps it. What an answer leaves out stays as it was known. That there is
 * nothing counts once the fund has said so twice, and never against what is known: where others know of money, its figures are
 * unknown.
 */
export async function askPvdPortfolio() {
  const known = () => store.getState().dashboardReducer.pvd_portfolio || undefined;
  let { answer, portfolio } = await readPortfolio();
  if (portfolio && isEmpty(portfolio)) {
    const before = known();
    if (before) return { answer, portfolio: before.api_portfolio.data };
    ({ answer, portfolio } = await readPortfolio());
    if (portfolio && isEmpty(portfolio) && !(await isMoneyKnown())) portfolio = { ...portfolio, ...nothing };
  }
  if (portfolio) {
    const before = known();
    portfolio = { ...before?.api_portfolio.data, ...portfolio };
    store.dispatch(receivePVDPortfolioData({ ...before, api_portfolio: { data: portfolio } }));
  }
  return { answer, portfolio };
}
