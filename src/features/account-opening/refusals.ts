/*
 * Builds the contact texts of the account opening from the configured telephone number and e-mail
 * address, and cuts the code off an error text in both languages.
 */
import { config } from '@/platform/config';
import type { TextEntry } from '@/shared/language';

/**
 * Read once as the module loads, so the texts below keep these values for as long as the app runs.
 */
const { CALL_CENTER: number, SERVICE_EMAIL: address } = config;

export const contact: TextEntry = {
  english: `Contact Customer Service Tel. ${number}\nor Email ${address}`,
  thai: `ติดต่อ Customer Service Tel. ${number}\nหรือ Email ${address}`,
};

/** Only they can help, at these hours. */
export const callCenter: TextEntry = {
  english: `Please check your information or contact\nCall Center for assistance within\nbusiness hours\nMonday - Friday  8:30 - 17:00\nTel. ${number}\nEmail ${address}`,
  thai: `โปรดตรวจสอบข้อมูลของท่าน หรือ ติดต่อ\nฝ่ายบริการลูกค้า ภายในวันและเวลาทำการ\nเพื่อขอความช่วยเหลือการยืนยันตัวตน\nจันทร์ - ศุกร์  8:30 - 17:00\nโทร ${number}\nอีเมล ${address}`,
};

/** The text of an error ends in its code: " (30200)". */
export const withoutCode = ({ english, thai }: TextEntry): TextEntry => ({
  english: english.slice(0, -8),
  thai: thai.slice(0, -8),
});
