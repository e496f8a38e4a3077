/*
 * Pins down how dates are read, shown and compared: neither the chosen language nor the zone of
 * the phone may change which day a text means. Language, clock and mocks are shared by the tests,
 * so they are put back after each one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { calendarDay, dayFromIso, dayInWords, formatFromIso, formatToIso, monthLookup, wholeYears } from './dates';
import { CheckIsIpoFund } from './fundDates';
import { followLanguage } from './language';

// Later tests expect Thai words without choosing Thai first, though the ones before them end in
// English.
afterEach(() => {
  followLanguage('thai');
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// 2563 becomes 2020 by taking off 543, while 2300 is kept as it stands. A day of one digit isn't
// padded.
test.each([
  ['05 March 2020', '2020-03-05'],
  ['05 มีนาคม 2020', '2020-03-05'],
  ['05 มีนาคม 2563', '2020-03-05'],
  ['29 กุมภาพันธ์ 2563', '2020-02-29'],
  ['5 March 2300', '2300-03-5'],
  ['31 February 2020', ''],
  ['05 Mars 2020', ''],
  ['2020-03-05', ''],
  ['', ''],
  [undefined, ''],
])('%j is %j whatever the language', (date, iso) => {
  for (const language of ['thai', 'english'] as const) {
    followLanguage(language);
    expect(formatToIso(date)).toBe(iso);
  }
});

test('a stored date shows in the chosen language', () => {
  expect(formatFromIso('2020-03-05')).toBe('05 มีนาคม 2020');
  followLanguage('english');
  expect(formatFromIso('2020-03-05')).toBe('05 March 2020');
  expect(formatFromIso('2020-13-05')).toBe('');
  // Months count from 0, and a Thai name is found even while English is chosen.
  expect([monthLookup(11), monthLookup('ธันวาคม'), monthLookup('none')]).toEqual(['December', 11, -1]);
});

// 17:00 UTC is midnight in Bangkok, seven hours ahead, so the third text already means the 5th.
test.each([
  ['1990-03-05', '1990-03-05'],
  ['1990-03-05T00:00:00.000Z', '1990-03-05'],
  ['1990-03-04T17:00:00.000Z', '1990-03-05'],
  ['1990-03-05T00:00:00', '1990-03-05'],
  ['', ''],
  [null, ''],
])('%j means the day %j on every phone', (text, day) => expect(calendarDay(text)).toBe(day));

test('a day that is written another way is none, also where an engine makes something of it', () => {
  // Stands in for an engine that parses anything: the form of the text has to be refused whatever
  // Date.parse returns.
  vi.spyOn(Date, 'parse').mockReturnValue(0);
  expect(['05-03-2020', '05/03/2020', '5'].map(calendarDay)).toEqual(['', '', '']);
});

test('a day reads as people write it', () => {
  expect(dayInWords('2000-02-09')).toBe('9 กุมภาพันธ์ 2543');
  followLanguage('english');
  expect([dayInWords('2000-02-09'), dayInWords(undefined)]).toEqual(['9 February 2000', '']);
});

test.each([
  ['2004-03-01', 20],
  ['2004-03-02', 19],
  ['2025-01-01', -1],
])('who was born on %s is %i on 1 March 2024', (birth, age) => {
  // Month 2 is March. The twentieth year is complete on the birthday itself, and a birth still to
  // come counts below zero.
  expect(wholeYears(dayFromIso(birth), new Date(2024, 2, 1, 12))).toBe(age);
});

// Times without a zone are Bangkok time: 09:00 has begun at 09:15, but 09:00Z is 16:00 there. A
// bare last day is already over that morning. The number is midnight UTC on 1 March, so only its
// type keeps that offering closed.
test.each([
  ['2024-03-01T09:00:00', '2024-03-08T16:00:00', true],
  ['2024-03-01 09:00:00', '2024-03-08 16:00:00', true],
  ['2024-03-01T09:30:00', '2024-03-08T16:00:00', false],
  ['2024-03-01T02:00:00Z', '2024-03-08T09:00:00.000Z', true],
  ['2024-03-01T09:00:00Z', '2024-03-08T16:00:00Z', false],
  ['2024-02-20', '2024-03-01', false],
  [null, '2024-03-08', false],
  ['2024-03-01', null, false],
  // The service has been seen to send a number.
  [1_709_251_200_000 as unknown as string, '2024-03-08', false],
])('at 09:15 in Bangkok on 1 March 2024 the offering from %s to %s is open: %s', (start, end, open) => {
  // CheckIsIpoFund is given no time of its own, so the clock is set: 02:15 UTC is 09:15 in
  // Bangkok.
  vi.useFakeTimers({ now: Date.parse('2024-03-01T02:15:00Z') });
  expect(CheckIsIpoFund(start, end)).toBe(open);
});
