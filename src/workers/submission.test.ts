/*
 * Each worker around handing in an application is run to its end against the demo server, and then
 * the pages, the store, the phone's storage and the server's records are compared. A test first
 * signs Manop in with a filled application, or goes on to the review, which adds what the steps
 * keep on the phone. It then sets the troubles of the server, each with a path and a kind of
 * failure, before it starts the worker. Server, store and storage are shared by all tests, so the
 * helpers and some tests put back what would otherwise leak into the next one.
 */
import { expect, test, vi } from 'vitest';
import { go, reset } from '@/navigation/go';
import { dropPicture } from '@/platform/savePicture';
import { storage } from '@/platform/storage';
import { forgetPictures } from '@/services/account-opening/applicationPictures';
import { type Section, sectionKey } from '@/services/account-opening/applicationRecords';
import { storeRecord } from '@/services/account-opening/onboardingStorage';
import { beginCorrection, endCorrections } from '@/services/account-opening/openCorrection';
import { upload } from '@/services/account-opening/uploads';
import { runWorkers, store } from '@/store';
import { isApplicantRefused, isUserApproved } from '@/store/selectors';
import { startForm } from '@/store/slices/form';
import { internetConnectionChanged } from '@/store/slices/global';
import { editData, receiveUserProgress, saveProgress } from '@/store/slices/onboarding';
import { receiveData } from '@/store/slices/profile';
import { setConvertedCustomer, setCustomerType } from '@/store/slices/session';
import { fillApplication } from '../../backend/filledApplication';
import { demo } from '../../tests/demo';
import { followApprovalSaga } from './approval';
import { editDataSaga } from './earlierReview';
import { childrenIn, familyDetailsSaga } from './family';
import { saveProgressSaga } from './milestones';
import { bankDetailsSaga, sendReviewSaga, sendSignatureSaga, submitApplicationSaga } from './submission';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), backFrom: vi.fn(), reset: vi.fn(), home: vi.fn() }));
vi.mock('@/platform/savePicture', () => ({ dropPicture: vi.fn(() => true) }));
// The real upload stays behind the mock, so pictures go to the demo server unless a test sets
// another answer. Upload is the only export that this replacement offers.
vi.mock('@/services/account-opening/uploads', async (original) => {
  const { upload } = await original<{ upload: () => unknown }>();
  return { upload: vi.fn(upload) };
});

const server = demo();

/** Manop with an application that only has to be handed in. */
async function signIn() {
  const person = server.signIn('manop');
  person.record.statusCode = '';
  fillApplication(server.world, person, '7');
  // The table below expects null here after a failed submission. The '8' that a successful case
  // has written would otherwise still be there.
  await storage.remove(`${person.id}_onboarding_step`);
  await forgetPictures();
  return person;
}
/**
 * The promise settles when the worker has ended, so a test can check right after the await. Only
 * what a worker leaves running beyond its end needs vi.waitFor.
 */
const run = (worker: (action: never) => Generator, action: object = {}) =>
  runWorkers(worker as (action: object) => Generator, action).toPromise();

const refusal = (errorCode: string) => ({ how: 'answer', status: 400, body: { errorCode, message: 'No' } }) as const;

// The last column says whether the application counts as handed in, and the HTTP status alone
// doesn't decide it. A 400 with EDOPAF is in, while a 200 with success 0 or with value 500 is not.
// A request that is cut off is not in, but one whose answer is dropped is, since the server had
// already taken it.
test.each([
  ['an answer without content', { how: 'answer', status: 204 }, true],
  ['a register that is still checking', refusal('EDOPAF'), true],
  ['a refusal', refusal('EV'), false],
  ['a no without a reason', { how: 'answer', status: 200, body: { data: { success: 0 } } }, false],
  ['a failure', { how: 'fail' }, false],
  ['a request that got lost', { how: 'cut' }, false],
  ['an answer that got lost', { how: 'drop' }, true],
  ['a friendly answer', { how: 'answer', status: 200, body: { message: 'Success' } }, true],
  ['words that nobody understands', { how: 'answer', status: 200, body: { message: 'รับเรื่องแล้ว' } }, true],
  ['words against it', { how: 'fail', status: 200, body: { message: 'ขณะนี้ระบบไม่พร้อมให้บริการ' } }, false],
  ['a status against it', { how: 'fail', status: 200, body: { value: 500 } }, false],
  ['an empty answer, before its status shows,', { how: 'fail', status: 202, body: {} }, true],
] as const)('after %s the application counts as submitted, or not', async (_, trouble, isIn) => {
  const { id } = await signIn();
  server.world.troubles = [{ path: 'personalDetailsAcknowledgement', times: 1, ...trouble }];
  await run(submitApplicationSaga);
  // A failure leads to the modal with step 'otp', and the success page is opened without any
  // parameters.
  const page = isIn ? ['StartFunding'] : ['Modal', expect.objectContaining({ error: 'error', step: 'otp' })];
  expect(go).toHaveBeenCalledExactlyOnceWith(...page);
  expect(await storage.read(`${id}_onboarding_step`)).toBe(isIn ? '8' : null);
  expect(store.getState().onboardingReducer.progress.isKycCompleted).toBe(isIn);
});

test('after a lost answer the status of a customer of the web platform may lag a little, too', async () => {
  await signIn();
  // The first two reads of the status still say '6'. The worker must not take that for a no, or
  // the customer would be told of a failure although the application has arrived.
  const old = { how: 'answer', body: { data: { statusCode: '6' } }, times: 2 } as const;
  server.world.troubles = [
    { path: 'personalDetailsAcknowledgement', times: 1, how: 'drop' },
    { path: 'me?fields=reviewAt', ...old },
  ];
  await run(submitApplicationSaga);
  expect(go).toHaveBeenCalledExactlyOnceWith('StartFunding');
});

test('the home learns that an application is in after all, and what the company makes of it', async () => {
  const person = await signIn();
  const before = { isIdentityVerified: false, isKycCompleted: false };
  store.dispatch(receiveUserProgress({ ...person.progress, ...before }));
  store.dispatch(receiveData({ name: 'unitholderId', data: '' }));
  // The application arrives, its answer is lost, and three reads of the status fail as well. The
  // submission then ends without knowing, so the progress in the store has to stay as it was.
  server.world.troubles = [
    { path: 'personalDetailsAcknowledgement', times: 1, how: 'drop' },
    { path: 'me?fields=reviewAt', times: 3, how: 'fail' },
  ];
  await run(submitApplicationSaga);
  expect(store.getState().onboardingReducer.progress).toMatchObject(before);
  // The identity was verified on another phone, and the end of the steps has yet to be noted.
  Object.assign(person.progress ?? {}, { isKycCompleted: false });
  // The server's own progress now says false for isKycCompleted, so the true expected here can't
  // simply be copied from it. It has to follow from the application that is in.
  await run(followApprovalSaga);
  expect(store.getState().onboardingReducer.progress).toMatchObject({ isIdentityVerified: true, isKycCompleted: true });
  person.record.statusCode = '3';
  await run(followApprovalSaga);
  expect(isApplicantRefused(store.getState())).toBe(true);
});

test('the home learns that an account from the web platform has been approved', async () => {
  const person = await signIn();
  person.unitholderId = '1100098517';
  store.dispatch(receiveData({ name: 'unitholderId', data: person.unitholderId }));
  for (const [statusCode, isApproved] of [
    ['1', false],
    ['2', true],
  ] as const) {
    // Each round starts from '1' in the store, so the approval in the second round can only come
    // from the '2' that the worker fetches. The first round shows that a unitholderId alone
    // doesn't make an approved user.
    store.dispatch(receiveData({ name: 'statusCode', data: '1' }));
    person.record.statusCode = statusCode;
    await run(followApprovalSaga);
    expect(isUserApproved(store.getState())).toBe(isApproved);
  }
  // The demo server serves the whole file, so the number is taken away again for the tests that
  // follow.
  person.unitholderId = '';
});

test('without a network nobody waits for the photographs: the application can be handed in again', async () => {
  const { id } = await signIn();
  await storage.write(`${id}imageUri_selfie`, 'data:image/jpeg;base64,AA==');
  server.world.troubles = [{ path: 'PresignedPostPolicy', how: 'hang', times: 1 }];
  // Not awaited yet, because the connection has to go while the worker is under way. The request
  // for the upload hangs without an answer, so the worker can only end by noticing the lost
  // network; otherwise the await below would never return.
  const submitting = run(submitApplicationSaga);
  store.dispatch(internetConnectionChanged(false));
  await submitting;
  store.dispatch(internetConnectionChanged(true));
  // Cleared before the check, so that the picture is gone for later tests even if the expectation
  // fails.
  await storage.remove(`${id}imageUri_selfie`);
  expect(go).toHaveBeenCalledExactlyOnceWith('Modal', expect.objectContaining({ errorCode: 'APIERROR', step: 'otp' }));
});

/** Manop on the review, with all that the steps have kept on this phone. */
async function review() {
  const person = await signIn();
  // The application was already filled by signIn; it is filled again for the records and marks
  // that the call returns, which are then written to the phone as the steps would have left them.
  const { records, marks } = fillApplication(server.world, person, '7');
  for (const [section, record] of Object.entries(records)) {
    await storeRecord(sectionKey(section as Section), JSON.stringify(record));
  }
  for (const [name, value] of Object.entries(marks)) await storage.write(person.id + name, value);
  // Each test starts with no correction open. Those that need one call beginCorrection themselves.
  await endCorrections();
  return person;
}

test('an account that was saved although the answer got lost shows as the company has it', async () => {
  await signIn();
  server.world.troubles = [{ path: 'PUT /customer/api/v1/me/bankDetails', how: 'drop', times: 1 }];
  const form = { accountName: 'มานพ', accountNumber: '4019999999', bank: { code: '004', value: '' } };
  await run(bankDetailsSaga, { payload: { form, document: 'https://bank.book' }, key: 'editingSetting' });
  // The save has reached the server and only its answer was dropped, so the store must get the
  // account number by reading it back. That may happen after the worker has ended, hence the
  // polling.
  await vi.waitFor(() => expect(store.getState().profileReducer.bankDetails?.accountNo).toBe('4019999999'));
});

/**
 * The form is empty on purpose: what the tests below find on the server comes from the sections
 * that the review has stored on the phone.
 */
const submit = () => run(bankDetailsSaga, { payload: { form: {}, document: '' }, key: 'step_7' });

test('what a refused correction has left on the review is refused again before a code is asked for', async () => {
  await review();
  await beginCorrection();
  // EDOPAF counts as handed in when the acknowledgement returns it, as the table above shows. From
  // this check, which comes earlier, the same code stops the application.
  server.world.troubles = [{ path: 'detailResidential', times: 1, ...refusal('EDOPAF') }];
  await submit();
  expect(go).toHaveBeenCalledExactlyOnceWith('Modal', expect.objectContaining({ errorCode: 'EDOPAF' }));
});

const spouse = { firstName: 'ธนา', lastName: 'พรหม' };

test('the company gets what this phone shows, whatever another one has told it', async () => {
  const { profile } = await review();
  const { occupationDetails, workplaceAddress, mailingAddress } = structuredClone(profile);
  // Stands for another phone that has emptied three sections and added a spouse. This phone has
  // all three but no spouse, so the three must come back and the spouse must go.
  Object.assign(profile, { occupationDetails: {}, workplaceAddress: {}, mailingAddress: {}, spouse });
  server.world.calls = [];
  await submit();
  expect(profile).toMatchObject({ occupationDetails, workplaceAddress, mailingAddress });
  // The spouse may be removed only after the worker has ended, so this is polled while the
  // sections above are checked at once.
  await vi.waitFor(() => expect(profile.spouse).toBeUndefined());
  // The registration office would look at these once more.
  expect(server.world.calls.map(({ method, path }) => `${method} ${path}`)).not.toContainEqual(
    expect.stringMatching(/PUT .*(personalDetails|detailResidential.*)$/),
  );
});

test.each([
  ['personalDetails', { maritalStatusCode: 'M' }],
  ['contactAddress', { address1: '1 ถนนสีลม' }],
] as const)('what another phone has corrected in %s goes out again as it stands here', async (section, correction) => {
  const { profile } = await review();
  // The copy is needed because the next line changes this very object. Without it the section
  // would be compared with itself and the test would pass whatever was sent.
  const shown = structuredClone(profile[section]);
  Object.assign(profile[section] ?? {}, correction);
  await submit();
  expect(profile[section]).toMatchObject(shown ?? {});
});

// In both cases the removal is refused with E1. If the server then shows no spouse, there was
// nothing to remove and the worker goes on to detailResidential, whose EV proves that it got that
// far. If the spouse is still there, it stops with E1.
test.each([
  ['is not there', {}, 'EV'],
  ['stays', spouse, 'E1'],
])('a spouse who can’t be removed after a correction stops the application only if one %s', async (_, data, code) => {
  await review();
  await beginCorrection();
  server.world.troubles = [
    { path: 'DELETE /customer/api/v1/me/spouse', times: 1, ...refusal('E1') },
    { path: 'GET /customer/api/v1/me/spouse', times: 1, how: 'answer', body: { data } },
    { path: 'detailResidential', times: 1, ...refusal('EV') },
  ];
  await submit();
  expect(go).toHaveBeenCalledExactlyOnceWith('Modal', expect.objectContaining({ errorCode: code }));
});

test.each<[refused: string, last: string, page: string]>([
  ['nothing', 'signature', 'Risk_level_your_accept'],
  ['the occupation', '', 'Modal'],
  ['identification selfie', 'identification selfie', 'Modal'],
  ['avatar', 'avatar', 'Modal'],
  ['signature', 'signature', 'RetryProcessModal'],
])('of a review from the earlier systems no more goes out once %s was refused', async (refused, last, page) => {
  const { id } = await review();
  store.dispatch(setConvertedCustomer(true));
  store.dispatch(setCustomerType('MF'));
  const picture = 'data:image/jpeg;base64,AA==';
  for (const key of ['front', 'selfie']) await storage.write(`${id}imageUri_${key}`, picture);
  // The occupation goes out before the pictures and not through upload, so its refusal is set on
  // the server. An empty last column marks this case.
  if (!last) server.world.troubles = [{ path: 'PUT /customer/api/v1/me/occupation', times: 1, ...refusal('E1') }];
  const sent: string[] = [];
  vi.mocked(upload).mockImplementation(async (kind, _, { position = '' } = {}) => {
    // An avatar has no position, and trim takes off the space that would remain, so that the names
    // match those in the table.
    sent.push(`${kind} ${position}`.trim());
    return sent.at(-1) === refused ? { saved: false, refusal: { message: 'No' } } : { saved: true };
  });
  await run(sendReviewSaga, { payload: { selfie: picture } });
  const all = ['identification front', 'identification selfie', 'avatar', 'signature'];
  // The uploads have a fixed order and stop after the refused one. With 'identification selfie'
  // the index is 1 and the first two are expected; with '' it is -1, so slice(0, 0) expects none.
  expect(sent).toEqual(all.slice(0, all.indexOf(last) + 1));
  expect([vi.mocked(go).mock.calls.map(([name]) => name), store.getState().onboardingReducer.loading]).toEqual([
    [page],
    false,
  ]);
});

test('a signature leaves the phone once it has arrived, and who comes back from the code goes on without it', async () => {
  await signIn();
  const sign = () => run(sendSignatureSaga, { payload: { pathName: 'file:///signature.png' } });
  const pages = () => vi.mocked(go).mock.calls.map(([page]) => page);
  // The first upload fails, so the picture has to stay on the phone for another try.
  vi.mocked(upload).mockResolvedValueOnce({ saved: false });
  await sign();
  expect(dropPicture).not.toHaveBeenCalled();
  vi.mocked(upload).mockResolvedValueOnce({ saved: true });
  await sign();
  await sign();
  expect(dropPicture).toHaveBeenCalledExactlyOnceWith('file:///signature.png');
  // Three runs make only two uploads: the third finds the signature already sent and goes straight
  // to the code. A failed upload leads to the retry page instead.
  expect([vi.mocked(upload).mock.calls.length, pages()]).toEqual([2, ['RetryProcessModal', 'Otp', 'Otp']]);
});

test('the accounts of a customer of the earlier systems move over, and nothing else opens', async () => {
  await signIn();
  await storage.write('FID', 'this-phone');
  store.dispatch(setConvertedCustomer(true));
  store.dispatch(setCustomerType('MF'));
  await run(submitApplicationSaga);
  // The customer ends on Status_done by a reset, and go is never called, so neither StartFunding
  // nor a modal opens.
  expect([vi.mocked(go).mock.calls, vi.mocked(reset).mock.calls]).toEqual([[], [['Status_done']]]);
  expect(store.getState().auth.hasConvertedCustomer).toBe(true);
});

test('who has handed it in but not come along yet gets on with the next try, also where the service thanks in words', async () => {
  await signIn();
  store.dispatch(setConvertedCustomer(true));
  store.dispatch(setCustomerType('MF'));
  // The thanks in words are set for two tries, the failure of the conversion for one. The first
  // run therefore hands the application in but must not show the end, and the second one completes
  // the conversion.
  server.world.troubles = [
    { path: 'personalDetailsAcknowledgement', how: 'answer', body: { message: 'รับเรื่องแล้ว' }, times: 2 },
    { path: 'convertCustomerComplete', how: 'fail', times: 1 },
  ];
  await run(submitApplicationSaga);
  expect(reset).not.toHaveBeenCalled();
  await run(submitApplicationSaga);
  expect(reset).toHaveBeenCalledExactlyOnceWith('Status_done');
});

test('a family keeps the order of its children, and a spouse who is not named whole is none', async () => {
  const children = {
    'child-1798300000000-firstName': 'ใบบัว',
    'child-1798300000000-birthday': '03 June 2015',
    'child-0-id': '1',
    'child-1-id': '',
  };
  // Children are ordered by the number in their key and not by their place in the form, so child-0
  // comes before child-1798300000000. The child-1 entry holds only an empty id and is left out.
  // The date '03 June 2015' becomes '2015-06-03'.
  expect(childrenIn(children)).toEqual([{ identificationNo: '1' }, { firstName: 'ใบบัว', birthDate: '2015-06-03' }]);
  const person = await signIn();
  await run(familyDetailsSaga, { payload: { firstName: 'ธนา', lastName: 'พรหม', id: '0', ...children } });
  expect(person.profile).toMatchObject({ spouse: { firstName: 'ธนา' }, children: [{}, { firstName: 'ใบบัว' }] });
  // Without a last name this is no spouse, so the one saved by the run before is removed. The key
  // 'editing' leads back to the review instead of the next step.
  await run(familyDetailsSaga, { payload: { firstName: 'ธนา' }, key: 'editing' });
  expect(person.profile.spouse).toBeUndefined();
  expect(vi.mocked(go).mock.calls.map(([page]) => page)).toEqual(['PersonalAdd', 'AllDetails']);
});

test('an application that is put aside sends its section and notes how far it came', async () => {
  const person = await signIn();
  const account = { accountName: 'มานพ', accountNumber: '4017000172', bank: { code: '004', value: '' } };
  await run(editDataSaga, editData({ form: 'Bank Details', data: account }));
  expect(person.profile.bankDetails).toMatchObject({ bankCode: '004' });
  expect(store.getState().onboardingReducer.editLoading).toEqual([]);
  await run(saveProgressSaga, saveProgress({ milestone: 4, nationality: 'THAI' }));
  // Milestone 4 was asked for but only 1 is noted, as the occupation has not been filled in yet.
  // Once that form is started with a position, the same request is noted as 4.
  expect(JSON.parse(person.storage.progress ?? '').milestone).toBe(1);
  store.dispatch(startForm('Occupation Details', { position: 'วิศวกร' }));
  await run(saveProgressSaga, saveProgress({ milestone: 4, nationality: 'THAI' }));
  expect(JSON.parse(person.storage.progress ?? '')).toEqual({ milestone: 4, nationality: 'THAI' });
});
