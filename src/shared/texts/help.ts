import { textTable } from '../textTable';

export const mapHelpScreen = textTable({
  accountLocked: ['Your account is locked', 'บัญชีของท่านถูกระงับ'],
  needHelp: ['Need help?', 'ต้องการความช่วยเหลือ?'],
  contactSupport: ['Please contact the Call Center', 'กรุณาติดต่อฝ่ายบริการลูกค้า'],
});

export const mapFaq = textTable({
  search: ['FAQ', 'คำถามที่พบบ่อย'],
  recommended: ['Recommended topics', 'หัวข้อแนะนำ'],
});
