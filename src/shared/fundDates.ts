import { instant } from './dates';

/** Is the fund in its initial offering at this moment? */
export function CheckIsIpoFund(start?: string | null, end?: string | null) {
  const now = Date.now();
  return instant(start) <= now && now <= instant(end);
}
