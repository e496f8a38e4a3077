import { refuse } from './application.ts';
import { gapsOf, mustComplete } from './completion.ts';
import { pictureOf } from './documents.ts';
import { accountsOf, convert, isConverting } from './earlier.ts';
import { membershipOf } from './memberships.ts';
import type { Person, Profile } from './person.ts';
import { isSanctioned } from './reference.ts';
import { listOf, own, Refusal } from './service.ts';
import { acceptFundProfile } from './suitability.ts';
import type { World } from './world.ts';

const me = '/customer/api/v1/me';

const sections: (keyof Profile)[] = [
  'residentialAddress',
  'contactAddress',
  'occupationDetails',
  'workplaceAddress',
  'mailingAddress',
  'onboardingSurvey',
  'bankDetails',
];
const papers = { thai: ['identification-front'], foreigner: ['identification-passportFront'] };

/** The company has the whole application, and may have decided on it. */
export const isSubmitted = ({ record }: Person) => !['', '6'].includes(record.statusCode);

/** What an application still lacks, by its name in the service. */
export function missingOf(world: World, person: Person) {
  const { profile, progress } = person;
  // Who comes from the earlier systems is known there, with papers and bank account.
  if (isConverting(person)) {
    const asked = (['personalDetails', ...sections] as const).filter((name) => name !== 'bankDetails');
    return asked.filter((name) => !profile[name]);
  }
  if (mustComplete(person)) return gapsOf(world, person);
  const isForeign = progress?.channel === 'foreigner';
  const isSent = (paper: string) => pictureOf(world, person, paper);
  return [
    !isForeign && !progress?.isIdentityVerified && 'identity',
    !profile.personalDetails?.identification?.no && 'personalDetails',
    ...sections.filter((name) => !profile[name]),
    ...[...papers[isForeign ? 'foreigner' : 'thai'], 'identification-selfie', 'bankbook'].filter((it) => !isSent(it)),
  ].filter((name) => name !== false);
}

export function submit(person: Person) {
  person.record = { ...person.record, statusCode: '1', reviewAt: null, statusCodeReadAt: null };
  const done = { isKycCompleted: true, kycCompletedAt: new Date().toISOString(), progress: 7 };
  if (person.progress) person.progress = { ...person.progress, ...done };
  // From now on the level stands in the company's own record.
  delete person.assessedOnPlatform;
}

/** A provident fund comes along by the button in a mail. Mutual funds do at the end of the steps, if their owner is proven. */
function bringAlong(person: Person, sent: Record<string, unknown>[]) {
  const { type, isProven } = person.earlier ?? {};
  if (isConverting(person)) {
    if (!type || !isProven || !isSubmitted(person)) refuse('EV', 'The identity is not confirmed yet.');
    for (const account of accountsOf(person)) {
      const { RiskLevel } = sent.find(({ UnitholderId }) => UnitholderId === account.UnitholderId) ?? {};
      if (RiskLevel == null || String(RiskLevel) === account.RiskLevel) continue;
      if (String(RiskLevel) !== person.riskLevel) refuse('EV', 'This risk level is not on record.');
      account.RiskLevel = person.riskLevel;
    }
    convert(person);
  }
  const own = accountsOf(person).map(({ UnitholderId }) => UnitholderId);
  return sent.map(({ UnitholderId, UnitholderNo, RiskLevel }) => {
    // A level of the fund counts once its member has accepted it.
    if (RiskLevel != null && UnitholderNo === membershipOf(person)?.unitholderNo) acceptFundProfile(person);
    return { status: own.includes(String(UnitholderId)) ? 'Success' : 'Fail' };
  });
}

export const submissionRoutes = [
  /** Hands the application in. Whoever has lost the answer may ask again. */
  own(`PUT ${me}/personalDetailsAcknowledgement`, ({ world, person, body }) => {
    if (body.acknowledge !== 'Y') refuse('EV', 'The application has to be acknowledged.');
    if (!isSubmitted(person)) {
      const isThai = body.lang === 'th';
      const missing = missingOf(world, person);
      if (missing.length > 0) {
        refuse('EV', `${isThai ? 'ใบสมัครยังไม่ครบถ้วน' : 'The application is not complete'} (${missing.join(', ')})`);
      }
      const { occupationDetails, workplaceAddress } = person.profile;
      if ([occupationDetails?.sourceOfFundCode, workplaceAddress?.countryCode].some(isSanctioned)) {
        refuse('EV', isThai ? 'ประเทศที่ระบุไม่ผ่านการตรวจสอบ' : 'A country that you named can’t be accepted');
      }
      submit(person);
    }
    if (world.registerIsSlow) refuse('EDOPAF', 'The registry has not answered yet.');
    return {};
  }),
  own(`PUT ${me}/customerProgressKyc`, ({ person, body }) => {
    const isKycCompleted = body.kycStatus === true;
    if (isKycCompleted && !isSubmitted(person)) throw new Refusal(403);
    if (person.progress) person.progress = { ...person.progress, isKycCompleted };
    return { data: { success: true } };
  }),
  /** The accounts that a customer brings along: from the earlier systems, or the membership that was joined in the app. */
  own(`PUT ${me}/convertCustomerComplete`, ({ person, body }) => {
    if (!Array.isArray(body.unitholders)) refuse('EV', 'The accounts are missing.');
    if (person.earlier) return { data: bringAlong(person, listOf(body.unitholders)) };
    const isTaken = ({ UnitholderNo }: Record<string, unknown>) =>
      UnitholderNo === membershipOf(person)?.unitholderNo && acceptFundProfile(person);
    return { data: listOf(body.unitholders).map((each) => ({ status: isTaken(each) ? 'Success' : 'Fail' })) };
  }),
];

/** In, or looked at again. */
const isAtDesk = (statusCode: string) => ['1', '5'].includes(statusCode);

/** Whose application lies at the company's desk, and what the app has reported of it. */
export const desk = ({ people }: World) =>
  people
    .filter(({ record, unitholderId, onPlatform }) => isAtDesk(record.statusCode) && (!unitholderId || onPlatform))
    .map(({ key, firstName, reports = [] }) => ({ key, firstName, reports }));

/** The company opens the account or refuses it, but not while its owner is correcting something. */
export function decideOn(world: World, key = '', how = '') {
  const person = world.people.find((each) => each.key === key && isAtDesk(each.record.statusCode));
  if (!person || !['open', 'refuse'].includes(how)) throw new Refusal(404);
  if (person.reports?.at(-1) === 'EDITING') throw new Refusal(409);
  const reviewAt = new Date().toISOString();
  person.record = { ...person.record, statusCode: how === 'open' ? '2' : '3', reviewAt, statusCodeReadAt: null };
  if (how === 'refuse') return;
  // Who has come from the web platform has had an account from the first day.
  person.unitholderId ||= `11010${String(10_000 + world.people.indexOf(person))}`;
  if (person.progress) person.progress = { ...person.progress, isApproved: false, approvedAt: null };
}
