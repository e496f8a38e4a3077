import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { mailSourceKey, sectionKey } from '@/services/account-opening/applicationRecords';
import { storeRecord } from '@/services/account-opening/onboardingStorage';
import { ownTaxRecord } from '@/services/account-opening/taxResidences';
import { noteReview, toReview } from '@/services/account-opening/wayToReview';
import { addressAs } from '@/shared/addresses';
import { runWorkers, store } from '@/store';
import { setConvertedCustomer, setCustomerType } from '@/store/slices/session';
import { demo } from '../../tests/demo';
import { sendMailingAddressSaga, sendPersonalAddressesSaga } from './applicant';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();

const entry = (code: string, value = code) => ({ code, value });
const home = {
  address1: '1 ถนนพระราม 4',
  province: entry('10', 'กรุงเทพมหานคร'),
  district: entry('1004', 'บางรัก'),
  subDistrict: 'สีลม',
  zipCode: entry('10500'),
  country: entry('77', 'ไทย'),
};
const manop = {
  valueTitle: '01',
  firstName: 'Manop',
  lastName: 'Dechar',
  firstNameTh: 'มานพ',
  lastNameTh: 'เดชา',
  birthday: '1990-05-17',
  expireDate: '2031-05-16',
  expiryFlag: 'N',
  gender: entry('M'),
  maritalStatus: entry('S'),
  nationality: entry('0'),
  phone: '66812345678',
  typeId: '1',
  numberId: '1100000000172',
  lazerCode: 'JT0-1234567-89',
  ...addressAs(home, ''),
  ...addressAs(home, 'contact'),
};

const signIn = () => server.signIn('manop');
const send = (worker: typeof sendPersonalAddressesSaga, payload: object, key?: string) =>
  runWorkers(worker as (action: object) => Generator, { payload, key }).toPromise();

test('the second step carries the first one; once both are saved, the third one opens', async () => {
  const person = signIn();
  // The registration office has not seen the card yet.
  Object.assign(person, { card: undefined, progress: { ...person.progress, channel: 'ndid' } });
  await send(sendPersonalAddressesSaga, manop);
  expect(go).toHaveBeenCalledExactlyOnceWith('PersonalOcc', { message: '', type: '' });
  expect(person.profile).toMatchObject({
    personalDetails: { birthDate: '1990-05-17', identification: { no: '1100000000172', expireDate: '2031-05-16' } },
    residentialAddress: { districtCode: '1004', subDistrict: 'สีลม' },
    contactAddress: { postCode: '10500', countryCode: '77' },
  });
  // No Thai card names a country.
  expect(JSON.stringify(person.profile.personalDetails)).not.toContain('Country');
});

const refusal = (errorCode: string) => ({ errorCode, message: 'No', errorDetails: [{ errorCode, errorDesc: 'No' }] });

test.each([
  ['detailResidential', 'EPA', undefined, 'UnableToProceed', { error: 'ERROR' }],
  ['detailResidential', 'EDOPAF', undefined, 'Modal', { errorCode: 'EDOPAF', step: 'address' }],
  ['detailResidential', 'EDOPAF', 'editing', 'Modal', { errorCode: 'EDOPAF', step: '' }],
  ['detailResidential', 'EV', undefined, 'Modal', { errorCode: 'EV', error: 'error' }],
  ['PUT /customer/api/v1/me/personalDetails', 'EDOPAF', undefined, 'Modal', { errorCode: 'EDOPAF' }],
])('a refusal of %s with %s (%s) leads to no next step', async (path, code, key, page, params) => {
  signIn();
  server.world.troubles = [{ path, how: 'answer', status: 400, body: refusal(code), times: 1 }];
  await send(sendPersonalAddressesSaga, manop, key);
  expect(go).toHaveBeenCalledExactlyOnceWith(page, expect.objectContaining(params));
  expect(store.getState().onboardingReducer.loading).toBe(false);
});

test('no answer, or one without success, is told and leads nowhere', async () => {
  signIn();
  const lost = { errorCode: 'APIERROR', errorMessage: 'APIERROR' };
  for (const body of [undefined, { data: { success: false } }]) {
    server.world.troubles = [{ path: '/me/mailingAddress', how: body ? 'answer' : 'cut', status: 200, body, times: 1 }];
    await send(sendMailingAddressSaga as never, { type: '4', ...home, zipcode: home.zipCode });
    expect(go).toHaveBeenLastCalledWith('Modal', lost);
  }
});

test('mail that goes to an edited address follows it, before the review opens', async () => {
  const person = signIn();
  await storage.write(mailSourceKey(), '1');
  const moved = addressAs({ ...home, address1: '2' }, '');
  await storage.write(sectionKey('residential_address'), JSON.stringify(moved));
  await send(sendPersonalAddressesSaga, { ...manop, ...moved }, 'editing');
  expect(go).toHaveBeenCalledExactlyOnceWith('AllDetails', { message: '', type: '' });
  expect(person.profile.mailingAddress).toMatchObject({ mailingAddressType: '1', address1: '2', districtCode: '1004' });
});

test('whoever turns back at the photographs after a new address finds it in the review', async () => {
  signIn();
  const key = sectionKey('residential_address');
  const write = (address1: string) => storage.write(key, JSON.stringify(addressAs({ ...home, address1 }, '')));
  await write('1');
  noteReview();
  await write('2');
  await send(sendPersonalAddressesSaga, manop, 'converted_customer');
  await write('3');
  await toReview();
  expect(await storage.read(key)).toContain('"address1":"2"');
});

const residence = (CRS_Tax_Country: string, CRS_TIN: string) =>
  ({ CRS_Tax_Country, CRS_TIN, CRS_No_TIN_Reason: 'A', CRS_No_TIN_Desc: '' }) as const;

test('a corrected number of the card reaches the tax record, too, before the review opens', async () => {
  const person = signIn();
  const abroad = residence('JP', 'JP1234');
  Object.assign(person, { taxRecord: { CRS_Tax_Residence: [residence('TH', manop.numberId), abroad] } });
  const corrected = { ...manop, numberId: '1100000000164' };
  const right = { CRS_Tax_Residence: [residence('TH', corrected.numberId), abroad] };
  await storeRecord(sectionKey('personal_detail'), JSON.stringify(corrected));
  expect(await ownTaxRecord()).toMatchObject(right);
  const save = { path: 'SaveFATCA', how: 'fail', times: 1 } as const;
  server.world.troubles = [save, { ...save, status: 200, body: { value: 400, message: 'ข้อมูลไม่ถูกต้อง' } }];
  for (const page of ['Modal', 'Modal', 'AllDetails']) {
    await send(sendPersonalAddressesSaga, corrected, 'editing');
    expect(go).toHaveBeenLastCalledWith(page, expect.anything());
  }
  expect(person.taxRecord).toMatchObject(right);
});

const kwan = { ...manop, numberId: '1100000000237' };
const bangRak = { ...home, type: '2', zipcode: home.zipCode };

test.each([
  [sendPersonalAddressesSaga, kwan, 'id card', 'PersonalOcc'],
  [sendPersonalAddressesSaga, kwan, 'converted_customer', 'Converted_take_photo_idcard_front_example'],
  [sendPersonalAddressesSaga, kwan, 'editing', 'Converted_step_7'],
  [sendMailingAddressSaga, bangRak, 'id card', 'Converted_step_5'],
  [sendMailingAddressSaga, bangRak, undefined, 'Converted_step_5'],
  [sendMailingAddressSaga, bangRak, 'editing', 'Converted_step_7'],
])('an investor from the earlier systems goes on among their own steps (%#)', async (worker, values, key, page) => {
  const { profile } = server.signIn('kwan');
  store.dispatch(setConvertedCustomer(true));
  store.dispatch(setCustomerType('MF'));
  await send(worker as never, values, key);
  expect(vi.mocked(go).mock.calls.map(([name]) => name)).toEqual([page]);
  expect(profile[values === kwan ? 'contactAddress' : 'mailingAddress']).toMatchObject({ subDistrict: 'สีลม' });
});
