/*
 * Holds the company's own announcements for the feed as plain data: holidays, new funds, awards,
 * events and changes to the service, in Thai and English. Nothing runs here but the building of
 * one array, and the import is a type that is gone at run time. Each story keeps its text in the
 * small markup that Story describes, and the feed service makes the article from it. Pictures,
 * documents and funds are given only as names, paths and codes that must exist elsewhere.
 * feeds.test.ts fetches the addresses it finds in the served articles and counts the funds of each
 * story.
 */
import type { Story } from './story.ts';

/**
 * Related funds are asked for by story id alone, so an id must be unique over all lists, not just
 * in this one. The stories run from newest to oldest. `on` is a Gregorian date, while the Thai
 * text counts years 543 higher: 30 December 2026 is 30 ธันวาคม 2569. Units may differ too, as 5
 * ไร่ and two acres in 205. The compiler checks a tag against the keys of `tags`, but a fund code
 * is any string: a misspelt one compiles, and shows only when the test wants three funds for the
 * three codes of 206.
 */
export const news: Story[] = [
  {
    id: 201,
    on: '2026-12-23',
    picture: 'calendar-day',
    tags: ['company'],
    th: `
วันหยุดช่วงปีใหม่ ทำรายการได้ถึงเมื่อไร
คำสั่งที่ส่งหลัง 15:30 น. ของวันที่ 30 ธันวาคม จะใช้ราคาของวันที่ 4 มกราคม 2570

แอปเปิดให้ส่งคำสั่งได้ตลอดเวลา แต่กองทุนคำนวณราคาเฉพาะวันทำการ

- 30 ธันวาคม 2569: วันทำการสุดท้ายของปี ถึง 15:30 น.
- 31 ธันวาคม ถึง 3 มกราคม: รับคำสั่งไว้ก่อน
- 4 มกราคม 2570: เปิดทำการตามปกติ

[ดูปฏิทินวันทำการปี 2570](/feed-files/th/business-days.pdf)
`,
    en: `
The New Year holidays, and your orders
What you order after 15:30 on 30 December gets the price of 4 January 2027.

The app takes your orders at any time. Funds have a price on business days only.

- 30 December 2026: the last business day of the year, until 15:30
- 31 December to 3 January: orders are kept
- 4 January 2027: business as usual

[See the business days of 2027](/feed-files/en/business-days.pdf)
`,
  },
  {
    id: 202,
    on: '2026-12-19',
    picture: 'house-night',
    tags: ['company', 'world'],
    funds: ['ASIAINFRA', 'AIFRONT'],
    th: `
กองทุนใหม่สองกอง เปิดเสนอขายครั้งแรกแล้ววันนี้
โครงสร้างพื้นฐานในเอเชีย และปัญญาประดิษฐ์แห่งอนาคต

วาร์เนล โครงสร้างพื้นฐานเอเชีย ลงทุนในสนามบิน ทางด่วน และโครงข่ายไฟฟ้า ซึ่งมีรายได้สม่ำเสมอ เริ่มต้น 1,000 บาท

วาร์เนล ปัญญาประดิษฐ์แห่งอนาคต ลงทุนในบริษัทที่สร้างและใช้เทคโนโลยีนี้จริง ความเสี่ยงสูง เริ่มต้น 5,000 บาท

หลังปิดเสนอขาย ท่านจะซื้อขายได้อีกครั้งเมื่อกองทุนจดทะเบียนแล้ว
`,
    en: `
Two new funds: their first offering has begun
The infrastructure of Asia, and what comes after today’s computers.

Varnel Asia Infrastructure invests in airports, toll roads and power lines, whose income is steady. From 1,000 baht.

Varnel Artificial Intelligence Frontier invests in companies that build this technology, and in those that really use it. Its risk is high. From 5,000 baht.

After the offering you can trade them again once they are registered.
`,
  },
  {
    id: 203,
    on: '2026-12-10',
    highlight: true,
    picture: 'star-deep',
    tags: ['company'],
    funds: ['BALINC'],
    th: `
วาร์เนล สมดุลรายได้ คว้ารางวัลกองทุนผสมแห่งปี
คณะกรรมการชื่นชมผลตอบแทนที่สม่ำเสมอในปีที่ตลาดผันผวน

รางวัลพิจารณาจากผลตอบแทนและความผันผวนย้อนหลังสามปี เทียบกับกองทุนผสม 64 กองในกลุ่มเดียวกัน

“เราไม่ได้ชนะทุกเดือน แต่เราแพ้น้อยในเดือนที่ไม่ดี” ทีมผู้จัดการกองทุนกล่าว

รางวัลไม่ใช่สิ่งยืนยันผลการดำเนินงานในอนาคต โปรดอ่านหนังสือชี้ชวนก่อนลงทุน
`,
    en: `
Varnel Balanced Income is mixed fund of the year
The jury liked its steady return in a year of swings.

It looked at the return and the swings of three years, beside 64 other mixed funds.

“We don’t win every month. But we lose little in the bad ones,” say the people who manage it.

An award promises nothing about the future. Please read the prospectus before you invest.
`,
  },
  {
    id: 204,
    on: '2026-12-08',
    picture: 'notice-verified-day',
    tags: ['company', 'app'],
    th: `
แอปใหม่ อ่านง่ายขึ้น ทำรายการได้เร็วขึ้น
หน้ากองทุนบอกสิ่งที่ควรรู้ก่อนซื้อไว้ในหน้าจอแรก

- หน้าแรกรวมข่าว มุมมองตลาด และกองทุนเด่นไว้ด้วยกัน
- กราฟราคาย้อนหลังตั้งแต่วันจดทะเบียน
- ตะกร้าเดียว ชำระเงินครั้งเดียวได้หลายกองทุน
- ทุกหน้ามีทั้งภาษาไทยและภาษาอังกฤษ
`,
    en: `
The new app: easier to read, quicker to use
What you should know of a fund now stands on its first screen.

- One home for news, the markets and the funds that stand out
- Prices since the day on which a fund began
- One cart, and one payment for many funds
- Every page in Thai and in English
`,
  },
  {
    id: 205,
    on: '2026-12-01',
    picture: 'leaf-night',
    tags: ['company'],
    th: `
พนักงานวาร์เนลปลูกป่าชายเลน 4,000 ต้น
หนึ่งวันที่โทรศัพท์เงียบ และรองเท้าทุกคู่เลอะโคลน

อาสาสมัคร 120 คนร่วมกับชุมชนชายฝั่งสมุทรสาครปลูกต้นโกงกางบนพื้นที่ 5 ไร่ ชุมชนจะดูแลต้นกล้าต่อ และเราจะกลับไปนับต้นที่รอดในปีหน้า
`,
    en: `
Our people planted 4,000 mangroves
A day of silent phones and muddy shoes.

With a village on the coast of Samut Sakhon, 120 of us planted two acres. The village looks after the young trees, and next year we go back to count those that live.
`,
  },
  {
    id: 206,
    on: '2026-11-24',
    picture: 'percent-day',
    // The link of a video that has not been uploaded yet.
    video: 'https://clip.example/',
    tags: ['company', 'tax'],
    funds: ['RMF', 'RMFBOND', 'IDX50TSF-TSFX'],
    th: `
สัมมนาออนไลน์ วางแผนภาษีให้จบในหนึ่งชั่วโมง
วันพุธที่ 2 ธันวาคม เวลา 19:00 น. ไม่มีค่าใช้จ่าย

เราจะคำนวณด้วยกันว่าท่านซื้อกองทุนลดหย่อนภาษีได้เท่าไร และเลือกกองทุนตามจำนวนปีที่ต้องถือ

วิดีโอย้อนหลังจะอยู่ในหน้านี้เร็ว ๆ นี้
`,
    en: `
An online evening: your tax plan in one hour
Wednesday 2 December at 19:00, free of charge.

Together we work out how much you can put into tax-saving funds, and choose them by the years that you have to keep them.

The recording will soon be here.
`,
  },
  {
    id: 207,
    on: '2026-11-10',
    picture: 'notice-mail-deep',
    tags: ['company'],
    th: `
รายงานทางอีเมลแทนกระดาษ ลูกค้าครึ่งหนึ่งเลือกแล้ว
ได้รับเร็วขึ้นห้าวัน และประหยัดกระดาษปีละหกตัน

หากท่านยังได้รับรายงานทางไปรษณีย์และต้องการเปลี่ยน โทรหาเราได้ในวันทำการ
`,
    en: `
Half of our customers now get their reports by mail
By e-mail, that is: five days sooner, and six tonnes of paper less a year.

If yours still come on paper and you would like to change that, call us on any business day.
`,
  },
  {
    id: 208,
    on: '2026-10-15',
    picture: 'star-day',
    tags: ['company'],
    th: `
รางวัลบริการผู้ลงทุนดีเด่น ปีที่สองติดต่อกัน
สายแรกที่โทรเข้ามาได้พูดกับคนจริงภายใน 20 วินาที

ผู้ลงทุนกว่า 3,000 คนให้คะแนนบริษัทจัดการกองทุนในเรื่องความชัดเจน ความรวดเร็ว และการแก้ปัญหาได้ในครั้งเดียว
`,
    en: `
Best service to investors, for the second year
Who calls us speaks with a person within 20 seconds.

More than 3,000 investors judged fund companies: how clear they are, how quick, and whether one call is enough.
`,
  },
];
