/** The services know a number by the code of the country in place of its first 0. */
export const withCountryCode = (number: string) => (number.startsWith('66') ? number : `66${number.slice(1)}`);

/** "081-234-5xxx": enough to know one's own number by. Empty for what is no Thai number. */
export function maskedNumber(number: string) {
  const local = number.length === 11 ? `0${number.slice(2)}` : number;
  return local.length === 10 ? `${local.slice(0, 3)}-${local.slice(3, 6)}-${local[6]}xxx` : '';
}

/** Placeholders that the earlier systems hold in place of a number. */
const noNumber = ['', 'NULL', '0123456789', '987654321', '66123456789', '66', '0'];
export const isRealNumber = (mobile?: string | null) => !noNumber.includes(mobile ?? '');
