import { textTable } from '../textTable';
import { words } from './words';

/** Paying for an order: the channels and what follows. The payment options of the settings are `paymentInfo`. */
export const mapPayment = textTable({
  payment_PleaseConfirm: ['Please confirm your order', 'กรุณายืนยันรายการ'],
  payment_ReadAgree: words.termsRead, // not shown
  payment_TermCondition: words.terms, // not shown
  payment_Of: words.ofCompany, // not shown
  payment_TotalInvestment: words.totalInvestment,
  payment_LetsStartFund: [', let’s start investing', ' เริ่มลงทุนกันเลย'], // directly behind the name
  payment_orderDate: words.orderDate,
  payment_fundName: words.fundName,
  payment_amount: words.amount,
  payment_effectiveDate: words.effectiveDate, // not shown
  payment_nextDay: ['Next business day', 'วันทำการถัดไป'],
  payment_youHaveSelected: ['The bank you selected', 'ธนาคารที่ท่านเลือก'],
  payment_pleasePrepare: ['Please prepare these information', 'โปรดเตรียมข้อมูลต่อไปนี้'],
  payment_atmCard: ['ATM card', 'บัตร ATM'], // not shown
  payment_idCard: ['ID card', 'บัตรประชาชน'], // not shown
  payment_dob: ['Date of birth', 'วันเกิด'], // not shown
  payment_congratulations: words.congratulations, // not shown
  payment_youreAllSet: words.allSet, // not shown
  payment_orderNumber: words.orderNumber,
  payment_referenceID: words.transactionNumber,
  payment_at: words.at,
  payment_wellnotifyyou: words.allotted,
  payment_transactionDetails: words.transactionDetails,
  payment_pleaseSelectBank: ['Please select a bank account', 'กรุณาเลือกบัญชีธนาคาร'], // not shown
  payment_foreignerMaxAmount: words.foreignerLimit,
  payment_wecouldntprocess: ['Unable to process\nthe transaction', 'ไม่สามารถทำรายการได้'],
  payment_wesorry: ['Sorry', 'ขออภัย'], // not shown
  thb: words.thb,
  payment_almostThere: ['Almost there', 'อีกเพียงขั้นตอนเดียว'], // not shown
  payment_pleaseGoToKPlus: [
    'Please open the K PLUS app to complete your payment.',
    'กรุณาเข้าแอป K PLUS เพื่อชำระเงินให้สำเร็จ',
  ],
  // What to have ready, by bank
  payment_vud_easy_user: ['Your VUD online banking username', 'รหัสผู้ใช้งานบริการออนไลน์ของธนาคารวีอุด'],
  payment_vud_easy_pwd: ['Your VUD online banking password', 'รหัสผ่านบริการออนไลน์ของธนาคารวีอุด'],
  payment_atm: ['ATM card number', 'หมายเลขบัตร ATM'], // not shown
  payment_identification: ['ID card number', 'เลขบัตรประชาชน'], // not shown
  payment_birthDate: ['Date of birth', 'วันเกิด'], // not shown
  payment_KPlus_mobile: ['The mobile number you use with K PLUS', 'หมายเลขโทรศัพท์ที่ใช้กับ K PLUS'],
  payment_email: ['Email', 'อีเมล'], // not shown
  payment_account_number: ['Bank account number', 'เลขที่บัญชีธนาคาร'], // not shown
  status_check: words.followOrder,
  success_info: words.followOrder,
  payment_pleaseSelectEither: ['Please select a payment channel', 'กรุณาเลือกช่องทางการชำระเงิน'],
  payment_isPaid: ['This order has been paid already.', 'รายการนี้ชำระเงินแล้ว'],
  payment_qrNotice: [
    'The transaction will be completed\nafter the payment is done and the conditions\nare as specified by each fund.',
    'รายการสั่งซื้อจะสมบูรณ์\nเมื่อท่านได้ทำการชำระเงินตามเงื่อนไข\nการทำรายการของแต่ละกองทุน',
  ],
  payment_or: ['or', 'หรือ'], // not shown
  ats: ['Automatic Transfer System (ATS)', 'หักบัญชีอัตโนมัติ (ATS)'],
  remark: [
    'Orders after 15:30 are treated as orders of the next business day.',
    'รายการหลัง 15:30 น. จะถือเป็นรายการของวันทำการถัดไป',
  ],
  payment_torvik_easy_user: ['Your Torvik online banking username', 'รหัสผู้ใช้งานบริการออนไลน์ของธนาคารทอร์วิค'], // not shown
  payment_torvik_easy_pwd: ['Your Torvik online banking password', 'รหัสผ่านบริการออนไลน์ของธนาคารทอร์วิค'], // not shown
  payment_atm_torvik: ['ATM card number', 'หมายเลขบัตร ATM'], // not shown
  payment_identification_torvik: ['ID card number', 'เลขบัตรประชาชน'], // not shown
  payment_birthDate_torvik: ['Date of birth', 'วันเกิด'], // not shown
});
