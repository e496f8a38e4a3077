/** What differs between the fields that take a share or an amount. */
export interface NumberField {
  /** How many characters have room. */
  characters: number;
  /** A larger number becomes this one. */
  most?: number;
  /** Zeros before a number go while it is typed. */
  dropsZeros?: boolean;
  /** Left, the field shows its number: ".5" becomes "0.50", "007" becomes "7.00". Otherwise it only gets its decimals. */
  rewrites?: boolean;
}

/**
 * What a field keeps of a text: digits, and one point with two decimals. Who types a second point means that one. Some
 * keyboards offer only a comma for it; in a pasted "1,500" it parts the thousands.
 */
export function cleanNumber(typed: string, { most = Number.POSITIVE_INFINITY, dropsZeros }: Partial<NumberField> = {}) {
  const parts = typed
    .replaceAll(',', /^\d{1,3}(,\d{3})+$/.test(typed.trim()) ? '' : '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  const decimals = parts.length > 1 ? `.${parts.pop()?.slice(0, 2)}` : '';
  const whole = parts.join('');
  const text = (dropsZeros ? whole.replace(/^0+(?=\d)/, '') : whole) + decimals;
  return Number(text) > most ? String(most) : text;
}

/**
 * The number of such a text in whole hundredths, so that sums are exact. Nothing counts as 0; undefined for a point alone,
 * which is no number yet.
 */
export function hundredthsIn(text: string) {
  const [whole, decimals = ''] = text.split('.');
  return text === '.' ? undefined : Number(whole) * 100 + Number(decimals.padEnd(2, '0'));
}

/** What the field shows once it is left. */
export function completeNumber(text: string, { rewrites }: Partial<NumberField> = {}) {
  const value = hundredthsIn(text);
  if (!value || rewrites) return ((value ?? 0) / 100).toFixed(2);
  const [whole, decimals = ''] = text.split('.');
  return `${whole}.${decimals.padEnd(2, '0')}`;
}
