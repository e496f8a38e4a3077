import { expect, test } from 'vitest';
import type { Fund } from '@/services/types';
import { gridValues } from '../chartGrid';
import * as tables from './fundTableConverters';

const bare = { fund_no: 1 } as Fund;

test('what a fund lacks is a dash, in tables that keep their rows', () => {
  const fees = tables.covertFundFeesDataForTable(bare);
  expect([...fees.unitholders, ...fees.fund].map(({ value }) => value)).toEqual(Array(6).fill('-\n(-)'));
  expect(tables.convertFundNatureDataForTable(bare).map(({ value }) => value)).toEqual(Array(17).fill('-'));
  const returns = tables.convertFundPerformanceDataForTable(bare);
  expect(returns.flatMap(({ equity, benchmark }) => [equity, benchmark])).toEqual(Array(20).fill('-'));
  const pages = tables.getReverseTableData(returns);
  expect(pages.map(([titles]) => Object.keys(titles ?? {}).length)).toEqual([3, 3, 3, 1]);
  expect(pages[0]?.map(({ first }) => first)).toEqual(['กองทุน', '-', 'Benchmark']);
});

test.each([
  [12.3456, '12.35'],
  [1.005, '1.01'],
  [1.5, '1.5'],
  [-3.146, '-3.15'],
  ['7', '7'],
  [0, '-'],
  [null, '-'],
])('a return of %s reads %s', (value, words) => expect(tables.hundredths(value)).toBe(words));

test.each([
  ['1,000 บาท', 1000],
  [1000, 1000],
  ['', 0],
  [null, 0],
])('of %j the figure is %s', (figure, number) => expect(tables.plainNumber(figure)).toBe(number));

test.each([
  [[13.4, 18.4275], '13.0 14.0 15.0 16.0 17.0 18.0 19.0'],
  [[10.01, 10.08], '10.01 10.02 10.03 10.04 10.05 10.06 10.07 10.08'],
  [[10], '9.4 9.6 9.8 10.0 10.2 10.4 10.6'],
])('the lines of a chart over %j', (values, labels) => expect(gridValues(values).labels.join(' ')).toBe(labels));
