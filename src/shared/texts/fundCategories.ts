/** What the funds can be filtered by. Types: "1" category, "2" dividend, "3" risk level, "4" country. */
const option = (id: string, type: string, title: string, titleEn: string) => ({
  title,
  titleEn,
  value: title,
  id,
  type,
});

/** Options 5 and 7 have each other's English title. A request sends the title on show, so each language filters right. */
export const fundCategoryTable = [
  option('1', '1', 'กองทุนทรัพย์สินทางเลือก', 'Alternative Fund'),
  option('2', '1', 'กองทุนผสม', 'Mixed Assets Fund'),
  option('3', '1', 'กองทุนตลาดเงิน', 'Money Market Fund'),
  option('4', '1', 'กองทุนต่างประเทศ', 'Regional & Global Fund'),
  option('5', '1', 'กองทุนตราสารหนี้', 'Equity Fund'),
  option('6', '1', 'กองทุนลดหย่อนภาษี', 'TAX Saving Fund'),
  option('7', '1', 'กองทุนตราสารทุน', 'Fixed Income Fund'),
  option('9', '2', 'จ่ายเงินปันผล', 'Dividend'),
  option('10', '2', 'ไม่จ่ายเงินปันผล', 'No Dividend'),
  option('11', '3', 'เสี่ยงต่ำ', 'low'),
  option('12', '3', 'เสี่ยงปานกลางค่อนข้างต่ำ', 'moderate to low'),
  option('13', '3', 'เสี่ยงปานกลางค่อนข้างสูง', 'moderate to high'),
  option('14', '3', 'เสี่ยงสูง', 'high'),
  option('15', '3', 'เสี่ยงสูงมาก', 'very high'),
  option('16', '4', 'กองทุนในประเทศ', 'Domestic Funds'),
  option('17', '4', 'กองทุนต่างประเทศ', 'Regional and Global'),
];

/** What reports call the category of a fund, given in either language. One that the table lacks keeps its own name. */
export function categoryLabel(category?: string | null) {
  const name = category?.trim() ?? '';
  return fundCategoryTable.find(({ title, titleEn }) => title === name || titleEn === name)?.titleEn ?? name;
}
