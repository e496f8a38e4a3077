import { accountsOf, isConverting, isProven } from './earlier.ts';
import { membershipOf } from './memberships.ts';
import { keepsNumber, takeConfirmation } from './otp.ts';
import type { Person } from './person.ts';
import { tokenOf } from './proofs.ts';
import { open, own, Refusal, type Route } from './service.ts';
import { wallTime } from './wallTime.ts';

const me = '/customer/api/v1/me';

/** Serves the owner of the token, and a new account, named by the header, until its mail address is confirmed. */
export const alsoNew = (line: string, answer: Route['answer']) =>
  open(line, (call) => {
    const { world, headers } = call;
    const named = world.people.find(({ id }) => id && id === headers.userid);
    const person = call.person ?? (named?.emailVerified ? undefined : named);
    if (!person) throw new Refusal(401);
    if (named && named !== person) throw new Refusal(403);
    return answer({ ...call, person });
  });

/** Notes that the customer uses this phone. */
export function notePhone({ devices }: Person, firebaseFid: string, deviceName: string) {
  const now = wallTime();
  const known = devices.find((device) => device.firebaseFid === firebaseFid);
  if (known) known.loggedInAt = now;
  else devices.push({ firebaseFid, deviceName, verifyAt: now, loggedInAt: now });
}

/** Who has an account changes its number in the menu. */
const onRecord = {
  en: 'Please use the mobile number of your account',
  th: 'กรุณาใช้หมายเลขโทรศัพท์ที่ลงทะเบียนไว้กับบัญชีของท่าน',
};

export const customerRoutes = [
  /** Asked before a sign-in, for the customer whom the header names: the answer tells nothing else. */
  open(`GET ${me}/registerDevice/:fid`, (call) => {
    const { world, person, headers, part } = call;
    if (part.fid) world.runsOn(part.fid, tokenOf(call));
    const named = world.people.find(({ id }) => id === headers.userid);
    if (person && named && named !== person) throw new Refusal(403);
    const asked = person ?? named;
    const isKnown = asked?.devices.some(({ firebaseFid }) => ['*', part.fid].includes(firebaseFid));
    if (person && isKnown && part.fid) notePhone(person, part.fid, 'Browser');
    return { verifyStatus: isKnown ? 1 : 0 };
  }),
  own(`GET ${me}/registerDevice`, ({ person }) => ({
    data: person.devices.filter(({ firebaseFid }) => firebaseFid !== '*'),
  })),
  /** A right code comes first, but for the phone on which the account was made. */
  alsoNew(`PUT ${me}/registerDevice`, (call) => {
    const { world, person, body } = call;
    const isAllowed = isConverting(person) ? isProven(call) : !person.emailVerified || takeConfirmation(world, person);
    if (!isAllowed) throw new Refusal(403);
    notePhone(person, body.firebaseFID, body.deviceName);
    return { success: true };
  }),
  /** Whoever holds the phone sees nothing more. The session that asks may be its own, and still has to log out. */
  own(`PUT ${me}/deregisterDevice`, (call) => {
    const { world, person, body } = call;
    person.devices = person.devices.filter(({ firebaseFid }) => firebaseFid !== body.firebaseFID);
    world.endOthers(person, tokenOf(call), String(body.firebaseFID));
    return { success: true };
  }),
  /** Codes go on to the old number until the new one has proved itself. */
  own(`PUT ${me}/updateMobileNumber`, ({ person, body, language }) => {
    const number = /^(?:0|66)(\d{9})$/.exec(body.mobileNumber)?.[1];
    if (!number) return { status: false };
    // Until somebody has come along, only a proof changes what is on record, or the earlier systems themselves.
    if (isConverting(person)) {
      const { contacts, isProven } = person.earlier ?? {};
      if (!isProven && contacts?.mobile === `0${number}`) person.mobile = contacts.mobile;
      return { status: person.mobile === `0${number}` };
    }
    if (!keepsNumber(person)) person.newMobile = `0${number}`;
    else if (person.mobile !== `0${number}`) return { status: false, errorCode: 'EV', message: onRecord[language] };
    return { status: true };
  }),
  own(`GET ${me}/pdpa`, ({ person }) => ({ data: { status: person.pdpa } })),
  own(`PUT ${me}/pdpa`, ({ person, body }) => {
    person.pdpa = body.status === 'Y' ? 'Y' : 'N';
    return { data: { success: true } };
  }),
  /** Only who holds no account may end the one of the app. It takes all sessions along, and its address is free again. */
  own('POST /customer/api/v1/admin/userAccountMobileDel', ({ world, person, body, headers }) => {
    if (world.bearer(String(headers.auth_okta)) !== person) throw new Refusal(401);
    if (body.uuid !== person.id) throw new Refusal(403);
    if (person.unitholderId || person.providentFund || isConverting(person)) return { Code: 422 };
    world.forget(person);
    return {};
  }),
  own(`GET ${me}/customerUnitholders`, ({ person }) => {
    const { unitholderId, isInvited } = person;
    const membership = membershipOf(person);
    const accounts = [
      ...(isInvited ? [{ unitholderType: 'MF', unitholderId: null, unitholderNo: null }] : []),
      ...(unitholderId ? [{ unitholderType: 'MF', unitholderId, unitholderNo: unitholderId }] : []),
      ...(membership
        ? [{ unitholderType: 'PVD', unitholderId: membership.unitholderId, unitholderNo: membership.unitholderNo }]
        : []),
    ];
    const listed = accounts.map((account) => account.unitholderId);
    const earlier = person.earlier?.isConverted ? accountsOf(person) : [];
    for (const { UnitholderId: unitholderId, UnitholderNo: unitholderNo, UnitholderType: unitholderType } of earlier) {
      if (!listed.includes(unitholderId)) accounts.unshift({ unitholderType, unitholderId, unitholderNo });
    }
    return { value: 200, data: accounts.map((account) => ({ ...account, unitholderChannel: 'MOB' })) };
  }),
  own('POST /pvd/api/v1/upsertMemberCode', () => ({ value: 200 })),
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
];
