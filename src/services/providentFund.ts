import { store } from '@/store';
import { receive_unitholderPVD } from '@/store/slices/session';
import { framePaths } from './authPaths';
import { get } from './http';

/** One account of the customer. Kind "PVD" is the membership of a provident fund. */
export interface CustomerAccount {
  unitholderType: string;
  unitholderId: string;
  unitholderNo: string;
}

/** The customer's accounts. Undefined when the service could not say. */
export async function allUnitholders() {
  const { value, data = [] } = await get<{ value: number; data: CustomerAccount[] }>(framePaths.customerUnitholders);
  return value === 200 ? data : undefined;
}

/** Whether the customer is a member of a provident fund. The member number is kept, unless somebody else has signed in meanwhile. */
export async function findProvidentFund() {
  const { id } = store.getState().auth;
  const accounts = await allUnitholders();
  if (!accounts || store.getState().auth.id !== id) return false;
  const memberships = accounts.filter(({ unitholderType }) => unitholderType === 'PVD');
  for (const { unitholderNo } of memberships) store.dispatch(receive_unitholderPVD(unitholderNo));
  return memberships.length > 0;
}
