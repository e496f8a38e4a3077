import { randomUUID } from 'node:crypto';
import { isRealNumber } from '../src/shared/mobileNumber.ts';
import type { Person } from './person.ts';
import { type Call, Refusal } from './service.ts';
import type { Proof, World } from './world.ts';

const minutes = 60_000;

/** A new link ends the one before. */
export function prove(world: World, person: Person, from: Proof['from']) {
  const isLink = from === 'link' || from === 'migration';
  if (isLink) endLinks(world, person, [from]);
  const token = randomUUID();
  const until = Date.now() + (isLink ? 30 : 10) * minutes;
  world.proofs.set(token, { person, from, until, confirmed: from === 'code' });
  return token;
}

/** Those that went to an address which is no longer the customer's open nothing. */
export function endLinks(world: World, person: Person, kinds: Proof['from'][] = ['link', 'migration']) {
  for (const proof of world.proofs.values()) if (proof.person === person && kinds.includes(proof.from)) proof.until = 0;
}

export const isGood = (proof?: Proof): proof is Proof => !!proof && !proof.used && proof.until > Date.now();

/** A link that was followed before, or too late. */
export const tooLate = {
  error: { code: 'AUTHORIZATION_REQUIRED', message: 'Your time has run out. Please ask for a new link.' },
};

export const tokenOf = ({ headers }: Pick<Call, 'headers'>) => headers.authorization?.replace('Bearer ', '') ?? '';

/** Who asks: a session says so, or a proof. Nothing else does. */
export function askerOf(call: Call): { person: Person; proof?: Proof } {
  if (call.person) return { person: call.person };
  const proof = call.world.proofs.get(tokenOf(call));
  if (!proof) throw new Refusal(401);
  if (proof.until < Date.now()) throw new Refusal(401, tooLate);
  return { person: proof.person, proof };
}

/** Where there is a number that takes a code, a code has to come as well. */
export const lacksCode = ({ person, confirmed }: Proof) => isRealNumber(person.mobile) && !confirmed;

/** The kind of accounts that a customer holds, as the services name it. Who has yet to come along holds theirs elsewhere. */
export function kindOf({ unitholderId, providentFund, earlier }: Person) {
  const elsewhere = earlier?.isConverted ? [] : (earlier?.accounts.map(({ UnitholderType }) => UnitholderType) ?? []);
  const isMember = providentFund || elsewhere.includes('PVD');
  if (unitholderId || elsewhere.includes('MF')) return isMember ? 'BOTH' : 'MF';
  return isMember ? 'PVD' : 'SOFT ON BOARDING';
}

/** Tells a number to somebody who has only named its owner: enough for that one to know it by. */
export const hintAt = (mobile: string) => (isRealNumber(mobile) ? mobile.replace(/\d{3}$/, 'xxx') : '');

/** The one piece of a subject that the app decides on. */
export const referenceIn = (subject: unknown) => /VR(\d{4})\b/.exec(String(subject))?.[1] ?? '0000';

/**
 * So many an hour of what others could pester a customer with, or try to guess. What the customer asks for within a session
 * counts apart: nobody else can use it up.
 */
export function atMostTen(
  { world, person }: Pick<Call, 'world' | 'person'>,
  { key, id }: Pick<Person, 'key' | 'id'>,
  what: 'codes' | 'mails' | 'papers',
) {
  if (!world.isLimited) return;
  const name = `${person?.id === id ? 'own ' : ''}${what} ${key} ${id}`;
  const lately = (world.counted.get(name) ?? []).filter((at) => at > Date.now() - 60 * minutes);
  if (lately.length >= 10) {
    throw new Refusal(429, {
      message: 'ท่านทำรายการเกินจำนวนที่กำหนด กรุณาลองใหม่ภายหลัง · Too many requests. Please try again later.',
    });
  }
  world.counted.set(name, [...lately, Date.now()]);
}
