import { countries } from './referenceData/countries.ts';
import * as lists from './referenceData/lists.ts';
import { districts, provinces } from './referenceData/places.ts';
import { type Call, open } from './service.ts';

type Field = 'name' | 'nameEn' | 'nameTh' | 'abbr' | 'provinceCode' | 'postCodes';
type Entry = { code: string } & Partial<Record<Field, string>>;

/** The rows of a table as records. */
const read = (table: string, columns = ['code', 'nameEn', 'nameTh', 'abbr']) =>
  table
    .trim()
    .split('\n')
    .map((row) => Object.fromEntries(row.split('|').map((value, index) => [columns[index], value])) as Entry);

const nameField = ({ language }: Call) => (language === 'en' ? 'nameEn' : 'nameTh');

/** The list at a path, in the language of the request, with the fields that the request names. */
const list = (path: string, entries: (call: Call) => Entry[]) =>
  open(`GET /customer/api/v1/${path}`, (call) => {
    const fields = call.query.get('fields')?.split(',') as Field[] | undefined;
    const named = entries(call).map((entry) => ({ ...entry, name: entry[nameField(call)] }));
    return {
      data: fields ? named.map((entry) => Object.fromEntries(fields.map((field) => [field, entry[field]]))) : named,
    };
  });

/** In the order of the alphabet, after the one that people look for first: Thailand, Bangkok, the capital. */
const sorted = (path: string, entries: Entry[], fits: (entry: Entry, call: Call) => boolean = () => true) =>
  list(path, (call) => {
    const name = nameField(call);
    const [first, ...rest] = entries.filter((entry) => fits(entry, call));
    return first ? [first, ...rest.sort((a, b) => `${a[name]}`.localeCompare(`${b[name]}`, call.language))] : [];
  });

const countryList = read(countries, ['code', 'abbr', 'nameEn', 'nameTh']);
/** Names of the people take the place of those of the land. Codes are those of the countries; only the Thai one is "0". */
const nationalityList = read(countries, ['code', 'abbr', 'nameEn', 'nameTh', 'nameEn', 'nameTh']).map((entry) => ({
  ...entry,
  code: entry.abbr === 'TH' ? '0' : entry.code,
  nameEn: entry.nameEn?.toUpperCase(),
}));
const withoutSanction = ({ abbr = '' }: Entry) => !['IR', 'KP'].includes(abbr);
/** Nobody may have money from there, or work there. */
export const isSanctioned = (countryCode?: string) =>
  countryList.some((country) => country.code === countryCode && !withoutSanction(country));

/** The country of each nationality, as the tax forms ask for it. */
export const nationalityCountries = nationalityList.map(({ code, abbr }) => ({
  Nationality_Code: code,
  Country_Code: countryList.find((country) => country.abbr === abbr)?.code,
}));

const districtList = read(districts, ['code', 'nameEn', 'nameTh', 'postCodes']).map((entry) => ({
  ...entry,
  provinceCode: entry.code.slice(0, 2),
}));

export const referenceRoutes = [
  ...Object.entries(lists).map(([path, table]) => list(path, () => read(table))),
  sorted('countries', countryList),
  sorted('countries_without_sanction', countryList, withoutSanction),
  sorted('nationalities', nationalityList),
  sorted('nationalities_without_sanction', nationalityList, withoutSanction),
  sorted('provinces', read(provinces)),
  sorted('districts', districtList, ({ provinceCode }, { query }) => provinceCode === query.get('provinceCode')),
  list('postCodes', ({ query }) => {
    const district = districtList.find(
      ({ code, provinceCode }) => code === query.get('districtCode') && provinceCode === query.get('provinceCode'),
    );
    return district?.postCodes?.split(',').map((code) => ({ code })) ?? [];
  }),
];
