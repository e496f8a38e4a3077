import type { Story } from './story.ts';

export const reports: Story[] = [
  {
    id: 601,
    on: '2026-12-16',
    picture: 'banner-contribution-night',
    tags: ['provident'],
    th: `
กองทุนสำรองเลี้ยงชีพของท่านในเดือนพฤศจิกายน
แผนผสมเพิ่มขึ้น 0.82% จากตราสารหนี้และหุ้นต่างประเทศ

- แผนตราสารหนี้: +0.41%
- แผนผสม: +0.82%
- แผนหุ้น: +1.37%

ตราสารหนี้ได้ประโยชน์จากดอกเบี้ยที่ลดลง ส่วนหุ้นต่างประเทศเพิ่มขึ้นตามผลประกอบการของบริษัทขนาดใหญ่
`,
    en: `
Your provident fund in November
The mixed plan gained 0.82%, thanks to bonds and global shares.

- Bond plan: +0.41%
- Mixed plan: +0.82%
- Share plan: +1.37%

Bonds gained from lower interest rates, and global shares from the results of large companies.
`,
  },
  {
    id: 602,
    on: '2026-12-07',
    highlight: true,
    picture: 'banner-provident-fund-deep',
    tags: ['provident', 'retire'],
    th: `
เปลี่ยนแผนลงทุนกองทุนสำรองเลี้ยงชีพได้ถึง 31 ธันวาคม
ครั้งถัดไปคือเดือนมิถุนายนปีหน้า

หากท่านยังมีเวลาทำงานอีกนานกว่า 10 ปี ลองดูว่าสัดส่วนหุ้นในแผนของท่านมากพอที่จะชนะเงินเฟ้อหรือไม่
`,
    en: `
Change your provident fund’s plan until 31 December
The next time is in June.

If you have more than ten years of work ahead, see whether your plan holds enough shares to outrun rising prices.
`,
  },
  {
    id: 603,
    on: '2026-11-16',
    picture: 'banner-contribution-day',
    tags: ['provident'],
    th: `
กองทุนสำรองเลี้ยงชีพของท่านในเดือนตุลาคม
เดือนที่ตลาดหุ้นพัก ตราสารหนี้ช่วยประคอง

แผนตราสารหนี้เพิ่มขึ้น 0.36% แผนผสมลดลง 0.12% และแผนหุ้นลดลง 0.94%
`,
    en: `
Your provident fund in October
Shares took a rest, and bonds made up for some of it.

The bond plan gained 0.36%. The mixed plan lost 0.12%, and the share plan 0.94%.
`,
  },
  {
    id: 604,
    on: '2026-10-20',
    picture: 'notice-mail-night',
    tags: ['provident', 'app'],
    th: `
ใบแจ้งยอดสมาชิกครึ่งปี ดูในแอปได้แล้ว
เงินสะสมของท่าน เงินสมทบของนายจ้าง และผลประโยชน์ แยกให้เห็นทีละส่วน

เปิดหน้าพอร์ตลงทุน แล้วเลือกกองทุนสำรองเลี้ยงชีพ ท่านดาวน์โหลดใบแจ้งยอดหรือส่งไปยังอีเมลของท่านได้
`,
    en: `
Your half-year statement is in the app
What you paid in, what your employer added, and what both have earned.

Open your portfolio and choose the provident fund. You can download the statement, or have it sent to your e-mail address.
`,
  },
];

export const planning: Story[] = [
  {
    id: 651,
    on: '2026-12-11',
    picture: 'notice-retirement-deep',
    tags: ['sunvale', 'retire'],
    th: `
เงินเกษียณของท่านพอหรือไม่ ดูได้ใน 3 นาที
Sunvale รวมเงินทุกก้อนของท่านไว้ในภาพเดียว

ใส่อายุที่อยากเกษียณและเงินที่อยากใช้ต่อเดือน Sunvale จะบอกว่าเงินของท่านพอใช้ถึงอายุเท่าไร และต้องออมเพิ่มอีกเท่าไรหากยังไม่พอ

เปิด Sunvale ได้จากการ์ดนี้ในหน้าแรก
`,
    en: `
Will your retirement money be enough?
Sunvale puts all of your savings into one picture, in three minutes.

Tell it when you would like to stop working, and what you want to spend in a month. It shows until what age your money will last, and what to add if that is too soon.

A tap on this card on your home opens Sunvale.
`,
  },
  {
    id: 652,
    on: '2026-12-04',
    picture: 'leaf-deep',
    tags: ['provident', 'retire'],
    th: `
สะสมเพิ่มอีก 2% ของเงินเดือน ได้อะไรเมื่อเกษียณ
วันนี้เดือนละ 800 บาท อีก 25 ปีมากกว่า 700,000 บาท

สมมติว่าเงินเดือน 40,000 บาทและเพิ่มขึ้นปีละ 4% กองทุนให้ผลตอบแทนปีละ 5% เงินสะสมที่เพิ่มขึ้น 2% จะกลายเป็นประมาณ 718,000 บาทเมื่อครบ 25 ปี

เงินสะสมส่วนนี้นำไปลดหย่อนภาษีได้ด้วย ท่านจึงจ่ายจริงน้อยกว่า 800 บาท
`,
    en: `
What 2% more of your salary does for you
800 baht a month today, more than 700,000 in 25 years.

Say you earn 40,000 baht, with a rise of 4% a year, and the fund returns 5%. Another 2% of your salary then grows to about 718,000 baht in 25 years.

It lowers your tax as well, so that you really pay less than 800 baht.
`,
  },
  {
    id: 653,
    on: '2026-11-25',
    picture: 'banner-social-security-night',
    tags: ['retire'],
    th: `
หลังเกษียณ เงินมาจากไหนได้บ้าง
บำนาญประกันสังคม กองทุนสำรองเลี้ยงชีพ และเงินออมของท่านเอง

- ประกันสังคม: จ่ายทุกเดือนตลอดชีวิต แต่มักไม่พอค่าใช้จ่ายทั้งหมด
- กองทุนสำรองเลี้ยงชีพ: รับเป็นก้อนหรือทยอยรับเป็นงวด
- เงินออมและกองทุนรวม: ใช้เมื่อไรก็ได้ตามที่ท่านวางแผน

ลำดับการใช้มีผลต่อภาษี โดยทั่วไปควรใช้เงินที่เสียภาษีแล้วก่อน
`,
    en: `
Where your money comes from once you stop working
A pension, your provident fund, and what you have saved yourself.

- Social security pays every month for life, but seldom covers everything.
- Your provident fund comes as one sum, or in parts.
- Your savings and mutual funds are there whenever you plan it.

The order matters for your tax. Most people do best to begin with what has been taxed already.
`,
  },
  {
    id: 654,
    on: '2026-11-14',
    highlight: true,
    picture: 'banner-plan-deep',
    tags: ['provident'],
    th: `
เปลี่ยนงาน อย่าเพิ่งถอนกองทุนสำรองเลี้ยงชีพ
สามทางเลือกที่รักษาทั้งอายุสมาชิกและสิทธิทางภาษี

- โอนไปกองทุนสำรองเลี้ยงชีพของนายจ้างใหม่
- คงเงินไว้ในกองทุนเดิม
- โอนไปกองทุน RMF สำหรับกองทุนสำรองเลี้ยงชีพ

หากถอนออกก่อนอายุ 55 ปี เงินส่วนใหญ่จะถูกนำไปคำนวณภาษี
`,
    en: `
A new job? Don’t take out your provident fund yet
Three ways to keep your years as a member, and your tax benefit.

- Move it to the provident fund of your new employer.
- Leave it where it is.
- Move it to an RMF that takes provident funds.

If you take it out before the age of 55, most of it is taxed.
`,
  },
  {
    id: 655,
    on: '2026-10-28',
    picture: 'notice-question-deep',
    tags: ['provident'],
    th: `
กองทุนสำรองเลี้ยงชีพ ตอบ 4 คำถามของคนเริ่มงาน
นายจ้างเติมเงินให้ท่านทุกเดือน แต่ต้องสมัครก่อน

- สะสมได้ 2% ถึง 15% ของเงินเดือน
- นายจ้างสมทบให้ไม่น้อยกว่า 2%
- ยิ่งทำงานนาน ยิ่งได้รับเงินสมทบในสัดส่วนที่สูงขึ้น
- ท่านเลือกแผนลงทุนเองได้
`,
    en: `
Your first job: four answers about the provident fund
Your employer adds money every month. But you have to join.

- You put in 2% to 15% of your salary.
- Your employer adds 2% or more.
- The longer you stay, the larger the part of it that is yours.
- You choose your own plan.
`,
  },
];

const factSheet = (id: number, on: string, light: string, th: string, en: string, more = {}): Story => ({
  id,
  on,
  picture: `sheet-${light}`,
  tags: ['provident'],
  th: `${th}\n\n[เปิดหนังสือชี้ชวนส่วนสรุป](/feed-files/th/provident-fund.pdf)`,
  en: `${en}\n\n[Open the summary prospectus](/feed-files/en/provident-fund.pdf)`,
  ...more,
});

export const factSheets: Story[] = [
  factSheet(
    671,
    '2026-12-01',
    'night',
    'แผนผสม\nหุ้นไม่เกิน 40% สำหรับผู้ที่มีเวลาอีก 5 ปีขึ้นไป',
    'The mixed plan\nUp to 40% shares, for those who have five years or more.',
  ),
  factSheet(
    672,
    '2026-12-01',
    'day',
    'แผนตราสารหนี้\nมั่นคงที่สุดในสามแผน สำหรับผู้ที่ใกล้เกษียณ',
    'The bond plan\nThe steadiest of the three, for those who retire soon.',
  ),
  factSheet(
    673,
    '2026-12-01',
    'deep',
    'แผนหุ้น\nเติบโตได้มากที่สุดและแกว่งมากที่สุด สำหรับผู้ที่มีเวลา 10 ปีขึ้นไป',
    'The share plan\nIt can grow most and swings most: for those who have ten years or more.',
  ),
  factSheet(
    674,
    '2026-11-30',
    'deep',
    'เลือกแผนกองทุนสำรองเลี้ยงชีพจากตารางเดียว\nเทียบนโยบาย ความเสี่ยง และค่าใช้จ่ายของทั้งสามแผน',
    'All plans of the provident fund in one table\nWhat they invest in, what they risk and what they cost.',
    { highlight: true },
  ),
];
