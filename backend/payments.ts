import type { Answer, OrderRow, PaymentOrder, PendingOrder, PlacedOrder, RefusalTexts } from '../src/services/types.ts';
import type { Attempt, Purchase } from './book.ts';
import { type Product, productOf } from './catalogue.ts';
import { records } from './funds.ts';
import { membershipOf, worthOf } from './memberships.ts';
import {
  bookOf,
  bookPayment,
  carryOut,
  dateOf,
  enterOrder,
  positions,
  renewDays,
  satang,
  unpaid,
  verdictOf,
  waitingOf,
} from './orders.ts';
import { runFundOrders } from './pensionOrders.ts';
import type { Person } from './person.ts';
import { ofSession } from './providentFund.ts';
import { buyInstalments } from './savings.ts';
import { type Call, listOf, own, Refusal } from './service.ts';
import { wallTime } from './wallTime.ts';
import type { World } from './world.ts';

const orders = '/order/api/v1';

const total = (purchase: Purchase) => satang(unpaid(purchase).reduce((sum, { amount }) => sum + (amount ?? 0), 0));

/** The order with this number, if it is the customer's. */
export function find({ world, person }: Call, orderId: unknown) {
  const purchase = bookOf(person).purchases.find((each) => each.orderId === String(orderId));
  if (purchase) return purchase;
  const isAnothers = world.people.some(
    (other) => other !== person && bookOf(other).purchases.some((each) => each.orderId === String(orderId)),
  );
  if (isAnothers) throw new Refusal(403);
  return undefined;
}

/** Banks know an order by another number than the customer does. */
const mark = 'VN';
/** The order that a bank is asked to be paid for. */
export const findForBank = (call: Call, number: unknown) =>
  String(number).startsWith(mark) ? find(call, String(number).slice(mark.length)) : undefined;

function isOwn({ person }: Call, unitholderId: unknown) {
  if (unitholderId && unitholderId !== person.unitholderId) throw new Refusal(403);
}

/** The money for an order comes once, whichever way. */
export function pay(purchase: Purchase) {
  if (!unpaid(purchase).length) return false;
  renewDays(purchase);
  purchase.paid = true;
  return true;
}

const reasons = {
  unknown: ['ไม่พบรายการนี้', 'This order was not found.'],
  paid: ['รายการนี้ชำระเงินแล้ว', 'This order has been paid already.'],
  account: ['บัญชีนี้ยังไม่ได้รับอนุมัติให้หักบัญชีอัตโนมัติ', 'This account is not approved for automatic transfer.'],
  bill: [
    'จำนวนเงินของรายการนี้เปลี่ยนไปแล้ว กรุณาใช้ QR Code ใหม่',
    'The amount of this order has changed. Please use a new QR Code.',
  ],
  money: ['ยังไม่พบการชำระเงินของรายการนี้', 'No payment was received for this order.'],
} as const;
type Reason = keyof typeof reasons;
/** This service refuses in the body of a good answer. */
const failure = (reason: Reason): { Code: 'failure'; message: RefusalTexts } => {
  const [ErrorDesc_TH, ErrorDesc_EN] = reasons[reason];
  return { Code: 'failure', message: { ErrorDesc_TH, ErrorDesc_EN } };
};

const apps = { vud: 'VUD', kb: 'K PLUS' };
function waits({ bank, until }: Attempt): ReturnType<typeof failure> {
  const time = wallTime(until).slice(11, 16);
  const ErrorDesc_TH = `รายการนี้รอการอนุมัติในแอป ${apps[bank]} ถึงเวลา ${time} น.`;
  const ErrorDesc_EN = `This order waits for your approval in the ${apps[bank]} app until ${time}.`;
  return { Code: 'failure', message: { ErrorDesc_TH, ErrorDesc_EN } };
}

const channels = {
  '': ['', ''],
  1: ['QR Code', 'QR Code'],
  2: ['หักบัญชีอัตโนมัติ ATS', 'Direct debit ATS'],
  3: ['หักบัญชีอัตโนมัติ วีอุด', 'Direct debit VUD'],
  4: ['หักบัญชีอัตโนมัติ กสิกรไทย', 'Direct debit Kbank'],
} as const;

const pendingOrder = ({ unitholderId }: Person, purchase: Purchase): PendingOrder => {
  const [PaymentChannel_TH, PaymentChannel_EN] = channels[purchase.channel];
  return {
    OrderId: purchase.orderId,
    UnitholderId: unitholderId,
    OrderDate: purchase.placedAt,
    OrderAmount: total(purchase),
    PaymentChannel_TH,
    PaymentChannel_EN,
    OrderDetail: unpaid(purchase).map((line) => ({
      TransNo: String(line.transNo),
      TransDate: line.transDatetime,
      EffectiveDate: line.effectiveDate ?? '',
      FundNo: line.fundNo,
      FundCode: line.fundCode,
      TransAmount: line.amount ?? 0,
    })),
  };
};

const states: Record<string, [code: string, th: string, en: string]> = {
  0: ['0', 'รอดำเนินการ', 'Pending'],
  1: ['1', 'กำลังดำเนินการ', 'Processing'],
  2: ['3', 'จัดสรรแล้ว', 'Allotted'],
  4: ['4', 'ยกเลิก', 'Cancelled'],
};

const rowsOf = ({ unitholderId }: Person, purchase: Purchase) =>
  purchase.lines.map((line): OrderRow => {
    const product = productOf(line.fundNo);
    const [Status = '0', StatusDesc_TH = '', StatusDesc_EN = ''] = states[String(line.statusCode)] ?? [];
    const bank = purchase.account?.BankShortName ?? { 1: 'QR', 2: '', 3: 'VUD', 4: 'KBANK', '': '-' }[purchase.channel];
    return {
      OrderId: purchase.orderId,
      UnitholderId: unitholderId,
      TransNo: String(line.transNo),
      TransDate: line.transDatetime,
      EffectiveDate: line.effectiveDate ?? '',
      FundNo: line.fundNo,
      Fund_Code: line.fundCode,
      Fund_Name_TH: product?.th ?? '',
      Fund_Name_EN: product?.en ?? '',
      Amount: line.amount ?? 0,
      Status,
      StatusDesc_TH,
      StatusDesc_EN,
      BankName_TH: bank,
      BankName_EN: bank,
    };
  });

const foreignerLimit = 200_000;

/** All of the funds are ordered, or none. */
function place(call: Call): { data: PlacedOrder } {
  const { person, body } = call;
  const lines = listOf(body.cart).map(({ fundNo, amount, effectiveDate }) => ({
    fundNo: Number(fundNo),
    amount: Number(amount),
    effectiveDate: dateOf(call, fundNo, effectiveDate),
  }));
  const refuse = (errorCode: string, message: string) => new Refusal(400, { errorCode, message } satisfies Answer);
  if (!person.unitholderId) throw refuse('ENL5', 'The customer is not approved.');
  if (!lines.length || new Set(lines.map(({ fundNo }) => fundNo)).size < lines.length) {
    throw refuse('EOL', 'An order names each of its funds once.');
  }
  const sum = satang(lines.reduce((all, { amount }) => all + amount, 0));
  const checks = lines.map((line) => ({ line, verdict: verdictOf(call, person, line) }));
  const refused = checks.filter(({ verdict }) => !verdict.valid);
  if (!refused.length && person.idType === 'passport' && sum > foreignerLimit) {
    throw refuse(
      'EFL',
      call.language === 'en'
        ? 'Passport holders can invest up to 200,000 baht.'
        : 'ลูกค้าชาวต่างชาติลงทุนได้ไม่เกิน 200,000 บาท',
    );
  }
  if (refused.length) {
    const errors = refused.map(({ line, verdict }) => ({
      resultDesc: verdict.resultDesc ?? '',
      resultValue: 'ERR',
      resultValue1: line.fundNo,
      errorDetails: verdict.errorDetails ?? [],
    }));
    return { data: { orderNo: '', successes: [], errors } };
  }
  const purchase = enterOrder(person, lines);
  const successes = purchase.lines.map(({ fundNo, transNo }) => ({ fundNo, transactionNo: transNo }));
  return { data: { orderNo: purchase.orderId, successes, errors: [] } };
}

function changePayment(call: Call) {
  const { UnitholderId, OrderId, Channel, BankAccountNo, Amount }: Partial<PaymentOrder> = call.body.order ?? {};
  isOwn(call, UnitholderId);
  const purchase = find(call, OrderId);
  if (!purchase || !['1', '2', '3', '4'].includes(String(Channel))) return failure('unknown');
  if (!unpaid(purchase).length || Number(Amount) !== total(purchase))
    return failure(purchase.paid ? 'paid' : 'unknown');
  const attempt = waitingOf(purchase);
  if (attempt) return waits(attempt);
  const account = bookOf(call.person).accounts.find((each) => each.BankAccountNo === BankAccountNo);
  if (Channel === '2' && account?.ApproveCode !== 'A') return failure('account');
  purchase.channel = Channel as Purchase['channel'];
  purchase.account = Channel === '2' ? account : undefined;
  renewDays(purchase);
  return {
    UpdateSubscriptionOrder_ChangePayment_V2Result: {
      ResultSatus: 'SUC',
      OrderDetails: purchase.lines.map(() => ({ ResultDesc_EN: 'Update transaction completed' })),
    },
  };
}

const confirmed = (purchase: Purchase) => ({
  data: { orderNo: purchase.orderId },
  UpdateSubscriptionOrder_ConfirmPayment_V2Result: {
    ResultSatus: 'SUC',
    OrderDetails: purchase.lines.map(({ transNo, fundNo }) => ({ FundNo: fundNo, ResultTrans_No: String(transNo) })),
  },
});

/** Pays the open order that has these lines from an account of the customer. It makes none. */
function debitAtOnce({ person, body }: Call) {
  const { atsPayment } = body;
  const cart = listOf(body.cart);
  const account = bookOf(person).accounts.find(({ BankAccountNo }) => BankAccountNo === atsPayment.bankAccountNo);
  if (account?.ApproveCode !== 'A') return failure('account');
  const purchase = bookOf(person).purchases.find((each) => {
    const lines = unpaid(each);
    const has = ({ fundNo, amount }: (typeof cart)[number]) =>
      lines.some((line) => String(line.fundNo) === String(fundNo) && line.amount === Number(amount));
    return lines.length > 0 && lines.length === cart.length && cart.every(has);
  });
  if (!purchase || waitingOf(purchase) || !pay(purchase)) return failure('unknown');
  Object.assign(purchase, { channel: '2', account });
  bookPayment(person, purchase);
  return confirmed(purchase);
}

/** A confirmation says that a bank has been paid. Only the bank's own word counts. */
function confirmPayment(call: Call) {
  if (call.body.atsPayment) return debitAtOnce(call);
  const { UnitholderId, OrderId }: Partial<PaymentOrder> = call.body.order ?? {};
  isOwn(call, UnitholderId);
  const purchase = find(call, OrderId);
  if (!purchase) return failure('unknown');
  if (!purchase.paid) return failure('money');
  bookPayment(call.person, purchase);
  return confirmed(purchase);
}

// What happens around the phone

/** Whose order this is. */
export function ownerOf(world: World, fits: (purchase: Purchase) => boolean) {
  for (const person of world.people) {
    const purchase = bookOf(person).purchases.find(fits);
    if (purchase) return { person, purchase };
  }
  throw new Refusal(404);
}

/** Any bank's app can pay a bill that was once shown, also after another channel was chosen. One of another amount is void. */
export function payBill(world: World, orderId: string) {
  const { person, purchase } = ownerOf(world, (each) => each.orderId === orderId);
  const { billed = total(purchase) } = purchase;
  if (!purchase.paid && billed !== total(purchase)) throw new Refusal(409, { message: reasons.bill[1] });
  if (!pay(purchase)) throw new Refusal(409, { message: reasons.paid[1] });
  bookPayment(person, purchase);
  const data = { type: 'qr_code', order_id: orderId, unitholder_id: person.unitholderId };
  world.tell({ type: 'push', how: 'foreground', data });
}

/**
 * The banks debit what is due, savings plans buy, what was sold or switched is carried out, and the provident fund does what
 * its members have ordered.
 */
export function runDirectDebits(world: World) {
  for (const person of world.people) {
    buyInstalments(person);
    carryOut(person);
    const membership = membershipOf(person);
    if (membership) runFundOrders(membership);
  }
  const due = world.people.flatMap((person) =>
    bookOf(person)
      .purchases.filter((purchase) => purchase.channel === '2' && pay(purchase))
      .map((purchase) => ({ person, purchase })),
  );
  for (const { person, purchase } of due) bookPayment(person, purchase);
  return { debited: due.length };
}

/** What can be paid outside the app. */
export const openBills = (world: World) =>
  world.people.flatMap((person) =>
    bookOf(person)
      .purchases.filter((purchase) => unpaid(purchase).length > 0 && purchase.channel !== '')
      .map((purchase) => ({
        orderId: purchase.orderId,
        firstName: person.firstName,
        amount: (purchase.channel === '1' && purchase.billed) || total(purchase),
        channel: purchase.channel,
        waiting: waitingOf(purchase)?.ref,
      })),
  );

// What the customer holds altogether

const shades = ['#002855', '#BDE4FC', '#00C4D9', '#0091DA', '#007FA3', '#315470', '#0061A0', '#367EA3'];
const percent = (part: number, whole: number) => (whole ? satang((part / whole) * 100) : 0);

function figures(person: Person) {
  const held = positions(person);
  const totalAmount = satang(held.reduce((sum, { amount }) => sum + amount, 0));
  const totalInvestAmount = satang(held.reduce((sum, { costInvest }) => sum + costInvest, 0));
  const profitLoss = satang(totalAmount - totalInvestAmount);
  return {
    held,
    totalAmount,
    totalInvestAmount,
    profitLoss,
    profitLossPercent: percent(profitLoss, totalInvestAmount),
  };
}

export const paymentRoutes = [
  own(`POST ${orders}/me/subscriptionMultiple`, place),
  own(`PUT ${orders}/me/validatePreOrderSubscription_V2`, (call) => {
    const { valid, errorDetails } = verdictOf(call, call.person, call.body);
    const isInvalid = errorDetails?.some(({ errorCode }) => errorCode === 'CLOSED');
    const english = verdictOf({ ...call, language: 'en' }, call.person, call.body).errorDetails?.[0]?.errorDesc ?? '';
    const thai = verdictOf({ ...call, language: 'th' }, call.person, call.body).errorDetails?.[0]?.errorDesc ?? '';
    const ErrorDetails = [{ ErrorDesc_TH: thai, ErrorDesc_EN: isInvalid ? 'Invalid Fund' : english }];
    const result = valid ? { ResultSatus: 'SUC' } : { ResultSatus: 'ERR', ErrorDetails };
    return { data: { ValidatePreOrderSubscriptionResult: result } };
  }),
  own(`PUT ${orders}/Orders/Subscription/PendingPayment_V2`, (call) => {
    const { OrderId, UnitholderId } = call.body.inquiry_order ?? {};
    isOwn(call, UnitholderId);
    const one = OrderId && find(call, OrderId);
    const all = OrderId ? (one ? [one] : []) : bookOf(call.person).purchases;
    return {
      InquirySubscriptionOrder_Pending_V2Result: all
        .filter((purchase) => unpaid(purchase).length > 0)
        .map((purchase) => pendingOrder(call.person, purchase)),
    };
  }),
  own(`PUT ${orders}/Orders/InquiryOrdersV2`, (call) => {
    const { OrderId, UnitholderId } = call.body.inquiry_orders ?? {};
    isOwn(call, UnitholderId);
    const purchase = find(call, OrderId);
    return { orderId: mark + OrderId, InquiryOrders_V2Result: purchase ? rowsOf(call.person, purchase) : [] };
  }),
  own(`PUT ${orders}/Orders/ChangePaymentV2`, changePayment),
  own(`PUT ${orders}/Orders/Subscription/ConfirmPayment_V2`, confirmPayment),
  own(`GET ${orders}/qrcode`, (call) => {
    const purchase = find(call, call.query.get('orderId'));
    if (!purchase || !unpaid(purchase).length) throw new Refusal(404, { message: reasons.unknown[1] });
    const { unitholderId } = call.person;
    purchase.billed = total(purchase);
    const amount = purchase.billed.toFixed(2);
    return {
      taxpayerIdentificationNo: '010555500012300',
      UnitholderId: unitholderId,
      orderId: purchase.orderId,
      amount,
    };
  }),

  own('GET /funds/api/v1/portfolio', (call) => {
    const { held, ...totals } = figures(call.person);
    const ranked = held.toSorted((one, other) => other.amount - one.amount);
    return {
      ...totals,
      chart: ranked.map(({ fundNo, amount }) => ({ x: fundNo, y: amount })),
      color: [...ranked.map((_, index) => shades[index % shades.length]), null],
      data: records(
        call,
        ranked.map(({ fundNo }) => productOf(fundNo) as Product),
      ).map((fund, index) => ({ ...fund, investmentRatio: percent(ranked[index]?.amount ?? 0, totals.totalAmount) })),
      fundTypeChart: [],
      fundTypeChartColor: [],
      fundTypeData: [],
    };
  }),
  ofSession('POST /funds/api/v1/summaryPortfolio', ({ person }) => {
    const { totalAmount, totalInvestAmount } = figures(person);
    const accounts = [
      {
        accountType: 'MF',
        name_th: 'กองทุนรวม',
        name_en: 'Mutual Fund',
        unitholder_id: person.unitholderId,
        color: shades[0],
        totalAmount,
        totalInvestAmount,
      },
      {
        accountType: 'PVD',
        name_th: 'กองทุนสำรองเลี้ยงชีพ',
        name_en: 'Provident Fund',
        unitholder_id: membershipOf(person)?.unitholderId ?? '',
        color: shades[1],
        ...worthOf(person),
      },
    ].filter(({ unitholder_id }) => unitholder_id);
    const whole = satang(accounts.reduce((sum, account) => sum + account.totalAmount, 0));
    const cost = satang(accounts.reduce((sum, account) => sum + account.totalInvestAmount, 0));
    return {
      chart: accounts.map(({ accountType, totalAmount: y }) => ({ x: accountType, y })),
      color: accounts.map(({ color }) => color),
      totalAmount: whole,
      totalInvestAmount: cost,
      profitLoss: satang(whole - cost),
      profitLossPercent: percent(whole - cost, cost),
      data: accounts.map(({ totalAmount: value, totalInvestAmount: spent, ...account }) => ({
        ...account,
        ratio: percent(value, whole),
        totalAmout: value,
        profitLoss: satang(value - spent),
        profitLossPercent: percent(value - spent, spent),
      })),
    };
  }),
];
