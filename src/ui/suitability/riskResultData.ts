import type { FundProfile, Id } from '@/services/types';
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
type Level = (typeof DataRisk)[number];
export type RiskLevelRecord = Omit<Level, 'image'> & Partial<Pick<Level, 'image'>>;

/** The same of the provident fund, in its own words, under the picture of a level. */
export const fundRecord = (profile: FundProfile, level?: Id): RiskLevelRecord => ({
  image: DataRisk[Number(level) - 1]?.image,
  riskLevel: {
    english: `(Risk Level ${profile.investorRisklevel})`,
    thai: `(ระดับความเสี่ยง ${profile.investorRisklevel})`,
  },
  title: { english: profile.investorRiskShortDescEN, thai: profile.investorRiskShortDescTH },
  description: { english: profile.investorRiskDescEN, thai: profile.investorRiskDescTH },
});

/** The sections below a result. */
export const CriteriaList = textTable({
  points: ['Scoring', 'เกณฑ์การให้คะแนน'],
  table: ['Scores and risk levels', 'คะแนนและระดับความเสี่ยง'],
  levels: ['What the levels mean', 'ความหมายของแต่ละระดับ'],
  examples: ['Examples of asset allocation', 'ตัวอย่างการจัดสัดส่วนการลงทุน'],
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
