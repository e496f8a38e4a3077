import { mailAccountLink } from './mail.ts';
import { byAddress } from './passwords.ts';
import type { Person } from './person.ts';
import { open, own, Refusal } from './service.ts';
import type { World } from './world.ts';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

const named = (world: World, name: unknown) => {
  const wanted = String(name).trim().toLowerCase();
  return world.people.find(({ username }) => username === wanted);
};
/** People sign in with their name, or with the address on record. */
const known = (world: World, name: unknown) => named(world, name) ?? byAddress(world, name);
const statusOf = ({ status, lockedUntil = 0 }: Person) => (lockedUntil > Date.now() ? 'LOCKED_OUT' : status);

/** An address that was never confirmed is free. Whoever holds an account proves that in another way. */
export const canSignUp = ({ status, unitholderId }: Person) => status === 'User not found' && unitholderId === '';

/** What the identity provider says of the customer, in the form of its ID tokens. */
const idToken = (person: Person) =>
  [
    encode({ alg: 'none' }),
    encode({
      preferred_username: person.username,
      customerId: person.earlier?.no ?? person.id,
      name: `${person.firstName} ${person.lastName}`,
      exp: Math.floor(Date.now() / 1000) + 1800,
    }),
    '',
  ].join('.');

/** A request may name a customer in its address as well: only the one whose token it carries. */
function onlyOwn(person: Person, id?: string | null) {
  if (id !== person.id) throw new Refusal(403);
}

/** Ten wrong passwords in a row lock an account for a quarter of an hour. */
function countWrong(person: Person) {
  if (statusOf(person) !== 'ACTIVE') return;
  person.wrongPasswords = (person.wrongPasswords ?? 0) + 1;
  if (person.wrongPasswords < 10) return;
  person.wrongPasswords = 0;
  person.lockedUntil = Date.now() + 15 * 60_000;
}

/** Whoever gives the right name and password. Nobody learns which of the two was wrong. */
function byPassword(world: World, { username, password }: Record<string, string>) {
  const person = known(world, username);
  if (!person || statusOf(person) !== 'ACTIVE' || person.password !== password) {
    if (person) countWrong(person);
    throw new Refusal(400, { error: 'invalid_grant', error_description: 'Sign in was not authorized' });
  }
  person.wrongPasswords = 0;
  return person;
}

/** Lets nobody in whose address was never confirmed. */
function onlyConfirmed(person: Person) {
  if (person.emailVerified) return person;
  throw new Refusal(400, { error: 'access_denied', error_description: 'Email Not Verified' });
}

const scopesOfProvider = ['openid', 'profile', 'offline_access'];

/** The identity provider, which signs customers in. The app is a client without a secret there, and writes in forms. */
const providerRoutes = [
  open('GET /identity/oauth/.well-known/openid-configuration', ({ origin }) => ({
    issuer: `${origin}/identity/oauth`,
    token_endpoint: `${origin}/identity/oauth/token`,
    revocation_endpoint: `${origin}/identity/oauth/revoke`,
  })),
  open('POST /identity/oauth/token', ({ world, body: form }) => {
    const sent = Object.fromEntries(new URLSearchParams(String(form)));
    if (sent.client_id !== 'varnel-mobile-client') throw new Refusal(401, { error: 'invalid_client' });
    const scopes = sent.scope?.split(' ') ?? [];
    if (!scopes.includes('openid') || scopes.some((scope) => !scopesOfProvider.includes(scope))) {
      throw new Refusal(400, { error: 'invalid_scope' });
    }
    const person = onlyConfirmed(byPassword(world, sent));
    world.signedIn(person);
    return { token_type: 'Bearer', ...world.grant(person), id_token: idToken(person) };
  }),
  open('POST /identity/oauth/revoke', ({ world, body: form }) => {
    world.revoke(new URLSearchParams(String(form)).get('token') ?? '');
    return {};
  }),
];

/** The gateway before the services. Its client proves itself by a secret. */
const gatewayRoutes = [
  open('POST /gateway/oauth/token', ({ world, body }) => {
    if (body.client_id !== '798' || body.client_secret !== (process.env.GATEWAY_CLIENT_SECRET ?? 'demo')) {
      throw new Refusal(401, { error: 'invalid_client' });
    }
    if (body.grant_type === 'refresh_token') {
      const renewed = world.renew(body.refresh_token);
      if (!renewed) throw new Refusal(400, { error: 'invalid_grant' });
      return { token_type: 'Bearer', ...renewed };
    }
    if (body.scope !== 'basic') throw new Refusal(400, { error: 'invalid_scope' });
    const person = byPassword(world, body);
    if (!person.emailVerified) mailAccountLink(world, person, 'Please verify your account');
    return { token_type: 'Bearer', ...world.grant(onlyConfirmed(person)) };
  }),
  open('POST /gateway/api/token/introspect', ({ world, body }) => ({
    response: { userId: world.bearer(body.token)?.id },
  })),
  open('POST /gateway/api/user/logout', ({ world, headers }) => {
    world.revoke(headers.authorization?.replace('Bearer ', '') ?? '');
    return {};
  }),
];

/** The provider knows an account from the moment its mail address is confirmed. */
export const identityRoutes = [
  ...providerRoutes,
  ...gatewayRoutes,
  open('GET /sdkService/lastLoginDetails', ({ world, query }) => {
    const last = world.lastLogins.get(known(world, query.get('username'))?.username ?? '');
    if (!last) return '';
    const [date = '', time = ''] = new Date(last).toISOString().split('T');
    return `${date.split('-').reverse().join('/')} ${time.slice(0, 8)}`;
  }),
  open('GET /sdkService/customerAccountStatus', ({ world, query }) => {
    const address = Buffer.from(query.get('email') ?? '', 'base64').toString();
    const person = known(world, address);
    return person ? statusOf(person) : 'User not found';
  }),
  open('GET /sdkService/customerId', ({ world, query }) => ({ customerId: named(world, query.get('userName'))?.id })),
  open('GET /thB2C/CheckIfEmailExists', ({ world, query }) => {
    const person = known(world, query.get('email'));
    return { isDBPresent: String(!!person), isOktaPresent: String(!!person && !canSignUp(person)) };
  }),
  open('GET /gateway/api/user/ifEmailExists', ({ world, query }) => ({
    response: !!known(world, query.get('email')),
  })),
  own('GET /thB2C/userDetails', ({ person, query, language }) => {
    onlyOwn(person, query.get('userId'));
    return { firstName: language === 'th' ? person.firstNameTh : person.firstName };
  }),
  own('GET /gateway/api/user/:id', ({ person, part }) => {
    onlyOwn(person, part.id);
    return { response: { firstName: person.firstName } };
  }),
];
