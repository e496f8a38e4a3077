import { textTable } from '@/shared/textTable';

/** What several pages of the reports say. */
export const reportTexts = textTable({
  ok: ['Ok', 'ตกลง'],
  cancel: ['Cancel', 'ยกเลิก'],
  unable: ['Unable to proceed', 'ไม่สามารถทำรายการได้'],
  unableToProcess: ['Unable to process\nthe transaction', 'ไม่สามารถทำรายการได้'],
  day: ['DD/MM/YYYY', 'วว/ดด/ปปปป'],
  type: ['Type', 'ประเภทรายการ'],
  tradeDate: ['Trade Date', 'วันที่มีผล'],
});
