import type { Answer, Holding, OrderCheck, RiskCheck, Transaction } from '../src/services/types.ts';
import { mapFundLevelToRiskLevel, scoreToLevel } from '../src/shared/riskLevelMapping.ts';
import { type Book, daysAgo, type Purchase, placed, type State, states, today } from './book.ts';
import { navHistory, type Product, productOf, products } from './catalogue.ts';
import { records } from './funds.ts';
import type { Person } from './person.ts';
import { type Call, open, own, Refusal } from './service.ts';

const order = '/order/api/v1';
const day = 86_400_000;

const books = new WeakMap<Person, Book>();
export function bookOf(person: Person) {
  const known = books.get(person);
  if (known) return known;
  const book: Book = {
    holdings: [],
    orders: [],
    purchases: [],
    plans: [],
    accounts: [],
    ...person.book?.(person),
  };
  for (const order of book.orders) if (order.transCode === 'SUB' && order.statusCode === 0) enter(book, [order]);
  books.set(person, book);
  return book;
}

let lastPurchase = 70_114_200;
function enter(book: Book, lines: Transaction[]) {
  const purchase: Purchase = {
    orderId: String(++lastPurchase),
    placedAt: (lines[0]?.transDatetime ?? daysAgo(0)).replace('T', ' '),
    lines,
    channel: '',
    attempts: [],
    paid: false,
    booked: false,
  };
  book.purchases.unshift(purchase);
  return purchase;
}

/** Puts an order for several funds into the book, the latest first. */
export function enterOrder(person: Person, lines: { fundNo: number; amount: number; effectiveDate: string }[]) {
  const book = bookOf(person);
  const orders = lines.map(
    ({ fundNo, amount, effectiveDate }): Transaction => ({
      ...placed('SUB', '', 0, 0, amount),
      fundNo,
      fundCode: productOf(fundNo)?.code ?? '',
      effectiveDate,
    }),
  );
  book.orders.unshift(...orders);
  return enter(book, orders);
}

const pending = 0;
const allotted = 2;
const isOpen = ({ statusCode }: Transaction) => [pending, 1].includes(Number(statusCode));

/** Units that were bought, or have come out of another fund. */
function receive({ holdings }: Book, { fundNo, unit, amount }: Transaction) {
  const held = holdings.find((each) => each.fundNo === fundNo);
  if (held) {
    Object.assign(held, {
      unit: units(held.unit + (unit ?? 0)),
      costInvest: satang(held.costInvest + (amount ?? 0)),
    });
  } else {
    const costInvest = amount ?? 0;
    holdings.push({ fundNo: Number(fundNo), unit: unit ?? 0, costInvest, firstSubscription: today() });
  }
}
/** What of a purchase can still be paid: a line that was cancelled costs nothing. */
export const unpaid = ({ paid, lines }: Purchase) =>
  paid ? [] : lines.filter(({ statusCode }) => statusCode === pending);

/** The payment that waits for the customer in a bank's app. */
export const waitingOf = ({ attempts }: Purchase) =>
  attempts.find(({ state, until }) => state === 'waiting' && until > Date.now());

/** The funds are paid: the customer holds them, at the latest NAV. */
export function bookPayment(person: Person, purchase: Purchase) {
  if (purchase.booked) return;
  purchase.booked = true;
  for (const line of purchase.lines.filter(({ statusCode }) => statusCode === pending)) {
    const nav = productOf(line.fundNo)?.nav ?? 10;
    const unit = units((line.amount ?? 0) / nav);
    Object.assign(line, { statusCode: allotted, statusDesc: states[allotted][0], nav, unit });
    receive(bookOf(person), line);
  }
}

export const satang = (amount: number) => Math.round(amount * 100) / 100;

/** What the customer holds, at the latest NAV. */
export function positions(person: Person): Holding[] {
  return bookOf(person).holdings.flatMap(({ fundNo, unit, costInvest, firstSubscription, hasNoNav }) => {
    const product = productOf(fundNo);
    if (!product) return [];
    const amount = satang(unit * product.nav);
    const profitLoss = satang(amount - costInvest);
    return {
      unitholderId: person.unitholderId,
      fundNo,
      fundCode: product.code,
      navDate: navHistory(product, 1)[0]?.NAV_EffDate ?? '',
      ...(!hasNoNav && { navPrice: product.nav }),
      costInvest,
      averageCost: unit ? Math.round((costInvest / unit) * 10_000) / 10_000 : 0,
      amount,
      unit,
      profitLoss,
      profitPercent: costInvest ? satang((profitLoss / costInvest) * 100) : 0,
      firstSubscription,
    };
  });
}

// Checks

const texts = {
  unknown: ['This fund does not exist.', 'ไม่พบกองทุนนี้'],
  closed: ['This fund takes no orders at the moment.', 'กองทุนนี้ยังไม่เปิดรับรายการในขณะนี้'],
  amount: ['This is not an amount of money.', 'จำนวนเงินไม่ถูกต้อง'],
  date: ['The date of this order has passed. Please place it again.', 'วันที่ทำรายการไม่ถูกต้อง กรุณาทำรายการใหม่อีกครั้ง'],
  least: ['The amount is below the minimum of this fund.', 'จำนวนเงินต่ำกว่ามูลค่าขั้นต่ำของกองทุน'],
  most: ['This fund takes at most 100,000 baht in one order.', 'กองทุนนี้รับรายการละไม่เกิน 100,000 บาท'],
  above: [
    'Purchase order above the specified amount is not allowed. (500,000,000.00) ',
    'ไม่สามารถซื้อจำนวนเงินมากกว่าที่กำหนดไว้ได้ (500,000,000.00) ',
  ],
  foreigner: ['Passport holders can invest up to 200,000 baht.', 'ลูกค้าชาวต่างชาติลงทุนได้ไม่เกิน 200,000 บาท'],
  tooMuch: ['You do not hold that much of this fund.', 'จำนวนที่ทำรายการมากกว่าที่ท่านถืออยู่'],
  leaving: [
    'Some of these units are in an order that is still pending. Specify fewer, or cancel that order first.',
    'หน่วยลงทุนบางส่วนอยู่ในรายการที่รอดำเนินการ กรุณาระบุจำนวนน้อยลง หรือยกเลิกรายการนั้นก่อน',
  ],
  target: ['This fund cannot be switched into that one.', 'ไม่สามารถสับเปลี่ยนไปยังกองทุนนี้ได้'],
  refused: ['The order cannot be placed', 'ไม่สามารถทำรายการได้'],
  waits: ['The order waits for your approval in the app of your bank.', 'รายการนี้รอการอนุมัติของท่านในแอปของธนาคาร'],
  level: [
    'The risk level of this fund is higher than yours. Please confirm that you accept it.',
    'กองทุนนี้มีความเสี่ยงสูงกว่าระดับความเสี่ยงของท่าน กรุณายืนยันว่าท่านยอมรับความเสี่ยงนี้',
  ],
  currency: [
    'This fund invests abroad without a full hedge. You may gain or lose money when exchange rates change.',
    'กองทุนนี้ลงทุนในต่างประเทศและไม่ได้ป้องกันความเสี่ยงจากอัตราแลกเปลี่ยนทั้งหมด ท่านอาจขาดทุนหรือได้รับกำไรจากอัตราแลกเปลี่ยน',
  ],
} as const;
type Text = keyof typeof texts;
const say = ({ language }: Call, text: Text) => texts[text][language === 'en' ? 0 : 1];

const refuse = (call: Call, errorCode: string, text: Text, detail = errorCode) => {
  const errorDetails = [{ errorCode: detail, errorDesc: say(call, text) }];
  return new Refusal(400, { errorCode, message: say(call, 'refused'), errorDetails } satisfies Answer);
};

const takes = ({ marks }: Product, transCode: string) =>
  !['soon', 'inactive', 'nodate', transCode === 'SUB' ? 'closed' : 'noredeem'].some((mark) => marks.includes(mark));

/** Business days that each kind of order takes longer than a purchase. */
const later: Readonly<Record<string, number>> = { RED: 1, SWO: 2 };

/** Orders after 15:30 count for the next business day; those of an offering for its last day. */
export function effectiveDate({ marks }: Product, transCode = 'SUB') {
  const date = new Date(Date.now() + 7 * 3_600_000);
  if (marks.includes('offering')) date.setTime(date.getTime() + 8 * day);
  else if (date.getUTCHours() * 60 + date.getUTCMinutes() > 930) date.setTime(date.getTime() + day);
  for (let left = later[transCode] ?? 0; left > 0 || date.getUTCDay() % 6 === 0; ) {
    if (date.getUTCDay() % 6 !== 0) left--;
    date.setTime(date.getTime() + day);
  }
  return date.toISOString().slice(0, 10);
}

/** Who pays after the day of an order gets the next one of its fund. */
export function renewDays(purchase: Purchase) {
  for (const line of unpaid(purchase)) {
    const product = productOf(line.fundNo);
    if (product && line.effectiveDate && line.effectiveDate < today()) line.effectiveDate = effectiveDate(product);
  }
}

/** The fund's own date, or a day before it that was right when the customer was told of it. */
export function dateOf(call: Call, fundNo: unknown, asked: unknown, transCode?: string) {
  const date = String(asked);
  const isDate = /^\d{4}-\d\d-\d\d$/.test(date);
  if (!isDate || date < today() || date > effectiveDate(fundOf(call, fundNo), transCode)) {
    throw refuse(call, 'EOD', 'date');
  }
  return date;
}

/** Baht and satang. Whatever else a number can be is no amount of money. */
const isMoney = (amount: unknown) =>
  Number(amount) > 0 && Number(amount) < 1e10 && satang(Number(amount)) === Number(amount);

function fundOf(call: Call, no: unknown) {
  const product = productOf(no);
  if (!product) throw refuse(call, 'EFN', 'unknown');
  return product;
}

const verdict = (call: Call, errors: Text[]): { data: OrderCheck } => ({
  data: {
    valid: !errors.length,
    resultDesc: errors.length ? say(call, 'refused') : '',
    errorDetails: errors.map((text) => ({ errorCode: text.toUpperCase(), errorDesc: say(call, text) })),
  },
});

export const verdictOf = (call: Call, person: Person | undefined, line: { fundNo: unknown; amount: unknown }) =>
  buying({ ...call, body: line }, person).data;

function buying(call: Call, person?: Person) {
  const { fundNo, amount } = call.body;
  const product = fundOf(call, fundNo);
  const holds = person && bookOf(person).holdings.some((holding) => holding.fundNo === product.no);
  const errors: Text[] = [];
  // Such a fund is refused only when its date is asked for.
  if (!takes(product, 'SUB') && !product.marks.includes('nodate')) errors.push('closed');
  if (!isMoney(amount)) errors.push('amount');
  else if (Number(amount) < ((holds ? product.next : product.first) ?? 0)) errors.push('least');
  else if (Number(amount) > 500_000_000) errors.push('above');
  if (product.marks.includes('limited') && amount > 100_000) errors.push('most');
  if (person?.idType === 'passport' && amount > 200_000) errors.push('foreigner');
  return verdict(call, errors);
}

const units = (count: number) => Math.round(count * 10_000) / 10_000;

/** What of a fund is on its way out already. */
const leaving = (person: Person, { no, nav }: Product) =>
  bookOf(person)
    .orders.filter((each) => each.fundNo === no && ['RED', 'SWO'].includes(each.transCode) && isOpen(each))
    .reduce((sum, { unit, amount }) => sum + (unit ?? (amount ?? 0) / nav), 0);

/** The funds that units of another one can be moved into. Those for tax saving stay among themselves. */
export const targetsOf = (source: Product, count: number) =>
  source.marks.includes('fixed')
    ? []
    : products(count).filter(
        ({ no, kind, marks }) =>
          no !== source.no &&
          (kind === 'tax') === (source.kind === 'tax') &&
          !marks.some((mark) => ['fixed', 'soon', 'offering', 'closed', 'nodate'].includes(mark)),
      );

function selling(call: Call, transCode = 'RED') {
  const { fundNo, toFundNo, amount, unit } = call.body;
  const product = fundOf(call, fundNo);
  const holding = bookOf(call.person).holdings.find((each) => each.fundNo === product.no);
  const errors: Text[] = [];
  if (!takes(product, 'RED')) errors.push('closed');
  if (transCode === 'SWO') {
    const target = targetsOf(product, call.world.fundCount).find(({ no }) => no === Number(toFundNo));
    if (!target || !takes(target, 'SUB')) errors.push('target');
  }
  const asked = Number(unit) || (isMoney(amount) ? Number(amount) / product.nav : 0);
  const held = holding?.unit ?? 0;
  if (!(asked > 0)) errors.push('amount');
  else if (units(asked) > units(held)) errors.push('tooMuch');
  else if (units(asked) > units(held - leaving(call.person, product))) errors.push('leaving');
  return verdict(call, errors);
}

function risk(call: Call, riskLevel: number): { data: RiskCheck } {
  const { fundNo, toFundNo } = call.body;
  const product = fundOf(call, toFundNo || fundNo);
  const tooRisky = (mapFundLevelToRiskLevel(product.level) ?? 5) > riskLevel;
  const abroad = product.marks.includes('currency');
  return {
    data: {
      acceptRiskLevelStatus: tooRisky ? 'Y' : 'N',
      acceptRiskLevelDesc: tooRisky ? say(call, 'level') : '',
      acceptRiskFxStatus: abroad ? 'Y' : 'N',
      acceptRiskFxDesc: abroad ? say(call, 'currency') : '',
    },
  };
}

export const riskOf = (call: Call, fundNo: unknown) =>
  risk({ ...call, body: { fundNo } }, Number(call.person.riskLevel)).data;

const cancel = (name: string, ...transCodes: string[]) =>
  own(`POST ${order}/me/${name}`, (call) => {
    const found = bookOf(call.person).orders.find((each) => String(each.transNo) === String(call.body.transNo));
    const purchase = bookOf(call.person).purchases.find(({ lines }) => found && lines.includes(found));
    if (
      purchase?.paid ||
      !found ||
      !transCodes.includes(found.transCode) ||
      ![0, 1, 6].includes(Number(found.statusCode))
    ) {
      throw refuse(call, 'ECO', 'refused');
    }
    if (purchase && waitingOf(purchase)) throw refuse(call, 'ECO', 'waits');
    // A switch stands twice, under one number.
    for (const each of bookOf(call.person).orders) if (each.transNo === found.transNo) each.statusCode = 4;
    // The pages of banks that are still open name the amount of before.
    for (const attempt of purchase?.attempts ?? []) if (attempt.state === 'open') attempt.state = 'refused';
    return { data: { resultDesc: 'Success' } };
  });

/** Units leave a holding, and enter another one, once the order is carried out. */
const sell = (name: string, transCode: string) =>
  own(`POST ${order}/me/${name}`, (call) => {
    const { valid, errorDetails } = selling(call, transCode).data;
    const message = say(call, 'refused');
    if (!valid) throw new Refusal(400, { errorCode: 'ESO', message, errorDetails } satisfies Answer);
    const { fundNo, toFundNo, unit, amount } = call.body;
    const inUnits = Number(unit) > 0;
    const placing: Transaction = {
      ...placed(transCode, '', 0, 0, 0),
      effectiveDate: dateOf(call, fundNo, call.body.effectiveDate, transCode),
      amount: inUnits ? null : satang(Number(amount)),
      unit: inUnits ? units(Number(unit)) : null,
    };
    const ofFund = (product: Product) => ({ fundNo: product.no, fundCode: product.code });
    // How many units of the other fund come in is known once it has been carried out.
    const into = toFundNo ? [{ ...placing, unit: null, ...ofFund(fundOf(call, toFundNo)), transCode: 'SWI' }] : [];
    bookOf(call.person).orders.unshift({ ...placing, ...ofFund(fundOf(call, fundNo)) }, ...into);
    return { data: { transactionNo: placing.transNo } };
  });

/** What was sold leaves the holding, and what was switched enters the other fund. */
export function carryOut(person: Person) {
  const book = bookOf(person);
  const due = book.orders.filter((each) => ['RED', 'SWO', 'SWI'].includes(each.transCode) && isOpen(each));
  for (const each of due) {
    const nav = productOf(each.fundNo)?.nav ?? 10;
    // Of a switch in units, the other fund learns the worth.
    const source = due.find((it) => it !== each && it.transCode === 'SWO' && it.transNo === each.transNo);
    const amount = satang((source?.amount ?? 0) || (each.amount ?? (each.unit ?? 0) * nav));
    const unit = (each.transCode !== 'SWI' && each.unit) || units(amount / nav);
    Object.assign(each, { statusCode: allotted, statusDesc: states[allotted][0], nav, unit, amount });
    if (each.transCode === 'SWI') receive(book, each);
    else {
      const held = book.holdings.find(({ fundNo }) => fundNo === each.fundNo);
      if (!held) continue;
      const left = Math.max(0, units(held.unit - unit));
      held.costInvest = satang(held.unit ? (held.costInvest * left) / held.unit : 0);
      held.unit = left;
    }
  }
}

/** Buys at once what is paid by a standing order. */
export function buyNow(person: Person, line: { fundNo: number; amount: number; effectiveDate: string }) {
  const purchase = enterOrder(person, [line]);
  Object.assign(purchase, { channel: '2', paid: true });
  bookPayment(person, purchase);
}

export const orderRoutes = [
  own(`GET ${order}/me/portfolio`, ({ person, query }) => {
    const fundNo = query.get('fundNo');
    if (!person.unitholderId) return { errorCode: 'ENL5', message: 'The customer is not approved.' };
    return { data: positions(person).filter((holding) => !fundNo || String(holding.fundNo) === fundNo) };
  }),
  own(`GET ${order}/me/orders`, ({ person, query, language }) => {
    const fundNo = query.get('fundNo') ?? '0';
    const orders = bookOf(person).orders.filter((each) => fundNo === '0' || String(each.fundNo) === fundNo);
    const named = (code: State) => states[code][language === 'en' ? 0 : 1];
    return { data: orders.map((each) => ({ ...each, statusDesc: named(each.statusCode as State) })) };
  }),
  cancel('cancelOrderSubscription', 'SUB'),
  cancel('cancelOrderRedemption', 'RED'),
  cancel('cancelOrderSwitching', 'SWO', 'SWI'),
  sell('redemption', 'RED'),
  sell('switching', 'SWO'),

  open(`GET ${order}/orderEffectiveDate`, (call) => {
    const product = fundOf(call, call.query.get('fundNo'));
    const transCode = call.query.get('transCode') ?? 'SUB';
    if (!takes(product, transCode)) throw refuse(call, 'EPV', 'closed', 'Error');
    return { data: { effectiveDate: effectiveDate(product, transCode) } };
  }),
  own(`PUT ${order}/me/validatePreOrderSubscription`, (call) => buying(call, call.person)),
  open(`PUT ${order}/validatePreOrderSubscription`, (call) => buying(call)),
  own(`PUT ${order}/me/validateOrderTopup`, (call) => buying(call, call.person)),
  own(`PUT ${order}/me/validateOrderRedemption`, (call) => selling(call)),
  own(`PUT ${order}/me/validateOrderSwitching`, (call) => selling(call, 'SWO')),
  own(`PUT ${order}/me/validateRiskLevel`, (call) => risk(call, Number(call.person.riskLevel))),
  open(`PUT ${order}/validateRiskLevel`, (call) =>
    risk(call, call.body.riskScore == null ? 0 : scoreToLevel(call.body.riskScore)),
  ),

  /** Also funds that take no money any more: the app leaves them out. */
  open('GET /funds/api/v1/getSwitchFundsList/:no', (call) => {
    const product = productOf(call.part.no);
    return { data: product ? records(call, targetsOf(product, call.world.fundCount)) : [] };
  }),
];
