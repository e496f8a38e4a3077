import { words } from '@/shared/texts/words';
import { textTable } from '@/shared/textTable';

/** The menu. */
export const settingsMenuTexts = textTable({
  0: ['Profile', 'โปรไฟล์'],
  2: ['Application Settings', 'ตั้งค่าแอปพลิเคชัน'],
  3: ['About', 'เกี่ยวกับเรา'],
  4: ['FAQ', 'คำถามที่พบบ่อย'],
  5: ['Log out', 'ออกจากระบบ'],
  7: ['Payment Information', 'ข้อมูลการชำระเงิน'],
  10: ['Transaction History', 'ประวัติการทำรายการ'],
  11: ['Language', 'ภาษา'],
  // The question before a log-out, titled as its row
  12: ['Are you sure you want to log out?', 'ท่านต้องการออกจากระบบใช่หรือไม่'],
  13: ['Confirm', 'ยืนยัน'],
  14: ['Cancel', 'ยกเลิก'],
});

/** One sentence with the date behind 13, the time behind 14, and a full stop behind 15 (in Thai it ends "น."). */
export const logoutTexts = textTable({
  12: ['You are logged out', 'ท่านออกจากระบบแล้ว'],
  13: ['Your session ended on', 'เมื่อวันที่'],
  14: words.at,
  15: [' on this device', ' น'],
});

export const mapAppSetting = textTable({
  editTitle: ['Application Settings', 'ตั้งค่าแอปพลิเคชัน'],
  payment: ['Payment', 'การชำระเงิน'], // not shown
  info: ['Payment Information', 'ข้อมูลการชำระเงิน'], // not shown
  ats: ['Automatic Transfer System (ATS)', 'หักบัญชีอัตโนมัติ (ATS)'], // not shown
  rsp: words.savingsPlan, // not shown
  manage: ['Device Management', 'จัดการอุปกรณ์'],
  manageDevice: ['Registered Devices', 'อุปกรณ์ที่ลงทะเบียน'],
  security: ['Security', 'ความปลอดภัย'],
  change: ['Change password', 'เปลี่ยนรหัสผ่าน'],
  forget: ['Forgot password', 'ลืมรหัสผ่าน'], // not shown
  changeUsername: ['Change username', 'เปลี่ยนรหัสผู้ใช้งาน'], // not shown
  changeEmail: ['Change email', 'เปลี่ยนอีเมล'],
  changeMobileNumber: ['Change mobile number', 'เปลี่ยนหมายเลขโทรศัพท์'],
  lastLogin: ['Last logged on', 'เข้าสู่ระบบครั้งล่าสุด'],
});
