/*
 * Checks which source wins when an application is read again: the company, what was typed on this
 * phone, or the old record of the web platform. The tests change the person on the demo server or
 * store a section here, run the reading worker or resumeApplication, and then look at the stored
 * sections. What was typed here stays until noteSent has marked it as sent; from then on the
 * company's version replaces it. The last test calls filledFrom alone, without a server.
 */
import { expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage';
import { milestoneOf, resumeApplication } from '@/services/account-opening/accountOpening';
import {
  cardAddress,
  currentAddress,
  mailingAddress,
  mailSourceKey,
  sectionKey,
  storedSection,
} from '@/services/account-opening/applicationRecords';
import { areCopies, copySections, noteSent } from '@/services/account-opening/companyCopies';
import { filledFrom } from '@/services/account-opening/filledFrom';
import { terms } from '@/services/account-opening/invitation';
import { storeRecord } from '@/services/account-opening/onboardingStorage';
import { runWorkers, store } from '@/store';
import { hasHandedIn } from '@/store/selectors';
import type { ProfileState } from '@/store/slices/profile';
import { fillApplication } from '../../backend/filledApplication';
import { demo, runAllWorkers } from '../../tests/demo';
import { readApplicationSaga } from './completion';
import { getExistingUserProfile, getPersonalDetailsSaga } from './profile';
import { sendReviewed } from './reviewed';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
const run = (worker: () => Generator) => runWorkers(worker).toPromise();
/**
 * The check in between stops a test at a failed reading, before sections are copied from a profile
 * that may be incomplete.
 */
async function fillIn() {
  await run(readApplicationSaga);
  expect(store.getState().profileReducer.isApplicationRead).toBe(true);
  await copySections();
}

test('the steps begin with what the company has now, but for what was typed on this phone', async () => {
  const person = server.signIn('somchai');
  await fillIn();
  expect(milestoneOf(store.getState())).toBe(5);
  expect(await storedSection('personal_detail')).toMatchObject({ valueTitle: '01', lazerCode: 'JT0123456789' });
  expect(await storedSection('spouse_detail')).toMatchObject({ spouseFirstName: 'สุภา' });
  expect(await mailingAddress()).toMatchObject({ type: '1', address: { province: { code: '20', value: 'ชลบุรี' } } });

  // The company has all of it.
  server.world.calls = [];
  await run(sendReviewed);
  // The sections were just copied from the company, so the review finds no difference and makes
  // not a single call, not even to ask.
  expect(server.world.calls).toEqual([]);

  // Corrected on another phone, while an occupation was typed on this one.
  const { contactAddress, occupationDetails } = person.profile;
  // Changed directly on the server, so this phone learns of it only by reading again.
  Object.assign(person.profile, {
    contactAddress: { ...contactAddress, address1: '5 ถนนเจตน์จำนงค์' },
    occupationDetails: { ...occupationDetails, position: 'ครู' },
    spouse: undefined,
  });
  await storeRecord(sectionKey('occupation_detail'), '{"position":"หมอ"}');
  // The web platform still tells what it knew.
  await run(getExistingUserProfile);
  await fillIn();
  expect(await currentAddress()).toMatchObject({ address1: '5 ถนนเจตน์จำนงค์' });
  // An exact comparison: the typed occupation stays whole, with no field of the company's mixed
  // in. The spouse is gone although the web platform was read again just before.
  expect([await storedSection('occupation_detail'), await storedSection('spouse_detail')]).toEqual([
    { position: 'หมอ' },
    undefined,
  ]);
  // Once that was sent, what the company tells is newer.
  await noteSent('occupation_detail');
  // The same typed section as before, but marked as sent, so now the company's position takes its
  // place.
  await fillIn();
  expect(await storedSection('occupation_detail')).toMatchObject({ position: 'ครู' });
  // Another phone has handed it in.
  person.record.statusCode = '1';
  // The status is changed on the server alone, so the reading itself has to bring it into the
  // store.
  await fillIn();
  expect(hasHandedIn(store.getState())).toBe(true);
});

test('an application that was begun on another phone goes on here with what the company has of it', async () => {
  await runAllWorkers();
  const { profile } = server.signIn('manop');
  // The other phone was quicker than the next sign-in on this one.
  await run(getPersonalDetailsSaga);
  // Comes after the personal details were read, so the profile in the store is older than what the
  // server has now. Resuming must not rely on it.
  fillApplication(server.world, server.person('manop'), '4');
  // Their card's address was typed here before they went on elsewhere.
  await storeRecord(sectionKey('residential_address'), '{"address1":"1 ถนนสีลม"}');
  await resumeApplication('', () => terms);
  expect([await currentAddress(), await storedSection('occupation_detail')]).toMatchObject([
    { address1: profile.contactAddress?.address1 },
    { position: profile.occupationDetails?.position },
  ]);
  // What was typed here since stays.
  await storeRecord(sectionKey('occupation_detail'), '{"position":"หมอ"}');
  // The first resume filled this section from the company. The second must leave it alone, as it
  // was typed over in between and not marked as sent.
  await resumeApplication('', () => terms);
  expect(await storedSection('occupation_detail')).toEqual({ position: 'หมอ' });
});

test('what was sent from here and corrected on another phone since comes back corrected, from any step', async () => {
  await runAllWorkers();
  const { profile } = server.signIn('manop');
  fillApplication(server.world, server.person('manop'), '5');
  await storeRecord(sectionKey('residential_address'), '{"address1":"1 ถนนสีลม"}');
  await storage.write(mailSourceKey(), '1');
  await noteSent('personal_detail', 'residential_address', 'contact_address');
  // The review compares all of it with what the company has, since nothing was filled in from there.
  expect(await areCopies()).toBe(false);
  // All three sections count as sent, so the typed card address may be replaced, here at step 5
  // where the test before had step 4.
  await resumeApplication('', () => terms);
  expect(await cardAddress()).toMatchObject({ address1: profile.residentialAddress?.address1 });
});

test.each(['remoteStorage/progress', 'children', 'occupationDetails', 'documents'])(
  'without an answer from %s nothing counts as read',
  async (path) => {
    server.signIn('somchai');
    // One failure is enough, since the reading counts only if every part has answered. When the
    // progress can't be read it is not asked a second time either: the repeat is for an answer
    // that says nothing was saved.
    server.world.troubles = [{ path: `GET /customer/api/v1/me/${path}`, how: 'fail', times: 1 }];
    await run(readApplicationSaga);
    expect(store.getState().profileReducer.isApplicationRead).toBe(false);
  },
);

test('the old record fills in what a section lacks, and brings nobody back who was taken off', () => {
  // The newer address has a street but empty codes, to show that an address is not patched
  // together from two places.
  const [old, own] = [
    { address1: 'เก่า', districtCode: '1004', provinceCode: '10' },
    { address1: 'ใหม่', districtCode: '', provinceCode: '' },
  ];
  const filled = filledFrom({
    personalDetails: { title: '', firstName: 'New', identification: { no: '' } },
    contactAddress: own,
    spouse: {},
    onPlatform: {
      detail: { title: '01', firstName: 'Old', identification: { no: '1' } },
      contactAddress: old,
      residentialAddress: old,
      spouse: { firstName: 'สุภา' },
    },
  } as unknown as ProfileState);
  // The empty title and number are filled, and the newer first name stays. The contact address is
  // left out because it has a street of its own, the residential one is taken whole because there
  // was none, and the empty spouse stays empty: that person was taken off.
  expect(filled).toEqual({
    personalDetails: { title: '01', firstName: 'New', identification: { no: '1' } },
    residentialAddress: old,
  });
});
