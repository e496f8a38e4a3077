import { store } from '@/store';
import { receivePVDPortfolioData } from '@/store/slices/dashboard';
import { receiveUnitholders } from '@/store/slices/session';
import { framePaths } from './authPaths';
import { get } from './http';
import { pvdPaths } from './pvdPaths';
import { type PvdAnswer, pvdRequest } from './pvdRequest';
import type { CustomerAccount, PvdPortfolio } from './types';

/**
 * Asks for the customer's accounts, and keeps them unless somebody else has signed in meanwhile. A known account is not gone
 * because a list comes empty.
 */
export async function askUnitholders() {
  const { id } = store.getState().auth;
  const answer = await get<{ data: CustomerAccount[] }>(framePaths.customerUnitholders);
  const { auth } = store.getState();
  const loses = answer.data?.length === 0 && Boolean(auth.accounts?.length);
  if (answer.data && !loses && auth.id === id) store.dispatch(receiveUnitholders(answer.data));
  return answer;
}

/** The customer's accounts. Undefined when the service could not say. */
export const allUnitholders = async () => (await askUnitholders()).data;

/** Whether the fund has answered with what it was asked for. */
export const isGiven = ({ value, data }: PvdAnswer<{ data: unknown }>) =>
  Number(value) === 200 && typeof data === 'object';

/** Without one of its figures a portfolio can't be shown. A list that is null is none. */
function asPortfolio(record?: object) {
  const known = Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value !== null));
  const { totalAmount, totalContribAmt, totalCollectAmt, totalPrnAmt, totalBnfAmt, ytdReturn } = known;
  const figures = [totalAmount, totalContribAmt, totalCollectAmt, totalPrnAmt, totalBnfAmt, ytdReturn];
  return figures.every(Number.isFinite) ? (known as unknown as PvdPortfolio) : undefined;
}

/** Asks for what the member has in the fund, and keeps it. What else is known of it stays. */
export async function askPvdPortfolio() {
  const answer = await pvdRequest<{ data: PvdPortfolio }>(pvdPaths.portfolio);
  const portfolio = isGiven(answer) ? asPortfolio(answer.data) : undefined;
  const { pvd_portfolio: before } = store.getState().dashboardReducer;
  if (portfolio) store.dispatch(receivePVDPortfolioData({ ...(before || {}), api_portfolio: { data: portfolio } }));
  return { portfolio, answer };
}
