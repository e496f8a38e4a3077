import { textTable } from '../textTable';

export const mapHelpScreen = textTable({
  accountLocked: ['Your account is locked', 'บัญชีของท่านถูกระงับ'],
  wereSorry: ['Sorry', 'ขออภัย'],
  pleaseContact: ['Please contact the Call Center', 'กรุณาติดต่อฝ่ายบริการลูกค้า'],
  needHelp: ['Need help?', 'ต้องการความช่วยเหลือ?'],
  contactSupport: ['Please contact the Call Center', 'กรุณาติดต่อฝ่ายบริการลูกค้า'],
  hotline: ['Call Center', 'ฝ่ายบริการลูกค้า'],
  e_mail: ['Email', 'อีเมล'],
  callText: ['Call', 'โทร'],
  emailText: ['Send email', 'ส่งอีเมล'],
});

export const mapFaq = textTable({
  search: ['FAQ', 'คำถามที่พบบ่อย'],
  keyword: ['Search', 'ค้นหา'],
  recommended: ['Recommended topics', 'หัวข้อแนะนำ'],
  results: ['Search results', 'ผลการค้นหา'],
  sorry: ['No Result Found', 'ไม่พบผลการค้นหา'],
  explanation: ['Please try another word.', 'กรุณาลองค้นหาด้วยคำอื่น'],
});
