import { textTable } from '../textTable';

/** Customers of the web platform set up their account in the app. */
export const mapFernlink = textTable({
  fernlink_Welcome: ['Welcome', 'ยินดีต้อนรับ'], // not shown
  fernlink_Complete: ['Completed', 'สำเร็จ'], // not shown
  fernlink_UnitHolder: ['Unitholder Number', 'เลขที่ผู้ถือหน่วยลงทุน'],
  fernlink_NationalID: ['ID card or passport number', 'เลขบัตรประชาชนหรือหนังสือเดินทาง'],
  fernlink_dateOfBirth: ['Date of Birth', 'วันเกิด'],
  fernlink_confirm: ['Confirm your mobile number', 'ยืนยันหมายเลขโทรศัพท์'],
  fernlink_weWill: ['We will send an OTP to', 'เราจะส่งรหัส OTP ไปที่หมายเลข'], // the number follows
  // One sentence around the call centre's number
  fernlink_pleaseContact: ['Please contact the Call Center at', 'กรุณาติดต่อฝ่ายบริการลูกค้า โทร'],
  fernlink_ifIncorrect: ['if this number is incorrect.', 'หากหมายเลขนี้ไม่ถูกต้อง'],
  fernlink_otpThaiOnly: [
    'An OTP can be sent to a Thai mobile number only.',
    'ระบบส่งรหัส OTP ได้เฉพาะหมายเลขโทรศัพท์มือถือในประเทศไทย',
  ],
  fernlink_confirmBtn: ['Confirm', 'ยืนยัน'],
  fernlink_cancelBtn: ['Cancel', 'ยกเลิก'],
  fernlink_secureAccount: ['Secure your account with a password', 'ปกป้องบัญชีของท่านด้วยรหัสผ่าน'],
  fernlink_createPassword: [
    'Your password must be 8-12 characters long, without spaces.',
    'รหัสผ่านต้องมีความยาว 8-12 ตัวอักษร โดยไม่มีช่องว่าง',
  ],
  fernlink_email: ['Email', 'อีเมล'],
  fernlink_password: ['Password', 'รหัสผ่าน'],
  fernlink_confirmPassword: ['Confirm Password', 'ยืนยันรหัสผ่าน'], // not shown
  fernlink_success: ['Your account is ready', 'บัญชีของท่านพร้อมใช้งานแล้ว'],
  fernlink_youMay: ['You may now log in with your email and password.', 'ท่านสามารถเข้าสู่ระบบด้วยอีเมลและรหัสผ่านได้ทันที'],
  fernlink_fieldRequired: ['Please fill in the correct number', 'กรุณากรอกหมายเลขให้ถูกต้อง'],
  OpenExistingCustomer: ['For existing customers', 'สำหรับลูกค้าปัจจุบัน'],
  firstOpenMobileApp: [
    'Please fill in your information to use the app for the first time.',
    'กรุณากรอกข้อมูลเพื่อเข้าใช้งานแอปครั้งแรก',
  ],
});

/** The questions that prove who an existing customer is. */
export const secretQuestionData = {
  Data1: {
    ...textTable({ questionTitle: ['Please tell us about your account.', 'กรุณาตอบคำถามเกี่ยวกับบัญชีของท่าน'] }),
    questionSubTitle: textTable({
      0: ['Do you hold a tax saving fund?', 'ท่านมีกองทุนลดหย่อนภาษีหรือไม่'],
      1: ['Do you have a Regular Savings Plan?', 'ท่านมีแผนลงทุนประจำหรือไม่'],
      2: ['Do you hold your account jointly with another person?', 'ท่านมีบัญชีที่เปิดร่วมกับบุคคลอื่นหรือไม่'],
    }),
    preAnswer: textTable({
      0: ['No', 'ไม่มี'],
      1: ['Yes', 'มี'],
    }),
  },
  Data2: {
    ...textTable({ questionTitle: ['What was your latest transaction?', 'รายการล่าสุดของท่านคือรายการใด'] }),
    Answer: textTable({
      0: ['Buy', 'ซื้อ'],
      1: ['Redeem', 'ขายคืน'],
      2: ['Switch', 'สับเปลี่ยน'],
      3: ['I have not made any transaction', 'ยังไม่เคยทำรายการ'],
    }),
  },
  Data3: {
    ...textTable({
      questionTitle: [
        'Have you registered a bank account for your redemptions?',
        'ท่านได้ลงทะเบียนบัญชีรับเงินค่าขายคืนไว้หรือไม่',
      ],
    }),
    Answer: textTable({
      0: ['Yes', 'ลงทะเบียนไว้แล้ว'],
      1: ['No', 'ยังไม่ได้ลงทะเบียน'],
    }),
  },
};
