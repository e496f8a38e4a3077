// @vitest-environment node
import { afterEach, beforeEach, expect, test } from 'vitest';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
beforeEach(async () => {
  server = await startServer();
});
afterEach(() => server.close());

const me = '/customer/api/v1/me';
const otp = '/otp/api/OtpService';
const person = (key: string) => server.world.people.find((each) => each.key === key) ?? expect.fail();
const ask = async (method: string, path: string, body?: object, token?: string) => {
  const headers = token === undefined ? undefined : { Authorization: `Bearer ${token}` };
  const answer = await fetch(server.url + path, { method, headers, body: JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
};
const session = (key: string) => server.world.grant(person(key)).access_token;
const base64 = (text: string) => Buffer.from(text).toString('base64');
/** Has a code sent as somebody who can't sign in, and gives its digits back. */
async function typeCode(refId: string, { token = undefined as string | undefined, digits = '' } = {}) {
  await ask('POST', `${otp}/requestOTPVerifyAccount`, { mobile: '66898765432', refId }, token);
  const code = server.world.codes.at(-1);
  return ask('POST', `${otp}/validateOTP/${code?.reference}/${digits || code?.digits}/${refId}`, undefined, token);
}
const isRight = ({ body }: Awaited<ReturnType<typeof ask>>) => body.res?.[0].fncValidateOTPResult[0] === 'true';

test('whoever knows a name, an address and an id, and has a session of their own, changes nothing', async () => {
  const { id, username } = person('A');
  const before = JSON.stringify(person('A'));
  const password = 'Stolen2026';
  for (const token of [undefined, 'invented', session('C'), session('A')]) {
    for (const [method, path, body] of [
      ['POST', '/sdkService/changeUserPassword', { username, password }],
      ['PUT', `${me}/customer/updatePassword/clientUser`, { username, password: base64(password) }],
      ['POST', '/thB2C/VerifyTokenForResetPassword', { token: 'invented', password }],
      ['PUT', `${me}/changeUsername`, { Username: token ? 'anan@example.com' : username, NewUsername: 'stolen.name' }],
      ['POST', '/email/api/emailNotifications/templates/change-email-and-username', { to: 'thief@example.com' }],
      ['PUT', `${me}/updateMobileNumber`, { mobileNumber: '0898765432' }],
    ] as const) {
      const { status, body: answer } = await ask(method, path, body, token);
      expect([200, 401, 403], path).toContain(status);
      expect(JSON.stringify(answer), path).not.toMatch(/success"|Succesfully|true/);
    }
  }
  expect(JSON.stringify(person('A'))).toBe(before);

  // The code goes to its owner, whatever number was asked for, and after five wrong ones none is right.
  for (let tries = 0; tries < 5; tries++) expect(isRight(await typeCode(id, { digits: '000000' }))).toBe(false);
  expect(server.world.inbox.map(({ to }) => to)).toEqual(['0812345678']);
  expect(isRight(await typeCode(id))).toBe(false);
});

test('a link opens its own account, with a right code to its number, once, and ends with the next one', async () => {
  const nalin = person('N');
  const elsewhere = server.world.grant(nalin).access_token;
  const link = async () => {
    await ask('POST', '/thB2C/CreateTokenForResetPassword', { customerId: nalin.id, subject: 'Buy now! VR1234 http' });
    expect(server.world.inbox[0]).toMatchObject({ to: nalin.email, title: 'Reset password (Reference Code : VR1234)' });
    return server.world.inbox[0]?.link?.url.split('=')[1] ?? '';
  };
  const [earlier, token] = [await link(), await link()];
  const reset = (with_: string, password: string) =>
    ask('POST', '/thB2C/VerifyTokenForResetPassword', { token: with_, password });
  expect((await reset(earlier, 'Earlier2026')).body.error.code).toBe('AUTHORIZATION_REQUIRED');
  expect((await reset(token, 'NoCode2026')).status).toBe(403);
  expect(isRight(await typeCode('00000000-0000', { token }))).toBe(true);
  expect(server.world.inbox[0]?.to).toBe(nalin.mobile);
  const { status: said, userToken } = (await reset(token, 'Changed2026')).body;
  expect(said).toContain('Succesfully');
  // What comes back is for the copy.
  const other = { username: nalin.username, password: 'Other2026' };
  expect((await ask('POST', '/sdkService/changeUserPassword', other, userToken)).status).toBe(403);
  expect((await reset(token, 'Again2026')).body.error.code).toBe('AUTHORIZATION_REQUIRED');
  expect([nalin.password, server.world.bearer(elsewhere)]).toEqual(['Changed2026', undefined]);
});

test('the code of an SMS allows one new password and its copy, for its owner alone', async () => {
  const { id, username } = person('A');
  const { userToken } = (await typeCode(id)).body;
  const change = (name: string, password: string) =>
    ask('POST', '/sdkService/changeUserPassword', { username: name, password }, userToken);
  expect((await change('ploy@example.com', 'Stolen2026')).status).toBe(403);
  expect((await change(username, 'short')).status).toBe(400);
  expect((await change(username, 'Abcdef12')).body).toEqual({ status: 'success' });
  expect((await change(username, 'Abcdef34')).status).toBe(401);
  const copy = { username, password: base64('Abcdef12') };
  expect((await ask('PUT', `${me}/customer/updatePassword/clientUser`, copy, userToken)).body.status).toBe('success');
  expect(person('A').password).toBe('Abcdef12');
  // It is no session.
  expect((await ask('GET', me, undefined, userToken)).status).toBe(401);
  // Who holds no fund has the mail as well: the code alone opens nothing.
  expect((await typeCode(person('N').id)).body.userToken).toBeUndefined();
});

test('whoever forgets a password is known by the accounts that the new one opens', async () => {
  const kindOf = async (name: string) => {
    const { body } = await ask('PUT', `${me}/checkmobile`, { email: `${name}@example.com` });
    return body.type ?? body.status;
  };
  // Kwan has yet to come along from the earlier systems, Lek to get a first password.
  for (const [name, kind] of Object.entries({ kwan: 'BOTH', suda: 'MF', anan: 'PVD', lek: 'not found' })) {
    expect(await kindOf(name), name).toBe(kind);
  }
});

test('ten wrong passwords in a row lock an account for a while', async () => {
  const signIn = (password: string) => {
    const grant = { grant_type: 'password', client_id: '798', client_secret: 'demo', scope: 'basic' };
    return ask('POST', '/gateway/oauth/token', { ...grant, username: 'mali@example.com', password });
  };
  for (let tries = 0; tries < 10; tries++) await signIn('wrong');
  expect((await signIn('Varnel2026')).status).toBe(400);
  person('A').lockedUntil = Date.now() - 1;
  expect((await signIn('Varnel2026')).status).toBe(200);
});

test('a new number and a new address take a code and the button behind the link, and the old address hears of it', async () => {
  const mali = person('A');
  const token = session('A');
  const code = async (mobile: string) => {
    const { body } = await ask('POST', '/otp/api/v2/sms/request', { mobile }, token);
    return { token: body.token, OTP: server.world.codes.at(-1)?.digits ?? '', referenceCode: body.referenceCode };
  };
  const create = ({ referenceCode, ...sent }: Awaited<ReturnType<typeof code>>, mobile: string) => {
    const body = { ...sent, referenceCodeOTP: referenceCode, mobile };
    return ask('POST', '/customer/api/v2/change-requests/mobile-number/create', body, token);
  };
  const press = () => fetch(server.world.inbox.find(({ link }) => link)?.link?.url ?? '', { method: 'POST' });

  const toNew = await code('66823456789');
  // A code that went to one number confirms no other.
  expect((await create(toNew, '66834567890')).body.success).toBe(false);
  expect((await create(toNew, '66823456789')).body.success).toBe(true);
  expect(mali.mobile).toBe('0812345678');
  await press();
  expect(mali.mobile).toBe('0823456789');

  const mail = (to: string) => {
    const path = '/email/api/emailNotifications/templates/change-email-and-username';
    return ask('POST', path, { to, subject: 'VR0042', asUsername: true }, token);
  };
  expect((await mail('new@example.com')).status).toBe(403);
  await ask('POST', '/otp/internal/api/v2/sms/authenticate/', await code('66823456789'), token);
  expect((await mail('ploy@example.com')).status).toBe(409);
  expect([(await mail('new@example.com')).status, (await mail('new@example.com')).status]).toEqual([200, 200]);
  expect((await mail('other@example.com')).status).toBe(403);
  expect(mali.email).toBe('mali@example.com');
  await press();
  expect([mali.email, mali.username]).toEqual(['new@example.com', 'new@example.com']);
  expect(server.world.inbox[0]).toMatchObject({ to: 'mali@example.com', title: 'Your details have been changed' });
});

test('an address is told as changed only where it is, and one that is still a name makes no second account', async () => {
  const mali = person('A');
  const token = session('A');
  const signUp = async (email: string) =>
    (await ask('POST', '/thB2C/v2/CreateUserEmailNotification', { email, password: 'Abcdef12', firstName: 'T' }))
      .status;
  const move = async (to: string) => {
    const { body } = await ask('POST', '/otp/api/v2/sms/request', { mobile: mali.mobile }, token);
    const code = { ...body, OTP: server.world.codes.at(-1)?.digits };
    await ask('POST', '/otp/internal/api/v2/sms/authenticate/', code, token);
    await ask('POST', '/email/api/emailNotifications/templates/change-email-and-username', { to }, token);
    return server.world.inbox[0]?.link?.url ?? '';
  };
  const press = async (url: string) => (await fetch(url, { method: 'POST' })).text();
  const late = await move('late@example.com');
  expect(await signUp('late@example.com')).toBe(200);
  expect(await press(late)).toContain('no longer good');
  expect(mali.email).toBe('mali@example.com');

  await ask('POST', '/thB2C/CreateTokenForResetPassword', { customerId: mali.id });
  const reset = server.world.inbox[0]?.link?.url.split('=')[1];
  const moved = await move('new@example.com');
  for (const _ of ['once', 'again']) expect(await press(moved)).toContain('Done');
  expect([mali.email, mali.username]).toEqual(['new@example.com', 'mali@example.com']);
  expect(await signUp('mali@example.com')).toBe(400);
  // A link in the old mailbox opens nothing.
  const { body } = await ask('PUT', `${me}/putSearchEmailByAccessToken`, { AccessToken: reset });
  expect(body.error.code).toBe('AUTHORIZATION_REQUIRED');
});

test('the codes on the papers of a fund change no address that has a number behind it without its code', async () => {
  const verify = async (employee: string, reference = `R${employee}`) => {
    const member = { InvestorCode: 'DEMO', EmployeeId: employee, ReferenceNumber: reference };
    const { status, body } = await ask('PUT', '/pvd/api/v1/B2cPvd/Member/Verify_V2', { member });
    return { status, ...body.data?.Verify_Member_PVD_V2Result.UnitholderDetails[0] };
  };
  const change = ({ userToken }: { userToken?: string }, key: string, newEmail: string) =>
    ask('POST', '/thB2C/PvdChangeEmail', { customerUuid: person(key).id, newEmail }, userToken);
  const [gan, hansa] = [await verify('2001'), await verify('2004')];
  expect([gan.Mobile, hansa.Mobile]).toEqual(['0851234xxx', '']);
  expect((await change(gan, '5', 'thief@example.com')).status).toBe(403);
  expect((await change(hansa, '5', 'thief@example.com')).status).toBe(403);
  await typeCode('00000000-0000', { token: gan.userToken });
  expect((await change(gan, '5', 'new@example.com')).body.oktaSuccess).toBe('true');
  expect((await change(gan, '5', 'other@example.com')).body.error.code).toBe('AUTHORIZATION_REQUIRED');
  expect([person('5').email, person('6').email]).toEqual(['new@example.com', '']);
  for (let tries = 1; tries < 10; tries++) await verify('2001', 'guess');
  expect((await verify('2001')).status).toBe(429);
});
