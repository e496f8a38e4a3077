/** The services know a number by the code of the country in place of its first 0. */
export const withCountryCode = (number: string) =>
  /^\+?66/.test(number) ? number.replace('+', '') : `66${number.slice(1)}`;

/** "+(66)-81-234-5678". */
export const internationalNumber = (number: string) =>
  (/^6|^$/.test(number) ? number : withCountryCode(number)).replace(/(\d{2})(\d{2})(\d{3})(\d{4})/, '+($1)-$2-$3-$4');

/** The digits of a number as people dial it, whatever it was written with. */
export const localNumber = (number: string) => number.replace(/\D/g, '').replace(/^66(?=\d{9}$)/, '0');

/** "081-234-5xxx": enough to know one's own number by. Empty for what is no Thai number. A service may hide the end already. */
export function maskedNumber(number: string) {
  const local = localNumber(number.replace(/xxx$/, '000'));
  return local.length === 10 ? `${local.slice(0, 3)}-${local.slice(3, 6)}-${local[6]}xxx` : '';
}

/** "081 xxx x678", for who has yet to prove that the number is theirs: no page of that way shows its other half. */
export const numberHint = (number: string) => {
  const local = localNumber(number);
  return `${local.slice(0, 3)} xxx x${local.slice(7, 10)}`;
};

export const isDialled = (number: string) => /^0\d{9}$/.test(number);

/** Placeholders that the earlier systems hold in place of a number. */
const noNumber = ['', 'NULL', '0123456789', '987654321', '66123456789', '66', '0'];
export const isRealNumber = (mobile?: string | null) => !noNumber.includes(mobile ?? '');
