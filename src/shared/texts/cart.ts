import { textTable } from '../textTable';
import { words } from './words';

export const mapCart = textTable({
  cart_Empty: ['Your cart is empty', 'ยังไม่มีกองทุนในตะกร้า'],
  cart_MyCart: ['Cart', 'ตะกร้ากองทุน'],
  cart_ReadAgree: words.termsRead,
  cart_TermCondition: words.terms,
  cart_Of: words.ofCompany,
  cart_TotalInvestment: words.totalInvestment,
  cart_foreignerMaxAmount: words.foreignerLimit,
  thb: words.thb,
  cart_MaxAmount: [
    'Your total investment is more than 2,000,000 THB, the most that you can make at one time. Please edit the amount.',
    'จำนวนเงินลงทุนทั้งหมดเกิน 2,000,000 บาทต่อครั้ง กรุณาแก้ไขจำนวนเงิน',
  ],
  cart_noDay: [
    'A fund has no effective date at the moment. It is asked for again: please see your list of funds.',
    'มีกองทุนที่ยังไม่มีวันที่มีผล ระบบกำลังตรวจสอบอีกครั้ง กรุณาดูรายการกองทุนของท่าน',
  ],
  cart_mustAgree: ['Please read and accept the terms and conditions', 'กรุณาอ่านและยอมรับข้อกำหนดและเงื่อนไข'],
  make_payment: ['Make payment', 'ชำระเงิน'],
});
