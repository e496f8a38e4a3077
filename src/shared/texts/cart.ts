/*
 * Holds the English and Thai wording around the cart, one entry per key, built once when the
 * module loads. Wording shared with other screens comes from `words`, so a change there shows here
 * too.
 */
import { textTable } from '../textTable';
import { words } from './words';

/**
 * The 2,000,000 in `cart_MaxAmount` is plain text in both languages, so a new limit means editing
 * both.
 */
export const mapCart = textTable({
  cart_Empty: ['Your cart is empty', 'ยังไม่มีกองทุนในตะกร้า'],
  cart_MyCart: ['Cart', 'ตะกร้ากองทุน'], // not shown
  cart_ReadAgree: words.termsRead, // not shown
  cart_TermCondition: words.terms, // not shown
  cart_Of: words.ofCompany, // not shown
  cart_TotalInvestment: words.totalInvestment,
  cart_foreignerMaxAmount: words.foreignerLimit, // not shown
  thb: words.thb,
  cart_MaxAmount: [
    'Your total investment is more than 2,000,000 THB, the most that you can make at one time. Please edit the amount.',
    'จำนวนเงินลงทุนทั้งหมดเกิน 2,000,000 บาทต่อครั้ง กรุณาแก้ไขจำนวนเงิน',
  ],
  cart_noDay: [
    'Some funds have no effective date yet. Please try again in a moment, or remove the funds that show no date.',
    'บางกองทุนยังไม่มีวันที่มีผล กรุณารอสักครู่แล้วลองอีก\u2060ครั้ง หรือลบกองทุนที่ไม่แสดงวันที่',
  ],
  cart_mustAgree: words.mustAgree,
  make_payment: ['Make payment', 'ชำระเงิน'],
});
