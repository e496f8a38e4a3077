/** What was typed as an amount in baht, whole satang only. Undefined when it is none. */
export function readAmount(text: string) {
  const digits = text.replace(/[^\d.-]/g, '');
  const amount = digits ? Number(digits) : Number.NaN;
  return Number.isNaN(amount) ? undefined : Math.round(amount * 100) / 100;
}
