// @vitest-environment node
import { type AddressInfo, createServer, type Socket } from 'node:net';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

const me = '/customer/api/v1/me/remoteStorage/cart';
const ask = async (method: string, path: string, body?: object, headers: Record<string, string> = {}) => {
  const answer = await fetch(server.url + path, { method, headers, body: JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
};
const client = { client_id: '798', client_secret: 'demo' };
const signIn = async (key: string) => {
  const person = server.world.people.find((each) => each.key === key);
  const { username, password } = person ?? {};
  const grant = { ...client, grant_type: 'password', scope: 'basic', username, password };
  const { body } = await ask('POST', '/gateway/oauth/token', grant);
  return { id: person?.id ?? '', bearer: { Authorization: `Bearer ${body.access_token}` }, ...body };
};

test('no two customers share an id or a key', () => {
  for (const name of ['id', 'key'] as const) {
    const all = server.world.people.map((person) => person[name]);
    expect(all.filter((each, at) => all.indexOf(each) < at)).toEqual([]);
  }
});

test('the token says who asks, and no header can say otherwise', async () => {
  const mali = await signIn('A');
  const anan = await signIn('B');
  const statusFor = async (headers: Record<string, string>) => (await ask('GET', me, undefined, headers)).status;

  expect(await statusFor({ userid: mali.id })).toBe(401);
  expect(await statusFor({ ...mali.bearer, userid: anan.id })).toBe(403);
  expect(await statusFor({ ...mali.bearer, userid: '00000000-0000-0000-0000-000000000000' })).toBe(200);

  await ask('PUT', me, { data: 'one fund' }, { ...mali.bearer, userid: mali.id });
  expect((await ask('GET', me, undefined, mali.bearer)).body.data).toEqual({ data: 'one fund' });
  expect((await ask('GET', me, undefined, anan.bearer)).body).toEqual({});

  const taxes = (account: string) =>
    ask('GET', `/customer/api/v2/CreateAccount/FATCA_CRS_Inquiry/${account}`, undefined, mali.bearer);
  expect([(await taxes('1100254871')).status, (await taxes('1100411950')).status]).toEqual([200, 403]);
});

test('nobody speaks for another customer, or vouches for themselves', async () => {
  const [mali, anan, orawan] = [await signIn('A'), await signIn('B'), await signIn('S')];
  const own = '/customer/api/v1/me';
  const asks: [method: string, path: string, body: object | undefined, who: typeof mali, status: number][] = [
    ['PUT', `${own}/updateUnitholderCustomerStatus`, { customerUuid: anan.id, customerStatus: 'KYC 7/7' }, mali, 403],
    ['PUT', `${own}/updateUnitholderCustomerStatus`, { customerUuid: mali.id, customerStatus: 'KYC 7/7' }, mali, 200],
    ['GET', `/feeds/api/v1/getstatus/${anan.id}`, undefined, mali, 403],
    ['PUT', `${own}/customerProgressIdentity`, { identityStatus: true }, anan, 403],
    ['PUT', `${own}/customerProgressApprove`, { approveStatus: true }, orawan, 403],
  ];
  for (const [method, path, body, { bearer }, status] of asks) {
    expect((await ask(method, path, body, bearer)).status, path).toBe(status);
  }
});

test('an application is corrected by its owner alone', async () => {
  const [anan, orawan] = [await signIn('B'), await signIn('S')];
  const sections = ['personalDetails', 'detailResidentialAddrContactAddr', 'spouse', 'residentialAddress'];
  const others = ['contactAddress', 'mailingAddress', 'occupationDetails', 'workplaceAddress', 'bankDetails'];
  const sent = [...sections, ...others, 'updateUnitholderCustomerStatus', 'personalDetailsAcknowledgement', 'children'];
  for (const line of [
    ...sent.map((section) => `PUT ${section}`),
    'PUT incomeStatementPresignedPostPolicy',
    'DELETE spouse',
    'GET existingPersonalDetails',
  ]) {
    const [method = '', section] = line.split(' ');
    const statusFor = async (headers: object) =>
      (await ask(method, `/customer/api/v1/me/${section}`, method === 'PUT' ? {} : undefined, { ...headers })).status;
    expect([await statusFor({ ...orawan.bearer, userid: anan.id }), await statusFor({})], line).toEqual([403, 401]);
  }
});

test('a picture needs a right of its own, which serves once, and gets an address of its own', async () => {
  const [mali, anan] = [await signIn('A'), await signIn('B')];
  const own = '/customer/api/v1/me/identification';
  const front = { position: 'front' };
  const send = async ({ postUrl, formDatas }: { postUrl: string; formDatas: { name: string; value: string }[] }) => {
    const form = new FormData();
    form.append('file', new Blob(['a picture']), 'identification-front');
    for (const { name, value } of formDatas) form.append(name, value);
    return (await fetch(postUrl, { method: 'POST', body: form })).status;
  };
  const upload = async () => {
    const { data } = (await ask('PUT', `${own}PresignedPostPolicy`, front, mali.bearer)).body;
    expect([await send(data), await send(data)]).toEqual([200, 403]);
    return (await ask('PUT', `${own}UploadStat`, front, mali.bearer)).body.data.url;
  };
  const [first, second] = [await upload(), await upload()];
  expect(first).not.toBe(second);
  expect(await (await fetch(second)).text()).toBe('a picture');
  expect((await ask('PUT', `${own}UploadStat`, front, anan.bearer)).status).toBe(404);
  expect((await ask('PUT', `${own}PresignedPostPolicy`, front, { ...anan.bearer, userid: mali.id })).status).toBe(403);
});

test('without a token only a new account is served, until its mail address is confirmed', async () => {
  const person = (key: string) => server.world.people.find((each) => each.key === key);
  const register = async (userid = '', bearer = {}) =>
    (await ask('PUT', '/customer/api/v1/me/registerDevice', { firebaseFID: 'phone' }, { userid, ...bearer })).status;
  expect(await register(person('K')?.id)).toBe(200);
  expect(await register(person('I')?.id)).toBe(401);
  expect(await register('')).toBe(401);
  expect(await register(person('I')?.id, (await signIn('A')).bearer)).toBe(403);
  expect(person('I')?.devices).toEqual([]);
});

test('a refusal comes in the language of whoever asked', async () => {
  const { bearer } = await signIn('A');
  const account = { accountName: 'Mali', accountNo: '000', bankCode: '014' };
  const say = async (language: string) =>
    (await ask('PUT', '/customer/api/v1/me/bankDetails', account, { ...bearer, 'Content-Language': language })).body;
  expect([await say('en'), await say('th')]).toMatchObject([
    { errorCode: 'EV', message: 'No such account' },
    { errorCode: 'EV', message: 'ไม่พบเลขบัญชีนี้' },
  ]);
});

test('whoever signed up first with the address of another is out once its owner has confirmed it', async () => {
  const email = 'owner@example.com';
  const signUp = (password: string) =>
    ask('POST', '/thB2C/v2/CreateUserEmailNotification', { email, password, firstName: 'Owner', subject: '' });
  await signUp('Foreign2026');
  await signUp('Owner2026');
  for (const { id, to } of server.world.inbox) if (to === email) await ask('POST', `/demo/inbox/${id}`);
  const person = server.world.people.find((each) => each.email === email);
  expect([person?.emailVerified, person?.password]).toEqual([true, 'Owner2026']);
});

test('the bench tells strangers apart who sign up', async () => {
  const people = server.world.people.length;
  for (const name of ['one', 'two']) {
    const account = { email: `${name}@example.com`, password: 'Varnel2026', firstName: '-', subject: '' };
    await ask('POST', '/thB2C/v2/CreateUserEmailNotification', account);
  }
  expect(new Set(server.world.people.map(({ key }) => key)).size).toBe(people + 2);
});

test('expired access is renewed once with each token, and ends with the log-out', async () => {
  const first = await signIn('A');
  const renew = (refresh_token: string) =>
    ask('POST', '/gateway/oauth/token', { ...client, grant_type: 'refresh_token', refresh_token });

  await ask('POST', '/demo/expireTokens');
  expect((await ask('GET', me, undefined, first.bearer)).status).toBe(401);
  const { body: next } = await renew(first.refresh_token);
  expect((await renew(first.refresh_token)).status).toBe(400);

  const bearer = { Authorization: `Bearer ${next.access_token}` };
  expect((await ask('GET', me, undefined, bearer)).status).toBe(200);
  await ask('POST', '/demo/expireTokens');
  await ask('POST', '/gateway/api/user/logout', {}, bearer);
  expect((await ask('GET', me, undefined, bearer)).status).toBe(401);
  expect((await renew(next.refresh_token)).status).toBe(400);
});

test('a phone that its customer removes sees nothing more, but the session that asks goes on', async () => {
  const [here, lost] = [await signIn('A'), await signIn('A')];
  const own = '/customer/api/v1/me';
  await ask('GET', `${own}/registerDevice/here`, undefined, here.bearer);
  await ask('GET', `${own}/registerDevice/lost`, undefined, lost.bearer);
  for (const firebaseFID of ['lost', 'here']) {
    await ask('PUT', `${own}/deregisterDevice`, { firebaseFID }, here.bearer);
  }
  const renewal = { ...client, grant_type: 'refresh_token', refresh_token: lost.refresh_token };
  expect((await ask('GET', me, undefined, lost.bearer)).status).toBe(401);
  expect((await ask('POST', '/gateway/oauth/token', renewal)).status).toBe(400);
  expect((await ask('GET', me, undefined, here.bearer)).status).toBe(200);
});

test('trouble strikes once: a refused call does nothing, one that is dropped or answered oddly is done all the same', async () => {
  const { bearer } = await signIn('C');
  const saved = async () => (await ask('GET', me, undefined, bearer)).body.data?.data;

  await ask('POST', '/demo/trouble', { path: 'remoteStorage', how: 'fail', status: 503 });
  expect((await ask('PUT', me, { data: 'refused' }, bearer)).status).toBe(503);
  expect(await saved()).toBeUndefined();

  await ask('POST', '/demo/trouble', { path: 'remoteStorage', how: 'drop' });
  await expect(ask('PUT', me, { data: 'done' }, bearer)).rejects.toThrow();
  expect(await saved()).toBe('done');

  await ask('POST', '/demo/trouble', { path: 'PUT /customer', how: 'answer', body: { data: null } });
  expect(await ask('PUT', me, { data: 'told oddly' }, bearer)).toEqual({ status: 200, body: { data: null } });
  expect(await saved()).toBe('told oddly');
});

test('what cannot be read is refused, and the server goes on', async () => {
  const { bearer } = await signIn('A');
  const save = async (body: string) => (await fetch(server.url + me, { method: 'PUT', headers: bearer, body })).status;
  expect((await fetch(`${server.url}/bench/%zz`)).status).toBe(400);
  expect(await save('{"data":x')).toBe(400);
  expect(await save(`{"data":${'['.repeat(5000)}${']'.repeat(5000)}}`)).toBe(400);
  expect(await save('{"data":"one fund"}')).toBe(200);
});

/** A server with the bundler that `answer` plays. */
async function withBundler(answer: (socket: Socket) => void) {
  const bundler = createServer((socket) => socket.once('data', () => answer(socket)));
  await new Promise<void>((resolve) => bundler.listen(0, '127.0.0.1', resolve));
  const front = await startServer({ app: (bundler.address() as AddressInfo).port });
  return { front, bundler };
}
const head = 'HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\n';

test('a bundler that resets in the middle of an answer takes nobody along', async () => {
  const { front, bundler } = await withBundler((socket) => socket.write(`${head}half`, () => socket.resetAndDestroy()));
  await expect(fetch(`${front.url}/app`).then((answer) => answer.text())).rejects.toThrow();
  expect((await fetch(front.url)).status).toBe(200);
  await front.close();
  bundler.close();
});

test('whoever closes the page before the first bundle is ready ends nothing', async () => {
  const leaving = new AbortController();
  let left: Promise<unknown> = Promise.resolve();
  const { front, bundler } = await withBundler(async (socket) => {
    leaving.abort();
    await left;
    // The server has heard of it once it has answered something else.
    await fetch(front.url);
    socket.end(`${head}all of it`);
  });
  left = fetch(`${front.url}/app`, { signal: leaving.signal }).catch(() => {});
  await new Promise((resolve) => bundler.once('connection', (socket) => socket.once('close', resolve)));
  expect((await fetch(front.url)).status).toBe(200);
  await front.close();
  bundler.close();
});

test('what the bench tells reaches an app that waits for it', async () => {
  const { upTo } = (await ask('GET', '/demo/events')).body;
  const waiting = ask('GET', `/demo/events?after=${upTo}`);
  await ask('POST', '/demo/tell', { type: 'link', url: 'zolmapp://payment' });
  expect((await waiting).body).toEqual({ events: [{ type: 'link', url: 'zolmapp://payment' }], upTo: upTo + 1 });
});

describe('reference lists', () => {
  test.each([
    ['countries?fields=abbr,code,name', { abbr: 'TH', code: '77', name: 'Thailand' }, 'ไทย'],
    ['nationalities?fields=code%2Cname', { code: '0', name: 'THAI' }, 'ไทย'],
    ['provinces?fields=code%2Cname', { code: '10', name: 'Bangkok' }, 'กรุงเทพมหานคร'],
    ['districts?fields=code%2Cname&provinceCode=83', { code: '8301', name: 'Mueang Phuket' }, 'เมืองภูเก็ต'],
    ['maritalStatuses?fields=code%2Cname', { code: 'M', name: 'Married' }, 'สมรส'],
  ])('%s begins as expected in both languages, without a token', async (path, english, thai) => {
    const first = async (language: string) =>
      (await ask('GET', `/customer/api/v1/${path}`, undefined, { 'Content-Language': language })).body.data[0];
    expect(await first('en')).toEqual(english);
    expect(await first('th')).toEqual({ ...english, name: thai });
  });

  test('post codes are those of the district', async () => {
    const codes = async (district: string) =>
      (await ask('GET', `/customer/api/v1/postCodes?fields=code&provinceCode=10&districtCode=${district}`)).body.data;
    expect(await codes('1001')).toEqual([{ code: '10200' }]);
    expect(await codes('')).toEqual([]);
  });
});
