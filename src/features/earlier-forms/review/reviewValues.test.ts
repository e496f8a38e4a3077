/*
 * Fills the profile, a list of districts and a form in the store, then checks what
 * `getReviewValues` makes of them.
 */
import { expect, test } from 'vitest';
import { store } from '@/store';
import { startForm } from '@/store/slices/form';
import { receiveData } from '@/store/slices/profile';
import { receiveDistricts } from '@/store/slices/reference';
import { getReviewValues } from './reviewValues';

test('the review names what is on record, and shows the Thai names as they were typed', () => {
  const keep = (name: string, data: object) => store.dispatch(receiveData({ name, data } as never));
  keep('personalDetails', { firstNameTh: 'มะลี', lastNameTh: 'ใจดี', birthDate: '1990-05-17', lastName: 'Jaidee' });
  keep('residentialAddress', { address1: '1', districtCode: '1004' });
  keep('contactAddress', { address1: '2', districtCode: '5001' });
  keep('workplaceAddress', { address1: '3', occupation: '010' });
  // A code other than those the form offers: the review is expected to show it as Thailand.
  keep('occupationDetails', { sourceOfFundCode: '77' });
  keep('children', { children: [{ firstName: 'Nok' }] });
  // Only 1004 gets a name. The contact address has 5001, which the list lacks, so the review
  // leaves out that district instead of showing a bare code.
  store.dispatch(receiveDistricts([{ code: '1004', name: 'บางรัก' }]));
  store.dispatch(startForm('Personal Details', { firstNameTh: 'มะลิ' }));
  const shown = getReviewValues(store.getState());
  expect(shown).toMatchObject({
    firstNameTh: 'มะลิ',
    lastNameTh: 'ใจดี',
    birthday: '17 พฤษภาคม 1990',
    address1: '1',
    district: { name: 'บางรัก' },
    contactAddress1: '2',
    companyAddress1: '3',
    sourceOfFund: { code: 'TH', name: 'ในประเทศ' },
    children: [{ firstName: 'Nok' }],
  });
  expect(shown).not.toHaveProperty('contactDistrict');
  // The typed name is laid over the record for the review alone, and the profile keeps its own.
  expect(store.getState().profileReducer.personalDetails?.firstNameTh).toBe('มะลี');
});
