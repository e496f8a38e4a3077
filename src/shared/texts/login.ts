import { textTable } from '../textTable';

/** Sign-in, the biometric prompt, and the privacy notice before an account is created. */
export const mapLogin = textTable({
  register: ['Register new account', 'ลงทะเบียนผู้ใช้งานใหม่'],
  Hi: ['Hi', 'สวัสดี'], // not shown
  please: ['Please log in', 'กรุณาเข้าสู่ระบบ'], // not shown
  userid: ['Email or Username', 'อีเมล หรือ รหัสผู้ใช้งาน'],
  password: ['Password', 'รหัสผ่าน'],
  forgot: ['Forgot Username or Password?', 'ลืมรหัสผู้ใช้งานหรือรหัสผ่าน?'],
  touchidPrompt: ['Log in with Touch ID', 'เข้าสู่ระบบด้วย Touch ID'], // not shown
  faceIdPrompt: ['Log in with Face ID', 'เข้าสู่ระบบด้วย Face ID'], // not shown
  descriptionPrompt: ['You can change this setting later.', 'ท่านสามารถเปลี่ยนการตั้งค่านี้ได้ภายหลัง'], // not shown
  biometricTitle: ['Use your face or fingerprint to log in', 'สแกนใบหน้าหรือลายนิ้วมือเพื่อเข้าสู่ระบบ'],
  great: ['Success', 'สำเร็จ'], // not shown
  no: ['No', 'ไม่'], // not shown
  androidPrompt: ['Log in with biometrics', 'เข้าสู่ระบบด้วยใบหน้าหรือลายนิ้วมือ'], // not shown
  yes: ['Yes', 'ใช่'], // not shown
  accept: ['Accept', 'ยอมรับ'],
  // The accept button, as long as the last page has not been read
  scrollDown: ['Please scroll to the end', 'กรุณาเลื่อนอ่านให้จบ'],
  reject: ['Decline', 'ไม่ยินยอม'],
  acceptAcknowledge: ['Please read and accept our Privacy Notice', 'โปรดอ่านและยอมรับคำประกาศนโยบายความเป็นส่วนตัว'],
  cannotProceed: ['We are unable to proceed', 'ไม่สามารถดำเนินการต่อได้'],
  regret: [
    'To use this app, you need to accept our Privacy Notice.',
    'ท่านต้องยอมรับคำประกาศนโยบายความเป็นส่วนตัว จึงจะใช้งานแอปได้',
  ],
  ok: ['Ok', 'ตกลง'],
  login: ['Log in', 'เข้าสู่ระบบ'],
  register1: ['Register', 'ลงทะเบียน'], // not shown
  welcome: ['Welcome', 'ยินดีต้อนรับ'], // not shown
  onlyFernlinkCustomer: ['For Fernlink customers', 'สำหรับลูกค้า Fernlink'], // not shown
  clickforFirstTime: ['First time here?', 'เข้าใช้งานครั้งแรก'], // not shown
  emailAddressNotVerified: ['Please verify your email', 'กรุณายืนยันอีเมลของท่าน'],
  pleaseVerifyEmail: [
    'Please click the link in the email we sent you, then log in again.',
    'กรุณากดลิงก์ในอีเมลที่เราส่งถึงท่าน แล้วเข้าสู่ระบบอีกครั้ง',
  ],
  resendEmailVerify: ['Resend email', 'ส่งอีเมลอีกครั้ง'],
});
export const login = Object.values(mapLogin);

/** What else stands on the sign-in page. */
export const loginPageTexts = textTable({
  rememberMe: ['Remember me', 'จำฉันไว้ในระบบ'],
  // One sentence in three runs, the middle one bold
  noteBefore: [
    'For customer from Fernlink web or\nVarnel PVD app, use “',
    'ลูกค้า Fernlink หรือ Varnel PVD Application\nใช้“',
  ],
  noteUsername: ['Username', 'รหัสผู้ใช้งาน'],
  noteAfter: ['” to login', '” ในการเข้าสู่ระบบ'],
  or: ['Or', 'หรือ'],
  selectLanguage: ['Select Language', 'เลือกภาษา'],
  english: ['English', 'อังกฤษ'],
  thai: ['Thai', 'ไทย'],
  cancel: ['Cancel', 'ยกเลิก'],
});
