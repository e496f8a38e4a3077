/*
 * Gives the wording for entering a one-time code, from the prompt and the countdown to refusals
 * and the case where no mobile number is known. Each entry is an English and Thai pair, and
 * several are openings or endings that a caller completes with a number or a time. Some have a
 * second version for transactions.
 */
import { textTable } from '../textTable';

/**
 * Joined pieces carry their own spacing: `expiresIn`, a time of 4:59 and `minutes` give "OTP
 * expires in 4:59 minutes". `sentTo` ends with a line break in English but a blank in Thai, so the
 * number starts a new line in one language only. The `ForTransaction` versions repeat the English
 * and differ in the Thai alone, so merging them would alter what Thai readers see. The 5 seconds
 * in `tooSoon` are written into the text, not filled in, so another waiting time means editing
 * both languages of both versions.
 */
export const codeTexts = textTable({
  title: ['Verify OTP', 'ยืนยัน OTP'],
  titleOfTransaction: ['Verify OTP to make\na transaction', 'ยืนยัน OTP เพื่อทำรายการ'],
  enter: ['Please enter the 6-digit OTP', 'กรุณากรอกรหัส OTP 6 หลัก'],
  // The number follows
  sentTo: ['The code was sent to the number\n', 'รหัสถูกส่งไปที่เบอร์ '],
  // The time stands between one of these and the minutes
  expiresIn: ['OTP expires in ', 'OTP หมดอายุภายใน '],
  expiresInForTransaction: ['OTP expires in ', 'OTP หมดอายุใน '],
  minutes: [' minutes', ' นาที'],
  reference: ['Reference Code: ', 'รหัสอ้างอิง : '],
  field: ['6-digit OTP', 'รหัส OTP 6 หลัก'],
  wrong: ['Failed to validate OTP', 'หมายเลข OTP ของท่านไม่ถูกต้อง'],
  anotherCode: ['This code can’t be used. Please ask for another one.', 'ไม่สามารถใช้รหัสนี้ได้ กรุณาขอรหัสใหม่'],
  spent: ['Too many wrong codes. Please ask for a new one.', 'กรอกรหัสผิดหลายครั้งเกินไป กรุณาขอรหัสใหม่'],
  resend: ['Resend', 'ส่งอีกครั้ง'],
  seconds: [' seconds', ' วินาที'],

  cannotReceive: ['Can’t receive the code?', 'ไม่ได้รับรหัสใช่หรือไม่'],

  tooSoon: ['You request an OTP with the same mobile number in 5 seconds.', 'คุณขอรหัสOTP ด้วยเบอร์มือถือเดียวกันใน5 วินาที'],
  tooSoonForTransaction: [
    'You request an OTP with the same mobile number in 5 seconds.',
    'คุณขอรหัสOTP ด้วยเบอร์มือถือเดียวกันใน 5 วินาที',
  ],
  noNumber: ['We don’t have a mobile number to send your code to', 'ไม่พบหมายเลขโทรศัพท์ของท่านสำหรับส่งรหัส OTP'],
  // The number of the call centre follows
  addNumber: [
    'Our Call Center can add your number.\nThen please try again.\nMonday - Friday  8:30 - 17:00\nTel. ',
    'กรุณาติดต่อฝ่ายบริการลูกค้าเพื่อเพิ่มหมายเลข\nแล้วทำรายการใหม่อีกครั้ง\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ',
  ],
  back: ['Back', 'กลับ'],
});
