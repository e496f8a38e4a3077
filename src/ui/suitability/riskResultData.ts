import { riskLevels } from '@/shared/riskLevelMapping';
import { RiskResults } from '@/shared/texts/risk';
import { riskLevelTexts } from '@/shared/texts/topPanel';
import { textTable } from '@/shared/textTable';
import { DATA } from './riskLevelChoices';

/** What is told of each level, the lowest first. */
export const DataRisk = DATA.map(({ id, title, image }) => ({
  image,
  riskLevel: { english: `${riskLevelTexts[8].english} ${id}`, thai: `${riskLevelTexts[8].thai} ${id}` },
  title,
  description: RiskResults[id],
}));
export type RiskLevelRecord = (typeof DataRisk)[number];

/** The sections below a result. */
export const CriteriaList = textTable({
  1: ['Scoring', 'เกณฑ์การให้คะแนน'],
  2: ['Scores and risk levels', 'คะแนนและระดับความเสี่ยง'],
  3: ['Examples of asset allocation', 'ตัวอย่างการจัดสัดส่วนการลงทุน'],
});

/** The total scores of each level, under the names of the columns. */
export const scoreTable = {
  head: textTable({
    score: ['Score', 'คะแนน'],
    level: ['Level', 'ระดับ'],
    type: ['Investor type', 'ประเภทนักลงทุน'],
  }),
  rows: riskLevels.map(({ level, from, to }) => ({ score: `${from}-${to}`, level, title: DATA[level - 1]?.title })),
};
