/*
 * Runs the workers that load profile data, progress and the last sign-in against a demo server,
 * and checks what they leave in the store, in storage and in the server's records. A test signs in
 * one of the demo customers, may set troubles or change that customer's record, runs a worker to
 * its end and then reads the state. A worker may start loads that it doesn't wait for, so
 * expectations on those retry through `vi.waitFor`.
 */
import { describe, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { riskLevelOf } from '@/services/riskLevel';
import { runWorkers, store } from '@/store';
import { getProfileData } from '@/store/slices/profile';
import { saveRiskLevel } from '@/store/slices/riskQuiz';
import { setUser } from '@/store/slices/session';
import { demo } from '../../tests/demo';
import { lastLoginWorkerSaga } from './lastLogin';
import * as profile from './profile';
import { loadProgress, requestUserProgressSaga, verificationStatusSaga } from './progress';

// Vitest lifts this above the imports, so the workers get the mock too. Tests compare whole lists
// of its calls, which holds only while the calls are cleared between tests.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();

/**
 * Resolves with what the worker returns; the risk level test tells `undefined` from an empty
 * string by it.
 */
const run = (worker: () => Generator) => runWorkers(worker).toPromise();
const { signIn } = server;
/**
 * Reads the store anew at each call; a state kept from before a run would show the old values.
 */
const state = () => store.getState();

// The last column is the order after sorting, not the order of the codes: `place` puts 7 at 0 and
// 5 at 3.5, so 5 stands between 2 and 4, and emma's 7 comes first.
test.each([
  ['mali', { statusCode: '2', unitholderId: '1100254871' }, 3, ['1', '2', '5', '4', '9']],
  ['emma', { statusCode: '2', unitholderId: '1100411950' }, 3, ['7', '5', '4', '9']],
  ['niran', { unitholderId: '' }, 0, []],
])('the sign-in load of %s', async (name, sections, level, documents) => {
  signIn(name);
  await run(profile.newGetProfileDataAndDocumentsSaga);
  expect(state().profileReducer).toMatchObject({ ...sections, personalDetails: { email: `${name}@example.com` } });
  // Documents and the foreign currency answer are loaded aside, so the sign-in load can end before
  // they are in.
  await vi.waitFor(() => {
    expect(state().profileReducer.documents.map(({ typeCode }) => typeCode)).toEqual(documents);
    expect(state().reducerRiskQuiz).toMatchObject({ result: level, riskFXStatus: level ? 'Y' : null, loading: false });
  });
  expect(state().onboardingReducer.loading).toBe(false);
  expect(go).not.toHaveBeenCalled();
});

// An address is kept only after its lists have been asked for, so both are there when the run
// ends.
test('an address comes with the lists that name its district and post code', async () => {
  signIn('ploy');
  await run(profile.getProfileAndWorkPlaceData);
  const { editReducer, profileReducer } = state();
  const { districtCode, postCode } = profileReducer.residentialAddress ?? {};
  expect(editReducer.districts.find(({ code }) => code === districtCode)?.name).toBe('เมืองเชียงใหม่');
  expect(editReducer.postcodes.map(({ code }) => code)).toContain(postCode);
});

test('nobody counts as unmarried after one odd answer, but a second one says so', async () => {
  const { profile: known } = signIn('mali');
  // `times` counts the 404 answers. After one, `ask` hears the real record at its second request;
  // after two, it takes the section to be empty and keeps `{}`.
  for (const [times, spouse] of [
    [1, known.spouse],
    [2, {}],
  ] as const) {
    server.world.troubles = [{ path: 'GET /customer/api/v1/me/spouse', how: 'answer', status: 404, times }];
    await run(profile.getSpouseSaga);
    expect(state().profileReducer.spouse).toEqual(spouse);
  }
});

test('the risk level of the service replaces the guess, also by none; a failed answer is no "none"', async () => {
  const { id } = signIn('niran');
  store.dispatch(saveRiskLevel('4'));
  // The failure is spent on the first run, which returns before it touches the level, so the guess
  // of 4 stays.
  server.world.troubles = [{ path: '/customer/api/v1/me', how: 'fail', times: 1 }];
  expect(await run(profile.getRiskLevelSaga)).toBeUndefined();
  expect(state().reducerRiskQuiz).toMatchObject({ result: 4, loading: false });
  // Now the service has answered without a level. With a known status other than '6', the empty
  // level is kept as well: the store goes from 4 to 0, and storage holds an empty string.
  expect(await run(profile.getRiskLevelSaga)).toBe('');
  expect(state().reducerRiskQuiz.result).toBe(0);
  expect(await storage.read(riskLevelOf(id))).toBe('');
});

test('a customer of the web platform brings the profile along, and its risk level until there is one here', async () => {
  const somchai = signIn('somchai');
  server.world.troubles = [{ path: 'existingPersonalDetails', how: 'fail', times: 1 }];
  await run(profile.getExistingUserProfile);
  // This word stands in both the English and the Thai message, so the check holds in either
  // language.
  expect(state().globalReducer.alert?.message).toContain('Fernlink');
  await run(profile.getExistingUserProfile);
  expect(state().profileReducer).toMatchObject({
    personalDetailsFernlink: { lastNameTh: 'กิตติศักดิ์' },
    bankDetails: { accountName: 'สมชาย กิตติศักดิ์' },
  });
  expect(state().reducerRiskQuiz.result).toBe(Number(somchai.riskLevel));
  // The menu loads the profile anew. The customer's own record, still incomplete, has no level.
  await run(profile.getProfileDataAndDocumentsSaga);
  // An empty level replaces a known one only when the status is known and isn't '6', so this load
  // leaves the level as it was.
  expect(state().reducerRiskQuiz.result).toBe(Number(somchai.riskLevel));
  // The first load starts its addresses aside, and this one also waits for its lists.
  await vi.waitFor(() => expect(state().profileReducer.residentialAddress?.provinceCode).toBe('20'));
});

describe('after the signature', () => {
  const sign = (options: Parameters<typeof getProfileData>[0]) =>
    runWorkers(
      profile.getProfileDataAndDocumentsSaga,
      getProfileData({ fromSendSignature: true, ...options }),
    ).toPromise();

  // Saving for later is looked at first, then whether the customer brings funds, which holds for
  // 'MF' but not for 'PVD'; the rest go to 'Otp'.
  test.each([
    ['a new applicant', {}, {}, 'Otp'],
    ['who saves for later', {}, { isSave: true }, 'Feed'],
    ['a converted fund customer', { convertedCustomer: true, customerType: 'MF' }, {}, 'Risk_level_your_accept'],
    ['a converted member', { convertedCustomer: true, customerType: 'PVD' }, {}, 'Otp'],
  ])('%s goes on', async (_, auth, options, page) => {
    signIn('mali');
    store.dispatch(setUser(auth));
    await sign(options);
    expect(vi.mocked(go).mock.calls.map(([name]) => name)).toEqual([page]);
    expect(state().onboardingReducer.loading).toBe(false);
  });

  // A refusal with a `dopaRunAt` is final; without one it only opens the notice. `dopaModalShown`
  // is cleared after each signed load, so an earlier case can't hold the notice back.
  test.each([
    ['the civil register refused', 'mali', { dopaSuccess: false }, 'UnableToProceed'],
    ['it has not answered yet', 'mali', { dopaSuccess: false, dopaRunAt: null }, 'Modal'],
    ['a passport is not checked', 'emma', { dopaSuccess: false }, 'Otp'],
  ])('%s', async (_, name, outcome, page) => {
    const person = signIn(name);
    const { personalDetails } = person.profile;
    // The later load decides from the details already in the store whether there is a passport,
    // before it asks for new ones. Without this run emma's passport could go unnoticed.
    await run(profile.getPersonalDetailsSaga);
    person.profile.personalDetails = { ...personalDetails, ...outcome };
    await sign({ withDopaCheck: true });
    // Put back before the expectation, because a failed one would end the test with the changed
    // record in place.
    person.profile.personalDetails = personalDetails;
    expect(vi.mocked(go).mock.calls.map(([to]) => to)).toEqual([page]);
  });
});

test('a progress record is made for who has none, not for a failed answer', async () => {
  const niran = signIn('niran');
  server.world.troubles = [{ path: 'customerProgress', how: 'fail', times: 1 }];
  await run(requestUserProgressSaga);
  expect(niran.progress).toBeUndefined();
  await run(requestUserProgressSaga);
  expect(niran.progress).toMatchObject({ progress: 0, isKycCompleted: false });
  expect(state().onboardingReducer).toMatchObject({ loading: false, progress: { channel: null } });
});

test('the last sign-in shows in Thai time; an empty answer leaves what is shown', async () => {
  const { email, username } = signIn('mali');
  store.dispatch(setUser({ email }));
  // Month 11 is December. Seven hours on from 20:15:59 UTC it is 03:15:59 on 1 January 2024 in
  // Thailand; the seconds are cut off, not rounded, and the Thai text has the same Western year.
  server.world.lastLogins.set(username, Date.UTC(2023, 11, 31, 20, 15, 59));
  await run(lastLoginWorkerSaga);
  server.world.lastLogins.clear();
  await run(lastLoginWorkerSaga);
  const time = '01/01/24 03:15';
  expect(state().settingsReducer).toMatchObject({ lastLogin: { english: time, thai: time }, loadingLastLogin: false });
});

test('a confirmed identity is recorded, a cancelled request starts the account opening again', async () => {
  const niran = signIn('niran');
  niran.verification = { verificationStatus: 'ACCEPTED', referenceCode: 'R7' };
  await run(verificationStatusSaga);
  expect(niran.progress?.isIdentityVerified).toBe(true);
  expect(state().onboardingReducer).toMatchObject({ referenceCode: 'R7', loading: false });
  niran.verification = { verificationStatus: 'CANCELLED' };
  // Who has gone on in another way stays where they are.
  for (const [before, after] of [
    [10, 0],
    [3, 3],
  ]) {
    // The answer is 'CANCELLED' both times: milestone 10 falls back to 0, 3 stays, and the
    // nationality survives in both.
    niran.storage.progress = JSON.stringify({ milestone: before, nationality: 'THAI' });
    await run(verificationStatusSaga);
    expect(JSON.parse(niran.storage.progress)).toEqual({ milestone: after, nationality: 'THAI' });
  }
});

// The type of the code counts: the number 30200 has its own text and page, while the string
// '30200' falls to 30000. `%j` keeps the quotes, so the two titles differ.
test.each([
  [30200, '30200', 30200],
  [31300, '31300', undefined],
  ['ENC', '30500', undefined],
  ['30200', '30000', 30000],
])('the verification error %j has the text of %s, and opens no page at a sign-in', async (errorCode, told, page) => {
  signIn('kamon').verification = { verificationStatus: 'REJECTED', verificationErrors: [{ errorCode }] };
  await run(loadProgress);
  await vi.waitFor(() => expect(state().onboardingReducer.verificationStatus).toBe('REJECTED'));
  expect(state().profileReducer.errorMessage).toContain(`(${told})`);
  expect(go).not.toHaveBeenCalled();
  await run(verificationStatusSaga);
  // No page was opened up to here, so these calls come from the second run alone; without a page
  // in the table there must be none.
  expect(vi.mocked(go).mock.calls).toEqual(page ? [['NDID_Error_Message_All', { message: page }]] : []);
});
