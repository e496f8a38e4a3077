import type { Person } from './people.ts';
import { own, Refusal } from './service.ts';
import type { World } from './world.ts';

const hour = 60 * 60_000;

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
    person.counter = 'IS SUCCESS';
  },
};

const place = ({ verification, counter }: Person) =>
  verification?.verificationStatus === 'PENDING' ? 'bank' : counter === 'IS WAITING' ? 'shop' : undefined;

/** Whose identity waits to be verified, and where. */
export const identityChecks = ({ people }: World) =>
  people.flatMap((person) => {
    const at = place(person);
    return at ? [{ key: person.key, firstName: person.firstName, at }] : [];
  });

export function answerCheck(world: World, key = '', how = '') {
  const person = world.people.find((each) => each.key === key);
  const at = person && place(person);
  if (!at || !(how in answers) || (how === 'verify') !== (at === 'shop')) throw new Refusal(404);
  answers[how]?.(person);
}

export const verificationRoutes = [
  /** What the counter of a shop says. A customer who hasn't chosen it has no status there. */
  own('GET /feeds/api/v1/getstatus/:id', ({ person, part }) => {
    if (part.id !== person.id) throw new Refusal(403);
    return person.counter ? { Status: person.counter } : {};
  }),
];
