import { store } from '@/store';
import { receiveUnitholders } from '@/store/slices/session';
import { framePaths } from './authPaths';
import { get } from './http';
import type { CustomerAccount } from './types';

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
