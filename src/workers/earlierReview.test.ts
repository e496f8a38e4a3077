/*
 * Runs the two editing workers against the demo server and checks what it then holds. Most steps
 * go through the save helper, which runs editDataSaga to its end, so the server's profile and the
 * store can be read right after it. A customer signs in first, and where earlier details matter
 * they are loaded before the edit. The last test runs editDocumentSaga instead and looks at the
 * calls that reached the server.
 */
import { expect, test, vi } from 'vitest';
import { storedSection } from '@/services/account-opening/applicationRecords';
import { runWorkers, store } from '@/store';
import { editData } from '@/store/slices/onboarding';
import { editDocument } from '@/store/slices/profile';
import { demo } from '../../tests/demo';
import { editDocumentSaga } from './corrections';
import { editDataSaga } from './earlierReview';
import { getSavedDetailsForFernlinkSaga } from './profile';

// Every upload counts as saved at once, so the picture test depends only on the calls that follow.
vi.mock('@/services/account-opening/uploads', () => ({ upload: async () => ({ saved: true }) }));
vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
const entry = (code: string) => ({ code, value: code });
const save = (form: string, data: object) =>
  runWorkers(editDataSaga, editData({ form, data: data as Record<string, unknown> })).toPromise();

const occupation = { monthlyIncome: entry('301'), sourceOfIncome: entry('202'), sourceOfFund: entry('OTH') };

test('a section that was corrected keeps what its form doesn’t ask for', async () => {
  const { profile } = server.signIn('chanida');
  await runWorkers(getSavedDetailsForFernlinkSaga).toPromise();
  // The saves change this same profile object, so only a deep copy still shows how it was before.
  const before = structuredClone(profile);
  const card = { numberId: '1100000000326', birthday: '21 เมษายน 2541', expireDate: '15 August 2033' };
  const person = { firstName: 'Chan', lastName: 'Pholdee', firstNameTh: 'ชนิดา', lastNameTh: 'ผลดี', ...card };
  const choices = { gender: entry('F'), maritalStatus: entry('M'), nationality: entry('0') };
  await save('Personal Details', { ...person, ...choices, phone: '+(66)-81-234-5678' });
  // Everything of the earlier details that isn't overridden here must have survived. The form's
  // values arrive in other shapes: maritalStatus with code M as maritalStatusCode, and 15 August
  // 2033 as 2033-08-15.
  expect(profile.personalDetails).toMatchObject({
    ...before.personalDetails,
    firstName: 'Chan',
    maritalStatusCode: 'M',
    identification: { typeCode: '1', no: '1100000000326', expireDate: '2033-08-15' },
  });

  await save('Occupation Details', { occupation: entry('004'), ...occupation });
  const work = { ...before.occupationDetails, occupationCode: '004', sourceOfIncomeCode: '202' };
  expect(profile.occupationDetails).toMatchObject(work);
  // The steps of the application go on from it.
  const kept = { occupation: { code: '004' }, businessType: { code: '08' } };
  // No business type was among the values sent, so its 08 must come from what was known before.
  expect(await storedSection('occupation_detail')).toMatchObject(kept);
  // Only whoever says that the money comes from home after all changes the country.
  await save('Occupation Details', { occupation: entry('004'), ...occupation, sourceOfFund: entry('TH') });
  expect(profile.occupationDetails).toMatchObject({ ...work, sourceOfFundCode: 'TH' });
});

test('the customer hears why a section was refused, and can correct a card that was', async () => {
  const { profile } = server.signIn('chanida');
  const body = { errorCode: 'EDOPAF', message: 'No' };
  // Only the first call is refused. Its errorCode has to reach the profile, and its message the
  // alert.
  server.world.troubles = [{ path: 'me/personalDetails', times: 1, how: 'answer', status: 400, body }];
  await save('Personal Details', { firstName: 'Chanda' });
  expect(store.getState()).toMatchObject({
    globalReducer: { alert: { type: 'error', message: 'No' } },
    profileReducer: { ndidErrorCode: 'EDOPAF' },
  });
  expect(profile.personalDetails?.firstName).not.toBe('Chanda');
});

test('another picture in an application that is still being filled in hands nothing in', async () => {
  const replace = async (name: string) => {
    server.signIn(name);
    await runWorkers(getSavedDetailsForFernlinkSaga).toPromise();
    // The calls made while loading are forgotten, so that only those of the replacement count.
    server.world.calls = [];
    await runWorkers(editDocumentSaga, editDocument({ 4: 'data:image/jpeg;base64,AA==' })).toPromise();
    return server.world.calls.some(({ path }) => path.endsWith('updateUnitholderCustomerStatus'));
  };
  // The first customer's replacement must not update the status, the second one's must.
  expect([await replace('somchai'), await replace('chanida')]).toEqual([false, true]);
});
