/*
 * Holds what the feed tells about provident funds and retirement, in three lists: reports and
 * notices for members, advice on planning, and fact sheets of the investment plans. The first two
 * are written out in full. The fact sheets differ only in a few words, so a small function builds
 * them from their title, summary and drawing, and adds the same link to each. All of this happens
 * once, when the module loads, and the result has the shape of Story throughout. The ids of the
 * three lists lie in separate ranges, which keeps them unique.
 */
import type { Story } from './story.ts';

/**
 * None of these stories sets `for`, which knows only newcomers and investors and cannot say
 * "members only". Still, feeds.test.ts expects 601 to reach Anan and Ploy but not Niran or Mali,
 * so who sees it is decided outside this data. That test finds 601 by the start of its English
 * title, "Your provident fund in November": rename it and the test fails. A monthly report comes
 * out in the middle of the next month. In 601 the 0.78% of the Moderate Risk plan stands in both
 * the summary and the list, in both languages, so four places change together.
 */
export const reports: Story[] = [
  {
    id: 601,
    on: '2026-12-16',
    picture: 'banner-contribution-night',
    tags: ['provident'],
    th: `
กองทุนสำรองเลี้ยงชีพของท่านในเดือนพฤศจิกายน
แผนความเสี่ยงปานกลางเพิ่มขึ้น 0.78% จากตราสารหนี้และหุ้นต่างประเทศ

- ความเสี่ยงต่ำ: +0.26%
- ความเสี่ยงปานกลางค่อนข้างต่ำ: +0.45%
- ความเสี่ยงปานกลาง: +0.78%
- ความเสี่ยงสูง: +1.05%
- ความเสี่ยงสูงมาก: +1.40%

ตราสารหนี้ได้ประโยชน์จากดอกเบี้ยที่ลดลง ส่วนหุ้นต่างประเทศเพิ่มขึ้นตามผลประกอบการของบริษัทขนาดใหญ่
`,
    en: `
Your provident fund in November
The Moderate Risk plan gained 0.78%, thanks to bonds and global shares.

- Low Risk: +0.26%
- Moderately Low Risk: +0.45%
- Moderate Risk: +0.78%
- High Risk: +1.05%
- Very High Risk: +1.40%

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
แผนใหม่ของกองทุนสำรองเลี้ยงชีพ เริ่มได้ 1 มกราคม
ทำรายการในแอปภายใน 31 ธันวาคม

ท่านเลือกได้จากห้าแผน หรือกำหนดสัดส่วนเอง หากยังมีเวลาทำงานอีกนานกว่า 10 ปี ลองดูว่าสัดส่วนหุ้นในแผนของท่านมากพอที่จะชนะเงินเฟ้อหรือไม่

บางกองทุนเปิดให้เปลี่ยนแผนเฉพาะบางช่วงเวลา แอปจะแสดงช่วงเวลานั้น และวันที่แผนใหม่มีผล
`,
    en: `
A new plan for your provident fund from 1 January
Order it in the app by 31 December.

You choose one of five plans, or set your own percentages. If you have more than ten years of work ahead, see whether your plan holds enough shares to outrun rising prices.

Some funds take changes only in certain periods. The app shows yours, and the day from which the new plan counts.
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

แผนความเสี่ยงต่ำเพิ่มขึ้น 0.23% และแผนความเสี่ยงปานกลางค่อนข้างต่ำเพิ่มขึ้น 0.02% ส่วนแผนความเสี่ยงปานกลางลดลง 0.17% แผนความเสี่ยงสูงลดลง 0.56% และแผนความเสี่ยงสูงมากลดลง 0.92%
`,
    en: `
Your provident fund in October
Shares took a rest, and bonds made up for some of it.

The Low Risk plan gained 0.23%, and the Moderately Low Risk plan 0.02%. The Moderate Risk plan lost 0.17%, the High Risk plan 0.56%, and the Very High Risk plan 0.92%.
`,
  },
  {
    id: 604,
    on: '2026-10-20',
    picture: 'notice-mail-night',
    tags: ['provident', 'app'],
    th: `
ใบแจ้งยอดสมาชิกครึ่งปี ขอรับทางอีเมลได้แล้ว
ยอดเงินของท่าน ณ สิ้นเดือนมิถุนายน ใช้ประกอบการยื่นภาษีได้

เปิดเมนู เลือกรายงานกองทุนสำรองเลี้ยงชีพ แล้วเลือกใบแจ้งยอดสมาชิกของเดือนมิถุนายน 2569 ใบแจ้งยอดจะถึงอีเมลของท่านภายในไม่กี่นาที
`,
    en: `
Have your half-year statement sent to you
Your balance at the end of June, for instance for your tax return.

Open the menu, then Provident Fund Report, and choose the statement of provident fund for June 2026. It reaches your e-mail address within a few minutes.
`,
  },
];

/**
 * Story 651 alone carries the planner's tag, and its text promises that a tap opens the planner;
 * without that tag it would be an ordinary article. The sum in 652 can be checked: 2% of 40,000
 * baht is 800 a month. Paid in at the end of each month, at 5%/12 a month and with a rise of 4%
 * after every twelve months, it grows to about 717,600 baht in 25 years, hence "about 718,000".
 * Paying in once a year would give only about 692,000, so keep the monthly reckoning if you change
 * the salary or the rates.
 */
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
- ท่านเลือกแผนการลงทุนเองได้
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

/**
 * Builds one fact sheet. `th` and `en` bring the title and the summary with a single line break
 * between them; the "\n\n" then makes the blank line after which Story expects the text, here just
 * the link. With one break fewer the link would no longer stand apart from the summary. For 671,
 * `light` is "night" and the picture becomes "sheet-night". Thai comes before English, and as both
 * are strings the compiler won't notice a swap. `more` is spread last, so it can add a field or
 * replace one set above it, and its type doesn't check the names of its fields.
 */
const factSheet = (id: number, on: string, light: string, th: string, en: string, more = {}): Story => ({
  id,
  on,
  picture: `sheet-${light}`,
  tags: ['provident'],
  th: `${th}\n\n[เปิดหนังสือชี้ชวนส่วนสรุป](/feed-files/th/provident-fund.pdf)`,
  en: `${en}\n\n[Open the summary prospectus](/feed-files/en/provident-fund.pdf)`,
  ...more,
});

/**
 * The calls run while the module loads, so `factSheet` has to be defined above this list; a const
 * can't be used before its own line. The first three sheets share one date, and sorting by `on`
 * alone leaves their order to the order written here. Only 674, which compares all five plans,
 * passes `more`, and so it is the only one highlighted. Texts made here begin with the title
 * itself, while those in template strings elsewhere begin with a line break, so whatever reads a
 * Story has to accept both.
 */
export const factSheets: Story[] = [
  factSheet(
    671,
    '2026-12-01',
    'night',
    'แผนความเสี่ยงปานกลาง\nหุ้น 40% สำหรับผู้ที่มีเวลาอีก 5 ปีขึ้นไป',
    'The Moderate Risk plan\n40% shares, for those who have five years or more.',
  ),
  factSheet(
    672,
    '2026-12-01',
    'day',
    'แผนความเสี่ยงต่ำ\nมั่นคงที่สุดในห้าแผน สำหรับผู้ที่ใกล้เกษียณ',
    'The Low Risk plan\nThe steadiest of the five, for those who retire soon.',
  ),
  factSheet(
    673,
    '2026-12-01',
    'deep',
    'แผนความเสี่ยงสูงมาก\nลงทุนในหุ้นทั้งหมด เติบโตได้มากที่สุดและแกว่งมากที่สุด สำหรับผู้ที่มีเวลา 10 ปีขึ้นไป',
    'The Very High Risk plan\nShares alone: it can grow most and swings most, for those who have ten years or more.',
  ),
  factSheet(
    674,
    '2026-11-30',
    'deep',
    'เลือกแผนกองทุนสำรองเลี้ยงชีพจากเอกสารเดียว\nเทียบนโยบาย ผลตอบแทน และค่าใช้จ่ายของทั้งห้าแผน',
    'All plans of the provident fund in one document\nWhat the five invest in, what they have earned and what they cost.',
    { highlight: true },
  ),
];
