/*
 * Pins the order in which the sorting functions return funds. Small made-up funds go in, and the
 * results are compared by name or by return, so a failure shows the whole order. Most tests share
 * one list that mixes offerings, recommendations, gains, a loss and funds without a return.
 */
import { expect, test } from 'vitest';
import type { Fund } from '@/services/types';
import { catalogueOrder, sortingFundsListByRules, sortRelatedFunds, topPerformers } from './fundOrder';

/**
 * The code also serves as the name the tests read back; `more` is spread last and so can replace
 * any default.
 */
const fund = (code: string, risk_level: number, more: Partial<Fund> = {}): Fund => ({
  fund_no: code,
  fund_code: [code],
  Fund_Code: code,
  fund_name: code,
  fund_category: '',
  risk_level,
  recommend: 0,
  ...more,
});
const offering = { ipo_started_date: '2020-01-01T08:30:00', ipo_ended_date: '2999-01-01T15:30:00' };
/**
 * Deliberately out of order, with mixed case and a recommendation given as the string '1', which
 * must count like the number.
 */
const list = [
  fund('z', 1),
  fund('Loss', 2, { return03y: -1 }),
  fund('pick', 3, { recommend: 1 }),
  fund('gain', 3, { return03y: 4.5 }),
  fund('open', 5, { ...offering, return03y: 9 }),
  fund('Picked', 2, { recommend: 1, return03y: 0 }),
  fund('A', 1),
  fund('openPick', 7, { ...offering, recommend: '1' }),
];

test.each([
  [1, 'openPick open gain Picked Loss pick A z'],
  [2, 'openPick open A gain Loss pick Picked z'],
  [3, 'gain Picked Loss pick A z'],
])('the fund list in mode %i', (mode, codes) => {
  // Period 3 selects return03y, and risk level 3 matters in mode 3 alone, where it drops open (5)
  // and openPick (7).
  expect(sortingFundsListByRules(list, mode, 3, 3).map(({ fund_name }) => fund_name)).toEqual(codes.split(' '));
});

test('found funds: a recommendation counts more than a return', () => {
  expect(catalogueOrder(list).map(({ fund_name }) => fund_name)).toEqual(
    'openPick open pick Picked gain Loss A z'.split(' '),
  );
});

test('the funds of an article: offerings, recommendations, the highest return of a year, then the codes', () => {
  const funds = [
    fund('b', 1),
    fund('low', 1, { return12m: -2 }),
    fund('B', 1, { return12m: null }),
    fund('pick', 1, { recommend: '1', return12m: 1 }),
    fund('zero', 1, { return12m: 0 }),
    fund('ipo', 1, { ipo_status: 1, return12m: 9 }),
    fund('ipoPick', 1, { ipo_status: 1, recommend: 1 }),
    fund('', 1, { Fund_Code: undefined }),
  ];
  // The trailing space is needed: split turns it into a last empty name, that of the fund without
  // a Fund_Code.
  expect(sortRelatedFunds(funds).map(({ fund_name }) => fund_name)).toEqual(
    'ipoPick ipo pick zero low B b '.split(' '),
  );
});

test.each([
  [
    [3, 9, 1, 5, 20, 30],
    [9, 5, 3, 1],
  ],
  [
    [3, undefined, 9, 3],
    [undefined, 9, 3, 3],
  ],
])('of the returns %j the home shows %j', (returns, shown) => {
  // Only the first four are considered, so 20 and 30 never appear; a missing return ranks as
  // infinite and leads.
  const funds = returns.map((return12m, place) => fund(String(place), 1, { return12m }));
  expect(topPerformers(funds).map(({ return12m }) => return12m)).toEqual(shown);
});

test('nothing is recommended: that mode is empty', () => {
  expect(sortingFundsListByRules([fund('A', 1)], 2, 3, 3)).toEqual([]);
});
