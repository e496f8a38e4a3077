import { textTable } from '../textTable';

/** What to do next, where there are no funds to show yet: title, text, button. */
export const promptTexts = textTable({
  // An empty cart, or nothing held yet: who holds funds reads it, too
  0: ['No funds selected yet', 'ท่านยังไม่ได้เลือกกองทุน'],
  1: ['Please select funds to proceed', 'โปรดกดปุ่มเลือกกองทุนและทำรายการ'],
  2: ['Select funds', 'เลือกกองทุน'],
  // The identity is verified, the application is still to be filled in
  9: ['Your identity has been verified', 'ยืนยันตัวตนสำเร็จแล้ว'],
  10: ['Please fill in your information to open an account', 'กรุณากรอกข้อมูลเพิ่มเติมเพื่อเปิดบัญชีให้สำเร็จ'],
  11: ['Fill in application', 'กรอกข้อมูลใบสมัคร'],
  // The start: leads to the risk assessment or to the account opening
  12: ['Start investing with us', 'เริ่มลงทุนกับเรา'],
  13: ['It takes only a few steps to get started', 'เริ่มต้นได้ในไม่กี่ขั้นตอน'],
  14: ['Get started', 'เริ่มลงทุน'],
  15: ['Are you a Provident Fund member?', 'ท่านเป็นสมาชิกกองทุนสำรองเลี้ยง\u2060ชีพใช่หรือไม่'],
  16: ['Register to use Provident Fund', 'ลงทะเบียนใช้งานกองทุนสำรองเลี้ยง\u2060ชีพ'],
  17: ['Your application has been submitted', 'ส่งใบสมัครของท่านเรียบร้อยแล้ว'],
  18: ['Please wait for approval within 1 business day', 'โปรดรออนุมัติภายใน 1 วันทำการ'],
  26: ['Review application', 'ดูข้อมูลใบสมัคร'],
  // The company has said no
  27: ['Your application was not approved', 'ใบสมัครของท่านไม่ได้รับการอนุมัติ'],
  28: ['Please contact us to learn more', 'กรุณาติดต่อเราเพื่อสอบถามข้อมูล'],
  29: ['Contact Call Center', 'ติดต่อฝ่ายบริการลูกค้า'],
  // A foreigner before the visit to the office
  22: ['Waiting for Approval', 'รอผลอนุมัติ'],
  23: ['Please show the original passport at our office', 'กรุณาแสดงหนังสือเดินทางตัวจริงที่สำนักงานของเรา'],
  24: ['You are a Provident Fund member', 'ท่านเป็นสมาชิกกองทุนสำรองเลี้ยง\u2060ชีพ'],
  25: ['View portfolio', 'ดูพอร์ตลงทุน'],
});
