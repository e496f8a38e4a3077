import type { Story } from './story.ts';

export const knowledge: Story[] = [
  {
    id: 301,
    on: '2026-12-24',
    highlight: true,
    for: 'newcomers',
    picture: 'outlook-day',
    tags: ['start', 'risk'],
    funds: ['CASH', 'BALINC'],
    th: `
ตลาดขึ้นลงทุกวัน ใจเราไม่ต้องขึ้นลงตาม
สามเรื่องที่ควรรู้ก่อนเริ่มลงทุนครั้งแรก

ราคาหน่วยลงทุนเปลี่ยนทุกวันทำการ วันที่ราคาลดลงไม่ได้แปลว่าท่านขาดทุนแล้ว ท่านจะขาดทุนจริงก็ต่อเมื่อขายในวันนั้น

## หนึ่ง แยกเงินที่ต้องใช้ออกก่อน

เก็บเงินสำหรับค่าใช้จ่าย 3 ถึง 6 เดือนไว้ในที่ที่ถอนได้ทันที แล้วจึงนำส่วนที่เหลือมาลงทุน

## สอง เวลาช่วยท่านได้มากกว่าจังหวะ

ยิ่งลงทุนนาน ปีที่ดีกับปีที่ไม่ดียิ่งเฉลี่ยเข้าหากัน ไม่มีใครเดาจุดต่ำสุดได้ทุกครั้ง

## สาม รู้ว่าตนเองรับได้แค่ไหน

แบบประเมินความเสี่ยงใช้เวลาไม่ถึง 5 นาที และบอกท่านว่ากองทุนระดับใดเหมาะกับท่าน
`,
    en: `
Markets rise and fall. You needn’t.
Three things to know before you first invest.

The price of a fund changes every business day. On a day when it falls you have lost nothing yet: only who sells that day has.

## One: put aside what you will need

Keep what you spend in three to six months where you can take it out at once. Invest from the rest.

## Two: time does more for you than timing

The longer you stay, the more good and bad years even out. Nobody guesses the lowest day every time.

## Three: know how much you can bear

The risk assessment takes less than five minutes, and tells you which funds suit you.
`,
  },
  {
    id: 302,
    on: '2026-12-22',
    highlight: true,
    for: 'newcomers',
    picture: 'first-fund-day',
    tags: ['start', 'risk'],
    funds: ['CASH', 'BALINC', 'SET50'],
    th: `
กองทุนแรกของท่าน เริ่มอย่างไรให้สบายใจ
เลือกกองทุนให้ตรงกับเป้าหมายและความเสี่ยงที่รับได้

กองทุนแรกไม่จำเป็นต้องเป็นกองทุนที่ดีที่สุด ขอเพียงเป็นกองทุนที่ท่านเข้าใจและถือต่อได้ในวันที่ตลาดไม่ดี

## เริ่มจากวันที่ต้องใช้เงิน

- ภายใน 1 ปี: กองทุนตลาดเงิน
- 1 ถึง 3 ปี: กองทุนตราสารหนี้
- 3 ถึง 7 ปี: กองทุนผสม
- มากกว่า 7 ปี: กองทุนหุ้น

## เริ่มด้วยจำนวนน้อย

หลายกองทุนเริ่มต้นที่ 1,000 บาท ลองซื้อครั้งแรก ดูว่าราคาเคลื่อนไหวอย่างไร แล้วจึงตั้งแผนลงทุนประจำ
`,
    en: `
Your first fund: a calm way to begin
Choose one that fits your goal, and a risk that lets you sleep.

Your first fund need not be the best one. It is enough that you understand it, and can keep it on a bad day.

## Begin with the day you need the money

- Within a year: a money market fund
- In one to three years: a bond fund
- In three to seven years: a mixed fund
- Later: a share fund

## Begin with little

Many funds take 1,000 baht. Buy once, watch how the price moves, and then set up a savings plan.
`,
  },
  {
    id: 303,
    on: '2026-12-26',
    picture: 'bars-day',
    tags: ['plan', 'start'],
    funds: ['SET50', 'BALINC', 'GQUALITY'],
    th: `
ลงทุนเท่ากันทุกเดือน หรือครั้งเดียว
เมื่อราคาลง เงินเท่าเดิมซื้อหน่วยลงทุนได้มากขึ้น ลองดูผลที่ต่างกันเมื่อครบ 10 ปี

สมมติว่าท่านมีเงิน 120,000 บาท ท่านจะลงทุนวันนี้ทั้งหมด หรือเดือนละ 1,000 บาทเป็นเวลา 10 ปี

## ตลาดขาขึ้น เงินก้อนเดียวได้เปรียบ

เงินทั้งหมดทำงานตั้งแต่วันแรก แต่หากตลาดลดลงในปีแรก ท่านจะเห็นเงินทั้งก้อนลดลงไปพร้อมกัน

## ตลาดผันผวน ทยอยลงทุนสบายใจกว่า

เงิน 1,000 บาทซื้อได้ 100 หน่วยเมื่อราคา 10 บาท และซื้อได้ 125 หน่วยเมื่อราคาเหลือ 8 บาท ต้นทุนเฉลี่ยของท่านจึงต่ำกว่าราคาเฉลี่ย

## ทางสายกลาง

แบ่งเงินก้อนเป็น 6 ถึง 12 งวด แล้วให้แผนลงทุนประจำซื้อให้ท่านในวันเดียวกันของทุกเดือน
`,
    en: `
The same sum every month, or all at once?
A falling price buys you more units, a rising one fewer. What that does over ten years.

Say you have 120,000 baht. Will you invest it today, or 1,000 baht a month for ten years?

## When markets rise, all at once wins

All of your money works from the first day. But if the market falls in the first year, you watch all of it fall.

## When they swing, month by month is calmer

1,000 baht buys 100 units at 10 baht, and 125 units at 8 baht. So what you pay for a unit is less than its average price.

## The way between

Split the sum into six to twelve parts, and let a savings plan buy for you on the same day of every month.
`,
  },
  {
    id: 304,
    on: '2026-12-18',
    picture: 'pie-night',
    tags: ['risk', 'outlook'],
    funds: ['BALINC', 'GROWTH', 'FLEX'],
    th: `
กระจายการลงทุนแค่ไหนจึงพอดี
ถือหลายกองทุนไม่ได้แปลว่ากระจายความเสี่ยงเสมอไป

กองทุนหุ้นไทยห้ากองอาจถือหุ้นสิบตัวเดียวกัน สิ่งที่ช่วยท่านในปีที่ไม่ดีคือสินทรัพย์ที่เคลื่อนไหวต่างกัน ไม่ใช่จำนวนกองทุน

## สามถึงห้ากองทุนมักเพียงพอ

- ตราสารหนี้ เพื่อความมั่นคง
- หุ้นไทยและหุ้นต่างประเทศ เพื่อการเติบโต
- ทองคำหรืออสังหาริมทรัพย์ เป็นส่วนเสริม

ปีละครั้ง ดูว่าสัดส่วนยังเป็นอย่างที่ท่านตั้งใจไว้หรือไม่
`,
    en: `
How widely should you spread your money?
Many funds are not always many different things.

Five funds of Thai shares may hold the same ten companies. What helps you in a bad year is things that move differently, not the number of funds.

## Three to five are often enough

- Bonds, to be steady
- Thai and global shares, to grow
- Gold or property, to complete them

Once a year, see whether the parts are still what you meant them to be.
`,
  },
  {
    id: 305,
    on: '2026-12-14',
    picture: 'umbrella-day',
    tags: ['retire', 'plan'],
    funds: ['RETIRE35', 'RMF'],
    th: `
เกษียณอย่างสบายใจ เริ่มเก็บเงินเมื่อไรดี
เริ่มก่อน 10 ปี เก็บเพียงครึ่งเดียวต่อเดือนก็ถึงเป้าหมายเท่ากัน

คำตอบสั้นที่สุดคือเดือนนี้ คำตอบที่ยาวกว่าอยู่ในตัวเลขด้านล่าง ซึ่งคิดที่ผลตอบแทนปีละ 5% เพื่อให้มีเงิน 5 ล้านบาทเมื่ออายุ 60 ปี

- เริ่มที่อายุ 25 ปี: เดือนละประมาณ 4,400 บาท
- เริ่มที่อายุ 35 ปี: เดือนละประมาณ 8,400 บาท
- เริ่มที่อายุ 45 ปี: เดือนละประมาณ 18,700 บาท

ผลตอบแทนจริงไม่แน่นอน แต่ลำดับของตัวเลขไม่เปลี่ยน: เวลาเป็นผู้ช่วยที่ราคาถูกที่สุด
`,
    en: `
When to start saving for an easy retirement
Ten years earlier, and half as much a month takes you to the same place.

The shortest answer is this month. The longer one is in these figures, for 5 million baht at the age of 60 with a return of 5% a year.

- From the age of 25: about 4,400 baht a month
- From the age of 35: about 8,400 baht a month
- From the age of 45: about 18,700 baht a month

Nobody knows the real return. But the order of the figures stays: time is the cheapest helper you can have.
`,
  },
  {
    id: 306,
    on: '2026-12-09',
    picture: 'sheet-deep',
    tags: ['start'],
    th: `
อ่านหนังสือชี้ชวนให้เข้าใจใน 3 นาที
สี่จุดที่ควรดูก่อนซื้อทุกครั้ง

หนังสือชี้ชวนส่วนสรุปข้อมูลสำคัญมีเพียงไม่กี่หน้า ดูสี่จุดนี้ก่อน

- กองทุนลงทุนในอะไร
- ระดับความเสี่ยง 1 ถึง 8
- ค่าธรรมเนียมที่เก็บจริง
- ผลการดำเนินงานย้อนหลัง เทียบกับดัชนีชี้วัด

ท่านจะพบเอกสารนี้ในหน้าของทุกกองทุน เช่น [VARNEL BALINC](zolmapp://fundInfo?fund_code=VARNEL%20BALINC)
`,
    en: `
Understand a fund fact sheet in three minutes
Four places to look at before you buy.

A fact sheet has only a few pages. Look at these first:

- what the fund invests in
- its risk level, from 1 to 8
- the fees that are really charged
- its past returns, beside those of its benchmark

You find it on the page of every fund, such as [VARNEL BALINC](zolmapp://fundInfo?fund_code=VARNEL%20BALINC).
`,
  },
];
