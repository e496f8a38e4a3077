/*
 * Turns a moment into the date and time texts of a log-out, by the phone's own clock.
 */
import type { Language } from '@/shared/language';

const two = (part: number) => String(part).padStart(2, '0');

/** "03-02-2025" with "09:05:07 PM" in English, "21:05:07" in Thai. */
export function logoutMoment(now: Date, language: Language) {
  const hour = now.getHours();
  const english = language === 'english';
  // 15 % 12 gives 3; 0 and 12 both give 0, which || makes 12.
  const time = [english ? hour % 12 || 12 : hour, now.getMinutes(), now.getSeconds()].map(two).join(':');
  return {
    date: [two(now.getDate()), two(now.getMonth() + 1), now.getFullYear()].join('-'),
    time: english ? `${time} ${hour < 12 ? 'AM' : 'PM'}` : time,
  };
}
