type Text = string | null | undefined;
type Rule = readonly [what: RegExp, by: string];

/** What a form keeps of the text that is typed into it. An empty or absent text stays as it is. */
const normalizer =
  (...rules: Rule[]) =>
  <Value extends Text>(value: Value) =>
    value ? rules.reduce((text, [what, by]) => text.replace(what, by), value as string) : value;

const noBlankAhead: Rule = [/^\s+/, ''];
const singleBlanks: Rule = [/\s+/g, ' '];
const address: Rule = [/[^\u0E00-\u0E7FA-Za-z\d/ .-]/g, ''];
const name: Rule = [/[^\u0E00-\u0E7FA-Za-z\d ]/g, ''];

export const normalizeIdNo = normalizer([/[^A-Za-z\d]/g, '']);
export const normalizeNumber = normalizer([/\D/g, '']);
export const normalizeAccountNumber = normalizeNumber;
export const normalizeAccountName = normalizer(name);
export const normalizePersonName = normalizer(noBlankAhead, singleBlanks, name);
export const normalizePersonNameThai = normalizer(noBlankAhead, singleBlanks, [/[^\u0E00-\u0E7F\d ]/g, '']);
export const normalizeSpecialCharacters = normalizer(address);
export const normalizeSpecialCharactersTrimmed = normalizer(address, noBlankAhead, singleBlanks);
export const normalizeToAlphaCharactersOnly = normalizer([/[^\u0E00-\u0E7FA-Za-z ]/g, '']);

/** Phones bend an apostrophe as it is typed; papers and records have a straight one: "O'Brien". */
export const normalizeApostrophes = normalizer([/[‘’]/g, "'"]);

/** Cuts a text behind the given positions and joins the pieces by dashes. */
const dashed = (text: string, ...ends: number[]) =>
  ends
    .map((end, index) => text.slice(ends[index - 1] ?? 0, end))
    .filter(Boolean)
    .join('-');

/** A dash that has just been deleted must not come back: only who types forward gets the next one ahead. */
const isTyping = (value: string, previous: Text) => !previous || value.length > previous.length;

/** The code on the back of an ID card: "ME1-2345678-90". Phones begin it like a word: "Me1". */
export function normalizeLazerCode<Value extends Text>(value: Value, previous?: Text) {
  if (!value) return value;
  const code = normalizeIdNo(value as string).toUpperCase();
  const ahead = isTyping(value, previous) && (code.length === 3 || code.length === 10);
  return dashed(code, 3, 10, 22) + (ahead ? '-' : '');
}

/** A phone number with its country code: "+(66)-8123-45678". */
export function normalizePhone<Value extends Text>(value: Value, previous?: Text) {
  if (!value) return value;
  const digits = normalizeNumber(value as string);
  const typing = isTyping(value, previous);
  const country = digits.slice(0, 2);
  if (digits.length > 2)
    return `+(${country})-${dashed(digits.slice(2), 4, 13)}${typing && digits.length === 6 ? '-' : ''}`;
  if (digits.length === 2 && typing) return `+(${country})`;
  return digits && `+${digits}`;
}

/** A Thai phone number as people write it: "081-234-5678". */
export const normalizePhoneAllDetails = <Value extends Text>(value: Value) =>
  value ? dashed(normalizeNumber(value as string).replace(/^66/, '0'), 3, 6, 10) : value;

/** An amount as it is typed, with its thousands apart: "1,234,567.5". */
export function normalizeThousands(text: string) {
  const [whole = '', satang] = text.replace(/[^\d.]/g, '').split('.');
  return whole.replace(/\B(?=(\d{3})+$)/g, ',') + (satang === undefined ? '' : `.${satang}`);
}
