import type { Fund, TopHolding } from '../src/services/types.ts';
import { isAbroad, type Kind, navHistory, type Product, productOf, products, recordOf } from './catalogue.ts';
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

/** Of the funds that have a story, those that can be bought. */
const listed = (call: Call, fits: (product: Product) => boolean) => ({
  data: records(call, products(50).filter(fits)).filter(({ can_buy }) => can_buy),
});

export const fundRoutes = [
  open(`POST ${funds}/searchFundsByFundCategory`, (call) => {
    const { type = [], dividend = 'A', riskLevel = [], country = 'A' } = call.body.category ?? {};
    const fits = (product: Product, { fund_category }: Fund) =>
      (!type.length || isOf(fund_category ?? '', type)) &&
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
  /** Those that are offered for the first time stand in a list of their own. */
  open(`GET ${funds}/getRecommendFundsList`, (call) =>
    listed(call, ({ marks }) => marks.includes('recommended') && !marks.includes('offering')),
  ),
  /** One whose offering has just ended still stands there. */
  open(`GET ${funds}/ipoFundsList`, (call) =>
    listed(call, ({ marks }) => marks.includes('offering') || marks.includes('launched')),
  ),
  open(`GET ${funds}/getBestPerformanceFundsList`, (call) => {
    const old = listed(call, ({ history }) => history.length > 12).data;
    return { data: old.sort((a, b) => (b.return12m ?? 0) - (a.return12m ?? 0)).slice(0, 10) };
  }),
  /** Makes the catalogue longer or shorter: lists must stay quick. */
  open('PUT /demo/funds', ({ world, body }) => {
    world.fundCount = Math.min(Math.max(Number(body.count) || 0, 0), 2000);
    return { count: world.fundCount };
  }),
];
