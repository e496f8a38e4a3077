import type { Fund } from '../src/services/types.ts';
import { open } from './service.ts';

/** Code, names, category, risk level, NAV, returns for one and three years. */
const rows: [string, string, string, string, number, number, number, number][] = [
  ['VARNEL CASH', 'Varnel Daily Cash', 'วาร์เนล เดลี่แคช', 'Money Market Fund', 1, 12.0831, 1.62, 1.21],
  [
    'VARNEL STFI',
    'Varnel Short-Term Fixed Income',
    'วาร์เนล ตราสารหนี้ระยะสั้น',
    'Fixed Income Fund',
    4,
    12.4406,
    2.16,
    1.74,
  ],
  ['VARNEL BOND', 'Varnel Thai Government Bond', 'วาร์เนล พันธบัตรไทย', 'Fixed Income Fund', 3, 10.8812, 2.94, 1.88],
  ['VARNEL INCOME', 'Varnel Monthly Income', 'วาร์เนล อินคัม', 'Fixed Income Fund', 4, 11.2077, 3.4, 2.05],
  ['VARNEL BALINC', 'Varnel Balanced Income', 'วาร์เนล ผสมเพื่อรายได้', 'Mixed Assets Fund', 5, 14.0265, 4.87, 3.12],
  ['VARNEL GROWTH', 'Varnel Balanced Growth', 'วาร์เนล ผสมเพื่อการเติบโต', 'Mixed Assets Fund', 5, 15.7719, 6.02, 4.4],
  ['VARNEL SET50', 'Varnel SET50 Index', 'วาร์เนล เซ็ท 50', 'Equity Fund', 6, 19.3308, -1.84, 2.36],
  ['VARNEL DIV', 'Varnel Thai Dividend Equity', 'วาร์เนล หุ้นไทยปันผล', 'Equity Fund', 6, 13.9054, 3.71, 4.02],
  ['VARNEL GTECH', 'Varnel Global Technology Equity', 'วาร์เนล เทคโนโลยีโลก', 'Equity Fund', 7, 18.4275, 8.42, 9.31],
  ['VARNEL GHEALTH', 'Varnel Global Healthcare', 'วาร์เนล เฮลธ์แคร์โลก', 'Equity Fund', 7, 16.1142, 5.26, 5.83],
  ['VARNEL PROP', 'Varnel Property and Infrastructure', 'วาร์เนล อสังหาริมทรัพย์', 'Property Fund', 8, 9.7763, -2.31, 0.95],
  ['VARNEL GOLD', 'Varnel Gold', 'วาร์เนล โกลด์', 'Commodity Fund', 8, 21.5081, 14.73, 10.48],
  ['VARNEL SSF', 'Varnel Thai Equity SSF', 'วาร์เนล หุ้นไทยเพื่อการออม', 'Equity Fund', 6, 11.0934, 2.18, 3.01],
  ['VARNEL RMF', 'Varnel Balanced RMF', 'วาร์เนล ผสมเพื่อการเลี้ยงชีพ', 'Mixed Assets Fund', 5, 12.6647, 4.05, 3.27],
];

/** Names of funds stay whole where a line breaks. */
const whole = (name: string) => name.replace('วาร์เนล', 'วาร์\u2060เนล');

const fundIn = (language: 'th' | 'en', row: (typeof rows)[number], index: number): Fund => {
  const [code, english, thai, fund_category, risk_level, NAVperUnit] = row;
  const fund_name = language === 'en' ? english : whole(thai);
  return { fund_no: index + 1, fund_code: [code], fund_name, fund_category, risk_level, NAVperUnit, active: true };
};

export const fundRoutes = [
  open('POST /funds/api/v1/searchFundsByFundCode', ({ body, language }) => ({
    data: rows.map((row, index) => fundIn(language, row, index)).filter((fund) => fund.fund_code[0] === body.fundCode),
  })),
];
