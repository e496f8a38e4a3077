import { instant } from './dates';

/** Is the fund in its initial offering at this moment? */
export function CheckIsIpoFund(start?: string | null, end?: string | null) {
  const now = Date.now();
  return Boolean(start && end) && instant(start as string) <= now && now <= instant(end as string);
}
