/*
 * Follows the whole path from the store to the review: profile parts and a typed name go in, the
 * selectors read them, and namedValues joins them with the address sections.
 */
import { expect, test } from 'vitest';
import { profileSections } from '@/services/account-opening/profileSections';
import type { ThaiAddress } from '@/shared/thaiAddressTable';
import { store } from '@/store';
import { startForm } from '@/store/slices/form';
import { receiveData } from '@/store/slices/profile';
import { receiveCountries } from '@/store/slices/reference';
import { getLists, getRecord, namedValues } from './reviewValues';

/**
 * One row is enough: the codes 10 and 1004 find their names here, while the province Tokyo has no
 * match and must come through as it is.
 */
const table = [
  { province_code: '10', province_th: 'กรุงเทพฯ', district_code: '1004', district_th: 'บางรัก' },
] as ThaiAddress[];

test('the review names what is on record, and shows the Thai names as they were typed', () => {
  // The cast lets each part be given with only the few properties that the test needs.
  const keep = (name: string, data: object) => store.dispatch(receiveData({ name, data } as never));
  keep('personalDetails', { firstNameTh: 'มะลี', lastNameTh: 'ใจดี', birthDate: '1990-05-17', lastName: 'Jaidee' });
  keep('residentialAddress', { address1: '1', provinceCode: '10', districtCode: '1004', countryCode: '77' });
  keep('contactAddress', { address1: '2', provinceCode: 'Tokyo', countryCode: '88' });
  keep('workplaceAddress', { address1: '3', occupation: '010' });
  // The code 77 is expected to come out as the entry TH, so the review has to translate it and not
  // just look it up.
  keep('occupationDetails', { sourceOfFundCode: '77' });
  keep('children', { children: [{ firstName: 'Nok' }] });
  store.dispatch(receiveCountries([{ code: '77', name: 'ไทย' }]));
  // Only the first name is typed, and it differs from the recorded one in its last vowel. The last
  // name must therefore still come from the record.
  store.dispatch(startForm('Personal Details', { firstNameTh: 'มะลิ' }));
  // Taken after the last dispatch, since a state read earlier would lack what came later.
  const state = store.getState();
  const sections = profileSections(state.profileReducer, table, 'thai');
  expect(namedValues(getRecord(state), getLists(state), sections, 'thai')).toMatchObject({
    firstNameTh: 'มะลิ',
    lastNameTh: 'ใจดี',
    birthday: '17 พฤษภาคม 1990',
    address1: '1',
    country: { name: 'ไทย' },
    district: { value: 'บางรัก' },
    contactProvince: 'Tokyo',
    companyAddress1: '3',
    sourceOfFund: { code: 'TH', name: 'ในประเทศ' },
    children: [{ firstName: 'Nok' }],
  });
  // The typed name is laid over the record for display only; the profile itself keeps the old one.
  expect(state.profileReducer.personalDetails?.firstNameTh).toBe('มะลี');
});
