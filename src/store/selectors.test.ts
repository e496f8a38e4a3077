import { expect, test } from 'vitest';
import type { Fund, Holding, PersonalDetails, Transaction } from '@/services/types';
import { mapRSPCreate } from '@/shared/texts/savingsPlan';
import {
  getActionButtonsAvailability,
  getFirstNameTh,
  getFundsForRender,
  getName,
  getRealNumber,
  isByPassport,
} from './selectors';
import { getTransactionsByFundNo } from './tableSelectors';
import { type RootState, store } from './whole';

/** The state of a fresh start, but for these fields. */
function stateWith(changes: { [Name in keyof RootState]?: Partial<RootState[Name]> }) {
  const state: Record<string, object> = { ...store.getState() };
  for (const [name, fields] of Object.entries(changes)) state[name] = { ...state[name], ...fields };
  return state as unknown as RootState;
}

const fund = (fund_name: string, risk_level = 1): Fund => ({
  fund_no: fund_name,
  fund_code: [fund_name],
  fund_name,
  fund_category: '',
  risk_level,
});

test('funds show by risk, then by name, and a filter without a match shows none', () => {
  const funds = [fund('B', 2), fund('C', 1), fund('A', 2), fund('A', 8)];
  const shown = (changes: Partial<RootState['fundsReducer']>) =>
    getFundsForRender(stateWith({ fundsReducer: { funds, ...changes } })).map((one) => one.fund_name + one.risk_level);
  expect(shown({})).toEqual(['C1', 'A2', 'B2', 'A8']);
  expect(shown({ fundsFromFilter: [fund('D')] })).toEqual(['D1']);
  expect(shown({ filteredCategories: ['All'] })).toEqual([]);
  expect(shown({ fundsFromSearch: null })).toEqual([]);
});

const all = { can_buy: true, can_switch: true, can_redeem: true };
test.each([
  ['held, all allowed', '7', 100, all, ['topUp', 'switch', 'redeem']],
  ['held, not for sale', '7', 100, { ...all, can_buy: false }, ['switch', 'redeem']],
  ['held, not redeemable', '7', 100, { ...all, can_redeem: false }, ['topUp', 'switch']],
  ['held, nothing known of the fund', '7', 100, {}, []],
  ['held, worth nothing', '7', 0, all, ['topUp']],
  ['held, value unknown, not for sale', '7', undefined, { can_buy: false }, ['switch', 'redeem']],
  ['not held', '8', 100, { ...all, can_buy: false }, ['topUp']],
])('buttons of a fund: %s', (_, fundNo, marketValue, flags, enabled) => {
  const state = stateWith({ dashboardReducer: { portfolio: [{ fundNo: 7 } as Holding] } });
  const buttons = getActionButtonsAvailability(marketValue, fundNo, { ...fund('A'), ...flags })(state);
  expect(['topUp', 'switch', 'redeem'].filter((name) => !buttons[`${name}Disabled` as keyof typeof buttons])).toEqual(
    enabled,
  );
});

const order = (transNo: number, statusCode: number | string = 2): Transaction => ({
  transNo,
  statusCode,
  transCode: 'SUB',
  transDatetime: '2024-03-05T10:00:00',
  fundNo: 7,
  fundCode: `F${transNo}`,
  statusDesc: 'Allotted',
});
const ordersTable = (orders: Transaction[], cancellingTransactionNo = '') =>
  getTransactionsByFundNo('7')(
    stateWith({
      globalReducer: { selectedLanguage: 'english' },
      dashboardReducer: { transactions: { 7: orders }, cancellingTransactionNo },
    }),
  );

test.each([
  [0, [{ first: mapRSPCreate.rspFundCode.english }]],
  [2, [{ first: mapRSPCreate.rspFundCode.english, second: 'F1', third: 'F2' }]],
  [3, [{ first: mapRSPCreate.rspFundCode.english, second: 'F1', third: 'F2' }, { first: 'F3' }]],
  [
    5,
    [
      { first: mapRSPCreate.rspFundCode.english, second: 'F1', third: 'F2' },
      { first: 'F3', second: 'F4', third: 'F5' },
    ],
  ],
])('a table of %i records', (count, fundCodes) => {
  const pages = ordersTable([1, 2, 3, 4, 5].slice(0, count).map((transNo) => order(transNo)));
  expect(pages.map((columns) => columns[1])).toStrictEqual(fundCodes);
});

const cancel = { type: 'cancel', transNo: 1, transCode: 'SUB', text: 'Cancel' };
test.each([
  [0, '', 'Allotted', cancel],
  ['6', '', 'Allotted', cancel],
  ['', '', 'Allotted', '-'],
  [2, '', 'Allotted', '-'],
  ['4', '', 'Cancelled', '-'],
  [0, '1', 'Allotted', { type: 'pending' }],
])('an order of status "%s" while "%s" is being cancelled', (statusCode, cancelling, status, action) => {
  const columns = ordersTable([order(1, statusCode)], cancelling)[0];
  expect(columns?.slice(-2).map((column) => column.second)).toEqual([status, action]);
});

test('a mobile number or a channel that a service writes as a number takes no page away', () => {
  const details = (mobile: unknown) => ({ profileReducer: { personalDetails: { mobile } as PersonalDetails } });
  expect([66812345678, 66, null].map((mobile) => getRealNumber(stateWith(details(mobile))))).toEqual([
    '66812345678',
    null,
    null,
  ]);
  expect([1, 'FOREIGNER', null].map((channel) => isByPassport({ channel: channel as string }))).toEqual([
    false,
    true,
    false,
  ]);
});

test.each<[PersonalDetails | undefined, string, string]>([
  [{ firstName: 'Mali', firstNameTh: 'มะลิ', fullName: 'Mali Suk' }, 'Mali', 'มะลิ'],
  [{ firstName: '', fullName: 'Mali Suk' }, 'Mali Suk', 'Mali Suk'],
  [{}, 'Newcomer', 'Newcomer'],
  [undefined, 'Newcomer', 'Newcomer'],
])('the name of %o', (personalDetails, name, nameTh) => {
  const state = stateWith({ profileReducer: { personalDetails }, softOnboardingReducer: { name: 'Newcomer' } });
  expect([getName(state), getFirstNameTh(state)]).toEqual([name, nameTh]);
});
