import { textTable } from '../textTable';

/** Entering the password again, and switching biometric login on and off. */
export const mapPassword = textTable({
  passwordTitle: ['Please enter your password\nto continue', 'โปรดใส่รหัสผ่านของท่าน'],
  passwordForgot: ['Forgot password', 'ลืมรหัสผ่าน'], // a question mark follows
  passwordTitleTopUp: ['Confirm your purchase', 'ยืนยันการซื้อกองทุน'],
  passwordTitleSwitch: ['Confirm your switch', 'ยืนยันการสับเปลี่ยนกองทุน'], // not shown
  passwordTitleRedem: ['Confirm your redemption', 'ยืนยันการขายคืนหน่วยลงทุน'], // not shown
  passwordTitle2: ['Password', 'รหัสผ่าน'], // not shown
});
export const passwordScreen = Object.values(mapPassword);

export const biometricMap = textTable({
  bioSettings: ['Biometrics Settings', 'ตั้งค่าการสแกนใบหน้าหรือลายนิ้วมือ'], // not shown
  faceLogin: ['Login with Face ID', 'เข้าสู่ระบบด้วย Face ID'], // not shown
  touchLogin: ['Login with Touch ID', 'เข้าสู่ระบบด้วย Touch ID'], // not shown
  bioLogin: ['Login with Biometrics', 'เข้าสู่ระบบด้วยการสแกนใบหน้าหรือลายนิ้วมือ'], // not shown
  biometryEnabled: ['Login with Biometrics is on', 'เปิดใช้การสแกนใบหน้าหรือลายนิ้วมือแล้ว'],
  biometryDisabled: ['Login with Biometrics is off', 'ปิดใช้การสแกนใบหน้าหรือลายนิ้วมือแล้ว'],
  enterPass: ['Please enter your password correctly.', 'กรุณากรอกรหัสผ่านให้ถูกต้อง'],
  faceidDisable: ['Login with Face ID is off', 'ปิดใช้ Face ID แล้ว'],
  faceidEnable: ['Login with Face ID is on', 'เปิดใช้ Face ID แล้ว'],
  touchidEnable: ['Login with Touch ID is on', 'เปิดใช้ Touch ID แล้ว'],
  touchidDisable: ['Login with Touch ID is off', 'ปิดใช้ Touch ID แล้ว'],
});
export const biometricSettings = Object.values(biometricMap);

/** Setting a new password: the email, the code, the new password. */
export const mapResetPassword = textTable({
  please: ['Please verify your identity', 'กรุณายืนยันตัวตน'], // not shown
  email: ['Email', 'อีเมล'], // not shown
  mobile: ['Mobile Number', 'หมายเลขโทรศัพท์'], // not shown
  id: ['ID Card', 'เลขบัตรประชาชน'], // not shown
  verify: ['Let’s verify', 'ยืนยันตัวตนของท่าน'],
  // The number in brackets may follow, then a full stop
  enter: [
    'Please enter the 6-digit OTP sent to your mobile number',
    'กรุณากรอกรหัส OTP 6 หลัก ที่ส่งไปยังหมายเลขโทรศัพท์ของท่าน',
  ],
  resend: ['Resend', 'ส่งอีกครั้ง'],
  reset: ['Set a new password', 'ตั้งรหัสผ่านใหม่'],
  instructions: [
    'Your password must be 8-12 characters long and contain both letters and numbers.',
    'รหัสผ่านต้องมีความยาว 8-12 ตัวอักษร และมีทั้งตัวอักษรและตัวเลข',
  ],
  success: ['Your password has been changed', 'เปลี่ยนรหัสผ่านสำเร็จแล้ว'],
  newlogin: ['Please log in with your new password.', 'กรุณาเข้าสู่ระบบด้วยรหัสผ่านใหม่'], // not shown
  enterEmail: ['Please enter your email', 'กรุณากรอกอีเมลของท่าน'],
  emailPlaceholder: ['Email', 'อีเมล'], // not shown
});
export const resetPassword = Object.values(mapResetPassword);
