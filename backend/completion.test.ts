// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { castOfPeople } from './people.ts';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());
beforeEach(() => {
  server.world.people = castOfPeople();
  server.world.uploads = [];
});

const me = '/customer/api/v1/me';
function signIn(name: string) {
  const person = server.world.person(name);
  const { access_token } = server.world.grant(person);
  const ask = async (method: string, path: string, body?: object, headers = {}) => {
    const bearer = { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' };
    const answer = await fetch(server.url + me + path, {
      method,
      headers: { ...bearer, ...headers },
      body: JSON.stringify(body),
    });
    return { status: answer.status, body: await answer.json() };
  };
  const handIn = async () => {
    const answer = await ask('PUT', '/personalDetailsAcknowledgement', { acknowledge: 'Y', lang: 'en' });
    return answer.status === 200 ? 'in' : answer.body.message;
  };
  return { person, ask, handIn };
}
const bench = (path: string) => fetch(`${server.url}/demo/${path}`, { method: 'POST' });

test('a customer of the web platform hands in a whole application, and keeps the account number', async () => {
  const { person, ask, handIn } = signIn('Wichai');
  expect(await handIn()).toBe(
    'The application is not complete (personalDetails.title, mailingAddress.address1, mailingAddress.subDistrict, mailingAddress.provinceCode, mailingAddress.districtCode, mailingAddress.postCode, mailingAddress.countryCode, occupationDetails.businessType, identification-front, identification-selfie)',
  );
  const { data: details } = (await ask('GET', '/personalDetails')).body;
  const withCode = (lazerCode: string | null) => ask('PUT', '/personalDetails', { ...details, title: '01', lazerCode });
  // A section may have gaps; a card that was changed may not.
  expect((await withCode(null)).status).toBe(200);
  expect((await withCode('JT9999999999')).body.errorCode).toBe('EDOPAF');
  expect((await withCode('JT0123456789')).status).toBe(200);
  await ask('PUT', '/mailingAddress', { ...person.profile.contactAddress, mailingAddressType: '1' });
  await ask('PUT', '/occupationDetails', { ...person.profile.occupationDetails, businessType: '08' });
  await bench('milestones/Y/7');
  expect(await handIn()).toBe('in');
  // The web platform has learnt nothing of it.
  expect((await ask('GET', '/existingPersonalDetails')).body.data.detail.lazerCode).toBe('');

  const account = person.unitholderId;
  expect((await bench('applications/Y/open')).status).toBe(200);
  expect([person.record.statusCode, person.unitholderId]).toEqual(['2', account]);
});

test('the others lack nothing that a step asks for', async () => {
  expect([await signIn('Somchai').handIn(), await signIn('Mayuree').handIn()]).toEqual(['in', 'in']);
});
