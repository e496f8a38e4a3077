/**
 * The investor's risk levels: the total scores that lead to each, the levels of the funds that suit it, and how people of
 * that level usually answer the questions 2 to 10 of the assessment. With any age these answers lead to the same level.
 */
export const riskLevels = [
  { level: 1, from: 10, to: 14, fundLevels: [1], usual: [1, 1, 1, 1, 1, 1, 1, 1, 1] },
  { level: 2, from: 15, to: 21, fundLevels: [1, 2, 3, 4], usual: [1, 1, 1, 2, 2, 1, 2, 2, 2] },
  { level: 3, from: 22, to: 29, fundLevels: [1, 2, 3, 4, 5], usual: [2, 2, 2, 2, 2, 2, 3, 3, 3] },
  { level: 4, from: 30, to: 36, fundLevels: [1, 2, 3, 4, 5, 6, 7], usual: [3, 3, 3, 3, 3, 3, 3, 4, 4] },
  { level: 5, from: 37, to: 40, fundLevels: [1, 2, 3, 4, 5, 6, 7, 8], usual: [4, 4, 4, 4, 4, 4, 4, 4, 4] },
];

/** Without a score the lowest level holds. */
export const scoreToLevel = (score = 0) => riskLevels.findLast(({ from }) => score >= from)?.level ?? 1;

/** Levels of the funds that an investor of this level may be shown; undefined for what is no level. */
export const mapRiskLevelToFundLevel = (riskLevel: unknown) =>
  riskLevels.find(({ level }) => level === riskLevel)?.fundLevels;

/** The lowest level of an investor whom such a fund suits. */
export const mapFundLevelToRiskLevel = (fundLevel: unknown) =>
  riskLevels.find(({ fundLevels }) => fundLevels.includes(fundLevel as number))?.level;

/** The answer to the question for the age, as it is saved; "0" for what is no age. */
export function ageAnswer(age?: number) {
  if (age === undefined || Number.isNaN(age)) return '0';
  if (age > 55) return '1';
  if (age >= 45) return '2';
  if (age >= 35 && age <= 44) return '3';
  return age < 35 ? '4' : '0';
}
