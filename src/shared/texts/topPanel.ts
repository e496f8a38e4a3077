import { textTable } from '../textTable';

export const lastLoginTexts = textTable({
  0: ['', 'คุณ '], // directly before the name
  1: ['Last logged on', 'เข้าสู่ระบบครั้งล่าสุด'],
});

/** The investor's risk levels, 1 to 5, and the words around a level. */
export const riskLevelTexts = textTable({
  1: ['Low', 'เสี่ยงต่ำ'],
  2: ['Moderate to low', 'เสี่ยงปานกลางค่อนข้างต่ำ'],
  3: ['Moderate to high', 'เสี่ยงปานกลางค่อนข้างสูง'],
  4: ['High', 'เสี่ยงสูง'],
  5: ['Very high', 'เสี่ยงสูงมาก'],
  7: ['Your risk level', 'ระดับความเสี่ยงของท่าน'], // the title of a result; a colon follows
  8: ['Level', 'ระดับ'], // the number follows
});
