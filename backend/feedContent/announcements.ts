import type { Story } from './story.ts';

export const announcements: Story[] = [
  {
    id: 501,
    on: '2026-12-22',
    file: 'dividend',
    th: 'ประกาศจ่ายเงินปันผล กองทุนเปิดวาร์\u2060เนล หุ้นไทยปันผล',
    en: 'Dividend of the Varnel Thai Dividend Equity Fund',
  },
  {
    id: 502,
    on: '2026-12-15',
    th: `
ยกเลิกการประชุมผู้ถือหน่วยลงทุน วันที่ 20 ธันวาคม 2569

การประชุมครั้งใหม่จะแจ้งให้ทราบล่วงหน้าไม่น้อยกว่า 14 วัน
`,
    en: `
The unitholders’ meeting of 20 December 2026 is cancelled

You will hear of the new date at least 14 days before.
`,
  },
];

export const mediaCenter: Story[] = [
  {
    id: 551,
    on: '2026-12-19',
    video: 'https://www.video.example/embed/market_week-51',
    th: `
สรุปตลาดประจำสัปดาห์ใน 2 นาที

ตลาดหุ้นไทยปรับขึ้นเล็กน้อยจากแรงซื้อกลุ่มธนาคาร ขณะที่ทองคำทรงตัวหลังปรับขึ้นต่อเนื่องสามสัปดาห์
`,
    en: `
The week on the markets, in two minutes

Thai shares rose a little, led by the banks. Gold stood still after three weeks of gains.
`,
  },
];
