import { handIn, isListed } from './documents.ts';
import { codeOnBack } from './ndid.ts';
import type { Person, Profile } from './person.ts';
import { personalDetails } from './profile.ts';
import { Refusal } from './service.ts';
import type { World } from './world.ts';

/** A customer of the web platform whose data is incomplete: each section may have gaps until they hand it in. */
export const mustComplete = ({ onPlatform, record }: Person) => onPlatform !== undefined && record.statusCode === '6';

const place = ['address1', 'subDistrict', 'provinceCode', 'districtCode', 'postCode', 'countryCode'];

/** What the steps of an application ask everybody for, by the section that keeps it. */
const asked: Partial<Record<keyof Profile, readonly string[]>> = {
  personalDetails: [
    'title',
    'firstName',
    'lastName',
    'birthDate',
    'genderCode',
    'maritalStatusCode',
    'nationalityCode',
    'identification',
  ],
  residentialAddress: place,
  contactAddress: place,
  mailingAddress: place,
  occupationDetails: [
    'occupationCode',
    'businessType',
    'incomeCode',
    'sourceOfIncomeCode',
    'sourceOfFundCode',
    'totalAssetValue',
    'objectiveInvestmentCode',
  ],
  onboardingSurvey: ['politicallyExposedPerson', 'holdUsPerson'],
  bankDetails: ['accountName', 'accountNo', 'bankCode'],
};

/** What an application still lacks. Their account proves who they are, and their papers may have come along with it. */
export function gapsOf(world: World, person: Person) {
  const isForeign = person.idType === 'passport';
  const profile: Partial<Profile> = { ...person.profile, personalDetails: personalDetails(person) };
  const works = (profile.occupationDetails?.occupationCode ?? '') > '006';
  const fields = {
    ...asked,
    ...(isForeign && { personalDetails: [...(asked.personalDetails ?? []), 'identificationIssueCountry'] }),
    ...(works && { occupationDetails: [...(asked.occupationDetails ?? []), 'position'], workplaceAddress: place }),
  };
  const gaps = Object.entries(fields).flatMap(([section, names]) => {
    const record: object = profile[section as keyof Profile] ?? {};
    return names.filter((name) => !record[name as keyof typeof record]).map((name) => `${section}.${name}`);
  });
  const papers = [isForeign ? 'identification-passportFront' : 'identification-front', 'identification-selfie'];
  return [...gaps, ...papers.filter((paper) => !isListed(world, person, paper))];
}

/** Whose application can be gone on with, and the milestone that is saved of it. */
export const yetToComplete = ({ people }: World) =>
  people.filter(mustComplete).map(({ key, firstName, storage }) => ({
    key,
    firstName,
    milestone: Number(JSON.parse(storage.progress ?? '{}').milestone ?? 0),
  }));

/** The pictures that have been sent by the time of each milestone. */
const sentBy: [milestone: number, paper: string, photo: string, whose?: Person['idType']][] = [
  [1, 'identification-front', 'card', 'thai'],
  [1, 'identification-back', 'card', 'thai'],
  [1, 'identification-passportFront', 'card', 'passport'],
  [2, 'identification-selfie', 'selfie'],
  [7, 'bankbook', 'bankbook'],
];

/** What the forms of that time had stored came along from the web platform, but for the code that their first one asks for. */
export function saveMilestone(world: World, key = '', saved = '') {
  const person = world.people.find((each) => each.key === key && mustComplete(each));
  const milestone = Number(saved);
  if (!person || !(milestone >= 0 && milestone <= 11)) throw new Refusal(404);
  const nationality = person.idType === 'thai' ? 'THAI' : 'Other';
  person.storage.progress = JSON.stringify(milestone ? { milestone, nationality } : {});
  const details = person.profile.personalDetails;
  if (milestone >= 2 && nationality === 'THAI' && details) details.lazerCode ||= codeOnBack;
  for (const [from, paper, photo, whose = person.idType] of sentBy) {
    const isSent = milestone >= from && whose === person.idType;
    if (isSent && !isListed(world, person, paper)) handIn(world, person, paper, photo);
  }
}
