import type { ExistingProfile, PersonalDetails } from '../types';

/** A customer has one name there, in the letters of their papers, and the paper's number stands beside it. */
interface PlatformPerson extends PersonalDetails {
  identificationNo?: string;
  identificationExpireDate?: string;
}

/** What the web platform answers, in words and codes of its own. */
export type PlatformProfile = {
  [Section in keyof ExistingProfile]?: (Section extends 'detail' ? PlatformPerson : ExistingProfile[Section]) | null;
};

const withoutNulls = <Fields extends object>(record: Fields | null | undefined) =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value !== null)) as Partial<Fields>;

/** A name as the company keeps it: one field for Thai letters, one for Latin ones. */
function namesIn(name = '', inThai = '') {
  const isThai = /[\u0E00-\u0E7F]/.test(name);
  return { latin: isThai ? '' : name, thai: inThai || (isThai ? name : '') };
}

function personIn({ identificationNo, identificationExpireDate, ...person }: PlatformPerson): PersonalDetails {
  const first = namesIn(person.firstName, person.firstNameTh);
  const last = namesIn(person.lastName, person.lastNameTh);
  const paper = person.identification ?? {};
  const no = paper.no || identificationNo;
  // Nobody says there which paper it is. Only Thai cards have such a number, and only Thai people have such a card.
  const typeCode = paper.typeCode || (no && (/^\d{13}$/.test(no) ? '1' : '2'));
  return {
    ...person,
    ...{ firstName: first.latin, lastName: last.latin, firstNameTh: first.thai, lastNameTh: last.thai },
    nationalityCode: person.nationalityCode || (typeCode === '1' ? '0' : undefined),
    identification: { no, typeCode, expireDate: paper.expireDate || identificationExpireDate },
  };
}

/** Money comes from Thailand, or from a country that nobody has named. */
const fundCountries: Readonly<Record<string, string>> = { 0: '77', 1: 'OTH' };

/** What the web platform has told, in the company's own words. */
export function fromPlatform(told: PlatformProfile): ExistingProfile {
  const { detail, occupation, children, ...others } = withoutNulls(told);
  const work = withoutNulls(occupation);
  const fund = work.sourceOfFundCode;
  return {
    ...(others as ExistingProfile),
    detail: personIn(withoutNulls(detail)),
    occupation: { ...work, sourceOfFundCode: fundCountries[fund ?? ''] ?? fund },
    children: children ?? [],
  };
}
