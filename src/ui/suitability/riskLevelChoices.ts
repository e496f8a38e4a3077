import { riskLevelTexts } from '@/shared/texts/topPanel';
import { textTable } from '@/shared/textTable';
import { riskQuiz } from '../pictures/images/riskQuiz';

/** What an investor may put their money into. */
export const assetTexts = textTable({
  deposits: ['Deposits and short-term debt', 'เงินฝากและตราสารหนี้ระยะสั้น'],
  government: ['Government bonds', 'ตราสารหนี้ภาครัฐ'],
  companies: ['Company bonds', 'ตราสารหนี้ภาคเอกชน'],
  equities: ['Equities', 'ตราสารทุน'],
  alternatives: ['Alternative investments', 'การลงทุนทางเลือก'],
});

/** An example for each level: percent of each kind, in the order above. */
const shares = {
  1: [70, 10, 10, 5, 5],
  2: [15, 35, 30, 15, 5],
  3: [5, 25, 30, 30, 10],
  4: [5, 15, 25, 40, 15],
  5: [5, 5, 15, 60, 15],
} as const;

/** The risk levels to choose from, the lowest first. */
export const DATA = ([1, 2, 3, 4, 5] as const).map((id) => ({
  id,
  title: riskLevelTexts[id],
  image: riskQuiz[id],
  data: Object.values(assetTexts).map((label, index) => ({ label, value: `${shares[id][index]}%` })),
}));
export type RiskLevelChoice = (typeof DATA)[number];
