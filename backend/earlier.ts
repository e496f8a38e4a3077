import type { Person } from './person.ts';
import { tokenOf } from './proofs.ts';
import type { Call } from './service.ts';
import type { Evidence } from './world.ts';

const minutes = 60_000;

export const isConverting = ({ earlier }: Person) => earlier !== undefined && !earlier.isConverted;

type Asked = Pick<Call, 'world' | 'person' | 'headers'>;
const evidenceOf = ({ world, headers }: Asked) => {
  const known = world.evidence.get(world.sessionOf(tokenOf({ headers })));
  return known && known.until > Date.now() ? known : undefined;
};
const keep = (call: Asked, more: Partial<Evidence>) =>
  call.world.evidence.set(call.world.sessionOf(tokenOf(call)), {
    ...evidenceOf(call),
    ...more,
    until: Date.now() + 10 * minutes,
  });

/** Has shown a paper of their own, or given the right answers. A code is still to come. */
export function acceptPaper(call: Asked) {
  if (isConverting(call.person)) keep(call, { hasPaper: true, mobile: undefined, isProven: false });
}

/** A right code has come back. It proves something where it went to the number on record, or after a paper. */
export function acceptCode(call: Asked, mobile: string) {
  const { person } = call;
  if (!isConverting(person)) return;
  const isOnRecord = mobile === person.mobile;
  const isProven = isOnRecord || evidenceOf(call)?.hasPaper === true;
  keep(call, { mobile, isProven });
  if (isProven && person.earlier?.type) person.earlier.isProven = true;
}

/** Whether the one who asks has just proved to be the customer. */
export const isProven = (call: Asked) => evidenceOf(call)?.isProven === true;
/** The number that this sign-in has given in place of none, or of a wrong one. */
export const givenNumber = (call: Asked, hasNumber: boolean) =>
  isProven(call) || !hasNumber ? evidenceOf(call)?.mobile : undefined;

/** The accounts that come along. */
export const accountsOf = ({ earlier }: Person) =>
  earlier?.accounts.filter(({ UnitholderType }) => earlier.type || UnitholderType === 'PVD') ?? [];

/** What those systems go on telling, whatever has changed since. */
export const keepContacts = ({ earlier, mobile, email }: Person) => {
  if (earlier) earlier.contacts ??= { mobile, email };
};

/** Makes somebody a customer of this app. */
export function convert(person: Person) {
  const { earlier } = person;
  if (!earlier || earlier.isConverted) return;
  const accounts = accountsOf(person);
  keepContacts(person);
  earlier.isConverted = true;
  person.providentFund ||= accounts.some(({ UnitholderType }) => UnitholderType === 'PVD');
  const fund = accounts.find(({ UnitholderType }) => UnitholderType === 'MF');
  if (!fund) return;
  person.unitholderId = fund.UnitholderId;
  const now = new Date().toISOString();
  person.record = { ...person.record, statusCode: '2', reviewAt: now, statusCodeReadAt: now };
}
