// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Article } from '../src/services/types.ts';
import { content } from './feedContent/index.ts';
import { startServer } from './server.ts';

/**
 * Filled in by beforeAll and shared by all tests here. The helpers read it when they are called,
 * so none of them may be used while the tests are still being collected.
 */
let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
// Returns what close() gives, so that Vitest waits for it if it is a promise.
afterAll(() => server.close());

const person = (name: string) => server.world.person(name);
const bearer = (token: string) => ({ Authorization: `Bearer ${token}` });
const session = (name: string) => bearer(server.world.grant(person(name)).access_token);
/**
 * Without a body, `method` is undefined and fetch sends a GET; with one it sends a PUT. The answer
 * is parsed as JSON whatever its status, so a refusal must carry JSON as well, or the call throws
 * before the status can be compared.
 */
const ask = async (path: string, headers: Record<string, string> = {}, body?: object) => {
  const answer = await fetch(server.url + path, { method: body && 'PUT', headers, body: JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
};
/**
 * The first `body` is the parsed answer from `ask`, the second is the field of that answer that
 * holds the list.
 */
const articles = async (headers?: Record<string, string>): Promise<Article[]> =>
  (await ask('/feeds/api/v1/feeds/article?fields=All', headers)).body.body;

// The rows hold names, not people, because the table is built before the server has started. Niran
// and Anan send the same `usershow` and differ only in their tokens, as do Mali and Ploy. So a
// difference in `members` within a pair can come only from the token.
test.each([
  ['Niran', 'SoftOnboard', { newcomers: true, investors: false, members: false }],
  ['Anan', 'SoftOnboard', { newcomers: true, investors: false, members: true }],
  ['Mali', 'MutualFund', { newcomers: false, investors: true, members: false }],
  ['Ploy', 'MutualFund', { newcomers: false, investors: true, members: true }],
])('%s gets the articles that are for them, and a member is known by the token', async (name, usershow, expected) => {
  const list = await articles({ ...session(name), usershow });
  // Compares the start of the title, so a leading line break from a story's template string must
  // be gone by now.
  const has = (title: string) => list.some(({ articleTitleEn }) => articleTitleEn.startsWith(title));
  expect({
    newcomers: has('Your first fund: a calm way'),
    investors: has('Switch funds'),
    members: has('Your provident fund in November'),
  }).toEqual(expected);
});

test('whatever an article names is there: pictures, documents and funds', async () => {
  const text = JSON.stringify(await articles({ usershow: 'PVDAndMutualFund' }));
  // In JSON text an address ends at a quote, or at the backslash of an escaped quote or line
  // break, so the pattern stops at either. The Set keeps an address that many articles use from
  // being fetched more than once.
  const addresses = new Set(text.match(new RegExp(`${server.url}/[^"\\\\]+`, 'g')));
  const missing = [];
  for (const address of addresses) if (!(await fetch(address)).ok) missing.push(address);
  // Goes through the stories as written, not the articles as served, so those that this request
  // doesn't show are checked too. A story without `funds` must get an empty list back.
  for (const { id, funds = [] } of Object.values(content).flat()) {
    const { body } = await ask(`/funds/api/v1/getRelatedFundsByFeed/${id}`);
    if (body.data.data.length !== funds.length) missing.push(`a fund of ${id}`);
  }
  // Keeps the test from passing on nothing: if the pattern matched no address, `missing` could
  // still be empty.
  expect(addresses.size).toBeGreaterThan(40);
  expect(missing).toEqual([]);
});

test('a token of the retirement planner tells of its own customer alone', async () => {
  const me = '/pvd/api/v1/me';
  const secret = { P_API_Password: 'demo' };
  // The password is right here but no customer is signed in, so it is not enough by itself.
  expect((await ask(`${me}/Token_GetNew`, {}, secret)).status).toBe(401);
  const { body } = await ask(`${me}/Token_GetNew`, session('Ploy'), secret);
  const planner = bearer(body.data.Data[0].TokenID_Access);
  // Asks for the data of `of` with the planner's token unless other headers are given. The person
  // asked about and the person who asks can thus be varied apart from each other.
  const last = (of: string, headers = planner) =>
    ask(`${me}/TSN_Last_Parameter`, headers, { P_MemberID: person(of).id });
  // The array must have exactly one entry, though that entry may have more fields than the two
  // named.
  expect((await last('Ploy')).body.data.Data).toMatchObject([{ CalType: 'Y', MemberID: person('Ploy').id }]);
  // Anan is a member as well, as the table above shows, so the 403 is about whose token it is and
  // not about a lack of membership. The empty body makes sure that nothing of his comes along with
  // the refusal.
  expect(await last('Anan')).toEqual({ status: 403, body: {} });
  // Ploy's own app session is refused even for her own data: only the token issued for the planner
  // opens this address. It is a 401 and not a 403, because the token itself isn't accepted.
  expect((await last('Ploy', session('Ploy'))).status).toBe(401);
});
