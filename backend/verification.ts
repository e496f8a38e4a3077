import { randomUUID } from 'node:crypto';
import { identityOf } from './ndid.ts';
import type { Person } from './person.ts';
import { own, Refusal } from './service.ts';
import type { World } from './world.ts';

const minute = 60_000;
const hour = 60 * minute;

/** What the counter has read from the card is still there. */
const hasRecord = ({ counterRecordUntil = 0 }: Person) => counterRecordUntil >= Date.now();
const hasExpired = ({ counterCode }: Person) => !!counterCode && counterCode.until < Date.now();

/** What a bank or a shop can make of a request. One that nobody answers runs out an hour after it was made. */
const answers: Record<string, (person: Person) => void> = {
  accept: ({ verification }) => Object.assign(verification ?? {}, { verificationStatus: 'ACCEPTED' }),
  reject: ({ verification }) => Object.assign(verification ?? {}, { verificationStatus: 'REJECTED' }),
  timeOut({ verification }) {
    const verifyAttemptAt = new Date(Date.now() - hour - 60_000).toISOString();
    Object.assign(verification ?? {}, { verificationStatus: 'TIMEOUT', verifyAttemptAt });
  },
  /** The provider's own system fails. */
  fail({ verification }) {
    const verificationErrors = [{ errorCode: 30200 }];
    Object.assign(verification ?? {}, { verificationStatus: 'REQUEST_ERROR', verificationErrors });
  },
  verify(person) {
    if (hasExpired(person)) throw new Refusal(409, { message: 'The code has expired.' });
    const { firstNameTh: firstName, lastNameTh: lastName } = person;
    person.card ??= { no: '1100000000164', birthDate: '2000-02-29', firstName, lastName };
    person.counter = 'IS SUCCESS';
    person.counterRecordUntil = Date.now() + 24 * hour;
  },
  expire({ counterCode }) {
    if (counterCode) counterCode.until = 0;
  },
};
const atShop = ['verify', 'expire'];

const place = ({ verification, counter }: Person) =>
  counter === 'IS WAITING' ? 'shop' : verification?.verificationStatus === 'PENDING' ? 'bank' : undefined;

/** Whose identity waits to be verified, and where. */
export const identityChecks = ({ people }: World) =>
  people.flatMap((person) => {
    const at = place(person);
    return at ? [{ key: person.key, firstName: person.firstName, at }] : [];
  });

export function answerCheck(world: World, key = '', how = '') {
  const person = world.people.find((each) => each.key === key);
  const at = person && place(person);
  if (!at || !(how in answers) || atShop.includes(how) !== (at === 'shop')) throw new Refusal(404);
  answers[how]?.(person);
}

/** A request to the service of the shops, which names the customer in its path as well. */
const atCounter = (name: string, answer: (person: Person) => object) =>
  own(`GET /feeds/api/v1/${name}/:id`, ({ person, part }) => {
    if (part.id !== person.id) throw new Refusal(403);
    return answer(person);
  });

export const verificationRoutes = [
  /** What the counter of a shop says. A customer who hasn't chosen it has no status there. */
  atCounter('getstatus', ({ counter }) => (counter ? { Status: counter } : {})),
  /** The code that the counter scans, if it is still good. */
  atCounter('checkExpire', (person) => {
    if (!person.counterCode) return { code: 'QR_ERR_001', message: 'QRCODE IS UNDEFINED' };
    if (hasExpired(person)) return { code: 'QR_002', message: 'IS EXPIRE QRCODE' };
    return { QrCode: person.counterCode.text };
  }),
  atCounter('qrcode', (person) => {
    // What a shop has read once is worth nothing any more when it has run out.
    if (!hasRecord(person)) person.counter = 'IS WAITING';
    person.counterCode = { text: `VARNEL-${randomUUID()}`, until: Date.now() + 15 * minute };
    return { QrCode: person.counterCode.text };
  }),
  /** What the counter has read from the ID card, for a day. */
  atCounter('prefield', (person) => {
    if (person.counter !== 'IS SUCCESS') return { code: 'QR_ERR_015', message: 'NO CUSTOMER DATA' };
    if (!hasRecord(person)) return { code: 'QR_ERR_014', message: 'DATA IS EXPIRED' };
    return identityOf(person);
  }),
  /** The phone has been put away: what it showed is soon worth nothing. */
  atCounter('setQrCodeExpireTime', ({ counterCode }) => {
    if (counterCode) counterCode.until = Math.min(counterCode.until, Date.now() + minute);
    return {};
  }),
  /** The customer has chosen another way. */
  atCounter('logout', (person) => {
    person.counterCode = undefined;
    if (person.counter === 'IS WAITING') person.counter = undefined;
    return {};
  }),
];
