import type { AllocationRecord, SimpleAdvisoryPlan } from '../src/services/types.ts';
import { type Kind, products } from './catalogue.ts';
import { records } from './funds.ts';
import { type Call, open } from './service.ts';

const funds = '/funds/api/v1';

/** Parts of each kind in percent, and what to expect of a year. */
interface Portfolio {
  parts: Partial<Record<Kind, number>>;
  from: number;
  to: number;
  swing: number;
  /** How long one should stay at least. */
  years: number;
}
const conservative = { parts: { cash: 20, bond: 65, mixed: 15 }, from: 2, to: 4, swing: 3.1, years: 2 };
const income = { parts: { cash: 10, bond: 45, equity: 20, global: 20, alt: 5 }, from: 3, to: 6, swing: 6.8, years: 3 };
const balance = { parts: { bond: 25, equity: 30, global: 35, alt: 10 }, from: 4, to: 8, swing: 10.9, years: 5 };
const growth = { parts: { bond: 5, equity: 35, global: 45, alt: 15 }, from: 5, to: 11, swing: 15.4, years: 7 };
const globalGrowth = { parts: { global: 85, alt: 15 }, from: 5, to: 12.5, swing: 16.7, years: 10 };

/** Level 1 has none. */
const byLevel: Record<number, Portfolio> = { 2: conservative, 3: income, 4: balance, 5: growth };

/** The fourth plan is being revised: it has a name, and nothing else yet. */
const plans: { level: number; th: string; en: string; portfolio?: Portfolio; expected?: number; video?: string }[] = [
  { level: 3, th: 'แผนสร้างรายได้', en: 'Income', portfolio: income, expected: 4.35, video: 'plan-income' },
  { level: 4, th: 'แผนสมดุล', en: 'Balance', portfolio: balance, expected: 5.9 },
  { level: 5, th: 'แผนเติบโต', en: 'Growth', portfolio: growth, expected: 7.6, video: 'plan-growth' },
  { level: 5, th: 'แผนเติบโตเชิงรุก', en: 'Active Growth' },
  { level: 5, th: 'แผนเติบโตทั่วโลก', en: 'Global Growth', portfolio: globalGrowth, expected: 8.25 },
];

const planRecord = (
  { level, th, en, portfolio, expected, video }: (typeof plans)[number],
  index: number,
  { origin, language }: Call,
): SimpleAdvisoryPlan => ({
  id: index + 1,
  risk_level: level,
  port_name_th: th,
  port_name_en: en,
  return_volatility: portfolio?.swing ?? null,
  expected_return_3y: expected ?? null,
  ...(portfolio && {
    pdf_url: `${origin}/feed-files/${language}/plans.pdf`,
    pdf_name_th: 'ดูรายงานแผนการลงทุน',
    pdf_name_en: 'View the plan’s report',
  }),
  video_url: video ? `https://www.video.example/watch?v=${video}` : '',
  video_show: video ? 'show' : 'hide',
  desc_video_th: `รู้จัก${th}ใน 1 นาที`,
  desc_video_en: `The ${en} plan in one minute`,
  updated_date: '2026-12-15T03:00:00.000Z',
});

const assets: Record<Kind, [en: string, th: string, color: string]> = {
  cash: ['Money market', 'ตลาดเงิน', '#99D3F0'],
  bond: ['Fixed income', 'ตราสารหนี้', '#0091DA'],
  mixed: ['Mixed assets', 'สินทรัพย์ผสม', '#00A29B'],
  equity: ['Thai equity', 'หุ้นไทย', '#035FA4'],
  global: ['Global equity', 'หุ้นต่างประเทศ', '#034170'],
  alt: ['Alternative assets', 'สินทรัพย์ทางเลือก', '#FF9D4D'],
  tax: ['Tax saving', 'ลดหย่อนภาษี', '#9D9EA4'],
};

function allocation(call: Call, portfolio?: Portfolio): AllocationRecord | undefined {
  if (!portfolio) return undefined;
  const { parts, from, to, swing, years } = portfolio;
  const groups = Object.entries(parts).map(([name, ratio]) => {
    const kind = name as Kind;
    const [asset_class_en, asset_class_th, color] = assets[kind];
    const some = products(50).filter((product) => product.kind === kind && !product.marks.includes('inactive'));
    return { asset_class_en, asset_class_th, ratio, color, data: records(call, some.slice(0, 4)) };
  });
  const riskEn = `<p><strong>What to expect</strong></p><p>In most years this plan gains between ${from}% and ${to}%. In a bad one it can lose about ${swing}%.</p><ul><li>Look at it once a year.</li><li>Keep it for ${years} years or more.</li></ul>`;
  const riskTh = `<p><strong>สิ่งที่ควรทราบ</strong></p><p>ในปีส่วนใหญ่แผนนี้ให้ผลตอบแทนระหว่าง ${from}% ถึง ${to}% แต่ในปีที่ตลาดไม่ดีอาจขาดทุนได้ประมาณ ${swing}%</p><ul><li>ควรทบทวนแผนปีละครั้ง</li><li>ควรลงทุนอย่างน้อย ${years} ปี</li></ul>`;
  return {
    data: [groups],
    chartData: {
      chart: groups.map(({ asset_class_en, ratio }) => ({ x: asset_class_en, y: ratio })),
      color: groups.map(({ color }) => color),
      legend: groups.map(({ color, ratio, ...names }) => ({
        color,
        ratio,
        name_th: names.asset_class_th,
        name_en: names.asset_class_en,
      })),
      min_expected_return: from,
      max_expected_return: to,
      return_volatility: swing,
      risk_content_th: riskTh,
      risk_content_en: riskEn,
    },
  };
}

export const planRoutes = [
  open(`GET ${funds}/simpleAdvisory`, (call) => ({ data: plans.map((plan, index) => planRecord(plan, index, call)) })),
  /** By the number of a plan, or by the risk level of a customer. */
  open(`POST ${funds}/simpleAdvisory_detail`, (call) => {
    const { id, riskLevel } = call.body;
    if (id === undefined) return allocation(call, byLevel[Number(riskLevel)]) ?? { data: [] };
    return allocation(call, plans[Number(id) - 1]?.portfolio) ?? { chartData: [], data: [] };
  }),
];
