/*
 * Holds two lists of articles as plain data, each article in Thai and in English: notices about
 * funds, and pieces of the media centre. The table in index.ts puts them under fund_announcement
 * and media_center as the very same arrays, so whoever sorts or changes one in place changes it
 * for every other reader. The import brings a type alone and vanishes at run time: TypeScript
 * checks the shape of each entry, and running the module does no more than build the two arrays.
 * Their ids, 501 to 507 and 551 to 553, don't overlap.
 */
import type { Story } from './story.ts';

/**
 * Stands newest first; a date written as year, month, day also sorts rightly as plain text. The
 * Thai texts count years 543 higher, so 2570 there is 2027 in the English one. Several notices
 * (501, 506, 507) are a title with a file and no body. A file name can serve two entries: dividend
 * belongs to 501 and 507, amendment to 502 and 506. Where a body links to its file, as in 502 and
 * 505, the name is written again in each language with its own folder, th or en, so a new name has
 * to go into the field and both texts.
 */
export const announcements: Story[] = [
  {
    id: 501,
    on: '2026-12-22',
    file: 'dividend',
    th: `
จ่ายเงินปันผล กองทุนวาร์เนล หุ้นไทยปันผล 0.25 บาทต่อหน่วย
`,
    en: `
Varnel Thai Dividend Equity pays 0.25 baht a unit
`,
  },
  {
    id: 502,
    on: '2026-12-18',
    file: 'amendment',
    video: 'https://www.video.example/watch?v=gbond-change&t=4',
    th: `
แก้ไขโครงการจัดการกองทุนวาร์เนล ตราสารหนี้โลก

ตั้งแต่วันที่ 1 กุมภาพันธ์ 2570 กองทุนจะเปลี่ยนกองทุนหลัก วิดีโอนี้อธิบายเหตุผลและผลต่อผู้ถือหน่วยลงทุน

[อ่านประกาศฉบับเต็ม](/feed-files/th/amendment.pdf)
`,
    en: `
A new master fund for Varnel Global Aggregate Bond

From 1 February 2027 the fund invests in another master fund. This video tells why, and what it means for those who hold it.

[Read the whole announcement](/feed-files/en/amendment.pdf)
`,
  },
  {
    id: 503,
    on: '2026-12-15',
    th: `
เลื่อนการประชุมผู้ถือหน่วยลงทุน วันที่ 20 ธันวาคม 2569

การประชุมครั้งใหม่จะแจ้งให้ทราบล่วงหน้าไม่น้อยกว่า 14 วัน ท่านไม่ต้องดำเนินการใด ๆ
`,
    en: `
The unitholders’ meeting of 20 December 2026 is put off

You will hear of the new date at least 14 days before. There is nothing that you need to do.
`,
  },
  {
    id: 504,
    on: '2026-12-11',
    video: 'https://www.video.example/embed/rmf-deadline_2026',
    th: `
คำสั่งซื้อกองทุน RMF ของปี 2569 ส่งได้ถึงวันที่ 30 ธันวาคม

คำสั่งต้องชำระเงินก่อน 15:30 น. หลังจากนั้นจะนับเป็นการซื้อของปีภาษี 2570
`,
    en: `
RMF orders for 2026 are taken until 30 December

They have to be paid before 15:30. Later ones count for the tax year 2027.
`,
  },
  {
    id: 505,
    on: '2026-12-09',
    highlight: true,
    picture: 'calendar-night',
    file: 'business-days',
    tags: ['company'],
    th: `
ปฏิทินวันทำการของกองทุน ปี 2570
ดูวันหยุดของไทยและของตลาดต่างประเทศไว้ในหน้าเดียว

คำสั่งที่ส่งในวันหยุดจะมีผลในวันทำการถัดไป กองทุนที่ลงทุนในสหรัฐอเมริกาหยุดตามตลาดที่นั่นด้วย

[เปิดปฏิทิน](/feed-files/th/business-days.pdf)
`,
    en: `
The business days of our funds in 2027
Thai holidays and those of markets abroad, on one page.

What you order on a holiday takes effect on the next business day. Funds that invest in the United States also rest when the markets there do.

[Open the calendar](/feed-files/en/business-days.pdf)
`,
  },
  {
    id: 506,
    on: '2026-12-02',
    file: 'amendment',
    th: `
แก้ไขหนังสือชี้ชวน เวลาทำการซื้อขายกองทุนต่างประเทศ
`,
    en: `
Changed prospectus: trading hours of funds abroad
`,
  },
  {
    id: 507,
    on: '2026-11-19',
    file: 'dividend',
    th: `
จ่ายเงินปันผล กองทุนวาร์เนล อินคัม ครั้งที่ 11 ของปี 2569
`,
    en: `
Varnel Monthly Income: the eleventh dividend of 2026
`,
  },
];

/**
 * Also newest first, and each entry has something to open: a video in 551 and 552, a file in 553.
 * The videos don't share one form of address, since 551 has its name in the path and 552 has it in
 * the query, as 502 does above, while 504 uses an embed path. Code that reads the name of a video
 * has to cope with all of these. The times listed in 551 are plain text in both languages, tied to
 * nothing, so another cut of the video means changing them by hand, twice.
 */
export const mediaCenter: Story[] = [
  {
    id: 551,
    on: '2026-12-19',
    video: 'https://clip.example/market_week-51',
    th: `
สรุปตลาดประจำสัปดาห์ใน 2 นาที

ตลาดหุ้นไทยปรับขึ้นเล็กน้อยจากแรงซื้อกลุ่มธนาคาร ขณะที่ทองคำทรงตัวหลังปรับขึ้นต่อเนื่องสามสัปดาห์

## ช่วงเวลาในวิดีโอ

- 0:10 หุ้นไทย
- 0:50 ตลาดต่างประเทศ
- 1:30 ทองคำและน้ำมัน
`,
    en: `
The week on the markets, in two minutes

Thai shares rose a little, led by the banks. Gold stood still after three weeks of gains.

## In this video

- 0:10 Thai shares
- 0:50 Markets abroad
- 1:30 Gold and oil
`,
  },
  {
    id: 552,
    on: '2026-12-14',
    highlight: true,
    picture: 'banner-invest-night',
    video: 'https://www.video.example/watch?v=outlook-2027',
    tags: ['outlook'],
    th: `
ผู้จัดการกองทุนตอบ 5 คำถามที่ท่านถามบ่อยที่สุด
ตลาดแพงไปไหม ควรรอหรือไม่ และเราทำอะไรกับเงินของตัวเอง

คำถามมาจากผู้ลงทุนกว่า 400 คนที่ส่งเข้ามาในเดือนพฤศจิกายน ทีมของเราตอบโดยไม่ใช้ศัพท์ยาก
`,
    en: `
Our managers answer your five commonest questions
Is it all too dear? Should I wait? And what do they do with their own money?

More than 400 of you sent a question in November. Here are the answers, in plain words.
`,
  },
  {
    id: 553,
    on: '2026-11-28',
    file: 'market-report',
    th: `
รายงานภาวะตลาด ไตรมาสที่ 4 ปี 2569
`,
    en: `
Market report, fourth quarter of 2026
`,
  },
];
