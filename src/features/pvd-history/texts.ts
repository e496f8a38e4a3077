import { textTable } from '@/shared/textTable';

/** What a card and the page of its order say alike. */
export const historyTexts = textTable({
  date: ['Transaction Date', 'วันที่ทำรายการ'],
  money: ['Order', 'รายการ'],
  total: ['Grand Total', 'จำนวนเงินรวม'],
});
