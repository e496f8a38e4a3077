import { store } from '@/store';
import { receiveUnitholders } from '@/store/slices/session';
import { framePaths } from './authPaths';
import { get } from './http';

/** One account of the customer. Kind "PVD" is the membership of a provident fund, "MF" holds mutual funds. */
export interface CustomerAccount {
  unitholderType: string;
  unitholderId: string;
  unitholderNo: string;
  unitholderChannel?: string;
}

/**
 * The customer's accounts. Undefined when the service could not say. Their numbers are kept, unless somebody else has signed in
 * meanwhile.
 */
export async function allUnitholders() {
  const { id } = store.getState().auth;
  const { data } = await get<{ data: CustomerAccount[] }>(framePaths.customerUnitholders);
  if (!data) return undefined;
  const last = (type: string) => data.findLast(({ unitholderType }) => unitholderType === type);
  if (store.getState().auth.id === id) {
    const [unitholderPVD = '', unitholderMF = ''] = [last('PVD')?.unitholderNo, last('MF')?.unitholderId];
    store.dispatch(receiveUnitholders({ unitholderPVD, unitholderMF }));
  }
  return data;
}
