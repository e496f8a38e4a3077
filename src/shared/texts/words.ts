/** Rows that several tables share, so that one thing has one name everywhere. */
export const words = {
  thb: ['THB', 'บาท'],
  units: ['units', 'หน่วย'],
  orderDate: ['Transaction date', 'วันที่ทำรายการ'],
  effectiveDate: ['Effective date', 'วันที่มีผล'],
  fundName: ['Fund name', 'ชื่อกองทุน'],
  fundCode: ['Fund code', 'รหัสกองทุน'],
  status: ['Status', 'สถานะ'],
  amount: ['Amount', 'จำนวนเงิน'],
  fee: ['Fee', 'ค่าธรรมเนียม'],
  transactionType: ['Transaction type', 'ประเภทรายการ'],
  totalInvestment: ['Total investment', 'จำนวนเงินลงทุนทั้งหมด'],
  marketValue: ['Market value', 'มูลค่าตลาด'],
  costInvested: ['Cost invested', 'เงินลงทุน'],
  unitsHeld: ['Units held', 'จำนวนหน่วย'],
  unrealisedProfit: ['Unrealized profit/loss', 'กำไร/ขาดทุนที่ยังไม่เกิดขึ้นจริง'],
  savingsPlan: ['Regular Savings Plan', 'แผนลงทุนประจำ'],
  transactionHistory: ['Transaction history', 'ประวัติการทำรายการ'],
  transactionDetails: ['Transaction details', 'รายละเอียดการทำรายการ'],
  orderNumber: ['Order Number', 'เลขที่รายการ'],
  transactionNumber: ['Transaction Number', 'เลขที่อ้างอิง'], // an order has one for each of its funds
  at: ['at', 'เวลา'], // between a date and a time
  // A blank and the name stand between these two
  congratulations: ['Congratulations', 'ยินดีด้วย\nคุณ'],
  allSet: [', you’re all set!', ' ทุกอย่างเรียบร้อยแล้ว!'],
  allotted: ['We’ll email you once your units are allotted.', 'เราจะแจ้งผลการจัดสรรหน่วยลงทุนให้ท่านทราบทางอีเมล'],
  followOrder: ['Follow this order under Transaction history.', 'ตรวจสอบสถานะได้ที่ ประวัติการทำรายการ'],
  foreignerLimit: [
    'Foreigners can invest up to 200,000 THB at one time. Please edit the amount.',
    'ลูกค้าชาวต่างชาติลงทุนได้ไม่เกิน 200,000 บาทต่อครั้ง กรุณาแก้ไขจำนวนเงิน',
  ],
  // The documents of the company
  disclaimer: ['Terms and Conditions', 'ข้อตกลงการใช้บริการ'],
  investorGuide: ['Investor Guide', 'คู่มือผู้ลงทุน'],
  taxSavingGuide: ['Tax Saving Fund Investment Guide', 'คู่มือการลงทุนในกองทุนที่มีสิทธิประโยชน์ทางภาษี'],
  suitability: ['Suitability Disclaimer', 'คำเตือนเรื่องความเสี่ยง'],
  privacyNotice: ['Privacy Notice', 'คำประกาศนโยบายความเป็นส่วนตัว'],
  termsRead: ['I have read and I agree to the', 'ข้าพเจ้าได้อ่านและยอมรับ'], // not shown
  terms: ['Terms & Conditions', 'ข้อตกลงการใช้บริการ'], // not shown
  mustAgree: ['Please read and accept the terms and conditions', 'กรุณาอ่านและยอมรับข้อตกลงการใช้บริการ'],
  ofCompany: ['of Varnel Asset Management', 'ของบริษัทหลักทรัพย์จัดการกองทุน วาร์\u2060เนล'], // not shown
} as const;
