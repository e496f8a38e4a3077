import { textTable } from '../textTable';

/** The titles of the tab bar, by route. */
export const tabTitles = textTable({
  Feed: ['Home', 'หน้าแรก'],
  Funds: ['Funds', 'กองทุน'],
  Portfolio: ['Portfolio', 'พอร์ตลงทุน'],
  Cart: ['Transaction', 'ทำรายการ'],
  Settings: ['Menu', 'เมนู'],
});
