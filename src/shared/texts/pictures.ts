import { textTable } from '../textTable';

/** What stands on the banners, by the name of the picture. */
export const bannerTexts = textTable({
  'banner-mutual-fund': ['Open a\nMutual Fund account', 'เปิดบัญชี\nกองทุนรวม'],
  'banner-provident-fund': ['Register to use\nProvident Fund', 'ลงทะเบียนใช้งาน\nกองทุนสำรองเลี้ยงชีพ'],
  'banner-contribution': ['Increase\ncontribution rate', 'เพิ่มอัตรา\nเงินสะสม'],
  'banner-plan': ['Change\ninvestment plan', 'เปลี่ยน\nแผนการลงทุน'],
  'banner-invest': ['Invest in\nMutual Fund', 'ลงทุนใน\nกองทุนรวม'],
  'banner-investment': ['Your investments', 'เงินลงทุนของท่าน'],
  'banner-social-security': ['Social security\nincome', 'เงินบำนาญ\nประกันสังคม'],
});

/** The steps of an account opening, under their marks. Foreigners fill in the application before the verification. */
export const progressSteps = textTable({
  assessment: ['Risk\nassessment', 'ประเมิน\nความเสี่ยง'],
  verification: ['Identity\nverification', 'ยืนยัน\nตัวตน'],
  application: ['Fill in\napplication', 'กรอก\nใบสมัคร'],
  approval: ['Approval', 'การอนุมัติ'],
});
