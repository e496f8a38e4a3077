import { textTable } from '../textTable';

/** What fields say of themselves, whatever they are about. */
export const fieldTexts = textTable({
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
});
