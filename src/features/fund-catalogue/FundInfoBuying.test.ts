/*
 * Checks who may go on to the amount page with `buyFund`, by the names of the pages that it opens.
 * Each case differs only in the terms of the fund and in whether it is held.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { store } from '@/store';
import { receiveData } from '@/store/slices/profile';
import { saveRiskLevel } from '@/store/slices/riskQuiz';
import { buyFund } from './FundInfoBuying';

// Replaced by a mock, so that opening a page is merely recorded.
vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

beforeEach(() => {
  vi.mocked(go).mockClear();
  // Account and risk level are put into the store first, so that a refusal can only come from the
  // fund's terms.
  store.dispatch(receiveData({ name: 'unitholderId', data: '110012345' }));
  store.dispatch(saveRiskLevel('3'));
});

const withoutMinimum = { can_buy: true, First_lowbuy_val: null };
const closed = { can_buy: false, First_lowbuy_val: 1000 };
test.each([
  ['more of a fund that has no least first purchase is bought', withoutMinimum, true, ['SpecifyAmount']],
  ['nobody begins with such a fund', withoutMinimum, false, []],
  ['nor buys more of one that is closed', closed, true, []],
])('%s', async (_, terms, isHeld, pages) => {
  await buyFund({ fund_no: 48, NAVperUnit: 10.8, ...terms } as Fund, isHeld);
  expect(vi.mocked(go).mock.calls.map(([name]) => name)).toEqual(pages);
});
