/*
 * Holds the how-to articles of the app as plain data, each with a Thai and an English text, and
 * index.ts offers the list under investor_guideline. Nothing is computed here: the type is checked
 * while compiling and gone at run time. The texts follow a light markup, with the title on the
 * first written line, a one-line summary under it, then an empty line and the body, where "- "
 * begins a list item, "## " a heading, and a label in square brackets before an address in round
 * ones makes a link. Both languages keep the same order of paragraphs and items, so a change to
 * one belongs in the other too.
 */
import type { Story } from './story.ts';

/**
 * The order isn't by date: 403, of 20 December, stands after 401 and 402, which are older. Some
 * rules recur and have to change together. Story 406 gives 1, 3 or about 5 business days until the
 * money arrives, and the 1 to 5 days of a switch in 405 span the same range. For example, a bond
 * fund sold on a Monday at 16:00 is past 15:30, so the order counts from Tuesday and the money
 * comes on Friday, if no holiday falls between. Story 402 has links of three schemes besides
 * https, namely tel, mailto and javascript, so it shows how each is treated.
 */
export const guides: Story[] = [
  {
    id: 401,
    on: '2026-12-17',
    picture: 'first-fund-deep',
    video: 'https://www.video.example/watch?v=buy-a_fund01',
    tags: ['app', 'start'],
    funds: ['CASH'],
    th: `
ซื้อกองทุนครั้งแรกในแอป ทีละขั้นตอน
ดูวิดีโอ 1 นาที แล้วทำตามได้ทันที

- เลือกกองทุนแล้วกด “ซื้อ”
- ใส่จำนวนเงิน
- ตรวจสอบรายการในตะกร้า
- เลือกวิธีชำระเงิน

เมื่อชำระเงินแล้ว ท่านจะเห็นรายการในหน้าพอร์ตลงทุน และเห็นหน่วยลงทุนหลังกองทุนประกาศราคา
`,
    en: `
Buy your first fund in the app, step by step
Watch for a minute, then do the same.

- Choose a fund and tap “Buy”.
- Enter the amount.
- Look through your cart.
- Choose how to pay.

Once you have paid, the order stands in your portfolio. Its units follow when the fund has a price.
`,
  },
  {
    id: 402,
    on: '2026-12-15',
    picture: 'notice-locked-night',
    // The last link wants to run a script: the app follows no such link.
    th: `
ข้อความนี้มาจากเราจริงหรือ ดูได้จาก 5 จุด
เราไม่เคยขอรหัสผ่านหรือรหัส OTP ไม่ว่าทางใด

- เร่งให้ท่านตัดสินใจภายในไม่กี่นาที
- สัญญาผลตอบแทนที่แน่นอน
- ขอรหัสผ่าน รหัส OTP หรือให้ติดตั้งแอปอื่น
- ให้โอนเงินเข้าบัญชีบุคคล
- มีลิงก์ที่ไม่ได้ขึ้นต้นด้วย https

หากไม่แน่ใจ อย่ากด และโทรหาเราที่ [02 000 0000](tel:020000000) หรือส่งข้อความนั้นมาที่ [service@example.com](mailto:service@example.com)

ตัวอย่างลิงก์อันตราย ซึ่งแอปนี้จะไม่เปิดให้: [รับโบนัส 500 บาททันที](javascript:alert(document.cookie))
`,
    en: `
Is this message really from us? Five signs
We never ask for your password or a one-time code, in any way.

- It hurries you to decide within minutes.
- It promises a certain return.
- It asks for a password or a code, or wants you to install another app.
- It wants money on a person’s account.
- Its link doesn’t begin with https.

If you aren’t sure, don’t tap. Call us on [02 000 0000](tel:020000000), or send the message to [service@example.com](mailto:service@example.com).

A dangerous link looks like this one, which this app won’t open: [Get your 500 baht bonus now](javascript:alert(document.cookie))
`,
  },
  {
    id: 403,
    on: '2026-12-20',
    highlight: true,
    for: 'newcomers',
    picture: 'notice-verified-deep',
    tags: ['start', 'app'],
    th: `
เปิดบัญชีกองทุนรวม เตรียมอะไรบ้าง
บัตรประชาชนหนึ่งใบ บัญชีธนาคารหนึ่งบัญชี และเวลาประมาณ 10 นาที

## สิ่งที่ต้องมีอยู่ใกล้มือ

- บัตรประชาชนตัวจริง หรือหนังสือเดินทาง
- เลขที่บัญชีธนาคารในชื่อของท่าน
- โทรศัพท์เครื่องที่รับ SMS ได้

## ยืนยันตัวตนได้สองทาง

ผ่านแอปธนาคารของท่านภายใน 60 นาที หรือที่เคาน์เตอร์ร้านสะดวกซื้อใกล้บ้าน เมื่อกรอกใบสมัครครบ เราจะแจ้งผลภายใน 1 วันทำการ
`,
    en: `
Opening a mutual fund account: what you need
One identity card, one bank account, and about ten minutes.

## Have these at hand

- Your identity card itself, or your passport
- The number of a bank account in your name
- The phone that gets your SMS

## Two ways to show who you are

In the app of your bank, within 60 minutes, or at the counter of a convenience store. Once your application is complete, you hear from us within one business day.
`,
  },
  {
    id: 404,
    on: '2026-12-11',
    picture: 'calendar-deep',
    tags: ['app', 'plan'],
    funds: ['BALINC', 'SET50'],
    th: `
ตั้งแผนลงทุนประจำใน 2 นาที
เลือกกองทุน จำนวนเงิน และวันที่ แล้วปล่อยให้แผนทำงาน

แผนจะหักเงินจากบัญชีธนาคารที่ท่านผูกไว้ในวันเดียวกันของทุกเดือน หากตรงกับวันหยุดจะเลื่อนเป็นวันทำการถัดไป

ท่านหยุดแผนได้ทุกเมื่อโดยไม่มีค่าใช้จ่าย หน่วยลงทุนที่ซื้อแล้วยังเป็นของท่าน
`,
    en: `
A savings plan in two minutes
Choose a fund, an amount and a day. The plan does the rest.

It takes the money from your bank account on the same day of every month, or on the next business day.

You can stop it at any time, free of charge. What it has bought stays yours.
`,
  },
  {
    id: 405,
    on: '2026-12-03',
    for: 'investors',
    picture: 'banner-plan-night',
    tags: ['app'],
    funds: ['CASH', 'STFI', 'BALINC'],
    th: `
สับเปลี่ยนกองทุนโดยเงินไม่ต้องกลับเข้าบัญชี
คำสั่งเดียว ขายกองทุนเดิมและซื้อกองทุนใหม่

เลือกกองทุนที่ถืออยู่ กด “สับเปลี่ยน” แล้วเลือกกองทุนปลายทาง ระหว่างทางเงินไม่ได้ลงทุนอยู่ 1 ถึง 5 วันทำการ ขึ้นอยู่กับกองทุนต้นทาง

กองทุนลดหย่อนภาษีสับเปลี่ยนได้เฉพาะภายในประเภทเดียวกัน มิฉะนั้นจะผิดเงื่อนไข
`,
    en: `
Switch funds without a detour to your bank
One order sells the old fund and buys the new one.

Choose a fund that you hold, tap “Switch”, and choose where to. On the way your money rests for one to five business days, which depends on the fund it leaves.

Tax-saving funds only switch within their kind. Anything else breaks their conditions.
`,
  },
  {
    id: 406,
    on: '2026-11-26',
    picture: 'notice-waiting-deep',
    tags: ['app'],
    th: `
ขายกองทุนแล้ว เงินเข้าบัญชีเมื่อไร
เร็วที่สุดหนึ่งวันทำการ นานที่สุดประมาณห้าวัน

- กองทุนตลาดเงิน: 1 วันทำการ
- กองทุนตราสารหนี้และหุ้นไทย: 3 วันทำการ
- กองทุนต่างประเทศ: ประมาณ 5 วันทำการ

นับจากวันที่คำสั่งมีผล คำสั่งหลัง 15:30 น. มีผลในวันทำการถัดไป
`,
    en: `
You have sold a fund: when is the money there?
After one business day at best, after about five at most.

- Money market funds: 1 business day
- Bonds and Thai shares: 3 business days
- Funds abroad: about 5 business days

They count from the day on which your order takes effect. After 15:30 that is the next business day.
`,
  },
  {
    id: 407,
    on: '2026-11-18',
    for: 'investors',
    picture: 'sheet-day',
    tags: ['tax', 'app'],
    funds: ['RMF', 'SSF'],
    th: `
หนังสือรับรองการซื้อกองทุน หาได้ที่ไหน
เอกสารสำหรับยื่นภาษีพร้อมให้ดาวน์โหลดในเดือนมกราคม

หากท่านแจ้งความประสงค์ใช้สิทธิลดหย่อนไว้แล้ว เราจะส่งข้อมูลให้กรมสรรพากรโดยตรง ท่านไม่ต้องแนบเอกสาร
`,
    en: `
Where to find the certificate of your purchases
For your tax return, ready to download in January.

If you have told us that you claim the deduction, we send the figures straight to the Revenue Department. You needn’t attach anything.
`,
  },
  {
    id: 408,
    on: '2026-11-05',
    picture: 'notice-assessment-deep',
    tags: ['risk', 'app'],
    th: `
ทำแบบประเมินความเสี่ยงใหม่เมื่อไรดี
อย่างน้อยทุกสองปี และเมื่อชีวิตเปลี่ยน

แต่งงาน มีลูก เปลี่ยนงาน หรือใกล้เกษียณ ล้วนเปลี่ยนความเสี่ยงที่ท่านรับได้ ผลประเมินเดิมมีอายุสองปี หลังจากนั้นท่านจะซื้อกองทุนไม่ได้จนกว่าจะประเมินใหม่
`,
    en: `
When should you assess your risk again?
At least every two years, and whenever life changes.

A wedding, a child, a new job or the end of work: each changes what you can bear. An assessment holds for two years. After that you can’t buy until you have made a new one.
`,
  },
];
