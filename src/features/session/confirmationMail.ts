import type { TextEntry } from '@/shared/language';

/** What a mail with a link confirms. */
export type Road = 'CreateNewUser' | 'VerifyExistUser' | 'VerifyExistUser_cc' | 'SendResetPasswordToken';

export const forgotUsername: TextEntry = {
  english: 'Forgot Username\nWe’ve sent confirmation\nemail to you at',
  thai: 'ท่านลืมรหัสผู้ใช้งาน\nเราได้ส่งอีเมลยืนยัน\nการเปลี่ยนรหัสผ่านให้ท่านแล้วที่',
};

export const roadTexts: Readonly<Record<Road, { title: TextEntry; text: TextEntry }>> = {
  SendResetPasswordToken: {
    title: {
      english: 'Forgot Password\nWe’ve sent confirmation\nemail to you at',
      thai: 'ท่านลืมรหัสผ่าน\nเราได้ส่งอีเมลยืนยัน\nการเปลี่ยนรหัสผ่านให้ท่านแล้วที่',
    },
    text: {
      english: 'Please click the button through the email to confirm changing password and log in.',
      thai: 'กรุณาคลิกปุ่มในอีเมล\nเพื่อยืนยันการเปลี่ยนรหัสผ่าน\nและเข้าสู่ระบบต่อไป',
    },
  },
  VerifyExistUser: {
    title: {
      english: 'Email has been sent\nto verify your identity at',
      thai: 'เราได้ส่งอีเมล\nยืนยันตัวตนให้ท่านแล้วที่',
    },
    text: {
      english: 'Please click link throught the email to\nverify your identity and continue to\nlog in.',
      thai: 'กรุณาคลิกปุ่มในอีเมลเพื่อยืนยันตัวตน\nและเข้าสู่ระบบต่อไป',
    },
  },
  CreateNewUser: {
    title: {
      english: 'Email has been sent\nto verify your account at',
      thai: 'เราได้ส่งอีเมล\nยืนยันบัญชีให้ท่านแล้วที่',
    },
    text: {
      english: 'Please click link throught the email to\nverify the account and continue to\nlog in.',
      thai: 'กรุณาคลิกปุ่มในอีเมลเพื่อยืนยันการเปิด\nบัญชีและเข้าสู่ระบบต่อไป',
    },
  },
  VerifyExistUser_cc: {
    title: {
      english: 'We sent an email\nyour account has been\nverified at',
      thai: 'เราได้ส่งอีเมล\nยืนยันบัญชีให้ท่านแล้วที่',
    },
    text: {
      english: 'Please click link through\nthe email to verify the account\nand continue the process.',
      thai: 'กรุณาคลิกปุ่มในอีเมล\nเพื่อยืนยันบัญชี และเข้าสู่ระบบต่อไป',
    },
  },
};
