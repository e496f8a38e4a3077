import type { Entry } from './fieldDefinition';

/** An entry of a list; plain words in other countries than Thailand. */
export type Place = Entry | string | null;

export interface Address {
  address1: string;
  province: Place;
  district: Place;
  subDistrict: string;
  zipCode: Place;
  country: Entry | null;
}

/** The address on the ID card, where somebody lives, where they work, and where their mail goes. */
export type AddressKind = '' | 'contact' | 'company' | 'document';

const parts = ['address1', 'province', 'district', 'subDistrict', 'zipCode', 'country'] as const;

export const emptyAddress: Address = {
  address1: '',
  province: null,
  district: null,
  subDistrict: '',
  zipCode: null,
  country: null,
};

/** What each part is called in the records of the steps: `address1`, `contactAddress1` … */
export const fieldOf = (kind: AddressKind, part: (typeof parts)[number]) =>
  kind ? kind + part.charAt(0).toUpperCase() + part.slice(1) : part;

/** The address of that kind in a record. */
export function addressIn(record: object | undefined, kind: AddressKind): Address {
  const values = record as Readonly<Record<string, unknown>> | undefined;
  const read = parts.map((part) => [part, values?.[fieldOf(kind, part)] || emptyAddress[part]]);
  return Object.fromEntries(read) as unknown as Address;
}

/** The same as fields of a record. One address becomes another kind: `addressAs(addressIn(record, ''), 'contact')`. */
export const addressAs = (address: Address, kind: AddressKind): Record<string, unknown> =>
  Object.fromEntries(parts.map((part) => [fieldOf(kind, part), address[part]]));

/** What an address still lacks; undefined when it is complete. */
export const missingPart = (address: Address) =>
  parts.find((part) => {
    const value = address[part];
    return typeof value === 'string' ? !value.trim() : !value;
  });

export const thailand: Entry = { code: '77', value: 'ไทย', abbr: 'TH' };
/** Until another country is chosen, an address is a Thai one. */
export const isThai = ({ country }: Pick<Address, 'country'>) => !country || country.code === thailand.code;

const codeOf = (place: Place) => (typeof place === 'string' ? undefined : (place?.code ?? ''));
const wordsOf = (place: Place) => (typeof place === 'string' ? place.trim() : (place?.value ?? ''));

/** An address as the services know it: places of Thailand by their codes, others by their names. */
export function addressRecord(address: Address) {
  const read = isThai(address) ? codeOf : wordsOf;
  return {
    address1: address.address1.trim(),
    address2: '',
    countryCode: address.country?.code ?? thailand.code,
    provinceCode: read(address.province),
    districtCode: read(address.district),
    postCode: read(address.zipCode),
    subDistrict: address.subDistrict.trim(),
    foreignAddress: '',
  };
}
