// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Person } from './person.ts';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

const service = '/otp/api/OtpService';
/** Asks as one customer, in the name of the same or another one. */
const asking = (person: Person) => {
  const { access_token } = server.world.grant(person);
  const ask = async (method: string, path: string, body?: object) => {
    const headers = { Authorization: `Bearer ${access_token}` };
    const answer = await fetch(server.url + path, { method, headers, body: JSON.stringify(body) });
    return { status: answer.status, body: await answer.json() };
  };
  return {
    request: (refId = person.id, mobile = person.mobile) =>
      ask('POST', `${service}/requestOTPVerifyAccount`, { mobile, refId }),
    reset: (code: string) => ask('POST', `/gateway/api/user/resetPasswordWithMobile/${person.id}/${code}/1`),
    isRight: async (code: string) => {
      const reference = server.world.codes.at(-1)?.reference;
      const { body } = await ask('POST', `${service}/validateOTP/${reference}/${code}/${person.id}`);
      return body.res[0].fncValidateOTPResult[0] === 'true';
    },
    changeNumber: (mobileNumber: string) => ask('PUT', '/customer/api/v1/me/updateMobileNumber', { mobileNumber }),
    register: async () => (await ask('PUT', '/customer/api/v1/me/registerDevice', { firebaseFID: 'new' })).status,
  };
};

test('a code is right once and registers one phone, of its owner', async () => {
  const one = server.world.person('mali');
  const other = server.world.person('anan');
  const mine = asking(one);
  expect((await mine.request(other.id)).status).toBe(403);
  await mine.request();
  expect((await mine.request()).body.res.strResponseCode).toEqual(['302']);
  expect(await mine.register()).toBe(403);
  const digits = server.world.codes[0]?.digits ?? '';
  expect(await mine.isRight(digits)).toBe(true);
  expect(await mine.isRight(digits)).toBe(false);
  expect([await mine.register(), await mine.register()]).toEqual([200, 403]);
});

test.each(['after five wrong ones', 'after three minutes'])('no code is right %s', async (when) => {
  const person = server.world.person('ploy');
  server.world.codes = [];
  const mine = asking(person);
  await mine.request();
  const code = server.world.codes[0];
  if (!code) throw new Error('No code was sent.');
  if (when.includes('minutes')) code.sentAt -= 3 * 60_000;
  else for (let tries = 0; tries < 5; tries++) await mine.isRight('wrong');
  expect(await mine.isRight(code.digits)).toBe(false);
});

test('a code that went to a foreign number proves nothing of the customer', async () => {
  const person = server.world.person('niran');
  const mine = asking(person);
  server.world.codes = [];
  await mine.request(person.id, '0899999999');
  const digits = server.world.codes[0]?.digits ?? '';
  expect((await mine.reset(digits)).status).toBe(400);
  expect(await mine.isRight(digits)).toBe(true);
  expect(await mine.register()).toBe(403);
  await mine.request();
  expect((await mine.reset(server.world.codes.at(-1)?.digits ?? '')).status).toBe(200);
});

test('a new number takes the place of the old one with the first right code that went there', async () => {
  const person = server.world.person('lalita');
  const mine = asking(person);
  expect((await mine.changeNumber('6681234567')).body.status).toBe(false);
  expect((await mine.changeNumber('66898765432')).body.status).toBe(true);
  server.world.codes = [];
  await mine.request();
  expect(await mine.isRight(server.world.codes.at(-1)?.digits ?? '')).toBe(true);
  expect(person.mobile).toBe('0812345678');
  await mine.request(person.id, '66898765432');
  expect(await mine.isRight(server.world.codes.at(-1)?.digits ?? '')).toBe(true);
  expect(person.mobile).toBe('0898765432');

  // One that was typed and never confirmed waits no longer, once the account has a number that works.
  const wanida = server.world.people.find(({ key }) => key === 'G') as Person;
  const hers = asking(wanida);
  expect((await hers.changeNumber('66811111111')).body.status).toBe(true);
  wanida.mobile = '0822222222';
  await hers.request(wanida.id, '66811111111');
  expect(await hers.isRight(server.world.codes.at(-1)?.digits ?? '')).toBe(true);
  expect(wanida.mobile).toBe('0822222222');
  // The one on record may be named at any time.
  const answers = [await hers.changeNumber('66811111111'), await hers.changeNumber('66822222222')];
  expect(answers.map(({ body }) => body.status)).toEqual([false, true]);
});

test('nobody gets more than ten codes an hour, and strangers use up none of the ten that the customer may ask for', async () => {
  const person = server.world.people.find(({ key }) => key === 'I') as Person;
  const mine = asking(person);
  const askAll = async (request: () => Promise<{ status: number }>) => {
    const answers: number[] = [];
    for (let count = 0; count < 11; count++) {
      server.world.codes = [];
      answers.push((await request()).status);
    }
    return answers;
  };
  const onlyTen = [...Array(10).fill(200), 429];
  const body = JSON.stringify({ refId: person.id });
  expect(
    await askAll(() => fetch(`${server.url}${service}/requestOTPVerifyAccount`, { method: 'POST', body })),
  ).toEqual(onlyTen);
  expect(await askAll(() => mine.request())).toEqual(onlyTen);
});
