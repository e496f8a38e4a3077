import type { TextEntry } from './language';
import { textTable } from './textTable';

const complaints = textTable({
  length: ['Password should be at least 8-12 characters long', 'รหัสผ่านควรมีความยาวอย่างน้อย 8-12 ตัวอักษร'],
  number: ['Must contain number ( 0-9 )', 'ต้องประกอบด้วยตัวเลข ( 0-9 )'],
  lower: ['Must contain lowercase letter ( a-z )', 'ต้องประกอบด้วยตัวอักษรตัวพิมพ์เล็ก ( a-z )'],
  upper: ['Must contain uppercase letter ( A-Z )', 'ต้องประกอบด้วยตัวอักษรตัวพิมพ์ใหญ่ ( A-Z )'],
});
const noSpecials: TextEntry = {
  english: 'Must not contain special characters',
  thai: 'ไม่สามารถใช้ตัวอักษรพิเศษ',
};
export const passwordDiffers: TextEntry = {
  english: 'Password does not match',
  thai: 'รหัสผ่านไม่ตรงกัน กรุณาลองอีกครั้ง',
};

export const longestPassword = 12;

/** Which rules a new password keeps. A character of any other kind makes it fail all three classes. */
export function checkPassword(password: string): Record<keyof typeof complaints, boolean> {
  const isPlain = /^[A-Za-z\d]+$/.test(password);
  return {
    length: password.length >= 8 && password.length <= longestPassword,
    number: isPlain && /\d/.test(password),
    lower: isPlain && /[a-z]/.test(password),
    upper: isPlain && /[A-Z]/.test(password),
  };
}

/** What is wrong with a new password, in the order in which it is told. */
export function passwordComplaints(password: string) {
  const keeps = checkPassword(password);
  return (Object.keys(keeps) as (keyof typeof keeps)[]).filter((rule) => !keeps[rule]).map((rule) => complaints[rule]);
}

/** The same, where characters of another kind have a line of their own. */
export function strictComplaints(password: string) {
  const plain = password.replace(/[^A-Za-z\d]/g, '');
  const inPlain = passwordComplaints(plain).filter((each) => each !== complaints.length);
  const { length } = checkPassword(password);
  return [...(plain === password ? [] : [noSpecials]), ...(length ? [] : [complaints.length]), ...inPlain];
}
