import { reset } from '@/navigation/go';
import { type Credentials, sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { activityLog } from '@/services/activity';
import { confirmPrivacyNotice } from '@/services/consents';
import {
  awaitsEnd,
  congratulate,
  contactsOf,
  type EarlierAccount,
  type EarlierRecord,
  stopAwaiting,
  takenAlong,
} from '@/services/conversion/conversion';
import { readContacts } from '@/services/credentials/selfService';
import { asBearer, post, reasonOf, put as send } from '@/services/http';
import { outcomeOf } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import { askPvdPortfolio } from '@/services/pvd/providentFund';
import { isDeviceRegistered } from '@/services/session/devices';
import { giveUpSignIn, signOut } from '@/services/session/session';
import type { Answer } from '@/services/types';
import { toBase64 } from '@/shared/base64';
import { isRealNumber, withCountryCode } from '@/shared/mobileNumber';
import { forAnswer, within } from '@/shared/within';
import { receiveFernlinkUserDetails } from '@/store/slices/fernlink';
import {
  type SessionState,
  saveEmail,
  setConvertedCustomer,
  setConvertedEmailVerified,
  setCustomerType,
  setFirstNameTh,
  setHasConvertedCustomer,
  setLastNameTh,
  setUnitholders,
  setUser,
  setUserRefNo,
  type Tokens,
} from '@/store/slices/session';
import { keepPersonal } from './customer';
import { all, aside, call, insist, inTime, put, select } from './effects';
import { newGetProfileDataAndDocumentsSaga } from './profile';
import { getPDPAInfo } from './userLoading';

type User = Pick<SessionState, 'id' | 'username' | 'email' | 'userId'>;

const patience = 10_000;

/** What went wrong on the way in: the service has said no, or nothing that could be used. */
type Trouble = 'refused' | 'unanswered';

/** Nobody stays half signed in. Only a plain no means that the account can't be used here. */
function* turnAway(trouble: Trouble) {
  yield* call(async () => {
    if (trouble === 'unanswered') return giveUpSignIn(reasonOf());
    const ended = signOut();
    reset('Not_available_acc');
    return ended;
  });
}

interface Known {
  id: string;
  email?: string;
  hasConverted: boolean;
}

/** Whom the earlier systems know by another number. Who was never here gets a record in this app. */
export async function recognise({ username, password }: Credentials, { access_token }: Partial<Tokens>) {
  const headers = asBearer(access_token);
  const params = { username, password: toBase64(password) };
  const known = await send<Known & { message: string }>(authPaths.isUserExists, { headers, params });
  if (known.id) return { id: known.id, email: known.email, hasConverted: known.hasConverted === true };
  if (known.message !== 'User not found') return undefined;
  const made = await post<{ Id: string }>(authPaths.oktaCreateExistingUser, {
    headers,
    params: { email: username, password },
  });
  return made.Id ? { id: made.Id, hasConverted: false } : undefined;
}

interface Register {
  Verify_UserResult: {
    ResultSatus?: string;
    ResultValue?: string;
    UserType?: string;
    UnitholderDetails?: EarlierAccount[];
  };
}

const inWords = ['UnitholderName', 'Email', 'Email_Dummy_Flag', 'Mobile'] as const;
/** Those systems say null where they know nothing. */
const readable = (account: EarlierAccount): EarlierAccount => ({
  ...account,
  ...Object.fromEntries(inWords.map((name) => [name, String(account[name] ?? '')])),
});

/** What the register of the earlier systems has of the customer. Only who is marked there brings mutual funds along. */
async function lookUp({ username }: User) {
  const Password = (await sessionCredentials.get())?.password;
  const params = { user_login: { UserName: username, Password } };
  const answer = await send<Register & Answer>(customerPaths.verifyUser, { params });
  const { ResultSatus, ResultValue, UserType, UnitholderDetails: known } = answer.Verify_UserResult ?? {};
  if (ResultSatus === undefined) return outcomeOf(answer) === 'refused' ? 'refused' : undefined;
  if (ResultSatus !== 'SUC') return 'refused';
  if (!known) return undefined;
  const UnitholderDetails = known.map(readable);
  const customerType = UserType === 'MF' ? 'MF' : 'PVD';
  const ofFund = UnitholderDetails.filter(({ UnitholderType }) => UnitholderType !== 'MF');
  const accounts = customerType === 'MF' ? UnitholderDetails : ofFund;
  if (accounts.length === 0) return 'refused';
  return { verify: answer.Verify_UserResult, userRefNo: String(ResultValue ?? ''), customerType, ofFund, accounts };
}
type Found = Exclude<Awaited<ReturnType<typeof lookUp>>, string | undefined>;

/** A lost answer is asked for once more, as long as there is time. */
const findCustomer = (user: User) => inTime(forAnswer, () => insist(forAnswer, lookUp, user));

function* keep({ userRefNo, customerType, ofFund, accounts }: Found) {
  yield* put(setCustomerType(customerType));
  yield* put(setUserRefNo(userRefNo));
  yield* put(setUnitholders(ofFund));
  const [first = '', ...others] = accounts[0]?.UnitholderName.trim().split(/\s+/) ?? [];
  yield* put(setFirstNameTh(first));
  yield* put(setLastNameTh(others.join(' ') || first));
  // A link in a mail names the customer by it.
  yield* call(storage.write, '_userRefNo', userRefNo);
}

const complete = (accounts: readonly EarlierAccount[]) =>
  send<Answer>(customerPaths.putConvertCustomerComplete, {
    params: { unitholders: takenAlong(accounts.map((account) => ({ ...account, RiskLevel: undefined }))) },
  });

/** Years after the conversion it decides nothing any more, and the mutual funds are the app's own. */
function* followUp(user: User) {
  const found = yield* findCustomer(user);
  if (!found || found === 'refused') return;
  yield* keep(found);
  if (found.ofFund.length > 0) yield* aside(complete, found.ofFund);
  yield* call(askPvdPortfolio);
}

/** The number is worth a short wait. Without it nobody is turned away. */
const forNumber = 5000;

/**
 * The earlier systems, and the records of this app, learn that the customer has come along. The button itself has stored the
 * number, and registered the phone that asked for the mail. That may have been anybody with the password: no other phone is
 * registered here without a code, and no number that this one remembers takes the place of a newer one. All are told the one
 * on record.
 */
async function tellSystems({ id, username, email: known }: User, { userRefNo, customerType, accounts }: Found) {
  const completion = outcomeOf(await complete(accounts), () => true);
  if (completion !== 'saved') return completion;
  const onRecord = (await within(forNumber, readContacts()))?.mobile;
  const mobile = isRealNumber(onRecord) ? onRecord : undefined;
  const upd_email = {
    UserRefNo: userRefNo,
    UserName: username,
    UserType: customerType,
    OldEmail: '',
    NewEmail: (await awaitsEnd(id, known)) ? known : undefined,
    Mobile: mobile,
  };
  await send(customerPaths.updateEarlierEmail, { params: { upd_email } });
  const { email } = await send<{ email: string }>(customerPaths.putUuidGetEmail, { params: { userId: id } });
  const [first, ...others] = accounts[0]?.UnitholderName.trim().split(/\s+/) ?? [];
  const answer = await send<Answer>(customerPaths.updateClientUser, {
    params: {
      email,
      firstName: first || '-',
      lastName: others.join(' ') || first || '-',
      emailVerified: true,
      hasConverted: true,
      customer_detail: { email, mobile },
    },
  });
  return outcomeOf(answer, () => true);
}

/** The customer comes back from the button in the mail: this sign-in alone waits until everything is said. */
function* finish(user: User) {
  const found = yield* findCustomer(user);
  if (!found || found === 'refused') return yield* turnAway(found ?? 'unanswered');
  yield* keep(found);
  const outcome = (yield* inTime(3 * patience + forNumber, tellSystems, user, found)) ?? 'unanswered';
  if (outcome !== 'saved') return yield* turnAway(outcome);
  // A phone that still needs a code doesn't tell it all again.
  yield* call(stopAwaiting, user.id);
  yield* put(setConvertedEmailVerified(false));
  yield* call(getPDPAInfo, user, congratulate);
}

/**
 * The earlier systems never hear of a number that was proved on the way. It stands in the record of this app, with the address
 * behind whose button that was. But the record begins with the number `there`: while it holds one that this phone has met
 * there, what was put right in those systems counts.
 */
async function provedSince(id: string, there: string, onRecord: Awaited<ReturnType<typeof readContacts>>) {
  const key = `${id}_earlier_mobile`;
  const met = new Set((await storage.read(key))?.split(' ')).add(there);
  const { mobile = '', email = '' } = onRecord ?? {};
  if (isRealNumber(mobile) && !met.has(mobile)) {
    return { mobile, ...(email.includes('@') && { email, email_dummy_flag: 'N' }) };
  }
  await storage.write(key, [...met].join(' ')).catch(() => {});
  return {};
}

/** Somebody who has yet to prove who they are. On a phone that has seen the proof the steps go on. */
function* begin(user: User) {
  const [found, onRecord] = yield* all([() => findCustomer(user), () => inTime(patience, readContacts)]);
  if (!found || found === 'refused') return yield* turnAway(found ?? 'unanswered');
  yield* keep(found);
  const { firstNameTh: firstName, lastNameTh: lastName } = yield* select(({ auth }) => auth);
  const { Email = '', Email_Dummy_Flag, Mobile = '' } = found.accounts[0] ?? {};
  const earlier = { email: Email, email_dummy_flag: Email_Dummy_Flag, mobile: Mobile };
  const inquiry = { ...earlier, ...(yield* call(provedSince, user.id, contactsOf(earlier).mobile, onRecord)) };
  yield* call(keepPersonal, { firstName, lastName, email: inquiry.email }, user.email);
  activityLog('log in : log in', JSON.stringify(user.username));
  // The record of this app follows the number there. Once its customer has come along, they change it themselves.
  const { email, mobile } = contactsOf(inquiry);
  if (mobile && mobile !== onRecord?.mobile)
    yield* aside(send, customerPaths.putUpdateMobileNo, { params: { mobileNumber: withCountryCode(mobile) } });
  const record: EarlierRecord = { verify: found.verify, unitHolderAll: found.accounts, inquiry };
  yield* put(receiveFernlinkUserDetails(record));
  // An address given since then stands in the record of this app.
  yield* put(saveEmail(email || user.email));
  yield* aside(newGetProfileDataAndDocumentsSaga);
  yield* aside(confirmPrivacyNotice);
  const goesOn = found.customerType === 'MF' && (yield* inTime(forAnswer, isDeviceRegistered));
  reset(goesOn ? 'Check_your_acc' : 'Converted_customer');
}

/** Leads a customer of the earlier systems on: into the conversion, to its end, or home. */
export function* loadEarlier(user: User, hasConverted: boolean) {
  yield* put(setUser(user));
  yield* put(setConvertedCustomer(true));
  yield* put(setHasConvertedCustomer(hasConverted));
  if (!hasConverted) return yield* begin(user);
  const comesFromMail = yield* select(({ auth }) => auth.convertedEmailVerified);
  if (comesFromMail || (yield* call(awaitsEnd, user.id, user.email))) return yield* finish(user);
  yield* aside(followUp, user);
  yield* call(getPDPAInfo, user);
}
