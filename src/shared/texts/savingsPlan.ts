import { textTable } from '../textTable';
import { words } from './words';

/** Regular savings plans: setting one up, and the list of them. Some column titles serve other order lists too. */
export const mapRSPCreate = textTable({
  historical: ['Savings plan history', 'ประวัติแผนลงทุนประจำ'], // not shown
  setupNew: ['Set up a new plan', 'สร้างแผนลงทุนประจำใหม่'],
  fundRSP: ['Choose a fund for your savings plan', 'เลือกกองทุนสำหรับแผนลงทุนประจำ'],
  selectFund: ['Select fund', 'เลือกกองทุน'],
  howMuchContribute: ['How much would you like to invest each time?', 'ท่านต้องการลงทุนครั้งละเท่าใด'],
  thbDenomination: words.thb,
  setRSPfrequency: ['How often would you like to invest?', 'เลือกความถี่ในการลงทุน'],
  createOrderDate: words.orderDate,
  createEffectiveDate: words.effectiveDate,
  everyMonth: ['Every month', 'ทุกเดือน'],
  everyThree: ['Every 3 months', 'ทุก 3 เดือน'],
  everySix: ['Every 6 months', 'ทุก 6 เดือน'],
  everyYear: ['Every year', 'ทุกปี'],
  selectABank: ['Select a bank account', 'เลือกบัญชีธนาคาร'],
  rspAmount: ['Amount each time', 'จำนวนเงินลงทุนต่อครั้ง'],
  rspCongratulations: words.congratulations,
  rspAllSet: words.allSet,
  rspRefID: words.transactionNumber,
  rspAT: words.at, // not shown
  rspNotify: words.allotted, // not shown
  rspEffective: words.effectiveDate,
  rspFundCode: words.fundCode,
  rspType: words.transactionType,
  rspFrequency: ['Frequency', 'ความถี่'],
  rspAmount2: words.amount,
  rspEntry: words.orderDate,
  rspAction: ['Action', 'จัดการ'],
  rspCancel: ['Cancel', 'ยกเลิก'],
  rspCreatePassword: ['Confirm your savings plan', 'ยืนยันแผนลงทุนประจำ'],
  rspMaxAmount: words.foreignerLimit,
  rspUnits: ['Units', 'จำนวนหน่วย'],
  manageRsp: words.savingsPlan,
  rspStatus: words.status,
  currency: words.thb,
  rspEffectiveDate: words.effectiveDate,
  selectCommencementDay: ['On which day would you like to start?', 'เลือกวันที่ต้องการเริ่มลงทุน'],
  startingMonth: ['Starting month', 'เดือนที่เริ่มลงทุน'],
  note: [
    'Your plan starts on this day, then continues at the frequency you selected.',
    'แผนของท่านจะเริ่มในวันดังกล่าว และลงทุนต่อเนื่องตามความถี่ที่ท่านเลือก',
  ],
  fee: words.fee,
  rspFeeNotiTitle: ['A fee applies', 'มีค่าธรรมเนียม'],
  rspFeeNotiDesc: [
    'An amount of this size is charged a fee each time. To avoid the fee, please enter a higher amount.',
    'จำนวนเงินลงทุนนี้มีค่าธรรมเนียมในการหักบัญชีทุกครั้ง หากไม่ต้องการเสียค่าธรรมเนียม กรุณาเพิ่มจำนวนเงินลงทุนต่อครั้ง',
  ],
});
export const rspCreate = Object.values(mapRSPCreate);

export const mapRSPCancel = textTable({
  sureCancel: ['Cancel this savings plan?', 'ยืนยันการยกเลิกแผนลงทุนประจำ'],
  chooseToCancel: [
    'We will stop investing for you under this plan. The units you hold are not affected.',
    'ระบบจะหยุดลงทุนตามแผนนี้ให้ท่าน โดยหน่วยลงทุนที่ท่านถืออยู่จะไม่ได้รับผลกระทบ',
  ],
  rspCancelled: ['Your savings plan has been cancelled', 'ยกเลิกแผนลงทุนประจำสำเร็จแล้ว'],
  rspCancelRefID: words.transactionNumber,
  rspCancelPassword: ['Confirm the cancellation', 'ยืนยันการยกเลิก'],
});
