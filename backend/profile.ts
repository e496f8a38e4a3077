import type { CustomerRecord, PersonalDetails } from '../src/services/types.ts';
import { nothingDone } from './people.ts';
import type { Person, Profile } from './person.ts';
import { own, Refusal } from './service.ts';

const me = '/customer/api/v1/me';

export const personalDetails = (person: Person): PersonalDetails => {
  const { firstName, lastName, firstNameTh, lastNameTh, email, mobile } = person;
  const names = { fullName: `${firstName} ${lastName}`, firstName, lastName, firstNameTh, lastNameTh };
  return { ...names, email, mobile, avatar: null, profilePic: null, ...person.profile.personalDetails };
};

const record = ({ record: kept, unitholderId, riskLevel, assessedOnPlatform }: Person): CustomerRecord => ({
  ...kept,
  unitholderId,
  risk: riskLevel && !assessedOnPlatform ? { level: riskLevel } : null,
});

const sections: Exclude<keyof Profile, 'personalDetails' | 'children'>[] = [
  'residentialAddress',
  'contactAddress',
  'workplaceAddress',
  'mailingAddress',
  'occupationDetails',
  'onboardingSurvey',
  'spouse',
  'bankDetails',
];

/** A body may name a customer as well: only the one whose token it comes with. */
function onlyOwn({ id }: Person, { customerUuid = id }: { customerUuid?: string }) {
  if (customerUuid !== id) throw new Refusal(403);
}

export const profileRoutes = [
  own(`GET ${me}`, ({ person }) => ({ data: record(person) })),
  own(`PATCH ${me}`, ({ person, body }) => {
    person.record.statusCodeReadAt = body.statusCodeReadAt;
    return { data: { success: true } };
  }),
  own(`GET ${me}/personalDetails`, ({ person }) => ({ data: personalDetails(person) })),
  ...sections.map((name) => own(`GET ${me}/${name}`, ({ person }) => ({ data: person.profile[name] ?? {} }))),
  own(`GET ${me}/children`, ({ person }) => ({ data: person.profile.children ?? [] })),
  own(`GET ${me}/customerProgress`, ({ person }) => (person.progress ? { data: person.progress } : {})),
  own(`PUT ${me}/customerProgress`, ({ person, body }) => {
    person.progress = { ...(person.progress ?? nothingDone), progress: Number(body.progress) };
    return { data: { success: true } };
  }),
  /** How the customer wants to prove who they are. */
  own(`PUT ${me}/customerProgressChannel`, ({ person, body }) => {
    person.progress = { ...(person.progress ?? nothingDone), channel: String(body.channel ?? '') };
    return { data: person.progress };
  }),
  own(`PUT ${me}/customerProgressCongratulationStatus`, ({ person, body }) => {
    const { congratulationStatus } = body;
    person.progress = { ...(person.progress ?? nothingDone), congratulationStatus };
    return { data: { success: true } };
  }),
  /** A phone can't vouch for anybody: whoever verified the identity has to have said so. */
  own(`PUT ${me}/customerProgressIdentity`, ({ person, body }) => {
    const isProven = person.verification?.verificationStatus === 'ACCEPTED' || person.counter === 'IS SUCCESS';
    if (body.identityStatus && !isProven && !person.progress?.isIdentityVerified) throw new Refusal(403);
    const isIdentityVerified = body.identityStatus === true;
    const identityVerifiedAt = isIdentityVerified ? new Date().toISOString() : null;
    person.progress = { ...(person.progress ?? nothingDone), isIdentityVerified, identityVerifiedAt };
    return { data: { success: true } };
  }),
  /** The customer has read that the account is open. */
  own(`PUT ${me}/customerProgressApprove`, ({ person, body }) => {
    onlyOwn(person, body);
    if (!person.unitholderId) throw new Refusal(403);
    const isApproved = body.approveStatus === true;
    const approvedAt = isApproved ? new Date().toISOString() : null;
    person.progress = { ...(person.progress ?? nothingDone), isApproved, approvedAt };
    return { value: 200 };
  }),
  own(`PUT ${me}/updateUnitholderCustomerStatus`, ({ person, body }) => {
    onlyOwn(person, body);
    if (!['KYC 7/7', 'EDITING'].includes(body.customerStatus)) throw new Refusal(400);
    person.reports = [...(person.reports ?? []), body.customerStatus];
    return { value: 200 };
  }),
];
