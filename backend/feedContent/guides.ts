import type { Story } from './story.ts';

export const guides: Story[] = [
  {
    id: 401,
    on: '2026-12-17',
    picture: 'first-fund-deep',
    tags: ['app', 'start'],
    video: 'https://www.video.example/watch?v=buy-a_fund01',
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
];
