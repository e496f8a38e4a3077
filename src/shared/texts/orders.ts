/*
 * Holds the English and Thai wording for fund orders: buying, redeeming, switching, the history,
 * the details of one transaction and the dialog that cancels one. Terms that recur come from
 * `words`, so one edit there reaches several tables, here and in other texts, while wording
 * particular to one step is written in place. Each table has its own keys, and the same key or a
 * similar one can hold a different text in another table.
 */
import { textTable } from '../textTable';
import { words } from './words';

/**
 * Not to be confused with `paymentHistory` below, which has numeric keys and belongs to the cancel
 * dialog. The key does not always tell the wording: `fundId` shows the fund code from `words`,
 * whereas `transaction_fundID` in `mapTransactionDetails` reads "Fund number". `number` shares its
 * label with `redeem_refID` and `switch_refID`, so a customer meets the same term after ordering
 * and in the history.
 */
export const mapPaymentHistory = textTable({
  status: words.status,
  fundId: words.fundCode,
  bankName: ['Bank', 'ธนาคาร'], // not shown
  effectiveDate: words.effectiveDate,
  totalAmount: ['Total amount', 'จำนวนเงินรวม'],
  transType: words.transactionType,
  number: words.transactionNumber,
  thb: words.thb,
  units: words.units,
  transHist: words.transactionHistory,
  fundName: words.fundName, // not shown
  amount: words.amount, // not shown
  noTransaction: ['No transaction history', 'ไม่พบการทำธุรกรรม'],
  fee: words.fee,
});

/** The dialog that cancels a pending order. */
export const paymentHistory = textTable({
  12: ['Cancel a Transaction', 'ยกเลิกคำสั่ง'],
  13: ['Are you sure you want to cancel this transaction?', 'ท่านต้องการยกเลิกคำสั่งนี้ใช่หรือไม่'],
  14: ['Confirm', 'ยืนยัน'],
  15: ['Back', 'กลับ'],
});

/** One transaction, on the page that completes it. */
export const mapTransactionDetails = textTable({
  transaction_fundName: words.fundName,
  transaction_fundID: ['Fund number', 'เลขที่กองทุน'],
  transaction_toFundName: ['Switch to', 'กองทุนปลายทาง'],
  transaction_redemptionAmount: ['Redemption amount', 'จำนวนเงินที่ขายคืน'],
  transaction_redemptionUnits: ['Redemption units', 'จำนวนหน่วยที่ขายคืน'],
  transaction_switchAmount: ['Switching amount', 'จำนวนเงินที่สับเปลี่ยน'],
  transaction_switchUnits: ['Switching units', 'จำนวนหน่วยที่สับเปลี่ยน'],
  transaction_accountName: ['Account name', 'ชื่อบัญชี'], // not shown
  transaction_accountNumber: ['Account number', 'เลขที่บัญชี'], // not shown
  transaction_customerBankName: ['Bank', 'ธนาคาร'],
  transaction_effectiveDate: words.effectiveDate,
  initial_invest_value: ['Investment', 'เงินลงทุน'],
  customer_bank_name: ['Bank', 'ธนาคาร'],
  settlement_date: ['Settlement date', 'วันที่ชำระราคา'], // not shown
  amount_successfully_made: ['Amount paid', 'จำนวนเงินที่ชำระ'],
  initialInvestValue: ['First investment', 'เงินลงทุนครั้งแรก'],
  thb: words.thb,
});

export const mapTopUp = textTable({
  topUp_howMuch: ['How much would you like to invest?', 'ระบุจำนวนเงินที่\u2060ต้องการลงทุน'],
  topUp_THB: words.thb,
  topUp_orderDate: words.orderDate,
  topUp_effectiveDate: words.effectiveDate,
  maxTopUpForForeigner: words.foreignerLimit,
});

/**
 * Covers three ways to redeem: everything, a number of units or an amount in baht, with a separate
 * question for each of the last two. `redeem_All` has no blank at its end, so whoever adds the
 * units held must supply it, as in "Redeem all (120.5)". `redeem_insufficientFunds` names neither
 * units nor money, so its wording fits either kind of entry. `redeem_notifyYou` is written here
 * because it speaks of a redemption being complete, while switching and paying share
 * `words.allotted`.
 */
export const mapRedeem = textTable({
  redeem_pleasePick: ['How would you like to redeem?', 'เลือกวิธีขายคืนหน่วยลงทุน'],
  redeem_All: ['Redeem all', 'ขายคืนทั้งหมด'], // the units held follow in brackets
  redeem_specifyUnits: ['Specify units', 'ระบุจำนวนหน่วย'],
  redeem_specifyAmount: ['Specify amount', 'ระบุจำนวนเงิน'],
  redeem_howManyUnits: ['How many units would you like to redeem?', 'ระบุจำนวนหน่วยที่\u2060ต้องการขายคืน'],
  redeem_insufficientFunds: ['This is more than you hold', 'เกินกว่าจำนวนที่ท่านถืออยู่'],
  redeem_units: words.units,
  redeem_howMuch: ['How much would you like to redeem?', 'ระบุจำนวนเงินที่\u2060ต้องการขายคืน'],
  redeem_THB: words.thb,
  redeem_orderDate: words.orderDate,
  redeem_effectiveDate: words.effectiveDate,
  redeem_enterPassword: ['Please enter your password', 'กรุณากรอกรหัสผ่าน'], // not shown
  redeem_congratulations: words.congratulations,
  redeem_youreAllSet: words.allSet,
  redeem_refID: words.transactionNumber,
  redeem_AT: words.at, // not shown
  redeem_notifyYou: [
    'We’ll email you once your redemption is complete.',
    'เราจะแจ้งให้ท่านทราบทางอีเมลเมื่อรายการขายคืนเสร็จสมบูรณ์',
  ],
  redeem_transactionDetails: words.transactionDetails,
  info_details: ['Tap to view', 'แตะเพื่อดูรายละเอียด'], // under the line before it
  remark: ['Remark', 'หมายเหตุ'], // not shown
});

/**
 * Mirrors the three choices of `mapRedeem`, with one step more: the fund to switch to. Keys are
 * matched exactly as spelled, so `info_detials` here and `info_details` in `mapRedeem` are
 * separate entries with different texts, and `switch_specifyAmounts` ends in an s where
 * `redeem_specifyAmount` does not. Renaming one means changing the code that reads it as well.
 * `switch_switchAll` needs its blank added before the bracketed units, just as `redeem_All` does.
 */
export const mapSwitch = textTable({
  switch_PleaseSelect: ['Select the fund to switch to', 'เลือกกองทุนปลายทาง'],
  switch_pleasePick: ['How would you like to switch?', 'เลือกวิธีสับเปลี่ยนหน่วยลงทุน'],
  switch_switchAll: ['Switch all', 'สับเปลี่ยนทั้งหมด'], // the units held follow in brackets
  switch_specifyUnits: ['Specify units', 'ระบุจำนวนหน่วย'],
  switch_specifyAmounts: ['Specify amount', 'ระบุจำนวนเงิน'],
  switch_howManyUnits: ['How many units would you like to switch?', 'ระบุจำนวนหน่วยที่\u2060ต้องการสับเปลี่ยน'],
  switch_units: words.units,
  switch_orderDate: words.orderDate, // not shown
  switch_effectiveDate: words.effectiveDate, // not shown
  switch_howMuch: ['How much would you like to switch?', 'ระบุจำนวนเงินที่\u2060ต้องการสับเปลี่ยน'],
  switch_THB: words.thb,
  switch_congratulations: words.congratulations,
  switch_youreAllSet: words.allSet,
  switch_refID: words.transactionNumber,
  switch_AT: words.at, // not shown
  switch_notifyYou: words.allotted,
  switch_transactionDetails: words.transactionDetails,
  info_detials: words.followOrder,
});
