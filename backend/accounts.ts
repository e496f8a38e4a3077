import { pattern_email, pattern_password } from '../src/shared/patterns.ts';
import { canSignUp } from './identity.ts';
import { mailAccountLink } from './mail.ts';
import { byAddress } from './passwords.ts';
import { newcomer } from './people.ts';
import { open, Refusal } from './service.ts';

const isAccount = (email: string, password: unknown) =>
  pattern_email.test(email) && pattern_password.test(String(password)) && String(password).length <= 12;

/** Accounts that are made. */
export const accountRoutes = [
  open('POST /thB2C/v2/CreateUserEmailNotification', ({ world, body }) => {
    const email = String(body.email).trim().toLowerCase();
    const known = byAddress(world, email);
    // Who has moved to another address may still sign in with this one.
    const isName = world.people.some((each) => each !== known && each.username === email);
    const isTaken = isName || (known && !canSignUp(known));
    if (isTaken || !isAccount(email, body.password)) throw new Refusal(400, { status: 'Not Created' });
    const lately = world.inbox.filter(({ to, at }) => to === email && Date.now() - at < 60_000);
    if (lately.length >= 5 || email.startsWith('busy')) throw new Refusal(429);
    const person = known ?? newcomer(email, body.password, String(body.firstName));
    if (!known) world.people.push(person);
    // Whoever signed up before with an address that was never theirs keeps nothing of it.
    else if (known.password !== body.password) Object.assign(known, { password: body.password, devices: [] });
    mailAccountLink(world, person, String(body.subject));
    return known ? { status: 'Pending_Verify' } : { id: person.id };
  }),
];
