import type { TextEntry } from './language';
import { textTable } from './textTable';

/** How a page words what a new password needs. */
export interface PasswordWords {
  /** What stands below the field while it is typed. */
  rules?: Record<'upper' | 'lower' | 'number', TextEntry>;
  /** What the field says of a rule that is broken, in the order in which it is told. A rule without words isn't asked for. */
  complaints: Record<'length', TextEntry> & Partial<Record<'number' | 'lower' | 'upper', TextEntry>>;
  /** Without it a character of another kind breaks the rules of all three classes. */
  noSpecials?: TextEntry;
  /** Its first words, which are underlined. */
  not?: TextEntry;
  differs: TextEntry;
}

export const passwordWords = {
  rules: textTable({
    upper: ['Uppercase letter ( A-Z )', 'ตัวอักษรตัวใหญ่ ( A-Z )'],
    lower: ['Lowercase letter ( a-z )', 'ตัวอักษรตัวเล็ก ( a-z )'],
    number: ['Number ( 0-9 )', 'ตัวเลข ( 0-9 )'],
  }),
  complaints: textTable({
    length: ['Password should be at least 8-12 characters long', 'รหัสผ่านควรมีความยาวอย่างน้อย 8-12 ตัวอักษร'],
    number: ['Must contain number ( 0-9 )', 'ต้องประกอบด้วยตัวเลข ( 0-9 )'],
    lower: ['Must contain lowercase letter ( a-z )', 'ต้องประกอบด้วยตัวอักษรตัวพิมพ์เล็ก ( a-z )'],
    upper: ['Must contain uppercase letter ( A-Z )', 'ต้องประกอบด้วยตัวอักษรตัวพิมพ์ใหญ่ ( A-Z )'],
  }),
  differs: { english: 'Password does not match', thai: 'รหัสผ่านไม่ตรงกัน กรุณาลองอีกครั้ง' },
} satisfies PasswordWords;

export const longestPassword = 12;

/** Which rules a new password keeps. A character of any other kind makes it fail all three classes. */
export function checkPassword(password: string): Record<keyof PasswordWords['complaints'], boolean> {
  const isPlain = /^[A-Za-z\d]+$/.test(password);
  return {
    length: password.length >= 8 && password.length <= longestPassword,
    number: isPlain && /\d/.test(password),
    lower: isPlain && /[a-z]/.test(password),
    upper: isPlain && /[A-Z]/.test(password),
  };
}

/** What is wrong with a new password, the first thing first. */
export function passwordComplaints(password: string, { complaints, noSpecials }: PasswordWords = passwordWords) {
  const plain = noSpecials ? password.replace(/[^A-Za-z\d]/g, '') : password;
  const keeps = { ...checkPassword(plain), length: checkPassword(password).length };
  const broken = (Object.keys(complaints) as (keyof typeof complaints)[]).filter((rule) => !keeps[rule]);
  return [
    ...(noSpecials && plain !== password ? [noSpecials] : []),
    ...broken.flatMap((rule) => complaints[rule] ?? []),
  ];
}

/** A password with a blank in it is never the same once more. */
export const isRepeated = (password: string, confirmation: string) => confirmation === password && !/\s/.test(password);
