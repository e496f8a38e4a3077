import { riskLevelTexts } from '@/shared/texts/topPanel';
import { textTable } from '@/shared/textTable';
import { riskQuiz } from '../pictures/images/riskQuiz';

/** What an investor may put their money into. */
export const assetTexts = textTable({
  equities: ['Equities', 'ตราสารทุน'],
  alternatives: ['Alternative assets', 'การลงทุนทางเลือก'],
  companies: ['Company bonds', 'ตราสารหนี้ภาคเอกชน'],
  government: ['Government bonds', 'ตราสารหนี้ภาครัฐ'],
  deposits: ['Deposits and short-term debt', 'เงินฝากและตราสารหนี้ระยะสั้น'],
});

/** An example for each level: percent of each kind, in the order above. */
const shares = {
  1: [5, 5, 10, 10, 70],
  2: [15, 5, 30, 35, 15],
  3: [30, 10, 30, 25, 5],
  4: [40, 15, 25, 15, 5],
  5: [60, 15, 15, 5, 5],
} as const;

/** The risk levels to choose from, the lowest first. */
export const DATA = ([1, 2, 3, 4, 5] as const).map((id) => ({
  id,
  title: riskLevelTexts[id],
  image: riskQuiz[id],
  data: Object.values(assetTexts).map((label, index) => ({ label, value: `${shares[id][index]}%` })),
}));
export type RiskLevelChoice = (typeof DATA)[number];
