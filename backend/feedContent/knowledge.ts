/*
 * Holds the articles that teach investing, as plain data in Thai and English, and index.ts offers
 * them under investment_knowledge. Each text is a template literal that begins and ends with a
 * line break, so its title is the second line of the raw string, not the first. The texts stand at
 * the left margin because any indentation would become part of them, and a backtick or a dollar
 * sign with an opening brace inside would end the text or start an expression. Their figures are
 * typed in, not calculated, so a changed assumption means working out each result again, in both
 * languages.
 */
import type { Story } from './story.ts';

/**
 * Neither ids nor dates run in order: 307 to 310 stand before 304, and 303, the newest, comes
 * third. How the figures arise: in 307, 5% less 0.5% is 4.5%, and 100,000 × 1.045^20 gives
 * 241,171, while 1.035^20 gives 198,979. In 309, 1.10 × 32 / 34 is 1.035. In 303, 2,000 baht buy
 * 225 units at 8.89 each, below the average price of 9. In 312, 60 grows to 72, and 72 of 112 is
 * 64%. In 305, monthly savings earn a twelfth of 5% each month. Story 306 links a fund by its full
 * code, with the space written as %20.
 */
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
    picture: 'banner-contribution-day',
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
    id: 307,
    on: '2026-12-25',
    picture: 'percent-night',
    tags: ['start', 'plan'],
    funds: ['SET50', 'TREASURY', 'CASHPLUS'],
    th: `
ค่าธรรมเนียมต่างกัน 1% ผ่านไป 20 ปีต่างกันเท่าไร
เงินแสนบาทต่างกันกว่าสี่หมื่น โดยที่ท่านไม่ต้องทำอะไรเลย

ลงทุน 100,000 บาทในสองกองทุนที่ได้ผลตอบแทนปีละ 5% เท่ากันก่อนหักค่าใช้จ่าย

- เก็บค่าใช้จ่ายปีละ 0.5%: ครบ 20 ปีมีเงิน 241,171 บาท
- เก็บค่าใช้จ่ายปีละ 1.5%: ครบ 20 ปีมีเงิน 198,979 บาท

ค่าธรรมเนียมที่สูงกว่าอาจคุ้มค่า หากผู้จัดการกองทุนสร้างผลตอบแทนเพิ่มได้จริง ดูผลงานเทียบกับดัชนีชี้วัดย้อนหลังหลายปี ไม่ใช่ปีเดียว
`,
    en: `
What 1% of fees does in twenty years
Of 100,000 baht, more than 40,000. And you need do nothing for it.

Put 100,000 baht into two funds that both earn 5% a year before their costs.

- One costs 0.5% a year: after twenty years you have 241,171 baht.
- The other costs 1.5%: you have 198,979 baht.

A higher fee can be worth it, if the manager really earns more. Look at many years beside the benchmark, not at one.
`,
  },
  {
    id: 308,
    on: '2026-12-23',
    picture: 'leaf-deep',
    tags: ['start', 'thai'],
    funds: ['DIV', 'DIV-A', 'INCOME'],
    th: `
รับเงินปันผล หรือให้เงินทำงานต่อ
กองทุนเดียวกัน สองชนิด ต่างกันที่ท่านใช้เงินเมื่อไร

ชนิดจ่ายเงินปันผลแบ่งกำไรให้ท่านระหว่างทาง มูลค่าหน่วยลงทุนจะลดลงเท่ากับเงินที่จ่ายออกไป และเงินปันผลถูกหักภาษี 10%

ชนิดสะสมมูลค่านำกำไรไปลงทุนต่อ ท่านได้เงินเมื่อขายคืน และไม่เสียภาษีจากกำไรส่วนนั้น

หากท่านใช้เงินทุกเดือน ชนิดปันผลช่วยได้ หากยังไม่ใช้ ชนิดสะสมมูลค่ามักให้ผลดีกว่าในระยะยาว
`,
    en: `
Take the dividend, or let it go on working?
One fund in two classes. What differs is when you need the money.

The dividend class pays you part of its gains on the way. The price of a unit falls by what was paid, and 10% of it goes to the tax office.

The accumulating class invests its gains again. You get them when you sell, without that tax.

If you live on the money, dividends help. If you don’t need it yet, accumulating usually brings more in the long run.
`,
  },
  {
    id: 309,
    on: '2026-12-21',
    picture: 'globe-night',
    tags: ['world', 'risk'],
    funds: ['GTECH', 'GHEALTH', 'USBLUE', 'JAPAN'],
    th: `
กองทุนต่างประเทศกำไร 10% ทำไมเราได้แค่ 3.5%
ค่าเงินเป็นผู้ร่วมลงทุนที่มองไม่เห็น

สมมติว่าท่านซื้อเมื่อหนึ่งดอลลาร์เท่ากับ 34 บาท กองทุนกำไร 10% ในสกุลดอลลาร์ แต่เงินบาทแข็งขึ้นเป็น 32 บาท เมื่อแลกกลับ ท่านเหลือกำไร 3.5%

## ป้องกันความเสี่ยงหรือไม่ป้องกัน

กองทุนที่ป้องกันความเสี่ยงตัดผลของค่าเงินออก โดยมีต้นทุนเล็กน้อยทุกปี กองทุนที่ไม่ป้องกันได้กำไรเพิ่มเมื่อเงินบาทอ่อน

ดูนโยบายนี้ได้ในหน้าของกองทุน ที่หัวข้อการป้องกันความเสี่ยงจากอัตราแลกเปลี่ยน
`,
    en: `
The fund gained 10%. Why did I get 3.5%?
A currency is a partner that you don’t see.

Say you bought when a dollar cost 34 baht. The fund gained 10% in dollars, but a dollar now costs only 32 baht. Changed back, 3.5% is left of your gain.

## Hedged or not

A hedged fund takes the currency out, for a small cost each year. One that isn’t gains when the baht weakens.

The page of each fund tells which kind it is, under its hedging policy.
`,
  },
  {
    id: 310,
    on: '2026-12-19',
    picture: 'notice-retirement-deep',
    tags: ['start'],
    funds: ['CASH', 'CASHPLUS', 'TREASURY'],
    th: `
เงินสำรองฉุกเฉิน ควรมีเท่าไร และเก็บไว้ที่ไหน
สามถึงหกเดือนของค่าใช้จ่าย ในที่ที่ถอนได้ภายในวันเดียว

เริ่มจากจดค่าใช้จ่ายที่เลี่ยงไม่ได้ในหนึ่งเดือน แล้วคูณด้วยสาม หากรายได้ไม่แน่นอนให้คูณด้วยหก

- เดือนแรก: ไว้ในบัญชีออมทรัพย์
- ส่วนที่เหลือ: กองทุนตลาดเงิน ซึ่งได้เงินคืนในวันทำการถัดไป

เงินก้อนนี้ไม่ได้มีไว้ทำกำไร แต่มีไว้เพื่อให้ท่านไม่ต้องขายกองทุนอื่นในวันที่ราคาไม่ดี
`,
    en: `
Money for a bad day: how much, and where?
What you spend in three to six months, where a day is enough to get it.

Write down what you can’t avoid spending in a month, and take it three times. If your income isn’t steady, six times.

- The first month: in a savings account
- The rest: in a money market fund, which pays you on the next business day

This money isn’t there to earn. It is there so that you needn’t sell anything else on a bad day.
`,
  },
  {
    id: 304,
    on: '2026-12-18',
    picture: 'banner-investment-night',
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
    picture: 'notice-retirement-day',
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
  {
    id: 311,
    on: '2026-12-16',
    highlight: true,
    picture: 'notice-retirement-night',
    tags: ['sunvale', 'retire'],
    th: `
ชีวิตหลังเกษียณที่ท่านอยากได้ ต้องมีเงินเท่าไร
ตอบ Sunvale ไม่กี่ข้อ แล้วดูว่าเงินออมวันนี้พาท่านไปได้ไกลแค่ไหน

Sunvale รวมกองทุนสำรองเลี้ยงชีพ กองทุนรวม และเงินออมอื่นของท่านไว้ด้วยกัน แล้วแสดงว่าเงินจะพอใช้ถึงอายุเท่าไร

เปิด Sunvale ได้จากการ์ดนี้ในหน้าแรก
`,
    en: `
The retirement you would like: what does it take?
Answer Sunvale a few questions, and see how far today’s savings will carry you.

Sunvale adds up your provident fund, your mutual funds and your other savings, and shows until what age they will last.

A tap on this card on your home opens Sunvale.
`,
  },
  {
    id: 312,
    on: '2026-12-04',
    picture: 'banner-plan-day',
    tags: ['risk', 'plan'],
    funds: ['BALINC', 'GROWTH', 'FLEX'],
    th: `
ปรับพอร์ตปีละครั้ง ครั้งละ 15 นาที
ขายส่วนที่โตเกิน ซื้อส่วนที่ตามไม่ทัน

ท่านตั้งใจถือหุ้น 60% และตราสารหนี้ 40% หลังปีที่หุ้นขึ้น 20% สัดส่วนหุ้นจะกลายเป็น 64% โดยที่ท่านไม่ได้ทำอะไร พอร์ตของท่านเสี่ยงขึ้นเอง

- เลือกวันที่จำง่าย เช่น วันเกิด
- ดูสัดส่วนจริงในหน้าพอร์ตลงทุน
- ปรับเฉพาะเมื่อต่างจากที่ตั้งใจเกิน 5%

หากไม่อยากขาย ให้นำเงินลงทุนก้อนใหม่ไปซื้อส่วนที่ขาด
`,
    en: `
Fifteen minutes a year for your portfolio
Sell what has grown too large, buy what has stayed behind.

You meant to have 60% shares and 40% bonds. After a year in which shares gained 20%, they are 64%. You did nothing, and take more risk.

- Choose a day that you remember, such as your birthday.
- Look at the real parts in your portfolio.
- Change them only if they are off by more than 5%.

If you would rather not sell, buy what is missing with your next savings.
`,
  },
  {
    id: 313,
    on: '2026-11-20',
    tags: ['start'],
    th: `
คำศัพท์การลงทุน 10 คำ อธิบายด้วยภาษาคน
เก็บหน้านี้ไว้ เปิดดูเมื่อเจอคำที่ไม่คุ้น

- NAV: ราคาต่อหน่วยของกองทุน ประกาศทุกสิ้นวันทำการ
- หน่วยลงทุน: ส่วนแบ่งของท่านในกองทุน
- IPO: ช่วงเสนอขายครั้งแรกของกองทุนใหม่
- ดัชนีชี้วัด: ตัวเทียบว่ากองทุนทำได้ดีหรือไม่
- ความผันผวน: ราคาแกว่งขึ้นลงแรงเพียงใด
- สับเปลี่ยน: ขายกองทุนหนึ่งเพื่อซื้ออีกกองทุนในคำสั่งเดียว
- ขายคืน: ขายหน่วยลงทุนให้กองทุนและรับเงิน
- เงินปันผล: กำไรที่กองทุนจ่ายระหว่างทาง
- กองทุนรวมหน่วยลงทุน: กองทุนที่ลงทุนในกองทุนหลักอีกกองหนึ่ง
- ป้องกันความเสี่ยง: ตัดผลของค่าเงินออกจากผลตอบแทน
`,
    en: `
Ten words of investing, in plain language
Keep this page for the next word that you don’t know.

- NAV: the price of one unit, told after every business day
- Unit: your share of a fund
- IPO: the days on which a new fund is first sold
- Benchmark: what a fund is measured by
- Volatility: how widely a price swings
- Switch: to sell one fund and buy another in one order
- Redeem: to sell your units back to the fund
- Dividend: a gain that the fund pays out on the way
- Feeder fund: one that invests in another, its master fund
- Hedging: to take a currency out of the return
`,
  },
  {
    id: 314,
    on: '2026-11-12',
    picture: 'house-deep',
    tags: ['risk'],
    funds: ['PROP', 'INFRA'],
    th: `
มีห้องเช่าหนึ่งห้อง หรือมีส่วนในร้อยอาคาร
กองทุนอสังหาริมทรัพย์ต่างจากการซื้อห้องอย่างไร

ห้องเช่าหนึ่งห้องต้องใช้เงินหลักล้านและเวลาดูแล กองทุนอสังหาริมทรัพย์เริ่มต้นที่ 1,000 บาท และมีคนดูแลให้

## สิ่งที่ได้และสิ่งที่เสีย

ท่านได้ค่าเช่าจากหลายอาคารพร้อมกัน แต่ราคาหน่วยลงทุนขึ้นลงทุกวัน และท่านเลือกผู้เช่าเองไม่ได้
`,
    en: `
One room to let, or a part of a hundred buildings?
How a property fund differs from buying a flat.

A flat takes millions, and your time. A property fund begins at 1,000 baht, and others look after it.

## What you gain, what you give up

You earn the rent of many buildings. But the price of a unit changes every day, and you don’t choose who moves in.
`,
  },
  {
    id: 315,
    on: '2026-10-22',
    picture: 'summit-day',
    tags: ['risk', 'plan'],
    funds: ['SET50', 'GQUALITY'],
    th: `
ตลาดลง 20% ต้องขึ้นกี่เปอร์เซ็นต์จึงเท่าเดิม
คำตอบคือ 25% และเหตุผลที่ไม่ควรตกใจขาย

100 บาทที่ลดลง 20% เหลือ 80 บาท จาก 80 บาทต้องเพิ่มขึ้น 25% จึงกลับมาเป็น 100 บาท ยิ่งลงลึก ทางกลับยิ่งชัน

ผู้ที่ขายตอนตลาดลงต้องตัดสินใจถูกสองครั้ง คือวันที่ขายและวันที่ซื้อกลับ วันที่ตลาดขึ้นแรงที่สุดมักอยู่ติดกับวันที่ลงแรงที่สุด
`,
    en: `
The market fell by 20%. What takes it back?
A rise of 25%. And a reason not to sell in fright.

100 baht less 20% are 80. From there it takes 25% to be back at 100. The deeper the fall, the steeper the way back.

Who sells in a fall has to be right twice: on the day of the sale, and on the day of buying again. The best days of a market often stand right beside its worst.
`,
  },
];
