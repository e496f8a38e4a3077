import { textTable } from '../textTable';

/** The words of the banners. */
export const bannerTexts = textTable({
  mutualFund: ['Open a mutual fund account', 'เปิดบัญชีกองทุนรวม'],
  providentFund: ['Register to use Provident Fund', 'ลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยง\u2060ชีพ'],
  investment: ['Your investments until you retire', 'เงินลงทุนของท่าน\nจนถึงวันเกษียณ'],
  socialSecurity: ['Your social security', 'สิทธิประกันสังคม\nของท่าน'],
  contribution: ['Increase contribution rate', 'เพิ่มอัตราเงินสะสม'],
  plan: ['Change investment plan', 'เปลี่ยนแผนการลงทุน'],
  invest: ['Invest in mutual funds', 'ลงทุนในกองทุนรวม'],
});

/** The words of the payment buttons. */
export const payTexts = textTable({
  vud: ['VUD Bank app', 'แอปธนาคารวีอุด'],
  kasikorn: ['Kasikornbank app', 'แอปธนาคารกสิกรไทย'],
  bangkok: ['Bangkok Bank app', 'แอปธนาคารกรุงเทพ'],
  krungthai: ['Krungthai app', 'แอปธนาคารกรุงไทย'],
  thaiQr: ['Thai QR Payment', 'ชำระเงินด้วย Thai QR'],
});

/** The steps of opening an account, under the strip that shows how far it has come. */
export const progressTexts = textTable({
  risk: ['Risk\nassessment', 'ประเมิน\nความเสี่ยง'],
  identity: ['Identity\nverification', 'ยืนยัน\nตัวตน'],
  application: ['Application\nform', 'กรอก\nใบสมัคร'],
  approval: ['Approval', 'รออนุมัติ'],
});
