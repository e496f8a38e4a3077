/** No order is larger. */
const largest = 500_000_000;

/** The baht and the satang. Some phones offer only a comma for the satang. */
const forms = [
  /^(\d*)(?:[.,](\d{0,2}))?$/,
  /^([1-9]\d{0,2}(?:,\d{3})+)(?:\.(\d{0,2}))?$/,
  // A single point before three digits could mean either: a second sign has to prove that points divide thousands.
  /^([1-9]\d{0,2}(?:\.\d{3})+),(\d{0,2})$/,
  /^([1-9]\d{0,2}(?:\.\d{3}){2,})$/,
];

/** What was typed as an amount in baht. Undefined when that isn't plain, or is more than an order may be. */
export function readAmount(text: string, most = largest) {
  const typed = text.trim().replace(/[๐-๙]/g, (digit) => String(digit.charCodeAt(0) - 0x0e50));
  for (const form of forms) {
    const [found, baht = '', satang = ''] = form.exec(typed) ?? [];
    if (!found || !(baht + satang)) continue;
    const amount = Number(`${baht.replace(/\D/g, '')}.${satang}`);
    return amount <= most ? amount : undefined;
  }
}
