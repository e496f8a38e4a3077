/*
 * Runs `acceptFundLevel` against the demo server, with one prepared reply for each row, and checks
 * the outcome, the level then in the store and whether an alert was raised.
 */
import { expect, test, vi } from 'vitest';
import { joiningRecords } from '@/services/pvd/joiningRecords';
import { store } from '@/store';
import { getRiskLevel } from '@/store/selectors';
import { demo } from '../../../tests/demo';
import { acceptFundLevel } from './fundAssessment';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

// An empty list means yes only without mutual funds: the same body gives 'saved' in the fourth row
// and 'unanswered' in the fifth.
test.each([
  ['saved', { data: [{ status: 'Success' }] }, false, undefined],
  ['saved', { data: [{ status: 'Success' }] }, true, 4],
  ['refused', { data: [{ status: 'Fail' }] }, true, undefined],
  ['saved', { data: [] }, true, 4],
  ['unanswered', { data: [] }, false, undefined],
  ['unanswered', {}, true, undefined],
])('%s is what %j means, without mutual funds: %s', async (outcome, body, isWithout, level) => {
  server.signIn('anan');
  const member = { UnitholderId: '7981204', UnitholderNo: '7981204-0157', UnitholderType: 'PVD' };
  // Without a kept member `completeMember` gives null before it sends anything, and the prepared
  // reply would never be used.
  await joiningRecords.keepMember({ ...member, UnitholderName: 'อนันต์', UnitholderMain_Flag: 'Y' });
  server.world.troubles = [{ path: 'convertCustomerComplete', how: 'answer', body, times: 1 }];
  expect(await acceptFundLevel('4', isWithout)).toBe(outcome);
  expect(getRiskLevel(store.getState())).toBe(level);
  expect(Boolean(store.getState().globalReducer.alert)).toBe(outcome !== 'saved');
});
