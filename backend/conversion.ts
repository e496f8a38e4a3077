import { randomUUID } from 'node:crypto';
import { isRealNumber } from '../src/shared/mobileNumber.ts';
import { pattern_email } from '../src/shared/patterns.ts';
import { isTaken, linkTo, tellOfChange } from './contacts.ts';
import { notePhone } from './customer.ts';
import { accountsOf, convert, givenNumber, isConverting, isProven, keepContacts } from './earlier.ts';
import type { EarlierAccount, Person } from './person.ts';
import { atMostTen } from './proofs.ts';
import { referenceOf } from './providentFund.ts';
import { questionsOf } from './questions.ts';
import { type Call, open, own, Refusal } from './service.ts';
import type { World } from './world.ts';

const me = '/customer/api/v1/me';

/** Asked of the identity provider, which has let them in by the same name and password. */
function onlyWithPassword({ person }: Call, name: unknown, password: unknown) {
  const isOwn = [person.username, person.email].includes(String(name).trim().toLowerCase());
  if (!isOwn || password !== person.password) throw new Refusal(403);
}

interface Contacts {
  email: string;
  mobile?: string;
}

/** What the button in the mail confirms: the address that it went to, a number that was given, and the phone that asked. */
function confirm(world: World, person: Person, { email, mobile = person.mobile }: Contacts) {
  if (email !== person.email && isTaken(world, person, email)) return false;
  keepContacts(person);
  const before = person.email;
  const changes = [email !== before && `อีเมลใหม่ · New email address: ${email}`, mobile !== person.mobile && mobile];
  Object.assign(person, { email, mobile });
  const told = changes.filter(Boolean).join('\n');
  if (told) tellOfChange(world, before, told);
  if (person.earlier?.type) person.earlier.isProven = true;
  else convert(person);
}

/** How customers of the earlier systems come along into this app. */
export const conversionRoutes = [
  own(`PUT ${me}/customer/isUserExists`, (call) => {
    const { person, body } = call;
    onlyWithPassword(call, body.username, Buffer.from(String(body.password), 'base64').toString());
    if (!person.id) return { message: 'User not found' };
    return { id: person.id, email: person.email, hasConverted: !isConverting(person) };
  }),
  own('POST /thB2C/CreateExistingUser', (call) => {
    const { person, body } = call;
    onlyWithPassword(call, body.email, body.password);
    person.id ||= randomUUID();
    return { status: 'Record Inserted Succesfully', Id: person.id };
  }),

  /** To the address on record anybody signed in may have it sent: its owner decides. To another one only after a proof. */
  own('POST /email/api/emailNotifications/user/verifyEmailForConvertCustomer', (call) => {
    const { world, person, body } = call;
    if (!isConverting(person)) throw new Refusal(403);
    const email = String(body.to).trim().toLowerCase();
    if (!pattern_email.test(email)) throw new Refusal(400, { message: 'This is no email address.' });
    if (email !== person.email && !isProven(call)) {
      throw new Refusal(403, { message: 'กรุณายืนยันตัวตนอีกครั้ง · Please verify your identity again.' });
    }
    if (isTaken(world, person, email))
      throw new Refusal(409, { message: 'อีเมลนี้ถูกลงทะเบียนแล้ว · This email has been registered.' });
    atMostTen(call, person, 'mails');
    const mobile = givenNumber(call, isRealNumber(person.mobile));
    const phone = decodeURIComponent(String(body.deviceName ?? ''));
    const words = ['ยืนยันบัญชี · Confirm your account', email, mobile, phone].filter(Boolean).join('\n');
    const opens = person.earlier?.type
      ? 'zolmapp://verifyEmailForConvertCustomer'
      : `zolmapp://verifyEmail?convertCustomer=true&userRefNo=${referenceOf(person)}`;
    const apply = () => {
      if (confirm(world, person, { email, mobile }) === false) return false;
      if (body.token) notePhone(person, String(body.token), phone);
    };
    world.send({
      kind: 'mail',
      to: email,
      title: String(body.subject),
      text: words,
      link: { ...linkTo(call, { words, apply, opens }), label: 'ยืนยันตัวตน · Confirm' },
    });
    return { success: true };
  }),

  /** Whether the customer can have an address: nobody else has it. */
  own(`PUT ${me}/Users/Email/Verify`, ({ world, person, body }) => {
    const { UserRefNo, Email } = body.verifyEmail ?? {};
    if (UserRefNo !== referenceOf(person)) throw new Refusal(403);
    return { Verify_EmailResult: { ResultSatus: isTaken(world, person, String(Email)) ? 'ERR' : 'SUC' } };
  }),
  /** The record has what the button has confirmed. Nothing else is taken. */
  own(`PUT ${me}/Users/Email/Update`, ({ person, body }) => {
    const { UserRefNo, NewEmail = person.email } = body.upd_email ?? {};
    const isKnown = !isConverting(person) && UserRefNo === referenceOf(person) && NewEmail === person.email;
    if (!isKnown) throw new Refusal(403);
    return { Update_EmailResult: { ResultSatus: 'SUC' } };
  }),
  own(`PUT ${me}/putUuidGetEmail`, ({ person, body }) => {
    if (body.userId !== person.id) throw new Refusal(403);
    return { email: person.email };
  }),
  own('PUT /customer/api/v1/admin/customer/updateClientUser', ({ person, body }) => {
    if (isConverting(person) || (body.email ?? person.email) !== person.email) throw new Refusal(403);
    return { success: true };
  }),

  // It stands elsewhere, and nobody tells it who asks.
  open('GET /account-service/RiskProfiles/:id', ({ world, headers, part }) => {
    if (headers.userid || headers.authorization) throw new Refusal(400);
    const isIt = ({ UnitholderId }: EarlierAccount) => UnitholderId === part.id;
    const person = world.people.find((each) => accountsOf(each).some(isIt));
    const account = person && accountsOf(person).find(isIt);
    if (!account) throw new Refusal(404);
    const InvestorRisklevel = account.RiskLevel ?? person.riskLevel;
    return { getRiskProfilesResult: { UnitholderId: account.UnitholderId, InvestorRisklevel } };
  }),
];

/** Who has yet to come along, and where the earlier systems reach them. */
export const comingAlong = ({ people }: World) =>
  people
    .filter((person) => person.id && isConverting(person))
    .map((person) => {
      const { key, firstName, mobile, email } = person;
      return { key, firstName, mobile, email, ...(person.earlier?.type && questionsOf(person)) };
    });

export function takeOff(world: World, key = '', what = '') {
  const person = world.people.find((each) => each.key === key && isConverting(each));
  if (!person || (what !== 'mobile' && what !== 'email')) throw new Refusal(404);
  person[what] = '';
}
