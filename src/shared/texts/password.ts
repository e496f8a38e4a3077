import { textTable } from '../textTable';

/** Entering the password again, and switching biometric login on and off. */
export const mapPassword = textTable({
  passwordTitle: ['Please enter your password\nto continue', 'โปรดใส่รหัสผ่านของท่าน'],
  passwordForgot: ['Forgot password', 'ลืมรหัสผ่าน'], // a question mark follows
  passwordTitleTopUp: ['Confirm your purchase', 'ยืนยันการซื้อกองทุน'],
});
export const passwordScreen = Object.values(mapPassword);

export const biometricMap = textTable({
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
  enterEmail: ['Please enter your email', 'กรุณากรอกอีเมลของท่าน'],
});
export const resetPassword = Object.values(mapResetPassword);
