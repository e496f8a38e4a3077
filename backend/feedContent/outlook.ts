/*
 * Holds the market commentary of the feed: the outlook for the year, a weekly note, and pieces on
 * single markets and kinds of assets, each with the funds that go with it. It is one array of
 * plain data in the shape of Story, which the feed service turns into articles. Figures and advice
 * are fixed words that suit the day in `on`. Nothing computes them, so a changed number has to be
 * changed by hand in both languages. A fund code may stand in several stories, as DIV does in 102
 * and 103, because the funds are looked up from the story.
 */
import type { Story } from './story.ts';

/**
 * The order here is not by date: 101 of 21 December stands before 102 of 25 December, and 104
 * before 105. Whoever needs the newest must compare `on`, which sorts correctly as text. Nor does
 * the tag `outlook` stand for this list, since 106 goes without it. Some numbers hang together. In
 * 106, five years times a fall of 1% gives the gain of about 5%. In 104, exactly 10% in gold still
 * means keep. The three market days in 102 are 28 to 30 December, which agrees with the last
 * business day in news story 201.
 */
export const outlook: Story[] = [
  {
    id: 101,
    on: '2026-12-21',
    highlight: true,
    picture: 'outlook-night',
    tags: ['outlook', 'rates', 'bonds'],
    funds: ['STFI', 'CORP', 'BOND', 'GOLD', 'BALINC'],
    th: `
มุมมองการลงทุนประจำปี 2570 รับมือดอกเบี้ยขาลง
หุ้น ตราสารหนี้ และทองคำตอบรับดอกเบี้ยที่ลดลงไม่เหมือนกัน สรุปให้อ่านจบใน 5 นาที

หลังจากสองปีที่ดอกเบี้ยอยู่ในระดับสูง ธนาคารกลางหลายแห่งเริ่มปรับลดลง เงินฝากให้ผลตอบแทนน้อยลง ผู้ลงทุนจึงกลับมาถามว่าควรวางเงินไว้ที่ไหน

คำตอบขึ้นอยู่กับเวลาที่ท่านลงทุนได้ มากกว่าการคาดเดาว่าดอกเบี้ยจะลดลงอีกกี่ครั้ง

## ตราสารหนี้ได้ประโยชน์ก่อน

เมื่อดอกเบี้ยใหม่ต่ำลง ตราสารหนี้เดิมที่จ่ายดอกเบี้ยสูงกว่าจะมีราคาเพิ่มขึ้น ยิ่งอายุคงเหลือยาว ราคายิ่งเปลี่ยนแปลงมาก ทั้งขาขึ้นและขาลง

## หุ้นต้องดูกำไรประกอบ

ต้นทุนการกู้ยืมที่ลดลงช่วยให้บริษัทมีกำไรมากขึ้น แต่หากดอกเบี้ยลดลงเพราะเศรษฐกิจชะลอตัว รายได้ของบริษัทก็อาจลดลงด้วย

![](banner-contribution-day)

## ทองคำไม่มีดอกเบี้ยให้เสียดาย

ทองคำไม่จ่ายดอกเบี้ย เมื่อเงินฝากให้ผลตอบแทนน้อยลง การถือทองคำจึงเสียโอกาสน้อยลงไปด้วย แต่ราคาแกว่งแรง ควรเป็นเพียงส่วนน้อยของพอร์ต

## ก่อนปรับพอร์ต ลองตอบ 3 ข้อนี้

- ท่านต้องใช้เงินก้อนนี้เมื่อไร
- ระดับความเสี่ยงของท่านยังเหมือนเดิมหรือไม่
- การสับเปลี่ยนกองทุนมีค่าธรรมเนียมเท่าไร

หากคำตอบทั้งสามข้อไม่เปลี่ยน แผนเดิมของท่านอาจยังเหมาะสมอยู่ อ่านเพิ่มเติมได้ใน[รายงานภาวะตลาดฉบับเต็ม](/feed-files/th/market-report.pdf)
`,
    en: `
Outlook 2027: what lower rates mean for you
Shares, bonds and gold each answer lower rates in their own way. A five-minute summary.

After two years of high interest rates, many central banks have begun to lower them. Deposits pay less, and investors ask again where their money should lie.

The answer depends more on how long you can leave it there than on guessing how many cuts will follow.

## Bonds gain first

When new bonds pay less, the older ones with their higher interest are worth more. The longer a bond still runs, the more its price moves, up as well as down.

## Shares need profits, too

Cheaper loans leave companies more of what they earn. But where rates fall because the economy slows down, their sales may fall as well.

![](banner-contribution-day)

## Gold pays no interest to miss

Gold never pays any. When deposits pay less, holding gold costs you less of a chance. Its price swings widely, though: let it be a small part of what you own.

## Three questions before you change anything

- When will you need this money?
- Does your risk level still fit you?
- What would the fees of a switch cost you?

If none of your answers has changed, your plan may well stay as it is. More in the [full market report](/feed-files/en/market-report.pdf).
`,
  },
  {
    id: 102,
    on: '2026-12-25',
    picture: 'banner-invest-day',
    tags: ['outlook', 'thai'],
    funds: ['SET50', 'DIV', 'BANKS'],
    th: `
สัปดาห์สุดท้ายของปี ตลาดเงียบแต่ไม่หลับ
ปริมาณซื้อขายน้อย ราคาจึงเคลื่อนไหวแรงกว่าข่าว

ช่วงปลายปีผู้ลงทุนรายใหญ่ปิดสมุดบัญชีกันแล้ว คำสั่งซื้อเพียงไม่กี่รายการก็ทำให้ราคาขยับได้มาก อย่าเพิ่งอ่านความหมายจากตัวเลขของสัปดาห์นี้

- ตลาดหุ้นไทยเพิ่มขึ้นเล็กน้อย นำโดยกลุ่มธนาคาร
- อัตราผลตอบแทนพันธบัตรอายุ 10 ปีทรงตัว
- ทองคำพักฐานหลังขึ้นติดต่อกันสามสัปดาห์

สัปดาห์หน้าตลาดเปิดทำการเพียงสามวัน สิ่งที่น่าติดตามคือตัวเลขส่งออกเดือนพฤศจิกายน
`,
    en: `
The last week of the year: quiet, not asleep
With little trade, prices move more than the news does.

Large investors have closed their books. A few orders are enough to move a price, so don’t read too much into this week’s figures.

- Thai shares gained a little, led by the banks.
- The yield of ten-year government bonds stood still.
- Gold rests after three weeks of gains.

Next week the market opens on three days only. The figure to watch is November’s exports.
`,
  },
  {
    id: 103,
    on: '2026-12-18',
    picture: 'summit-night',
    tags: ['outlook', 'thai'],
    funds: ['DIV', 'MIDCAP', 'GOVERN'],
    th: `
หุ้นไทยปีหน้า ใครได้ประโยชน์จากนักท่องเที่ยว
โรงแรมเห็นผลก่อน แต่ร้านค้าและโรงพยาบาลเห็นผลนานกว่า

จำนวนนักท่องเที่ยวใกล้กลับไปเท่าจุดสูงสุดเดิม ราคาหุ้นโรงแรมรับข่าวนี้ไปมากแล้ว

## มองให้ไกลกว่าโรงแรม

นักท่องเที่ยวหนึ่งคนใช้จ่ายที่สนามบิน ร้านอาหาร ร้านค้าปลีก และโรงพยาบาล รายได้ส่วนนี้กระจายตัวและผันผวนน้อยกว่าราคาห้องพัก

## ความเสี่ยงที่ต้องดู

ค่าเงินบาทที่แข็งขึ้นทำให้ประเทศไทยแพงขึ้นในสายตาผู้มาเยือน กองทุนที่ถือหุ้นหลายกลุ่มจึงเหมาะกว่าการเลือกเพียงกลุ่มเดียว
`,
    en: `
Thai shares next year: who gains from the visitors?
Hotels feel it first. Shops and hospitals feel it longer.

Almost as many people visit Thailand as in its best year. The shares of hotels have taken most of that news in already.

## Look beyond the hotels

A visitor also spends at the airport, in restaurants, shops and hospitals. That income is spread out, and swings less than the price of a room.

## What could go wrong

A stronger baht makes Thailand dearer for those who come. So a fund with many kinds of companies suits most people better than a single kind.
`,
  },
  {
    id: 104,
    on: '2026-12-11',
    picture: 'ingots-day',
    tags: ['outlook', 'gold'],
    funds: ['GOLD', 'RMFGOLD'],
    th: `
ทองคำใกล้จุดสูงสุด ซื้อ ถือ หรือรอ
คำตอบอยู่ที่สัดส่วนในพอร์ต ไม่ใช่ที่ราคาวันนี้

ธนาคารกลางหลายแห่งยังซื้อทองคำต่อเนื่อง และดอกเบี้ยที่ลดลงช่วยหนุนราคา แต่ราคาที่ขึ้นมาเร็วก็ลงได้เร็วเช่นกัน

- หากท่านยังไม่มีทองคำ: ทยอยซื้อทีละน้อย
- หากมีอยู่ 5 ถึง 10% ของพอร์ต: ถือต่อได้
- หากราคาที่ขึ้นทำให้มีเกิน 10%: พิจารณาขายส่วนที่เกิน
`,
    en: `
Gold near its high: buy, hold or wait?
The answer lies in how much of it you have, not in today’s price.

Many central banks go on buying, and lower interest rates help. But what has risen quickly can fall as quickly.

- If you have none: buy a little at a time.
- If it is 5 to 10% of what you own: you can keep it.
- If its rise has made it more than that: think of selling the rest.
`,
  },
  {
    id: 105,
    on: '2026-12-12',
    highlight: true,
    picture: 'globe-deep',
    tags: ['outlook', 'world'],
    funds: ['GQUALITY', 'USBLUE', 'INDIA', 'GBOND'],
    th: `
สามเรื่องที่เราจับตาในปี 2570
กำไรของบริษัทเทคโนโลยี ค่าเงิน และราคาพลังงาน

## กำไรต้องตามราคาให้ทัน

ราคาหุ้นเทคโนโลยีขึ้นนำกำไรมาสองปี ปีหน้าผู้ลงทุนจะถามหารายได้จากเงินที่ลงทุนไปแล้ว

## ค่าเงินเปลี่ยนผลตอบแทนของท่านได้

กองทุนที่ไม่ป้องกันความเสี่ยงจากอัตราแลกเปลี่ยนได้กำไรเมื่อเงินบาทอ่อน และขาดทุนเมื่อเงินบาทแข็ง

## พลังงานราคาถูก ดีต่อเงินเฟ้อ

น้ำมันที่ราคาต่ำช่วยให้ธนาคารกลางลดดอกเบี้ยได้ง่ายขึ้น แต่กดดันบริษัทพลังงาน
`,
    en: `
Three things we watch in 2027
What technology earns, where currencies go, and what energy costs.

## Profits have to catch up

For two years the shares of technology companies have risen ahead of their profits. Next year investors will ask what all that spending brings in.

## A currency can change your return

A fund that doesn’t hedge gains when the baht weakens, and loses when it grows stronger.

## Cheap energy keeps prices down

That makes it easier for central banks to lower rates, and harder for energy companies to earn.
`,
  },
  {
    id: 106,
    on: '2026-12-04',
    picture: 'banner-contribution-deep',
    tags: ['bonds', 'rates'],
    funds: ['BOND', 'STFI', 'CORP', 'STATE'],
    th: `
ตราสารหนี้สั้นหรือยาว เลือกอย่างไรเมื่อดอกเบี้ยลง
ยิ่งอายุยาว ยิ่งได้มากเมื่อดอกเบี้ยลด และเสียมากเมื่อคาดผิด

กองทุนตราสารหนี้บอกอายุเฉลี่ยของตราสารที่ถือไว้ หากดอกเบี้ยในตลาดลดลง 1% กองทุนที่มีอายุเฉลี่ย 5 ปีจะมีมูลค่าเพิ่มขึ้นประมาณ 5% หากดอกเบี้ยเพิ่มขึ้น ผลก็กลับกัน

## เลือกตามเวลาของท่าน

หากต้องใช้เงินภายใน 2 ปี กองทุนระยะสั้นเหมาะกว่า แม้ผลตอบแทนจะน้อยลง หากมีเวลามากกว่านั้น อายุปานกลางให้ความสมดุลที่ดี
`,
    en: `
Short bonds or long ones, now that rates fall?
The longer they run, the more you gain from a cut, and lose from a wrong guess.

A bond fund tells how long its bonds run on average. If rates fall by 1%, a fund of five years gains about 5%. If they rise, it loses as much.

## Let your own time decide

If you need the money within two years, take a short fund, even if it pays less. With more time, a middle one is a good balance.
`,
  },
  {
    id: 107,
    on: '2026-11-27',
    picture: 'globe-day',
    tags: ['outlook', 'world'],
    funds: ['VIETNAM', 'INDIA', 'CHINA'],
    th: `
เวียดนามและอินเดีย เติบโตเร็วแต่ไม่เรียบ
สองตลาดที่ให้ผลตอบแทนดี กับผู้ลงทุนที่ไม่ต้องรีบขาย

เศรษฐกิจทั้งสองประเทศโตปีละมากกว่า 6% แต่ตลาดหุ้นเคยลดลงเกิน 30% ภายในหนึ่งปีมาแล้วทั้งคู่

หากสนใจ ให้จำกัดไว้ไม่เกิน 10% ของพอร์ต และวางแผนถือไม่น้อยกว่า 7 ปี
`,
    en: `
Vietnam and India: fast, but not smooth
Two markets that reward people who needn’t sell in a hurry.

Both economies grow by more than 6% a year. And both stock markets have lost over 30% within a year before.

If you are interested, keep them below 10% of what you own, and plan to stay for seven years or more.
`,
  },
  {
    id: 108,
    on: '2026-11-13',
    picture: 'banner-investment-deep',
    tags: ['outlook', 'world'],
    funds: ['GTECH', 'ROBOT', 'AIFRONT'],
    th: `
หุ้นเทคโนโลยีแพงไปหรือยัง
ราคาเทียบกำไรสูงกว่าค่าเฉลี่ย แต่ต่ำกว่าที่หลายคนคิด

ราคาหุ้นเทคโนโลยีโลกอยู่ที่ประมาณ 27 เท่าของกำไรปีหน้า ค่าเฉลี่ยสิบปีอยู่ที่ 22 เท่า

บริษัทขนาดใหญ่มีเงินสดมากและหนี้น้อย จึงต่างจากยุคที่ราคาขึ้นเพราะความหวังเพียงอย่างเดียว แต่เมื่อความคาดหวังสูง ข่าวเล็กน้อยก็ทำให้ราคาลดลงได้แรง
`,
    en: `
Has technology become too dear?
Dearer than its average, but less so than many think.

Technology shares of the world cost about 27 times next year’s profits. The average of ten years is 22.

The large companies have much cash and little debt, unlike in the days when prices rose on hope alone. But where hopes are high, a small piece of news can push a price far down.
`,
  },
  {
    id: 109,
    on: '2026-10-30',
    picture: 'leaf-day',
    tags: ['outlook', 'world'],
    funds: ['CLEAN', 'NEWGREEN', 'OIL'],
    th: `
พลังงานสะอาดหลังสองปีที่เหนื่อยล้า
ต้นทุนลดลง คำสั่งซื้อกลับมา แต่ราคาหุ้นยังไม่เชื่อ

ดอกเบี้ยสูงทำให้โครงการใหม่แพงขึ้นและถูกเลื่อนออกไป เมื่อดอกเบี้ยลดลง โครงการเหล่านั้นเริ่มกลับมา

กองทุนกลุ่มนี้เหมาะเป็นส่วนเสริมสำหรับผู้ที่รับความผันผวนได้สูง ไม่ใช่แกนหลักของพอร์ต
`,
    en: `
Clean energy after two tired years
Costs fall and orders return. Share prices don’t believe it yet.

High interest rates made new plants dearer, and many were put off. With lower rates they begin to come back.

Such a fund completes a portfolio for people who can bear wide swings. It is no place for most of your money.
`,
  },
];
