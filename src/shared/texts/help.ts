import { textTable } from '../textTable';

export const mapHelpScreen = textTable({
  accountLocked: ['Your account is locked', 'บัญชีของท่านถูกระงับ'],
  wereSorry: ['Sorry', 'ขออภัย'], // not shown
  pleaseContact: ['Please contact the Call Center', 'กรุณาติดต่อฝ่ายบริการลูกค้า'], // not shown
  needHelp: ['Need help?', 'ต้องการความช่วยเหลือ?'],
  contactSupport: ['Please contact the Call Center', 'กรุณาติดต่อฝ่ายบริการลูกค้า'],
  hotline: ['Call Center', 'ฝ่ายบริการลูกค้า'], // not shown
  e_mail: ['Email', 'อีเมล'], // not shown
  callText: ['Call', 'โทร'], // not shown
  emailText: ['Send email', 'ส่งอีเมล'], // not shown
});

export const mapFaq = textTable({
  search: ['FAQ', 'คำถามที่พบบ่อย'],
  keyword: ['Search', 'ค้นหา'], // not shown
  recommended: ['Recommended topics', 'หัวข้อแนะนำ'],
  results: ['Search results', 'ผลการค้นหา'], // not shown
  sorry: ['No Result Found', 'ไม่พบผลการค้นหา'], // not shown
  explanation: ['Please try another word.', 'กรุณาลองค้นหาด้วยคำอื่น'], // not shown
});
