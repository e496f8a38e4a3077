import { open, own } from './service.ts';

const me = '/customer/api/v1/me';
const fromBase64 = (text: string) => Buffer.from(decodeURIComponent(text), 'base64').toString();

export const customerRoutes = [
  /** Asked before a sign-in, for the customer whom the header names: the answer tells nothing else. */
  open(`GET ${me}/registerDevice/:fid`, ({ world, headers, part }) => {
    const devices = world.people.find(({ id }) => id === headers.userid)?.devices ?? [];
    return { verifyStatus: devices.includes('*') || devices.includes(part.fid ?? '') ? 1 : 0 };
  }),
  own(`PUT ${me}/deregisterDevice`, ({ person, body }) => {
    person.devices = person.devices.filter((device) => device !== body.firebaseFID);
    return { success: true };
  }),
  own(`PUT ${me}/activityLog`, ({ world, person, body }) => {
    world.activity.push({ person: person.key, ...body });
    return {};
  }),
  own(`GET ${me}/remoteStorage/:key`, ({ person, part }) => {
    const data = person.storage[part.key ?? ''];
    return data === undefined ? {} : { data: { data } };
  }),
  own(`PUT ${me}/remoteStorage/:key`, ({ person, part, body }) => {
    person.storage[part.key ?? ''] = body.data;
    return { data: { data: body.data } };
  }),
  open(`GET ${me}/mobileNumber/:email`, ({ world, part }) => {
    const address = fromBase64(part.email ?? '');
    const person = world.people.find(({ email }) => email === address);
    return person?.mobile ? { status: true, data: { mobile: person.mobile } } : { status: false };
  }),
  open(`PUT ${me}/checkUserType`, ({ world, body }) => {
    const person = world.bearer(body.access_token);
    return { type: person?.providentFund && !person.unitholderId ? 'PVD' : 'MF' };
  }),
];
