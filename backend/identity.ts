import type { Person } from './people.ts';
import { open, own, Refusal } from './service.ts';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** What the identity provider says of the customer, in the form of its ID tokens. */
const idToken = (person: Person) =>
  [
    encode({ alg: 'none' }),
    encode({
      preferred_username: person.username,
      customerId: person.id,
      name: `${person.firstName} ${person.lastName}`,
      exp: Math.floor(Date.now() / 1000) + 1800,
    }),
    '',
  ].join('.');

export const identityRoutes = [
  open('POST /gateway/oauth/token', ({ world, body }) => {
    if (body.client_id !== '798' || body.client_secret !== 'demo') throw new Refusal(401, { error: 'invalid_client' });
    if (body.grant_type === 'refresh_token') {
      const person = world.bearer(body.refresh_token, true);
      if (!person) throw new Refusal(400, { error: 'invalid_grant' });
      world.revoke(body.refresh_token);
      return { token_type: 'Bearer', ...world.grant(person) };
    }
    const person = world.people.find(({ username }) => username === String(body.username).trim().toLowerCase());
    if (person?.status !== 'ACTIVE' || person.password !== body.password) {
      throw new Refusal(400, { error: 'invalid_grant', error_description: 'Sign in was not authorized' });
    }
    return { token_type: 'Bearer', ...world.grant(person), id_token: idToken(person) };
  }),
  open('POST /gateway/api/token/introspect', ({ world, body }) => ({
    response: { userId: world.bearer(body.token)?.id },
  })),
  open('POST /gateway/api/user/logout', ({ world, headers }) => {
    world.revoke(headers.authorization?.replace('Bearer ', '') ?? '');
    return {};
  }),
  own('GET /gateway/api/user/:id', ({ person }) => ({ firstName: person.firstName })),
];
