import { store } from '@/store';
import { receive_unitholderPVD } from '@/store/slices/session';
import { framePaths } from './authPaths';
import { get } from './http';

interface Accounts {
  value: number;
  data: readonly { unitholderType: string; unitholderNo: string }[];
}

/** Whether the customer is a member of a provident fund. The member number is kept, unless somebody else has signed in meanwhile. */
export async function findProvidentFund() {
  const { id } = store.getState().auth;
  const { value, data = [] } = await get<Accounts>(framePaths.customerUnitholders);
  if (value !== 200 || store.getState().auth.id !== id) return false;
  const memberships = data.filter(({ unitholderType }) => unitholderType === 'PVD');
  for (const { unitholderNo } of memberships) store.dispatch(receive_unitholderPVD(unitholderNo));
  return memberships.length > 0;
}
