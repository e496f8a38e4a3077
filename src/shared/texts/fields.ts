import { textTable } from '../textTable';

/** What fields say of themselves, whatever they are about. */
export const fieldTexts = textTable({
  required: ['required', 'จำเป็น'],
  cancel: ['Cancel', 'ยกเลิก'],
  ok: ['Ok', 'ตกลง'],
  notLoaded: ['Couldn’t load the list. Tap to try again.', 'โหลดรายการไม่สำเร็จ แตะเพื่อลองอีกครั้ง'],
  year: ['Choose the year', 'เลือกปี'],
  month: ['Choose the month', 'เลือกเดือน'],
  day: ['Choose the day', 'เลือกวันที่'],
  previousMonth: ['Previous month', 'เดือนก่อนหน้า'],
  nextMonth: ['Next month', 'เดือนถัดไป'],
  next: ['Next', 'ถัดไป'],
  show: ['Show password', 'แสดงรหัสผ่าน'],
  hide: ['Hide password', 'ซ่อนรหัสผ่าน'],
  erase: ['Delete', 'ลบ'],
  search: ['Search', 'ค้นหา'],
  nothingFound: ['No Result Found', 'ไม่พบผลการค้นหา'],
  clear: ['Clear', 'ล้างข้อความ'],
  unreadAmount: [
    'Enter an amount like 1,500.50 (at most 500,000,000.00)',
    'กรุณาระบุจำนวนเงิน เช่น 1,500.50 (ไม่เกิน 500,000,000.00)',
  ],
});
