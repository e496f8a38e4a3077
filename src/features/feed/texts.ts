import { textTable } from '@/shared/textTable';

export const mapFeed = textTable({
  // The bubble above the tab bar, on a visitor's first view
  instructions: ['Tap the menu below to explore our funds', 'แตะเมนูด้านล่างเพื่อเลือกดูกองทุนของเรา'],
  providentFund: ['Provident Fund', 'กองทุนสำรองเลี้ยงชีพ'],
  loading: [' Loading Content...', 'กำลังโหลดเนื้อหา...'],
});

/** Section titles. */
export const feed = textTable({
  2: ['Highlights', 'แนะนำ'],
  3: ['IPO Funds', 'กองทุน IPO'],
  4: ['Market Insights', 'มุมมองการลงทุน'],
  5: ['Recommended Funds', 'กองทุนแนะนำ'],
  6: ['News and Awards', 'ข่าวสารและรางวัล'],
  8: ['Investment Knowledge', 'สาระการลงทุน'],
  9: ['Investor Guide', 'คู่มือนักลงทุน'],
  10: ['Fund Announcements', 'ประกาศกองทุนรวม'],
  11: ['Provident Fund Reports and News', 'รายงาน ข่าวสารกองทุนสำรองเลี้ยงชีพ'],
  12: ['Financial Planning Knowledge', 'คลังความรู้ด้านการวางแผนการเงิน'],
  13: ['Provident Fund Summary Prospectuses', 'หนังสือชี้ชวนส่วนสรุปกองทุนสำรองเลี้ยงชีพ'],
});

export const seeAll = textTable({ 0: ['View all', 'ดูทั้งหมด'] });

export const feedDetail = textTable({
  0: ['Content', 'เนื้อหา'],
  1: ['Related funds', 'กองทุนที่เกี่ยวข้อง'],
  2: ['Related articles', 'บทความที่เกี่ยวข้อง'],
});

/** Captions under the round buttons that open an account. */
export const NewFeedTitle = textTable({
  0: ['Open Mutual\nFund account', 'เปิดบัญชี\nกองทุนรวม'],
  1: ['Register to use\nProvident Fund', 'ลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพ'],
  2: ['Mutual Fund and\nProvident Fund', 'กองทุนรวมและ\nกองทุนสำรองเลี้ยงชีพ'],
  3: ['Register to use\nProvident Fund', 'ลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพ'],
});

export const NewFeedHeader = textTable({ 0: ['Choose an account to start investing', 'เลือกบัญชีเพื่อเริ่มลงทุน'] });

export const NewFeedManualBanner = textTable({ 0: ['User manual', 'คู่มือการใช้งาน'] });

/** The card that shows how far the account opening has come: titles, each with its text. */
export const ProgressWord = textTable({
  0: ['Opening your account', 'ขั้นตอนการเปิดบัญชี'],
  3: ['Verify your identity', 'ยืนยันตัวตน'],
  4: ['Please verify your identity to open an account.', 'กรุณายืนยันตัวตนเพื่อเปิดบัญชีกองทุนรวม'],
  5: ['Your identity has been verified', 'ยืนยันตัวตนสำเร็จแล้ว'],
  6: ['Please fill in your information to open an account.', 'กรุณากรอกข้อมูลเพิ่มเติมเพื่อเปิดบัญชีให้สำเร็จ'],
  7: ['Your application has been submitted', 'ส่งใบสมัครของท่านเรียบร้อยแล้ว'],
  8: ['Please wait for approval within 1 business day.', 'โปรดรออนุมัติภายใน 1 วันทำการ'],
  9: ['Verifying your identity', 'อยู่ระหว่างการยืนยันตัวตน'],
  10: [
    'Please verify your identity in the app of the provider you selected', // the reference follows in brackets
    'กรุณายืนยันตัวตนในแอปของผู้ให้บริการที่ท่านเลือก',
  ],
  11: [
    'Please take your ID card and QR Code to a 7-\u2060Eleven.',
    'กรุณานำบัตรประชาชนและ QR Code ไปยืนยันตัวตนที่ 7-\u2060Eleven',
  ],
});

/**
 * Keys start at 1 here, but at 0 in buttonWordForeigner, so a key can't be carried from one table
 * to the other: 1 opens an account here and explains how to verify an identity there. Entry 3 ends
 * on "within" in both languages because the minutes are put behind it, and a new wording has to
 * keep that end open.
 */
export const buttonWord = textTable({
  1: ['Open an account', 'เปิดบัญชี'], // starts or resumes the application
  2: ['Fill in application', 'กรอกข้อมูลใบสมัคร'],
  3: ['Verify your identity within', 'ยืนยันตัวตนภายใน'], // the minutes follow
  4: ['Show QR Code', 'แสดง QR Code'],
});

/**
 * Titles have the even keys and their texts the next higher one: 0 goes with 1, and 2 with 3. In
 * ProgressWord the pairs from 3 to 10 begin at odd keys instead.
 */
export const ProgressWordForeigner = textTable({
  0: ['Fill in your application', 'กรอกข้อมูลใบสมัคร'],
  1: ['Please fill in your information to open an account.', 'กรุณากรอกข้อมูลเพื่อเปิดบัญชีกองทุนรวม'],
  2: ['Verify your identity', 'ยืนยันตัวตน'],
  3: [
    'Please see how to verify your identity to complete your account opening.',
    'กรุณาดูขั้นตอนการยืนยันตัวตนเพื่อเปิดบัญชีให้สำเร็จ',
  ],
});

/**
 * By their wording, 0 belongs to the title at 0 above and 1 to the title at 2.
 */
export const buttonWordForeigner = textTable({
  0: ['Open an account', 'เปิดบัญชี'],
  1: ['How to verify your identity', 'ขั้นตอนการยืนยันตัวตน'],
});
