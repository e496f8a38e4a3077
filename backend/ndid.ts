import { randomInt } from 'node:crypto';
import type { IdentityProvider, VerificationRecord } from '../src/services/types.ts';
import { acceptPaper, isConverting } from './earlier.ts';
import type { Person } from './person.ts';
import { own, Refusal } from './service.ts';
import { inFiveYears } from './wallTime.ts';

const me = '/customer/api/v1/me';
const hour = 60 * 60_000;

const provider = (id: string, displayName: string, displayNameTh: string, onTheFlySupport = true) => ({
  id,
  displayName,
  displayNameTh,
  onTheFlySupport,
});
const vud = provider('7ED9E82B-CCC0-419E-B7F2-9008C9925534', 'VUD Bank', 'ธนาคารวีอุด');
const torvik = provider('5B0E2C1A-6D4F-4C0B-9A57-1F3E8D2B7C60', 'Torvik Bank', 'ธนาคารทอร์วิค');
/** Who can vouch for a customer. Some take only those whom they have seen before. */
const providers: IdentityProvider[] = [
  vud,
  torvik,
  provider('6DDF80BD-FCF8-45A6-AB5D-0AA27586501E', 'KBANK', 'ธนาคารกสิกรไทย'),
  provider('C366AC66-B24A-4E3D-9C26-2C454B7DD16D', 'Bangkok Bank', 'ธนาคารกรุงเทพ'),
  provider('1FE5750E-6A77-492E-A792-A7E9DF73C96D', 'Bank of Ayudhya Public Company Limited', 'ธนาคารกรุงศรีอยุธยา'),
  provider('3687BF5E-B31B-4FDE-8F5A-DFC15CC6FC27', 'Kiatnakin Phatra Bank', 'ธนาคารเกียรตินาคินภัทร', false),
  provider('771C7E10-0CA6-4CE5-9F95-B91DDCC22000', 'TMBThanachart (ttb)', 'ธนาคารทหารไทยธนชาต', false),
];

const checked = (Desc: string, IsError = false) => ({ data: { CheckCardByLaserResult: { IsError, Desc } } });
const good = checked('สถานะปกติ');

interface Card {
  /** What the registration office answers. */
  check: object;
  /** Undefined: nobody can say. */
  knownTo?: IdentityProvider[];
  /** Says no as soon as it is asked. */
  refusedBy?: IdentityProvider;
}
/** ID cards to try the road with. On the back of each stands the same code, and any name fits. */
const cards: Readonly<Record<string, Card>> = {
  '1100000000164': { check: good, knownTo: [vud, torvik], refusedBy: torvik },
  '1100000000172': { check: good, knownTo: [] },
  '1100000000181': { check: checked('สถานะปกติ (บัตรหมดอายุ)') },
  '1100000000199': { check: { data: { name: 'DataNotFoundError' } } },
  '1100000000202': { check: {} },
  '1100000000211': { check: good },
  '1100000000229': { check: good, knownTo: [vud] },
  '1100000000237': { check: good, knownTo: [vud] },
};
export const codeOnBack = 'JT0123456789';

const cardOf = ({ profile }: Person, no: string, lazerCode: string) => {
  const { identification, lazerCode: ownCode } = profile.personalDetails ?? {};
  if (identification?.no === no && ownCode === lazerCode) return { check: good };
  return lazerCode === codeOnBack ? cards[no] : undefined;
};

/** Whether the registration office has such a card. */
export const isOnRecord = (person: Person, no: string, lazerCode: string) =>
  cardOf(person, no, lazerCode)?.check === good;

/** The request as it stands. One that nobody answers runs out after an hour. */
function requestOf({ verification }: Person): VerificationRecord | undefined {
  const { verificationStatus, verifyAttemptAt = '' } = verification ?? {};
  if (verification && verificationStatus === 'PENDING' && Date.parse(verifyAttemptAt) + hour <= Date.now()) {
    verification.verificationStatus = 'TIMEOUT';
  }
  return verification;
}

/** What whoever has verified somebody tells of them. */
export function identityOf({ firstName, lastName, email, mobile, card }: Person) {
  const address = {
    StreetAddress1: '88/12 ซอยสุขุมวิท 55',
    StreetAddress2: '',
    AddressSubdistrict: 'คลองตันเหนือ',
    AddressDistrict: 'วัฒนา',
    AddressProvince: 'กรุงเทพมหานคร',
    AddressZipcode: '10110',
    AddressCountry: 'TH',
  };
  const at = (place: string) =>
    Object.fromEntries(Object.entries(address).map(([name, value]) => [`${place}${name}`, value]));
  const whole = '88/12 ซอยสุขุมวิท 55 คลองตันเหนือ วัฒนา กรุงเทพมหานคร 10110';
  const { no = '', birthDate = '', firstName: thaiFirstName = '', lastName: thaiLastName = '' } = card ?? {};
  const title = card?.title ?? 'นางสาว';
  return {
    customerInfoTh: {
      thaiTitle: title,
      thaiFirstName,
      thaiMiddleName: '',
      thaiLastName,
      thaiFullName: `${thaiFirstName} ${thaiLastName}`,
    },
    customerInfoEn: {
      enTitle: title === 'นาย' ? 'Mr.' : 'Miss',
      enFirstName: firstName,
      enMiddleName: '',
      enLastName: lastName,
      enFullName: `${firstName} ${lastName}`,
    },
    birthDate,
    custCreatedDate: '2019-05-20',
    identifier: {
      cardNumber: no,
      cardType: 'citizen_id',
      cardIssuingCountry: 'TH',
      cardIssueDate: '2023-08-16',
      cardExpiryDate: inFiveYears('08-15'),
    },
    customerAddressIdCard: { ...at('idCard'), idCardAddressFull: whole },
    customerAddressContact: { ...at('contact'), contactAddressFull: whole },
    customerOccupation: { occupationCode: '', idpSpecificOccuaptionDesc: '', officeName: '' },
    officeAddress: {
      ...Object.fromEntries(Object.keys(at('office')).map((name) => [name, ''])),
      officeFullAddress: '',
    },
    customerContact: {
      homeTelNo: '',
      homeTelNoExt: '',
      mobileTelNo: mobile,
      emailAddr: email,
      nationality: 'TH',
      nonIsoNationalityDesciption: '',
      income: '',
      maritalStatus: '',
      gender: title === 'นาย' ? 'M' : 'F',
    },
    customerBiometric: { biometricData: '', biometricType: '', biometricFormat: '' },
    customerIdCardImage: { idCardImageData: '', idCardImageType: '', idCardImageFormat: '' },
  };
}

const isAccepted = (request?: VerificationRecord) => request?.verificationStatus === 'ACCEPTED';

export const ndidRoutes = [
  /** The registration office compares what stands on an ID card. */
  own(`PUT ${me}/dopa`, (call) => {
    const { person, body } = call;
    const { identification, lazerCode, birthDate, firstName, lastName } = body;
    const no = String(identification?.no);
    const isComplete = /^[12]\d{3}-\d\d-\d\d$/.test(birthDate) && firstName && lastName;
    // A card may be genuine, and somebody else's.
    const isForeign = isConverting(person) && no !== person.earlier?.card;
    const card = isComplete && !isForeign ? cardOf(person, no, lazerCode) : undefined;
    if (card?.check === good) acceptPaper(call);
    if (card?.check === good) person.card = { no, birthDate, firstName, lastName };
    return card?.check ?? checked('ไม่พบเลข Laser จาก PID นี้', true);
  }),

  own(`GET ${me}/ndidBanks`, ({ query, person }) => {
    const no = query.get('identifier');
    if (no === null) return { data: providers };
    // Nobody learns where somebody else has an account.
    if (no !== person.card?.no) return { data: [] };
    const card = no in cards ? cards[no] : { knownTo: [vud, torvik] };
    if (!card?.knownTo) throw new Refusal(500, { message: 'The providers do not answer.' });
    return { data: card.knownTo };
  }),

  own(`GET ${me}/ndid`, ({ person }) => ({ data: requestOf(person) ?? {} })),
  own(`PUT ${me}/ndid`, ({ person, body }) => {
    if (body.termsAccepted !== true) throw new Refusal(400, { message: 'The terms have to be accepted.' });
    person.verification = { referenceCode: String(randomInt(10_000_000, 100_000_000)), verificationErrors: [] };
    return { data: person.verification };
  }),
  /** A provider is asked once, however often its answer gets lost on the way. */
  own(`PUT ${me}/ndid/verifyIdentity`, ({ person, body }) => {
    const request = requestOf(person);
    const chosen = providers.find(({ id }) => id === body.idpId);
    const isOwn = body.namespace === 'citizen_id' && person.card && body.identifier === person.card.no;
    const isOver = ['CANCELLED', 'CLOSING'].includes(request?.verificationStatus ?? '');
    if (!request || isOver || !chosen || !isOwn)
      throw new Refusal(400, { errorCode: 'ENV', message: 'The request is not valid.' });
    if (request.verificationStatus === 'PENDING' || isAccepted(request)) return { data: request };
    const isRefused = cards[body.identifier]?.refusedBy === chosen;
    Object.assign(request, {
      selectedIdpId: chosen.id,
      verifyAttemptAt: new Date().toISOString(),
      verificationStatus: isRefused ? 'REQUEST_ERROR' : 'PENDING',
      verificationErrors: isRefused ? [{ errorCode: 31300 }] : [],
    });
    return { data: request };
  }),
  own(`PUT ${me}/ndid/cancel`, ({ person }) => {
    const request = requestOf(person);
    if (isAccepted(request)) throw new Refusal(409, { message: 'The identity has been verified.' });
    if (request) Object.assign(request, { verificationStatus: 'CANCELLED', verificationErrors: [] });
    return { data: { success: true } };
  }),
  own(`GET ${me}/ndid/close`, ({ person }) => {
    const request = requestOf(person);
    if (!request?.verificationStatus || isAccepted(request)) return { errorCode: 'ENU' };
    request.verificationStatus = 'CLOSING';
    return { data: { verificationStatus: request.verificationStatus } };
  }),

  own(`GET ${me}/ndid/identityData`, ({ person }) => ({
    data: { dataItems: isAccepted(person.verification) ? [{ data: identityOf(person) }] : null },
  })),
  own(`GET ${me}/ndid/log`, ({ person }) =>
    person.identityLog ? { data: { registerLog: person.identityLog, registerImage: '' } } : {},
  ),
  own(`PUT ${me}/ndid/log`, ({ person, body }) => {
    person.identityLog = String(body.registrationLog);
    return { data: { success: true } };
  }),
];
