import { expect, test } from 'vitest';
import { ageAnswer, mapFundLevelToRiskLevel, mapRiskLevelToFundLevel, scoreToLevel } from './riskLevelMapping';

test.each([
  [undefined, 1],
  [14, 1],
  [15, 2],
  [21, 2],
  [22, 3],
  [29, 3],
  [30, 4],
  [36, 4],
  [37, 5],
])('a score of %s gives level %i', (score, level) => expect(scoreToLevel(score)).toBe(level));

test('each fund suits its lowest level and all above it', () => {
  for (let fund = 1; fund <= 8; fund++) {
    const suits = [1, 2, 3, 4, 5].filter((level) => mapRiskLevelToFundLevel(level)?.includes(fund));
    expect(suits[0]).toBe(mapFundLevelToRiskLevel(fund));
    expect(suits.at(-1)).toBe(5);
  }
  expect([mapRiskLevelToFundLevel(0), mapRiskLevelToFundLevel('3'), mapFundLevelToRiskLevel(9)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([
  [56, '1'],
  [55, '2'],
  [44, '3'],
  [35, '3'],
  [34, '4'],
  [44.5, '0'],
  [undefined, '0'],
])('the answer for the age of %s', (age, answer) => expect(ageAnswer(age)).toBe(answer));
