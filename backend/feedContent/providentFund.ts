import type { Story } from './story.ts';

export const reports: Story[] = [
  {
    id: 601,
    on: '2026-12-16',
    picture: 'bars-night',
    tags: ['provident'],
    th: `
ผลการดำเนินงานกองทุนสำรองเลี้ยงชีพ เดือนพฤศจิกายน
แผนผสมเพิ่มขึ้น 0.82% จากตราสารหนี้และหุ้นต่างประเทศ

ตราสารหนี้ได้ประโยชน์จากดอกเบี้ยที่ลดลง ส่วนหุ้นต่างประเทศเพิ่มขึ้นตามผลประกอบการของบริษัทขนาดใหญ่
`,
    en: `
Your provident fund in November
The mixed plan gained 0.82%, thanks to bonds and global shares.

Bonds gained from lower interest rates, and global shares from the results of large companies.
`,
  },
];

export const planning: Story[] = [
  {
    id: 651,
    on: '2026-12-11',
    picture: 'umbrella-night',
    tags: ['sunvale', 'retire'],
    th: `
เงินเกษียณของท่านพอหรือไม่ ดูได้ใน 3 นาที
Sunvale รวมเงินทุกก้อนของท่านไว้ในภาพเดียว
`,
    en: `
Will your retirement money be enough?
Sunvale puts all of your savings into one picture, in three minutes.
`,
  },
];

export const factSheets: Story[] = [
  {
    id: 671,
    on: '2026-12-01',
    picture: 'sheet-night',
    tags: ['provident'],
    th: `
หนังสือชี้ชวนส่วนสรุป แผนผสม
ข้อมูล ณ วันที่ 30 พฤศจิกายน 2569

[เปิดเอกสาร](/feed-files/th/provident-mixed.pdf)
`,
    en: `
Summary prospectus: the mixed plan
As of 30 November 2026.

[Open the document](/feed-files/en/provident-mixed.pdf)
`,
  },
];
