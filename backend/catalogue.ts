/*
 * Makes up the funds of the demo and what the fund services answer about them. The funds of the
 * table come first, in `known`; `products` adds invented ones from the generator `more` when a
 * larger count is asked for. Each gets a monthly NAV history from a seed, so its values are the
 * same after each start, while the dates follow the clock. `recordOf` works out returns, offering
 * dates, fees and texts from that. A fund's number is its place in `known`, so a change in the
 * order gives funds other numbers.
 */
import type { Fund, NavPoint } from '../src/services/types.ts';
import { classes, fundTable, regions, themes } from './fundTable.ts';

/**
 * The kinds in the fund table are cast to this without a check. A new one needs its entry in
 * `kinds` as well.
 */
export type Kind = 'cash' | 'bond' | 'mixed' | 'equity' | 'global' | 'alt' | 'tax';

/** A fund as the company knows it; `recordOf` makes of it what the services answer. */
export interface Product {
  /**
   * Its place in the catalogue, from 1. It also seeds the size and the benchmark returns in
   * `recordOf`.
   */
  no: number;
  code: string;
  en: string;
  th: string;
  kind: Kind;
  /**
   * Picks the row of `manner`; a level without a row moves like level 6.
   */
  level: number;
  nav: number;
  /**
   * Least amount of a first order; null leaves its text out of the record.
   */
  first: number | null;
  next: number | null;
  /** What is special: "dividend", "currency", "offering" … */
  marks: string[];
  /** One NAV for each month of its life, the latest last. */
  history: number[];
}

/**
 * Cells go by position, and a row may end early: the cells it lacks are undefined, not empty.
 */
const rows = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((row) => row.split('|'));

/** The same numbers between 0 and 1 for the same seed, whenever they are asked for. */
function chance(seed: number) {
  // Each call of `chance` begins its own sequence, so what a reader gets depends on the order of
  // its draws: one more draw in between changes those after it. The + 1 keeps seed 0 from starting
  // at state 0.
  let state = Math.imul(seed + 1, 0x9e3779b1);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // `>>> 0` makes the 32 bits unsigned, so the result can be 0 but never reaches 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Growth in a year and how much it swings, in percent, by risk level. */
const manner = [
  [1.5, 0.1],
  [1.5, 0.1],
  [2, 1.5],
  [2.2, 1.2],
  [2.8, 1.8],
  [4, 4.5],
  [5, 10],
  [6, 12],
  [5, 14],
] as const;

/**
 * Begins at 10 and goes up and down as such a fund does. One that has a story ends at the NAV told of it, and its last
 * three years give the return told.
 */
function historyOf(seed: number, level: number, age: number, nav?: number, threeYears?: number) {
  // Works with logarithms, where a month's growth is a step to add and a target is a sum to reach.
  const next = chance(seed);
  const [growth, swing] = manner[level] ?? manner[6];
  const steps = Array.from({ length: Math.max(age - 1, 0) }, () => {
    // Four draws less 2 lie around 0 with a variance of 4/12. The root of 3/12 turns that into the
    // share of one month, so that `swing` is the deviation of a year: a swing of 12 gives about
    // 3.5 percent a month.
    const bell = next() + next() + next() + next() - 2;
    return (growth / 12 + bell * Math.sqrt(3 / 12) * swing) / 100;
  });
  // Spreads what is missing evenly, so the ups and downs stay: 0.01 and 0.03 with a total of 0.10
  // become 0.04 and 0.06. Without steps there is nothing to spread, and the total is not reached.
  const steer = (some: number[], total: number) => {
    const missing = total - some.reduce((sum, step) => sum + step, 0);
    return some.map((step) => step + missing / some.length);
  };
  // Needs 36 steps, so 37 months of age; for a younger fund the return told is left aside.
  const recent = threeYears !== undefined && steps.length >= 36 ? 36 : 0;
  // The sum that the last 36 steps have to reach: 10% a year gives 3 × ln 1.1, about 0.286, which
  // is a growth by 1.331.
  const lately = recent && 3 * Math.log(1 + (threeYears ?? 0) / 100);
  const early = steps.slice(0, steps.length - recent);
  // The early steps take what the last three years leave of the way from 10 to the NAV. With a NAV
  // of 13.31 and 10% a year that is nothing: they end at 10 again. At exactly 37 months there are
  // no early steps, so the NAV and the return of the table have to agree.
  const steered = [
    ...(nav === undefined ? early : steer(early, Math.log(nav / 10) - lately)),
    ...steer(steps.slice(early.length), lately),
  ];
  let value = Math.log(10);
  const values = [value, ...steered.map((step) => (value += step))];
  // With one month there is no step to steer, so the NAV is taken as it is. An age of 0 gives an
  // empty history.
  return age === 1 ? [nav ?? 10] : values.slice(0, age).map((each) => Math.round(Math.exp(each) * 10_000) / 10_000);
}

/** Classes of one fund go the same way. */
const stems = rows(fundTable).map(([code = '']) => code.replace(/-A$/, ''));

/**
 * The seed is the first row with the same stem, so a fund and its "-A" class draw the same
 * numbers. Empty amounts become null and not 0.
 */
const known = rows(fundTable).map(
  ([code, en, th, kind, level, nav, age, threeYears, first, next, marks], index): Product => ({
    no: index + 1,
    code: `VARNEL ${code}`,
    en: `Varnel ${en}`,
    th: `วาร์\u2060เนล ${th}`,
    kind: kind as Kind,
    level: Number(level),
    nav: Number(nav),
    first: first ? Number(first) : null,
    next: next ? Number(next) : null,
    marks: marks?.split(' ') ?? [],
    history: historyOf(
      stems.indexOf(stems[index] ?? ''),
      Number(level),
      Number(age),
      Number(nav),
      threeYears ? Number(threeYears) : undefined,
    ),
  }),
);

/**
 * What `further` tells of a fund; `products` adds number, NAV, amounts and history.
 */
interface Sketch extends Pick<Product, 'code' | 'en' | 'th' | 'kind' | 'level' | 'marks'> {
  seed: number;
  /** What its class costs, in percent a year. */
  cost: number;
}

/**
 * The series gives both code and seed, so none may come twice. The levels take turns: series 60 is
 * 2, 61 is 3, 62 is 4.
 */
const termFund = (series: number): Sketch => ({
  code: `VARNEL FT6M${series}`,
  en: `Varnel Fixed Term 6M${series}`,
  th: `วาร์\u2060เนล เทอมฟันด์ 6M${series}`,
  kind: 'bond',
  level: 2 + (series % 3),
  marks: [],
  seed: series,
  cost: 0,
});

/** Some term funds, every theme in every region and class, then term funds without end. */
function* further(): Generator<Sketch, never> {
  let series = 1;
  // Starts far above the first term series, which are seeds themselves.
  let seed = 10_000;
  while (series <= 60) yield termFund(series++);
  for (const [theme, themeEn, themeTh, kind, level] of rows(themes)) {
    for (const [region, regionEn, regionTh] of rows(regions)) {
      // Once for each theme and region, so the classes below share a seed and with it their age
      // and their ups and downs; `cost` sets their returns apart.
      seed++;
      for (const [index, [letter, classEn, classTh]] of rows(classes).entries()) {
        // The tax classes come first. Of the rest, alternative funds and those of region TH keep
        // the kind of their theme, and others abroad are "global": an equity theme outside TH is
        // "global" in class D and "tax" in RMF.
        const forTax = letter === 'SSF' || letter === 'RMF';
        const abroad = region !== 'TH';
        yield {
          code: `VARNEL ${region}${theme}-${letter}`,
          en: `Varnel ${regionEn} ${themeEn} ${classEn}`,
          th: `วาร์\u2060เนล ${themeTh}${regionTh} ${classTh}`,
          kind: forTax ? 'tax' : kind === 'alt' || !abroad ? (kind as Kind) : 'global',
          level: Number(level),
          marks: [letter === 'D' ? 'dividend' : '', abroad ? 'currency' : ''].filter(Boolean),
          seed,
          cost: index * 0.07,
        };
      }
    }
  }
  // Goes on with series 61. As it never ends, `products` can take a value without asking whether
  // there is one.
  while (true) yield termFund(series++);
}

/**
 * One generator for the whole module. What is taken from it doesn't come again, so it has to be
 * kept in `known`.
 */
const more = further();

/** The first funds of the catalogue, as many as are wanted. */
export function products(count: number) {
  while (known.length < count) {
    const { seed, cost, ...sketch } = more.next().value;
    // The first draw gives an age of 3 to 142 months, the second the three-year return: at level
    // 6, with growth 5 and swing 10, from -1 to just under 9 percent, less the cost.
    const next = chance(seed);
    const age = 3 + Math.floor(next() * 140);
    const [growth, swing] = manner[sketch.level] ?? manner[6];
    const threeYears = growth + (next() - 0.6) * swing - cost;
    const history = historyOf(seed, sketch.level, age, undefined, threeYears);
    known.push({ ...sketch, no: known.length + 1, nav: history.at(-1) ?? 10, first: 1000, next: 500, history });
  }
  // The list is a new one, but the funds in it are those of `known`: a change to one would show
  // everywhere.
  return known.slice(0, count);
}

/**
 * Takes the number as text too, such as "12". Fills the catalogue up to 2000 funds on first use; a
 * number beyond that finds nothing.
 */
export const productOf = (no: unknown) => products(2000).find((product) => product.no === Number(no));

const day = 86_400_000;
const iso = (date: Date | number) => new Date(date).toISOString().slice(0, 10);

/** The latest day with a NAV: a business day, and not yesterday, whose values are still being worked out. */
function valueDay() {
  // Seven hours ahead, so that the UTC getters read the date of Bangkok.
  const date = new Date(Date.now() + 7 * 3_600_000 - 2 * day);
  // Sunday is 0 and Saturday 6, so both give 0 here and the date goes back to Friday. On a
  // Tuesday, two days before is Sunday, so Friday's NAV is the latest. Public holidays are not
  // looked at.
  while (date.getUTCDay() % 6 === 0) date.setTime(date.getTime() - day);
  return date;
}
/**
 * Begins at the first of the month, since a day such as the 31st would run over into the next.
 * Then the day is held within that month: three months before 31 May is the last day of February.
 */
function monthsBefore(date: Date, months: number) {
  const first = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() - months, 1));
  const last = new Date(Date.UTC(first.getUTCFullYear(), first.getUTCMonth() + 1, 0)).getUTCDate();
  first.setUTCDate(Math.min(date.getUTCDate(), last));
  return first;
}

/**
 * `months` counts points from the end. The last value falls on the value day, each one before it a
 * month earlier.
 */
export function navHistory({ history }: Product, months = history.length): NavPoint[] {
  const end = valueDay();
  return history
    .map((NAVperUnit, index) => ({ NAVperUnit, NAV_EffDate: iso(monthsBefore(end, history.length - 1 - index)) }))
    .slice(-months);
}

/**
 * From a ratio to percent with two decimals: 0.1234567 gives 12.35. Adding 0 turns a rounded -0
 * into 0.
 */
const percent = (value: number) => Math.round(value * 10_000) / 100 + 0;

/** The returns that follow from the history, yearly ones for periods above a year; null for what is older than the fund. */
function returnsOf({ history }: Product, date: Date) {
  const latest = history.at(-1) ?? 0;
  // `months` may have a fraction; the start then lies between two values, by even growth. With 40
  // values, 2.5 months back is place 36.5, halfway between 36 and 37. Above 12 months the root
  // makes it a yearly return. A fund with a single value has none.
  const since = (months: number) => {
    const from = history.length - 1 - months;
    const [before, after] = [history[Math.floor(from)], history[Math.ceil(from)]];
    if (from < 0 || !before || !after || months === 0) return null;
    const start = before * (after / before) ** (from % 1);
    return percent((latest / start) ** (months > 12 ? 12 / months : 1) - 1);
  };
  // The months gone by in this year: 15 March is 2 + 15/30 = 2.5. The 31st counts as a full month,
  // not more.
  const thisYear = date.getUTCMonth() + Math.min(date.getUTCDate() / 30, 1);
  return {
    ytd: since(thisYear),
    '03m': since(3),
    '06m': since(6),
    '12m': since(12),
    '03y': since(36),
    '05y': since(60),
    sin: since(history.length - 1),
  };
}

/** Of each kind: category, benchmark, kind of scheme, policy and yearly fee. */
const kinds: Record<Kind, { en: string[]; th: string[]; fee: number }> = {
  cash: {
    en: [
      'Money Market Fund',
      'Government Bond Short-Term Index',
      'Money market',
      'Deposits and government debt that falls due within a year.',
    ],
    th: ['กองทุนตลาดเงิน', 'ดัชนีพันธบัตรรัฐบาลระยะสั้น', 'กองทุนรวมตลาดเงิน', 'ลงทุนในเงินฝากและตราสารหนี้ภาครัฐที่มีอายุไม่เกิน 1 ปี'],
    fee: 0.25,
  },
  bond: {
    en: [
      'Fixed Income Fund',
      'Thai Bond Total Return Index',
      'Fixed income',
      'Thai government and corporate debt of good quality, for a steady return.',
    ],
    th: [
      'กองทุนตราสารหนี้',
      'ดัชนีผลตอบแทนรวมตราสารหนี้ไทย',
      'กองทุนรวมตราสารหนี้',
      'ลงทุนในตราสารหนี้ภาครัฐและเอกชนไทยที่มีคุณภาพดี เพื่อผลตอบแทนที่สม่ำเสมอ',
    ],
    fee: 0.55,
  },
  mixed: {
    en: [
      'Mixed Assets Fund',
      'Balanced 50/50 Index',
      'Mixed assets',
      'Shares and debt in changing parts, so that a bad year of one weighs less.',
    ],
    th: ['กองทุนผสม', 'ดัชนีผสม 50/50', 'กองทุนรวมผสม', 'ลงทุนในหุ้นและตราสารหนี้โดยปรับสัดส่วนตามสภาวะตลาด เพื่อลดความผันผวน'],
    fee: 1.25,
  },
  equity: {
    en: [
      'Equity Fund',
      'SET Total Return Index',
      'Equity',
      'Shares of companies listed in Thailand, chosen for what they earn in the long term.',
    ],
    th: [
      'กองทุนตราสารทุน',
      'ดัชนีผลตอบแทนรวมตลาดหลักทรัพย์',
      'กองทุนรวมตราสารทุน',
      'ลงทุนในหุ้นของบริษัทจดทะเบียนไทยที่มีศักยภาพเติบโตในระยะยาว',
    ],
    fee: 1.5,
  },
  global: {
    en: [
      'Regional & Global Fund',
      'World Net Return Index',
      'Feeder fund',
      'At least 80% of its assets in one fund abroad, which invests as its name says.',
    ],
    th: [
      'กองทุนต่างประเทศ',
      'ดัชนีผลตอบแทนสุทธิโลก',
      'กองทุนรวมหน่วยลงทุนต่างประเทศ',
      'ลงทุนในกองทุนหลักต่างประเทศเพียงกองทุนเดียว ไม่น้อยกว่าร้อยละ 80 ของมูลค่าทรัพย์สินสุทธิ',
    ],
    fee: 1.6,
  },
  alt: {
    en: [
      'Alternative Fund',
      'Real Assets Index',
      'Alternative assets',
      'Property, infrastructure or commodities, whose prices can change quickly.',
    ],
    th: [
      'กองทุนทรัพย์สินทางเลือก',
      'ดัชนีสินทรัพย์ทางเลือก',
      'กองทุนรวมทรัพย์สินทางเลือก',
      'ลงทุนในอสังหาริมทรัพย์ โครงสร้างพื้นฐาน หรือสินค้าโภคภัณฑ์ ซึ่งราคาอาจผันผวนสูง',
    ],
    fee: 1.35,
  },
  tax: {
    en: [
      'TAX Saving Fund (LTF-RMF-SSF)',
      'Long-Term Savings Index',
      'Tax saving',
      'For savings over many years: who keeps the units long enough pays less tax.',
    ],
    th: [
      'กองทุนลดหย่อนภาษี (LTF-RMF-SSF)',
      'ดัชนีการออมระยะยาว',
      'กองทุนรวมเพื่อการออมและลดหย่อนภาษี',
      'ส่งเสริมการออมระยะยาว ผู้ลงทุนที่ถือครองครบเงื่อนไขได้รับสิทธิลดหย่อนภาษี',
    ],
    fee: 1.2,
  },
};

/**
 * `recordOf` reads both languages by the same keys, so a new text is needed in each.
 */
const words = {
  en: {
    pays: 'Up to four times a year',
    keeps: 'None',
    open: 'The exchange rate is not hedged.',
    hedged: 'The exchange rate is hedged by at least 90%.',
    home: 'No investment abroad',
    trade: 'Every business day until 15:30',
    paid: (days: number) => `${days} business days after the order`,
    baht: (amount: number) => `${amount.toLocaleString('en-US')} THB`,
    million: 'million THB',
  },
  th: {
    pays: 'ไม่เกินปีละ 4 ครั้ง',
    keeps: 'ไม่จ่าย',
    open: 'ไม่ป้องกันความเสี่ยงจากอัตราแลกเปลี่ยน',
    hedged: 'ป้องกันความเสี่ยงจากอัตราแลกเปลี่ยนไม่น้อยกว่าร้อยละ 90',
    home: 'ไม่ลงทุนในต่างประเทศ',
    trade: 'ทุกวันทำการ ภายใน 15:30 น.',
    paid: (days: number) => `${days} วันทำการหลังวันทำรายการ`,
    baht: (amount: number) => `${amount.toLocaleString('en-US')} บาท`,
    million: 'ล้านบาท',
  },
};

/** A prospectus allows more than is charged. */
const fee = (name: string, actual: number) => {
  // A fee of 0 is left empty instead of "0.00%". An actual 1.5 gives "1.50%", and "2.25%" in the
  // prospectus.
  const rate = (value: number) => (value ? `${value.toFixed(2)}%` : '');
  return { [`${name}_fee_prospectus`]: rate(actual * 1.5), [`${name}_fee_actual`]: rate(actual) };
};

/**
 * The kind alone is not enough: tax and alternative funds abroad show it by their marks.
 */
export const isAbroad = ({ kind, marks }: Product) =>
  kind === 'global' || marks.includes('currency') || marks.includes('hedged');

/** What the fund services answer about a fund. */
export function recordOf(product: Product, language: 'th' | 'en', origin: string): Fund {
  const { no, code, en, th, kind, level, nav, marks, first, next, history } = product;
  const has = (mark: string) => marks.includes(mark);
  // Goes by position, in the order in which the lists in `kinds` are written.
  const [category = '', benchmark, scheme, policy] = kinds[kind][language];
  const date = valueDay();
  const isNew = has('offering') || has('soon');
  // Days from now to the start of the offering, which lasts 14: "offering" runs from 6 days ago to
  // 8 ahead and is open, "launched" ended 16 days ago, "soon" begins in 20. A new fund starts 16
  // days after its offering begins.
  const begins = has('soon') ? 20 : has('launched') ? -30 : -6;
  const hasOffering = isNew || has('launched');
  // In millions, from 180 up to 46,180. The cube makes small funds common: a draw of 0.5 gives
  // 5,930.
  const size = Math.round((180 + chance(no + 7)() ** 3 * 46_000) * 100) / 100;
  const text = words[language];
  const returns = Object.entries(returnsOf(product, date));
  // Two draws for each return that isn't null, in the order of `returnsOf`; a period put in
  // between changes the benchmarks after it. A return of 10 with two draws of 0.5 gives 10 × 0.95
  // - 0.15 = 9.35.
  const ahead = chance(no + 3);
  const document = (name: string) => (has('nodocuments') ? '' : `${origin}/fund-files/${language}/${name}.pdf`);
  // Money market and bond funds cost nothing to buy, which leaves their brokerage empty as well.
  const buying = kind === 'cash' || kind === 'bond' ? 0 : 1;
  return {
    fund_no: no,
    FundNo: no,
    Fund_No: no,
    fund_code: [code],
    FundCode: code,
    Fund_Code: code,
    fund_name: language === 'en' ? en : th,
    FundNameEng: en,
    FundNameThai: th,
    fund_category: category,
    fund_type: scheme,
    risk_level: level,
    recommend: has('recommended') ? 1 : 0,
    active: !has('inactive'),
    can_buy: !has('closed') && !has('inactive') && !has('soon'),
    can_switch: !isNew,
    can_redeem: !isNew && !has('noredeem'),
    ipo_status: has('offering') ? 1 : null,
    ipo_started_date: hasOffering ? `${iso(Date.now() + begins * day)}T08:30:00` : null,
    ipo_ended_date: hasOffering ? `${iso(Date.now() + (begins + 14) * day)}T15:30:00` : null,
    inception_date: iso(isNew ? Date.now() + (begins + 16) * day : monthsBefore(date, history.length - 1)),
    NAVperUnit: nav,
    navperunit: nav,
    ...(!isNew && { NAV_EffDate: iso(date), asof: iso(date) }),
    totalnav_mb: size,
    fund_size: `${size.toLocaleString('en-US')} ${text.million}`,
    ...Object.fromEntries(returns.map(([period, value]) => [`return${period}`, value])),
    ...Object.fromEntries(
      returns.map(([period, value]) => [
        `benchmark${period}`,
        value === null ? null : percent((value * (0.85 + ahead() * 0.2) - ahead() * 0.3) / 100),
      ]),
    ),
    benchmark,
    investment_policy: policy,
    dividend_policy: has('dividend') ? text.pays : text.keeps,
    hedging_policy: !isAbroad(product) ? text.home : has('hedged') ? text.hedged : text.open,
    subscription_period_after_ipo: text.trade,
    redemption_period: text.trade,
    settlement: text.paid(kind === 'cash' ? 1 : isAbroad(product) ? 5 : 3),
    First_lowbuy_val: first,
    Next_lowbuy_val: next,
    ...(first && { minimum_subscription: text.baht(first) }),
    ...(next && { next_subscription: text.baht(next) }),
    ...fee('front_end_fee_and_switching_in', buying),
    ...fee('back_end_fee_and_switching_out', 0),
    ...fee('brokerage', buying && 0.1),
    ...fee('management', kinds[kind].fee),
    ...fee('trustee', 0.03),
    ...fee('registration', 0.1),
    fund_photo_url: has('nophoto') ? '' : `${origin}/fund-files/${kind}.jpg`,
    fund_fact_sheet_url: document('fact-sheet'),
    prospectus_url: document('prospectus'),
    product_highlight_sheet_url: document('highlights'),
  };
}
