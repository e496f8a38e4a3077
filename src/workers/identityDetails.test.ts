/*
 * These tests run the identity and address sagas to their end against a demo server and look at
 * three results: the page asked for, the profile on the server and the store. Navigation is
 * mocked, so a page shows up as a call of go. A test signs a customer in first, since the sagas
 * work on the store and on that customer's record; the identity tests also set the nationality,
 * which decides between card and passport.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { reasonOf } from '@/services/http';
import { runWorkers, store } from '@/store';
import { internetConnectionChanged } from '@/store/slices/global';
import { sendIdentityDetails, whatIsYourNationality } from '@/store/slices/onboarding';
import { setConvertedCustomer } from '@/store/slices/session';
import { demo } from '../../tests/demo';
import { sendContactAddressSaga, sendResidentialAddressSaga } from './addresses';
import { sendIdentityDetailsSaga } from './identityDetails';

// Vitest lifts this above the imports, so the sagas receive the stubs as well.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
beforeEach(async () => {
  // The passport test writes 'true' under this key. With the key gone, converts answers false at
  // the start, whatever ran before.
  await storage.remove('isConvertCustomerFlow');
});

const { signIn } = server;
const card = {
  firstNameTh: 'มานพ',
  lastNameTh: 'เดชา',
  birthday: '17 พฤษภาคม 2533',
  numberId: '1100000000172',
  lazerCode: 'JT0-1234567-89',
};
/**
 * The promise settles when the saga has ended, so the expectations that follow it see its final
 * state.
 */
const check = (values: Record<string, unknown> = card) =>
  runWorkers(sendIdentityDetailsSaga, sendIdentityDetails(values)).toPromise();

// EDOPAF leads to the same page as no error, because checkThaiCard lets that code pass. EV reaches
// the page as E0.
test.each([
  [undefined, 'IntroNDID', undefined],
  ['EDOPAF', 'IntroNDID', undefined],
  ['EPA', 'UnableToProceed', { error: '' }],
  ['EPC', 'Modal', { errorCode: 'EPC', error: 'DOPA_API_ERROR' }],
  ['EV', 'Modal', { errorCode: 'E0' }],
])('a Thai card that is answered with %s leads to %s', async (errorCode, page, params) => {
  signIn('manop');
  store.dispatch(whatIsYourNationality('THAI'));
  const body = { errorCode, message: 'No' };
  // With times at 1 the prepared answer is used up by a single request. The first row sets none,
  // so the server answers by itself.
  if (errorCode) server.world.troubles = [{ path: 'personalDetails', how: 'answer', status: 400, body, times: 1 }];
  await check();
  expect(go).toHaveBeenCalledOnce();
  expect(vi.mocked(go).mock.lastCall?.[0]).toBe(page);
  if (params) expect(vi.mocked(go).mock.lastCall?.[1]).toMatchObject(params);
});

test('a passport is kept, and leads on for a customer of the earlier systems alone', async () => {
  const nalin = signIn('nalin');
  store.dispatch(whatIsYourNationality('Other'));
  const identification = { typeCode: '2', no: 'P1' };
  await check({ firstName: 'Nalin', lastName: 'S', birthDate: '1990-05-17', identification });
  expect(nalin.profile.personalDetails?.identification).toEqual(identification);
  // The stored word alone must not lead on: this second check runs before the store says that the
  // customer is converted.
  await storage.write('isConvertCustomerFlow', 'true');
  await check({ identification });
  store.dispatch(setConvertedCustomer(true));
  // Offline, the answer stays empty, so an alert appears and no page. The check after the network
  // returns is the one that may open the number page.
  store.dispatch(internetConnectionChanged(false));
  await check({ identification });
  expect(store.getState().globalReducer.alert?.message).toBe(reasonOf());
  expect(go).not.toHaveBeenCalled();
  store.dispatch(internetConnectionChanged(true));
  await check({ identification });
  expect(go).toHaveBeenCalledExactlyOnceWith('Otp_form', { message: 'VerifyExistUser_cc' });
});

test('one address of the profile is changed alone; what it doesn’t name stays', async () => {
  const mali = signIn('mali');
  const entry = (code: string) => ({ code, value: code });
  const home = {
    address1: '1',
    country: entry('77'),
    province: entry('10'),
    district: entry('1004'),
    zipCode: entry('10500'),
    subDistrict: 'สีลม',
  };
  await runWorkers(sendResidentialAddressSaga, { ...home, sameAddress: true }).toPromise();
  for (const name of ['residentialAddress', 'contactAddress'] as const) {
    expect(mali.profile[name]).toMatchObject({ address1: '1', districtCode: '1004' });
    expect(store.getState().profileReducer[name]).toMatchObject({ districtCode: '1004' });
  }
  // The body names no district, so 1004 from the first save must survive while address1 turns from
  // 1 to 2.
  await runWorkers(sendContactAddressSaga, { contactAddress1: '2', contactCountry: entry('77') }).toPromise();
  expect(mali.profile.contactAddress).toMatchObject({ address1: '2', districtCode: '1004', subDistrict: 'สีลม' });
});
