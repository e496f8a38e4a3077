import type { AllocationRecord, Fund, TopHolding } from '../src/services/types.ts';
import { isAbroad, type Kind, navHistory, type Product, products, recordOf } from './catalogue.ts';
import { type Call, open } from './service.ts';

const funds = '/funds/api/v1';

/** Made once a day for each language: a thousand of them take a while. */
const made = new Map<string, Fund>();
export const records = ({ language, origin }: Pick<Call, 'language' | 'origin'>, list: Product[]) => {
  const today = new Date().toDateString();
  return list.map((product) => {
    const key = `${product.no} ${language} ${origin} ${today}`;
    const record = made.get(key) ?? recordOf(product, language, origin);
    made.set(key, record);
    return record;
  });
};
const all = ({ world }: Call) => products(world.fundCount);

export const productOf = (no: unknown) => products(2000).find((product) => product.no === Number(no));

/** What the filter names a kind by. Funds for tax saving have a longer category of their own. */
const isOf = (category: string, titles: string[]) => titles.some((title) => category.startsWith(title));

/** Found by what is special about them, so that each search has something to show. */
const tags: { th: string; en: string; fits: (product: Product) => boolean }[] = [
  { th: 'แนะนำเดือนนี้', en: 'Picks of the month', fits: ({ marks }) => marks.includes('recommended') },
  { th: 'เทคโนโลยี', en: 'Technology', fits: ({ en }) => /Tech|Robot|Artificial/.test(en) },
  { th: 'ลดหย่อนภาษี', en: 'Save tax', fits: ({ kind, no }) => kind === 'tax' && no < 60 },
  { th: 'จ่ายปันผล', en: 'Dividends', fits: ({ marks, no }) => marks.includes('dividend') && no < 60 },
  { th: 'พักเงิน', en: 'Park your cash', fits: ({ kind }) => kind === 'cash' },
  { th: 'กองทุนปีหน้า', en: 'Next year’s funds', fits: () => false },
];

const securities: Record<Kind, [en: string, th: string, rating: string][]> = {
  cash: [
    ['Treasury Bill 28 days', 'ตั๋วเงินคลัง อายุ 28 วัน', 'AAA'],
    ['Central Bank Bond 91 days', 'พันธบัตรธนาคารกลาง อายุ 91 วัน', 'AAA'],
    ['Deposits', 'เงินฝาก', 'AA'],
  ],
  bond: [
    ['Government Bond 2029', 'พันธบัตรรัฐบาล ครบกำหนดปี 2572', 'AAA'],
    ['Government Bond 2031', 'พันธบัตรรัฐบาล ครบกำหนดปี 2574', 'AAA'],
    ['Chao Phraya Power Debenture', 'หุ้นกู้ เจ้าพระยาเพาเวอร์', 'AA-'],
    ['Lanna Retail Debenture', 'หุ้นกู้ ล้านนารีเทล', 'A+'],
    ['Andaman Water Debenture', 'หุ้นกู้ อันดามันวอเตอร์', 'A'],
  ],
  mixed: [
    ['Government Bond 2029', 'พันธบัตรรัฐบาล ครบกำหนดปี 2572', 'AAA'],
    ['Siam Harvest Foods', 'สยามฮาร์เวสต์ ฟู้ดส์', '-'],
    ['Chao Phraya Power', 'เจ้าพระยาเพาเวอร์', '-'],
    ['World Equity Index Fund', 'กองทุนดัชนีหุ้นโลก', '-'],
    ['Lanna Retail', 'ล้านนารีเทล', '-'],
  ],
  equity: [
    ['Chao Phraya Power', 'เจ้าพระยาเพาเวอร์', '-'],
    ['Siam Harvest Foods', 'สยามฮาร์เวสต์ ฟู้ดส์', '-'],
    ['Lanna Retail', 'ล้านนารีเทล', '-'],
    ['Isan Logistics', 'อีสานโลจิสติกส์', '-'],
    ['Andaman Hospitals', 'โรงพยาบาลอันดามัน', '-'],
  ],
  global: [
    ['Master fund, class I', 'กองทุนหลัก ชนิดสถาบัน', '-'],
    ['Deposits', 'เงินฝาก', 'AA'],
    ['Currency forwards', 'สัญญาซื้อขายเงินตราล่วงหน้า', '-'],
  ],
  alt: [
    ['Bangkok Office REIT', 'ทรัสต์อาคารสำนักงานกรุงเทพ', '-'],
    ['Eastern Logistics REIT', 'ทรัสต์คลังสินค้าภาคตะวันออก', '-'],
    ['Toll Road Infrastructure Fund', 'กองทุนโครงสร้างพื้นฐานทางพิเศษ', '-'],
    ['Gold bullion', 'ทองคำแท่ง', '-'],
  ],
  tax: [
    ['Chao Phraya Power', 'เจ้าพระยาเพาเวอร์', '-'],
    ['Government Bond 2031', 'พันธบัตรรัฐบาล ครบกำหนดปี 2574', 'AAA'],
    ['Siam Harvest Foods', 'สยามฮาร์เวสต์ ฟู้ดส์', '-'],
    ['Isan Logistics', 'อีสานโลจิสติกส์', '-'],
  ],
};

/** The largest first; one main fund abroad takes nearly all. */
const holdings = ({ kind, no }: Product): TopHolding[] =>
  securities[kind].map(([List_ENG, List_TH, Amount_INV], index) => {
    const share = kind === 'global' ? [96.4, 2.9, 0.3][index] : 24 / (index + 1.6) + (no % 7) / 10;
    return { List_ENG, List_TH, Amount_INV, Percent_INV: (share ?? 0).toFixed(2) };
  });

/** Model portfolios by risk level: parts of each kind, and what to expect of a year. Level 1 has none. */
const portfolios: Record<number, { parts: Partial<Record<Kind, number>>; from: number; to: number; swing: number }> = {
  2: { parts: { cash: 20, bond: 65, mixed: 15 }, from: 2, to: 4, swing: 3.1 },
  3: { parts: { cash: 10, bond: 45, equity: 20, global: 20, alt: 5 }, from: 3, to: 6, swing: 6.8 },
  4: { parts: { bond: 25, equity: 30, global: 35, alt: 10 }, from: 4, to: 8, swing: 10.9 },
  5: { parts: { bond: 5, equity: 35, global: 45, alt: 15 }, from: 5, to: 11, swing: 15.4 },
};
const assets: Record<Kind, [en: string, th: string, color: string]> = {
  cash: ['Money market', 'ตลาดเงิน', '#99D3F0'],
  bond: ['Fixed income', 'ตราสารหนี้', '#0091DA'],
  mixed: ['Mixed assets', 'สินทรัพย์ผสม', '#00A29B'],
  equity: ['Thai equity', 'หุ้นไทย', '#035FA4'],
  global: ['Global equity', 'หุ้นต่างประเทศ', '#034170'],
  alt: ['Alternative assets', 'สินทรัพย์ทางเลือก', '#FF9D4D'],
  tax: ['Tax saving', 'ลดหย่อนภาษี', '#9D9EA4'],
};

function allocation(call: Call): AllocationRecord | { data: [] } {
  const found = portfolios[Number(call.body.riskLevel)];
  if (!found) return { data: [] };
  const { parts, from, to, swing } = found;
  const groups = Object.entries(parts).map(([name, ratio]) => {
    const kind = name as Kind;
    const [asset_class_en, asset_class_th, color] = assets[kind];
    const some = products(50).filter((product) => product.kind === kind && !product.marks.includes('inactive'));
    return { asset_class_en, asset_class_th, ratio, color, data: records(call, some.slice(0, 4)) };
  });
  const riskEn = `<p><strong>What to expect</strong></p><p>In most years this plan gains between ${from}% and ${to}%. In a bad one it can lose about ${swing}%.</p><ul><li>Look at it once a year.</li><li>Keep it for at least three years.</li></ul>`;
  const riskTh = `<p><strong>สิ่งที่ควรทราบ</strong></p><p>ในปีส่วนใหญ่แผนนี้ให้ผลตอบแทนระหว่าง ${from}% ถึง ${to}% แต่ในปีที่ตลาดไม่ดีอาจขาดทุนได้ประมาณ ${swing}%</p><ul><li>ควรทบทวนแผนปีละครั้ง</li><li>ควรลงทุนอย่างน้อย 3 ปี</li></ul>`;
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

export const fundRoutes = [
  open(`POST ${funds}/searchFundsByFundCategory`, (call) => {
    const { type = [], dividend = 'A', riskLevel = [], country = 'A' } = call.body.category ?? {};
    const fits = (product: Product, { fund_category }: Fund) =>
      (!type.length || isOf(fund_category, type)) &&
      (dividend === 'A' || product.marks.includes('dividend') === (dividend === 'Y')) &&
      (!riskLevel.length || riskLevel.includes(String(product.level))) &&
      (country === 'A' || isAbroad(product) === (country === 'N'));
    const list = all(call);
    return { data: records(call, list).filter((fund, index) => fund.active && fits(list[index] as Product, fund)) };
  }),
  open(`POST ${funds}/searchFundsByFundName`, (call) => {
    const name = String(call.body.fundName ?? '').toLowerCase();
    return { data: records(call, all(call)).filter(({ fund_name }) => fund_name.toLowerCase().includes(name)) };
  }),
  open(`POST ${funds}/searchFundsByFundCode`, (call) => ({
    data: records(
      call,
      all(call).filter(({ code }) => code === call.body.fundCode),
    ),
  })),
  open(`GET ${funds}/getFundsName`, (call) => ({
    data: records(call, all(call)).map(({ fund_no, fund_name }) => ({ fund_no, fund_name })),
  })),
  open(`GET ${funds}/convert_customer/fundsList`, (call) => ({
    data: records(call, products(50)).map(({ FundNo, fund_name }) => ({ FundNo, fund_name })),
  })),
  open(`GET ${funds}/getFundByFundNo/:no`, (call) => ({
    data: records(
      call,
      all(call).filter(({ no }) => no === Number(call.part.no)),
    ),
  })),
  open(`GET ${funds}/getTopHoldingByFundNo/:no`, ({ part }) => {
    const product = productOf(part.no);
    return { data: product?.history.length ? holdings(product) : [] };
  }),
  /** Range 4 is the last three years, any other the whole life of the fund. */
  open(`POST ${funds}/getFundGraph`, ({ body }) => {
    const product = productOf(body.fund_no);
    return { data: { HistoryNAV: product ? navHistory(product, body.type_nav === 4 ? 37 : undefined) : [] } };
  }),
  open(`GET ${funds}/getSearchRecommendList`, () =>
    tags.map(({ th, en }, index) => ({ fundTagId: index + 1, tagname_th: th, tagname_en: en })),
  ),
  open(`GET ${funds}/searchRecommendFundList/:id`, (call) => {
    const tag = tags[Number(call.part.id) - 1];
    return { data: tag ? records(call, all(call).filter(tag.fits)).filter(({ active }) => active) : [] };
  }),
  open(`POST ${funds}/simpleAdvisory_detail`, allocation),
  /** Makes the catalogue longer or shorter: lists must stay quick. */
  open('PUT /demo/funds', ({ world, body }) => {
    world.fundCount = Math.min(Math.max(Number(body.count) || 0, 0), 2000);
    return { count: world.fundCount };
  }),
];
