import { expect, test, vi } from 'vitest';
import { store } from '@/store';
import { receiveData } from '@/store/slices/profile';
import { spouseCorrection, takenBack } from './corrections';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

test('the number of a spouse stays on record with their name, and comes back with it', () => {
  const spouse = { firstName: 'ธนา', lastName: 'ศรีสุข', identificationNo: '1100000000091' };
  store.dispatch(receiveData({ name: 'spouse', data: spouse }));
  const before = store.getState().profileReducer;
  const removal = spouseCorrection('-', '-');
  expect([spouseCorrection('ธนา ', 'ศรีสุข').body, removal.body]).toMatchObject([spouse, { identificationNo: '0' }]);
  store.dispatch(receiveData({ name: 'spouse', data: { firstName: '-', lastName: '-', identificationNo: '0' } }));
  expect(takenBack(removal, before).body).toEqual(spouse);
});
