import { textTable } from '../textTable';

/** The sign-up pages and, from 16 on, the messages of the field checks. */
export const signUpTexts = textTable({
  0: ['English', 'ภาษาไทย'], // each language in itself
  // One sentence on two lines
  2: ['Plan your investments', 'เริ่มวางแผนการลงทุน'],
  3: ['step by step, from today', 'อย่างเป็นขั้นตอน ได้ตั้งแต่วันนี้'],
  5: ['Hi!', 'สวัสดี!'],
  6: ['What is your name?', 'กรุณากรอกชื่อของท่าน'],
  7: ['Hi ', 'สวัสดี คุณ '], // directly before the name
  8: ['How old are you?', 'กรุณาเลือกอายุของท่าน'],
  9: ['Hi', 'สวัสดี คุณ'], // a blank and the name follow
  10: ['What is your email?', 'กรุณากรอกอีเมลของท่าน'],
  14: ['years', 'ปี'], // beside the age
  15: ['Email', 'อีเมล์'],
  16: ['Invalid email address', 'อีเมลไม่ถูกต้อง'],
  17: ['This field is required', 'ต้องระบุข้อมูล'],
  18: [
    'Password must be 8-12 characters long and contain both letters and numbers',
    'รหัสผ่านต้องมีความยาว 8-12 ตัวอักษร และมีทั้งตัวอักษรและตัวเลข',
  ],
  19: ['Password does not match', 'รหัสผ่านไม่ตรงกัน กรุณาลองอีกครั้ง'],
  21: ['Applicants must be at least 20 years of age.', 'ต้องมีอายุ 20 ปีบริบูรณ์ขึ้นไป'],
  22: ['Please fill in numbers only', 'กรุณากรอกเฉพาะตัวเลข'],
  23: ['Please fill in 13-digit ID card no.', 'กรุณาระบุเลขบัตรประชาชนให้ครบ 13 หลัก'],
  24: ['Some of these characters are not allowed', 'มีอักขระที่ไม่สามารถใช้ได้'],
  25: ['Please do not leave this field blank', 'กรุณากรอกข้อมูล ไม่สามารถเว้นว่างได้'],
  26: ['Skip', 'ข้าม'],
  27: [' This app is secure. ', ' แอปนี้ปลอดภัย '], // between a picture and the link, not shown
  28: ['Learn more', 'ศึกษาเพิ่มเติม'], // not shown
  29: ['Your data is encrypted every time it is sent.', 'ข้อมูลของท่านจะถูกเข้ารหัสทุกครั้งที่มีการรับส่ง'],
  30: [
    'Every order is confirmed with an OTP sent to your mobile number.',
    'ทุกคำสั่งซื้อขายต้องยืนยันด้วยรหัส OTP ที่ส่งไปยังหมายเลขโทรศัพท์ของท่าน',
  ],
  31: [
    'If you leave the app idle, you are logged out automatically.',
    'หากไม่มีการใช้งานในเวลาที่กำหนด แอปจะนำท่านออกจากระบบโดยอัตโนมัติ',
  ],
  32: ['Why this app is secure', 'แอปนี้ปลอดภัยอย่างไร'],
  33: ['Please leave out the leading 0', 'กรุณากรอกโดยไม่ใส่เลข 0 นำหน้า'],
  // Verdicts: callers compare them, so 34 and 35, 36 and 37 must differ
  34: ['Correct Username', 'ชื่อผู้ใช้ถูกต้อง'],
  35: ['Not Correct Check Username', 'ตรวจสอบชื่อผู้ใช้ไม่ถูกต้อง'],
  36: ['Correct Mobile number', 'เบอร์โทรศัพท์ถูกต้อง'],
  37: ['Mobile number is invalid. Please try again.', 'กรุณากรอกหมายเลขโทรศัพท์ให้ถูกต้อง'],
  38: ['Incorrect Date of Expiry', 'วันหมดอายุบัตรไม่ถูกต้อง'], // missing or past
});

export const nameAlertTexts = textTable({
  2: ['Ok', 'ตกลง'],
  3: ['Name is too short', 'ชื่อสั้นเกินไป'],
  4: ['Please fill in at least 2 characters.', 'กรุณากรอกชื่ออย่างน้อย 2 ตัวอักษร'],
});
