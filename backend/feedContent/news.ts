import type { Story } from './story.ts';

export const news: Story[] = [
  {
    id: 201,
    on: '2026-12-23',
    picture: 'umbrella-deep',
    tags: ['company'],
    th: `
วันหยุดช่วงปีใหม่ ทำรายการได้ถึงเมื่อไร
คำสั่งที่ส่งหลัง 15:30 น. ของวันที่ 30 ธันวาคม จะใช้ราคาของวันที่ 4 มกราคม 2570

แอปเปิดให้ส่งคำสั่งได้ตลอดเวลา แต่กองทุนคำนวณราคาเฉพาะวันทำการ

- 30 ธันวาคม 2569: วันทำการสุดท้ายของปี ถึง 15:30 น.
- 31 ธันวาคม ถึง 3 มกราคม: รับคำสั่งไว้ก่อน
- 4 มกราคม 2570: เปิดทำการตามปกติ
`,
    en: `
The New Year holidays, and your orders
What you order after 15:30 on 30 December gets the price of 4 January 2027.

The app takes your orders at any time. Funds have a price on business days only.

- 30 December 2026: the last business day of the year, until 15:30
- 31 December to 3 January: orders are kept
- 4 January 2027: business as usual
`,
  },
];
