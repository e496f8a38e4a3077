/*
 * Holds the texts on payment as two tables, each row with English first and Thai second. Swapping
 * the two in a row still compiles, since both are strings.
 */
import { words } from '@/shared/texts/words';
import { textTable } from '@/shared/textTable';

/**
 * Rows taken from words change with the shared wording; the others are written out here. In the
 * table below, twoOptions has the number two in both of its texts, so another way to pay means
 * rewording it.
 */
export const mapPaymentInfo = textTable({
  payment: ['Payment', 'การชำระเงิน'],
  paymentInformation: ['Payment Information', 'ข้อมูลการชำระเงิน'],
  paymentOption: ['Payment Options', 'ช่องทางการชำระเงิน'],
  savingsPlan: words.savingsPlan,
  setUpAccount: ['Set up Automatic Transfer System (ATS)', 'สมัครบริการหักบัญชีอัตโนมัติ (ATS)'],
  managePlan: ['Manage savings plan', 'จัดการแผนลงทุนประจำ'],
  transactionHistory: words.transactionHistory, // not shown
});

/** The payment options and their table of limits and fees. */
export const mapPayment = textTable({
  options: ['Payment Options', 'ช่องทางการชำระเงิน'],
  twoOptions: ['There are two ways to pay through your bank', 'ท่านสามารถชำระเงินผ่านธนาคารได้ 2 แบบ'],
  difference: ['How do they differ?', 'แต่ละช่องทางต่างกันอย่างไร'],
  explanation: [
    'Each bank has its own limit and fee for a payment through the payment gateway and for an online payment. ML stands for million THB. Fees are in THB.',
    'แต่ละธนาคารกำหนดวงเงินและค่าธรรมเนียมของการชำระเงินผ่าน Payment Gateway และการชำระเงินออนไลน์ไว้ต่างกัน โดย ML หมายถึงล้านบาท และค่า\u2060ธรรมเนียมมีหน่วยเป็นบาท',
  ],
  readmore: ['Read more', 'อ่านเพิ่มเติม'], // not shown
  gateway: ['Payment Gateway', 'Payment Gateway'],
  online: ['Online', 'ออนไลน์'],
  bank: ['Bank', 'ธนาคาร'],
  limit: ['Limit', 'วงเงิน'],
  fees: ['Fees', 'ค่าธรรมเนียม'],
});
