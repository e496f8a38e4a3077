/*
 * Steps of the onboarding are dispatched to the real store, with the workers running against the
 * demo server, after the account has moved on elsewhere. In the first test the application is
 * already handed in, in the second the customer has already come along from the earlier systems.
 * Both expect an info alert and look at what has reached the server, since a late step must not
 * replace newer data. The workers run on their own after a dispatch, so results are polled with
 * vi.waitFor.
 */
import { expect, test, vi } from 'vitest';
import { goToTab } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { runWorkers, store } from '@/store';
import { resetAlert } from '@/store/slices/global';
import * as steps from '@/store/slices/onboarding';
import { setConvertedCustomer, setCustomerType, setHasConvertedCustomer } from '@/store/slices/session';
import { convert } from '../../backend/earlier';
import { fillApplication } from '../../backend/filledApplication';
import { demo, runAllWorkers } from '../../tests/demo';
import { ofAccount } from './steps';
import { submitApplicationSaga } from './submission';

// Pages are only recorded here, not opened. Vitest hoists this call above the imports, so the
// workers get the same mocks as the test.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), backFrom: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
const alert = () => store.getState().globalReducer.alert;
/**
 * Reading changes nothing, so GET is left out, and so are the paths with activityLog or
 * isUserExists, whatever their method.
 */
const written = () =>
  server.world.calls.filter(({ method, path }) => method !== 'GET' && !/activityLog|isUserExists/.test(path));

const picture = 'data:image/jpeg;base64,AA==';
const bank = { accountName: 'มานพ', accountNumber: '4019999999', bank: { code: '004', value: '' } };

test('an application that was handed in on another phone is overwritten by no step of this one', async () => {
  await runAllWorkers();
  const person = server.signIn('manop');
  person.record.statusCode = '';
  fillApplication(server.world, person, '8');
  // Two of the steps come twice, plain and with a key, because the key changes the way through the
  // worker. The key ofAccount is missing on purpose: with it, stepWorker skips the question
  // whether anything may still be sent.
  const late = [
    steps.sendPersonalDetails({ firstName: 'Old' }),
    steps.sendPersonalDetails({ firstName: 'Old' }, 'editing'),
    steps.sendOccupationDetails({ position: 'old' }),
    steps.sendMailingAddress({ type: '1' }),
    steps.sendObBoardingSurvey({ holdUsPerson: 'Y' }),
    steps.sendFamilyDetails({}),
    steps.sendBankDetails({ form: bank, document: picture }),
    steps.sendBankDetails({ form: bank, document: picture }, 'step_7'),
    steps.sendIdCard({ front: picture }),
    steps.sendSelfie(picture),
    steps.sendCreditCard(picture),
    steps.saveProgress({ milestone: 1, nationality: 'THAI', tells: true }),
  ];
  server.world.calls = [];
  for (const step of late) {
    vi.mocked(goToTab).mockClear();
    // An info alert left by the step before would pass for the one expected of this step.
    store.dispatch(resetAlert());
    store.dispatch(step);
    await vi.waitFor(() => expect(goToTab, step.type).toHaveBeenCalledExactlyOnceWith('Feed'));
    expect(alert()?.type).toBe('info');
    await vi.waitFor(() => expect(store.getState().onboardingReducer.loading).toBe(false));
  }
  // Its code was asked for before.
  await runWorkers(submitApplicationSaga).toPromise();
  // The mock is cleared before each step and not after the last one, so one call is left from the
  // loop and the second is that of the submission.
  expect(goToTab).toHaveBeenCalledTimes(2);
  expect(written()).toEqual([]);

  // What is corrected in the settings is meant for the application that is in.
  store.dispatch(steps.sendBankDetails({ form: bank, document: 'https://bank.book' }, ofAccount));
  await vi.waitFor(() => expect(person.profile.bankDetails?.accountNo).toBe(bank.accountNumber));
});

test('whoever has come along from the earlier systems on another phone is signed in as that, and overwrites nothing', async () => {
  const person = server.signIn('kwan');
  await sessionCredentials.set({ username: person.username, password: person.password });
  store.dispatch(setConvertedCustomer(true));
  // The store still says "not converted" while the next lines convert the customer on the server,
  // which is how a phone looks that has missed the change.
  store.dispatch(setHasConvertedCustomer(false));
  store.dispatch(setCustomerType('MF'));
  convert(person);
  server.world.calls = [];
  store.dispatch(steps.sendOccupationDetails({ position: 'old' }));
  await vi.waitFor(() =>
    expect(server.world.calls.map(({ path }) => path)).toContainEqual(expect.stringMatching(/registerDevice/)),
  );
  expect([alert()?.type, store.getState().auth.hasConvertedCustomer]).toEqual(['info', true]);
  expect(person.profile.occupationDetails).toBeUndefined();
});
