import { textTable } from '@/shared/textTable';

export const mapDashboard = textTable({ dashboard_addFund: ['Add a fund', 'เพิ่มกองทุน'] });

/** Titles over a total. */
export const dashboard = textTable({
  8: ['Total market value', 'มูลค่าเงินลงทุนรวม'],
  9: ['Your portfolio', 'พอร์ตลงทุนของท่าน'],
  12: ['Market Value (THB)', 'มูลค่าปัจจุบัน (บาท)'],
});
