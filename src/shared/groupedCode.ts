const parting = ' - ';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** "1 - 2 - 3": a code as it stands in its field. */
export const groupCode = (code: string) => [...code].join(parting);

/**
 * The digits that the field holds after a change of its text. Whoever takes away a sign between two digits means the digit
 * before it; the bare digits are the same code once more, from the message. What would be too long changes nothing.
 */
export function typeCode(text: string, before: string, length = 6) {
  const digits = digitsOf(text);
  if (digits.length > length) return before;
  const shown = groupCode(before);
  if (text.length >= shown.length || digits !== before || text === digits) return digits;
  const changed = [...shown].findIndex((sign, index) => sign !== text[index]);
  const place = Math.floor(changed / (parting.length + 1));
  return before.slice(0, place) + before.slice(place + 1);
}
