import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';

export { nameOf, planTitle } from '@/ui/pvd/names';

/** What the changes of a membership say alike. */
export const changeTexts = textTable({
  next: ['Next', 'ถัดไป'],
  confirm: ['Confirm', 'ยืนยัน'],
  confirmStep: ['Confirm', 'ยืนยันรายการ'],
  confirmSplit: ['Confirm Contribution Allocation', 'ยืนยันสัดส่วนเงินเข้ากองทุน'],
  selectPlan: ['Select Plan', 'เลือกแผน'],
  switchReallocation: ['Switch Reallocation Plan to', 'สับเปลี่ยนแผนการลงทุน\nเงินเข้าใหม่ไปยัง'],
  plan: ['Investment Plan:', 'แผนการลงทุน :'],
  yourPlan: ['Your Investment Plan', 'แผนการลงทุนของคุณ'],
  reallocation: ['Reallocation Plan', 'แผนเงินเข้าใหม่'],
  rebalancing: ['Rebalancing Plan', 'แผนเงินปัจจุบัน'],
  policy: ['Investment Policy', 'นโยบายการลงทุน'],
  newShare: ['New Proportion', 'สัดส่วนเข้าใหม่'],
  designated: ['Designated Allocation', 'สัดส่วนที่กำหนด'],
  currentShare: ['Current Proportion', 'สัดส่วนปัจจุบัน'],
  total: ['Grand Total', 'รวมจำนวนเงินทั้งหมด'],
  effectiveDate: ['Effective Date', 'วันที่มีผล'],
  none: ['None of previous investment plan', 'ไม่มีแผนการลงทุนก่อนหน้านี้'],
  estimate: [
    '* The showing investment value is estimated. The true investment value will be possibly less or more than estimation.',
    '** มูลค่าเงินที่แสดงเป็นค่าประมาณการ ซึ่งมูลค่าเงินที่เกิดขึ้นจริงอาจจะมากกว่า หรือน้อยกว่าที่แสดงได้',
  ],
});

/** Some pages write the button of their pop-ups so. */
export const closeInCapitals: TextEntry = { english: 'CLOSE', thai: 'ปิด' };
