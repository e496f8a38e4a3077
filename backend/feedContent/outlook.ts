import type { Story } from './story.ts';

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

![](bars-day)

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

![](bars-day)

## Gold pays no interest to miss

Gold never pays any. When deposits pay less, holding gold costs you less of a chance. Its price swings widely, though: let it be a small part of what you own.

## Three questions before you change anything

- When will you need this money?
- Does your risk level still fit you?
- What would the fees of a switch cost you?

If none of your answers has changed, your plan may well stay as it is. More in the [full market report](/feed-files/en/market-report.pdf).
`,
  },
];
