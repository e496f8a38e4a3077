/*
 * Checks that days are shown by language but sent in one form, and that years and months are drawn
 * rightly from a mixed list.
 */
import { expect, test } from 'vitest';
import { monthsOf, sentDay, shownDay, yearsOf } from './dates';

// Date counts months from 0, so 1 is February and 2 is March. The late hour checks that the local
// day is kept.
test.each([
  [new Date(2024, 1, 29), '29/2/2024', '29/2/2567', '20240229'],
  [new Date(2024, 2, 5, 23, 59), '05/3/2024', '05/3/2567', '20240305'],
])('%s is shown in the years of the language, and sent in those of the fund', (date, english, thai, sent) => {
  expect([shownDay(date, false), shownDay(date, true), sentDay(date)]).toEqual([english, thai, sent]);
});

test('statements are offered as the fund lists them, for June and December', () => {
  // Years and months come both as text and as numbers: 2023 must still appear once, and March must
  // drop out.
  const halves = [
    { year: 2024, month: '06' },
    { year: '2023', month: 12 },
    { year: 2023, month: '03' },
    { year: 2023, month: '06' },
  ];
  expect(yearsOf(halves, true).map(({ code, value }) => `${code} ${value}`)).toEqual(['2024 2567', '2023 2566']);
  expect(monthsOf(halves, '2023').map(({ code }) => code)).toEqual(['12', '6']);
});
