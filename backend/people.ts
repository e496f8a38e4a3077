/*
 * Builds a cast of made-up people, each in one situation that the app has to cope with, from a
 * fresh sign-up to an investor with orders of many kinds. person lays down defaults and lets every
 * entry override them, and it derives some defaults from what the entry gives. opened supplies a
 * finished account opening; applied, justApproved and yetToComplete reshape its parts for people
 * who are at another stage. Books and memberships stay functions, so they are built only when
 * somebody calls them. Times counted back from now are taken when castOfPeople runs.
 */
import { randomUUID } from 'node:crypto';
import type { Address, CustomerProgress, Device } from '../src/services/types.ts';
import { account, held, placed, plan, waits } from './book.ts';
import { both, master, member, nextMonth, withAllOrders, withPastRates, withWaitingOrders } from './memberships.ts';
import type { Person, Profile } from './person.ts';
import { inFiveYears, wallTime } from './wallTime.ts';

/**
 * The app takes nobody without a real UUID. One or two signs make it: a letter that is no hexadecimal digit stands in it by its
 * code.
 */
const id = (signs: string) => {
  // Each sign becomes two hexadecimal digits: a gives aa, while m gives 6d, its character code.
  // Capital letters would be turned into codes too, so the signs are written small.
  const pairs = [...signs].map((sign) => (/[\da-f]/.test(sign) ? sign.repeat(2) : sign.charCodeAt(0).toString(16)));
  // Repeats the pairs until there are count of them, which needs a number of signs that divides
  // both 4 and 6. One or two signs do; three would leave the parts too short. For the signs ma the
  // result is 6daa6daa-0000-4000-8000-6daa6daa6daa, where the fixed 4 and 8 mark a UUID of version
  // 4.
  const fill = (count: number) => pairs.join('').repeat(count / pairs.length);
  return `${fill(4)}-0000-4000-8000-${fill(6)}`;
};

/**
 * The moment that many days before now, in milliseconds, each day taken as 24 hours.
 */
const days = (count: number) => Date.now() - count * 86_400_000;

/**
 * Two further devices, so that a list of phones has something to show. Their identifiers come from
 * the name and stay the same from run to run, while the times move along with the clock. The
 * tablet has no verifyAt, the office phone has both times.
 */
const otherPhones = (name: string): Device[] => [
  { firebaseFid: `${name}-tablet`, deviceName: `${name}’s tablet`, loggedInAt: wallTime(days(12)) },
  {
    firebaseFid: `${name}-office`,
    deviceName: 'Office phone',
    verifyAt: wallTime(days(140)),
    loggedInAt: wallTime(days(130)),
  },
];

/**
 * Makes a whole person out of a few words. The signs give the id and, in capitals, the key; an
 * entry sets its own key where that capital is taken. So the person with the signs o has the key
 * 9, because O belongs to the one with the sign 7. Keys have to stay distinct, for the bench tells
 * people apart by them.
 */
const person = (
  signs: string,
  about: string,
  names: [first: string, last: string, firstTh: string, lastTh: string],
  more: Partial<Person> = {},
): Person => {
  const [firstName, lastName, firstNameTh, lastNameTh] = names;
  // Made of the first name alone, and used as user name too, so two people with the same first
  // name would share an address unless one of them brings another.
  const email = `${firstName.toLowerCase()}@example.com`;
  // The entry is spread last and wins over every default, but only field by field at the top: a
  // record, profile or consents of its own replaces the default whole. Two defaults look at the
  // entry first. With a unitholderId the record starts out with status 2 and its review dates,
  // without one it has an empty status and nulls. With progress four consents are given, otherwise
  // two.
  const whole: Person = {
    key: signs.toUpperCase(),
    about,
    id: id(signs),
    username: email,
    email,
    password: 'Varnel2026',
    status: 'ACTIVE',
    emailVerified: true,
    firstName,
    lastName,
    firstNameTh,
    lastNameTh,
    mobile: '0812345678',
    idType: 'thai',
    riskLevel: '3',
    unitholderId: '',
    providentFund: false,
    // Any phone may sign in.
    devices: [{ firebaseFid: '*', deviceName: '' }, ...otherPhones(firstName)],
    storage: {},
    record: {
      statusCode: more.unitholderId ? '2' : '',
      createdAt: '2023-02-14T09:30:00Z',
      reviewAt: more.unitholderId ? '2023-02-16T03:00:00Z' : null,
      statusCodeReadAt: more.unitholderId ? '2023-02-16T05:00:00Z' : null,
      fromFernlink: false,
    },
    profile: {},
    // Whoever opens an account is asked for more of them.
    consents: more.progress ? { 1: '1', 2: '1', 3: '1', 4: '1' } : { 1: '1', 2: '1' },
    taxResidences: [],
    ...more,
  };
  // Keeps a second copy of those who come from the web platform, as they are at the start; later
  // changes to the person don't reach it. The two functions are blanked first, because
  // structuredClone throws on a function. It has to come after the entry was spread in, since
  // fromFernlink is false by default.
  if (whole.record.fromFernlink)
    whole.onPlatform = structuredClone({ ...whole, book: undefined, membership: undefined });
  return whole;
};

/**
 * The province is read from the first two digits of the district: 1004 lies in province 10. That
 * holds for addresses with numeric codes only, so one abroad is written out in full.
 */
const place = (address1: string, subDistrict: string, districtCode: string, postCode: string): Address => ({
  address1,
  address2: '',
  subDistrict,
  districtCode,
  provinceCode: districtCode.slice(0, 2),
  postCode,
  countryCode: '77',
});
/**
 * The workplace of everybody whose entry gives no other. It is one object that they share, so it
 * must not be changed in place.
 */
const office = { ...place('999 ถนนพระราม 4', 'สีลม', '1004', '10500'), name: 'บริษัท ตัวอย่าง จำกัด' };

/** An account that is open: what its owner told, and how the opening went. */
const opened = (
  accountName: string,
  [title, genderCode, birthDate, no]: [title: string, gender: 'M' | 'F', birthDate: string, idNumber: string],
  home: Address,
  more: Partial<Profile> = {},
): Pick<Person, 'profile' | 'progress'> => ({
  profile: {
    residentialAddress: home,
    contactAddress: home,
    workplaceAddress: office,
    mailingAddress: { ...home, mailingAddressType: '1' },
    occupationDetails: {
      occupationCode: '010',
      position: 'ผู้จัดการ',
      incomeCode: '304',
      sourceOfIncomeCode: '201',
      sourceOfFundCode: '77',
    },
    onboardingSurvey: {
      politicallyExposedPerson: 'N',
      moneyLaundryInfridgement: 'N',
      supportTerrorism: 'N',
      deniedToProcessTransaction: 'N',
      inOrFacingLawsuit: 'N',
      holdUsPerson: 'N',
    },
    bankDetails: { bankCode: '014', accountNo: `40${no.replace(/\D/g, '').slice(-8)}`, accountName },
    ...more,
    personalDetails: {
      title,
      genderCode,
      birthDate,
      maritalStatusCode: more.spouse ? 'M' : 'S',
      nationalityCode: '0',
      taxOption: 'Y',
      lazerCode: 'JT0123456789',
      identification: { typeCode: '1', no, expireDate: inFiveYears('08-15') },
      identificationExpiryFlag: 'N',
      identificationIssueCountry: 'TH',
      dopaRunAt: '2023-02-14T09:40:00Z',
      dopaSuccess: true,
      ...more.personalDetails,
    },
  },
  progress: {
    isRiskCompleted: true,
    riskCompletedAt: '2023-02-14T09:35:00Z',
    isIdentityVerified: true,
    identityVerifiedAt: '2023-02-14T09:50:00Z',
    isKycCompleted: true,
    kycCompletedAt: '2023-02-14T10:05:00Z',
    isApproved: true,
    approvedAt: '2023-02-16T03:00:00Z',
    progress: 7,
    congratulationStatus: 1,
    channel: 'ndid',
  },
});

/**
 * The cart is stored as JSON text, and each fund gets the same amount: cartOf([5, 12], 5000) holds
 * two lines of 5000 each.
 */
const cartOf = (funds: number[], amount: number) => ({
  cart: JSON.stringify(funds.map((fundNo) => ({ fundNo, amount }))),
});

/**
 * The starting point that opening and yetToComplete spread into new objects, and then set a few
 * fields over it. A field added here reaches the people built with those two, but not those who
 * use opened, which lists its progress in full.
 */
export const nothingDone: CustomerProgress = {
  isRiskCompleted: false,
  isIdentityVerified: false,
  isKycCompleted: false,
  isApproved: false,
  channel: null,
  progress: 0,
};

/** An account opening that has only begun. */
const opening = (channel: string) => ({ ...nothingDone, isRiskCompleted: true, channel, progress: 1 });

/** The bench tells them apart by their keys. */
let newcomers = 0;
/** Who has just made an account. Nothing else is known of them, and their mail address isn't confirmed. */
export const newcomer = (email: string, password: string, firstName: string) =>
  person('n', 'Made a new account', [firstName, '', firstName, ''], {
    key: `1${++newcomers}`,
    id: randomUUID(),
    username: email,
    email,
    password,
    status: 'User not found',
    emailVerified: false,
    mobile: '',
    riskLevel: '',
    devices: [],
    consents: {},
  });

/**
 * An application that nobody has reviewed yet. Other outcomes copy it and put another status over
 * it: 3 for the refused one, 5 for the one with money abroad, 2 in justApproved. The date of
 * creation is fixed and doesn't move with the clock.
 */
const handedIn = {
  statusCode: '1',
  createdAt: '2026-12-20T04:00:00Z',
  reviewAt: null,
  statusCodeReadAt: null,
  fromFernlink: false,
};

/** An application that the company has, as its owner filled it in. */
const applied = (...told: Parameters<typeof opened>) => {
  // Takes the profile and drops the finished progress, because these people bring their own.
  // opened treats the extra data in two ways: personalDetails is merged field by field over the
  // defaults, any other part, such as mailingAddress or occupationDetails, replaces the default
  // whole. The bank account number is 40 and the last eight digits of the identity number, letters
  // left out: one that ends in 00000016 gives 4000000016. The marital status is M if a spouse is
  // given and S if not, unless personalDetails says otherwise.
  const { profile } = opened(...told);
  // The three answers come first, so that whatever the profile has wins over them. An entry that
  // leaves out businessType gets 08, while one that gives it as empty text keeps it empty.
  const work = {
    businessType: '08',
    totalAssetValue: '1500000',
    objectiveInvestmentCode: '402',
    ...profile.occupationDetails,
  };
  // A new object with the fuller occupation put over the one from opened.
  return { ...profile, occupationDetails: work };
};
/**
 * Used for an address, a nationality and the source of money alike, as these fields share one set
 * of country codes.
 */
const japan = '88';
const laos = '96';
/**
 * Written out instead of made with place, which would cut the province from the district and get
 * Ch out of Chiyoda.
 */
const inTokyo: Address = {
  address1: '2-11 Marunouchi',
  address2: '',
  subDistrict: 'Marunouchi',
  districtCode: 'Chiyoda',
  provinceCode: 'Tokyo',
  postCode: '100-0005',
  countryCode: japan,
};
/**
 * Meant to be spread after opening, so that its progress of 7 wins over the 1 from there.
 * isApproved isn't among these fields and stays false. The foreigner who is to be seen in person
 * doesn't use it, because their identity isn't verified.
 */
const allDone = { isIdentityVerified: true, isKycCompleted: true, congratulationStatus: 1, progress: 7 };

/** Approved a moment ago: its owner has read the message, and hasn't opened the app since. */
function justApproved(account: ReturnType<typeof opened>) {
  // One moment for both the review and the reading, so that the two can't differ by a few
  // milliseconds.
  const now = new Date().toISOString();
  // The record says approved while the progress doesn't yet: this is the gap between the decision
  // and the next start of the app. The check is there because progress is optional in Person, and
  // the copy leaves the given account untouched.
  const progress = account.progress && { ...account.progress, isApproved: false, approvedAt: null };
  // The record given here replaces the default one, whose review lies years back and would make
  // the approval an old one.
  return { ...account, progress, record: { ...handedIn, statusCode: '2', reviewAt: now, statusCodeReadAt: now } };
}

/**
 * The flag fromFernlink is what makes person keep the copy in onPlatform. No review is noted,
 * whatever the status.
 */
const fromWebPlatform = (statusCode: string) => ({
  statusCode,
  createdAt: '2019-07-01T04:00:00Z',
  reviewAt: null,
  statusCodeReadAt: null,
  fromFernlink: true,
});

/** Holds funds through the web platform, and has yet to complete their data before they order in the app. */
const yetToComplete = (profile: Partial<Profile>, saved?: object): Partial<Person> => ({
  assessedOnPlatform: true,
  profile,
  progress: { ...nothingDone, isRiskCompleted: true },
  record: fromWebPlatform('6'),
  storage: saved ? { progress: JSON.stringify(saved) } : {},
});

/** A fresh cast for each server. */
export const castOfPeople = (): Person[] => [
  person(
    'a',
    'Investor: two funds, three more in the cart, risk level 3 (joins the fund with DEMO, 1004, R1004)',
    ['Mali', 'Srisuk', 'มะลิ', 'ศรีสุข'],
    {
      unitholderId: '1100254871',
      // A function, because the bank accounts need their owner, and the person is still being put
      // together at this point. SET50 is in the list with zeros, a fund without units; BALINC has
      // holdings, several orders and a savings plan at once. The second account replaces the bank
      // and the number and keeps what else account gives it.
      book: (owner) => ({
        holdings: [
          held('BALINC', 26_478.4703, 282_000, '2024-03-11'),
          held('GTECH', 10_941.7105, 205_000, '2025-01-20'),
          held('SET50', 0, 0, '2023-05-02'),
        ],
        orders: [
          placed('SUB', 'BALINC', 0, 0, 20_000),
          placed('RED', 'GTECH', 1, 1, 15_000),
          placed('SUB', 'BALINC', 4, 12, 50_000),
          placed('SUB', 'BALINC', 2, 40, 10_000),
          placed('SUB', 'GTECH', 2, 96, 30_000),
        ],
        plans: [plan('BALINC', 'Approved', 5, 3000)],
        accounts: [
          account(owner),
          account(owner, { BankCode: '004', BankShortName: 'KBANK', BankAccountNo: '0418820046' }),
        ],
      }),
      storage: cartOf([5, 12, 17], 5000),
      ...opened(
        'มะลิ ศรีสุข',
        ['02', 'F', '1986-11-12', '1100000000016'],
        place('88/12 ซอยสุขุมวิท 55', 'คลองตันเหนือ', '1039', '10110'),
        {
          spouse: { firstName: 'ธนา', lastName: 'ศรีสุข', identificationNo: '1100000000091' },
          children: [
            { firstName: 'ใบบัว', lastName: 'ศรีสุข', identificationNo: '1100000000105', birthDate: '2015-06-03' },
          ],
        },
      ),
    },
  ),
  person('b', 'Member of a provident fund only', ['Anan', 'Thongdee', 'อนันต์', 'ทองดี'], {
    providentFund: true,
    // Two funds, of which the second has a share of 0 and no holdings, so everything new goes to
    // the first. The rate may move between 2 and 15 and stands at 3. The past rates cover three
    // outcomes, done, refused and cancelled, with done in there twice. There is neither a
    // unitholderId nor a book, which makes this a member and no investor.
    membership: () =>
      withPastRates(
        member(
          '7981204',
          [
            { ...master(), rebalances: nextMonth() },
            { no: 102, share: 0, holdings: [] },
          ],
          {
            rate: { current: 3, min: 2, max: 15 },
            keepsSplit: true,
            lacksStatement: true,
          },
        ),
        [
          [790, 4, 'done'],
          [610, 12, 'refused'],
          [420, 5, 'done'],
          [150, 8, 'cancelled'],
        ],
      ),
  }),
  person('c', 'Investor with a provident fund as well', ['Ploy', 'Rattana', 'พลอย', 'รัตนา'], {
    unitholderId: '1100300127',
    // Both sides in one person: the book belongs to the unitholderId above, the membership below
    // has a number of its own. Screens that show the two together can be tried with this entry.
    book: (owner) => ({
      holdings: [held('GQUALITY', 8120.5512, 96_000, '2022-08-30'), held('DIV', 3902.1177, 54_500, '2021-02-15')],
      accounts: [account(owner)],
    }),
    providentFund: true,
    // The member number has nothing to do with the unitholderId; the two are never derived from
    // each other here.
    membership: () => member('7981311', [master()]),
    riskLevel: '4',
    ...opened(
      'พลอย รัตนา',
      ['03', 'F', '1992-04-27', '1100000000032'],
      place('27/5 ถนนนิมมานเหมินท์', 'สุเทพ', '5001', '50200'),
    ),
  }),
  person('d', 'Newcomer: no risk level, no account', ['Niran', 'Boonmee', 'นิรันดร์', 'บุญมี'], { riskLevel: '' }),
  person(
    'e',
    'Investor with a passport, nine funds in the cart (joins the fund with DEMO, 1005, R1005)',
    ['Emma', 'Larsen', 'เอ็มม่า', 'ลาร์เซน'],
    {
      idType: 'passport',
      unitholderId: '1100411950',
      // The cart below holds nine funds at 20,000 each, 180,000 in all. The passport number stands
      // in three places of this entry's data: opened makes the bank account from the one in its
      // list, and identification has to repeat it, because that object replaces the default whole.
      // Title and birth date still come from the list, since personalDetails doesn't name them.
      book: (owner) => ({
        holdings: [held('GOLD', 1204.33, 18_500, '2024-09-02')],
        accounts: [account(owner)],
      }),
      storage: cartOf([1, 5, 6, 12, 13, 17, 22, 23, 26], 20_000),
      ...opened(
        'Emma Larsen',
        ['03', 'F', '1989-01-30', '210441753'],
        place('39 Sathon Soi 1', 'Thung Maha Mek', '1028', '10120'),
        {
          personalDetails: {
            nationalityCode: '48',
            lazerCode: '',
            identification: { typeCode: '2', no: '210441753', expireDate: '2029-05-20' },
            identificationIssueCountry: 'DK',
          },
        },
      ),
      taxResidences: [
        { CRS_Tax_Country: 'TH', CRS_TIN: '0993000411950', CRS_No_TIN_Reason: 'A', CRS_No_TIN_Desc: '' },
        { CRS_Tax_Country: 'DK', CRS_TIN: '3001892214', CRS_No_TIN_Reason: 'A', CRS_No_TIN_Desc: '' },
      ],
    },
  ),
  person('f', 'Customer of the web platform, application half filled in', ['Somchai', 'Kittisak', 'สมชาย', 'กิตติศักดิ์'], {
    unitholderId: '1100098442',
    // Without accounts, as this customer has yet to complete their data. The answers given so far
    // lie in two places: the filled-in profile, and the milestone saved as JSON in the storage of
    // the phone. Since yetToComplete brings progress along, four consents are given. Its record
    // wins over the default that the unitholderId would bring.
    book: () => ({ holdings: [held('INCOME', 15_220.9041, 166_000, '2019-10-07')] }),
    riskLevel: '2',
    ...yetToComplete(
      applied(
        'สมชาย กิตติศักดิ์',
        ['01', 'M', '1971-09-08', '1100000000067'],
        place('210/3 ถนนสุขุมวิท', 'บางปลาสร้อย', '2001', '20000'),
        {
          spouse: { firstName: 'สุภา', lastName: 'กิตติศักดิ์', identificationNo: '1100000000253' },
          children: [
            { firstName: 'ต้นกล้า', lastName: 'กิตติศักดิ์', identificationNo: '1100000000261', birthDate: '2009-01-12' },
            { firstName: 'ข้าวหอม', lastName: 'กิตติศักดิ์', identificationNo: '1100000000270', birthDate: '2013-08-29' },
          ],
        },
      ),
      { milestone: 5, nationality: 'THAI' },
    ),
  }),
  person('ma', 'Foreigner from the web platform, application half filled in', ['Mayuree', 'Phomma', 'มยุรี', 'พรมมา'], {
    idType: 'passport',
    unitholderId: '1100098533',
    // The same stage as the customer before, but with a passport. Four fields of personalDetails
    // replace the Thai defaults, and lazerCode is emptied because its default would otherwise
    // stay. The expiry date is reckoned from today with inFiveYears, so this passport doesn't run
    // out as time goes by.
    book: () => ({ holdings: [held('DIV', 5210.4406, 72_000, '2020-02-24')] }),
    ...yetToComplete(
      applied(
        'Mayuree Phomma',
        ['02', 'F', '1990-12-01', 'PA04173926'],
        place('66 ถนนมิตรภาพ', 'ในเมือง', '4301', '43000'),
        {
          personalDetails: {
            nationalityCode: laos,
            lazerCode: '',
            identification: { typeCode: '2', no: 'PA04173926', expireDate: inFiveYears('04-30') },
            identificationIssueCountry: 'LA',
          },
        },
      ),
      { milestone: 5, nationality: 'Other' },
    ),
    taxResidences: [{ CRS_Tax_Country: 'LA', CRS_TIN: '417392066', CRS_No_TIN_Reason: 'A', CRS_No_TIN_Desc: '' }],
  }),
  person(
    'le',
    'Customer of the web platform, yet without an account of the app (link zolmapp://Fernlink: unitholder 1100098517, card 1100000000245, born 14 March 1984)',
    ['Lek', 'Sukjai', 'เล็ก', 'สุขใจ'],
    {
      password: '',
      status: 'User not found',
      emailVerified: false,
      mobile: '0861234517',
      unitholderId: '1100098517',
      riskLevel: '2',
      ...yetToComplete(
        applied(
          'เล็ก สุขใจ',
          ['03', 'F', '1984-03-14', '1100000000245'],
          place('18 ถนนห้วยแก้ว', 'สุเทพ', '5001', '50200'),
          {},
        ),
        { milestone: 5, nationality: 'THAI' },
      ),
    },
  ),
  person('0', 'New phone, no mobile number: confirmed by mail', ['Wanida', 'Chaiyo', 'วนิดา', 'ไชโย'], {
    key: 'G',
    mobile: '',
    devices: otherPhones('Wanida'),
    unitholderId: '1100527360',
    // The list of devices given above leaves out the entry with the star that lets any phone in,
    // so a phone that isn't listed counts as new. With the mobile number empty as well, mail is
    // the way left to confirm it.
    book: () => ({ holdings: [held('BOND', 22_010.05, 231_000, '2020-06-18')] }),
    ...opened(
      'วนิดา ไชโย',
      ['03', 'F', '1965-02-19', '1100000000075'],
      place('56 ถนนเทพกระษัตรี', 'ตลาดใหญ่', '8301', '83000'),
    ),
  }),
  person('1', 'Suspended', ['Prasert', 'Meesuk', 'ประเสริฐ', 'มีสุข'], { key: 'H', status: 'SUSPENDED' }),
  person('2', 'New phone: confirmed by a code', ['Kanya', 'Wongsa', 'กัญญา', 'วงศ์ษา'], {
    key: 'I',
    mobile: '0898765432',
    devices: [],
    unitholderId: '1100618204',
    ...opened(
      'กัญญา วงศ์ษา',
      ['03', 'F', '1995-12-05', '1100000000083'],
      place('19/8 ซอยลาดพร้าว 71', 'ลาดพร้าว', '1038', '10230'),
    ),
  }),
  person('3', 'Locked', ['Thida', 'Saelim', 'ธิดา', 'แซ่ลิ้ม'], { key: 'J', status: 'LOCKED_OUT' }),
  person('4', 'Mail address not confirmed yet', ['Pim', 'Suwan', 'พิม', 'สุวรรณ'], { key: 'K', emailVerified: false }),
  person('5', 'Right password, but nothing that the app can take over', ['Arthit', 'Kaewta', 'อาทิตย์', 'แก้วตา'], {
    key: 'L',
    id: '',
    earlier: {
      no: '20045117',
      accounts: [{ UnitholderId: '1100958809', UnitholderNo: '1100958809', UnitholderType: 'MF' }],
    },
  }),
  person('6', 'Investor without a risk level', ['Decha', 'Rungruang', 'เดชา', 'รุ่งเรือง'], {
    key: 'M',
    riskLevel: '',
    unitholderId: '1100702218',
    ...opened(
      'เดชา รุ่งเรือง',
      ['01', 'M', '1979-03-22', '1100000000113'],
      place('145 ถนนประชาสโมสร', 'ในเมือง', '4001', '40000'),
    ),
  }),
  person(
    'n',
    'Newcomer who can open an account, or join the fund (codes DEMO, 1001, R1001)',
    ['Nalin', 'Suksawat', 'นลิน', 'สุขสวัสดิ์'],
    { mobile: '0861234567' },
  ),
  person('7', 'Identity being verified by a bank since 20 minutes', ['Kamon', 'Jaidee', 'กมล', 'ใจดี'], {
    key: 'O',
    storage: { progress: JSON.stringify({ milestone: 10, nationality: 'THAI' }) },
    progress: opening('ndid'),
    verification: {
      referenceCode: '48151623',
      verifyAttemptAt: new Date(Date.now() - 20 * 60_000).toISOString(),
      verificationStatus: 'PENDING',
      selectedIdpId: '7ED9E82B-CCC0-419E-B7F2-9008C9925534',
    },
    card: { no: '1100000000172', birthDate: '1993-08-24', firstName: 'กมล', lastName: 'ใจดี' },
  }),
  person('8', 'To be verified at a shop counter', ['Lalita', 'Phrom', 'ลลิตา', 'พรหม'], {
    key: 'P',
    progress: opening('counter_service'),
    counter: 'IS WAITING',
    card: { no: '1100000000211', birthDate: '1988-02-29', firstName: 'ลลิตา', lastName: 'พรหม', title: 'ดร.' },
    profile: { personalDetails: { maritalStatusCode: 'M' } },
  }),
  person('9', 'Identity verified, application to be filled in', ['Manop', 'Dechar', 'มานพ', 'เดชา'], {
    key: 'Q',
    progress: { ...opening('ndid'), isIdentityVerified: true, congratulationStatus: 0 },
    verification: { verificationStatus: 'ACCEPTED', verificationErrors: [] },
    card: { no: '1100000000172', birthDate: '1990-05-17', firstName: 'มานพ', lastName: 'เดชา', title: 'นาย' },
    profile: { personalDetails: { lazerCode: 'JT0123456789' } },
  }),
  person('r', 'Investor from the web platform, approved, risk profile expired', ['Nicha', 'Suksan', 'ณิชา', 'สุขสันต์'], {
    unitholderId: '1100813377',
    isRiskExpired: true,
    ...opened(
      'ณิชา สุขสันต์',
      ['03', 'F', '1983-07-19', '1100000000121'],
      place('77 ถนนมิตรภาพ', 'ในเมือง', '3001', '30000'),
    ),
    record: fromWebPlatform('2'),
  }),
  person('s', 'Application submitted, not approved yet', ['Orawan', 'Meechai', 'อรวรรณ', 'มีชัย'], {
    progress: { ...opening('ndid'), ...allDone },
    card: { no: '1100000000318', birthDate: '1992-11-03', firstName: 'อรวรรณ', lastName: 'มีชัย', title: 'นาง' },
    profile: applied(
      'อรวรรณ มีชัย',
      ['03', 'F', '1992-11-03', '1100000000318'],
      place('58/2 ถนนช้างคลาน', 'ช้างคลาน', '5001', '50100'),
      {
        contactAddress: place('214/7 ถนนเจริญนคร', 'บางลำภูล่าง', '1018', '10600'),
        mailingAddress: {
          ...place('214/7 ถนนเจริญนคร', 'บางลำภูล่าง', '1018', '10600'),
          mailingAddressType: '2',
        },
        spouse: { firstName: 'ธนา', lastName: 'มีชัย', identificationNo: '0' },
      },
    ),
    record: handedIn,
  }),
  person('o', 'Application that the company has refused', ['Wipha', 'Charoen', 'วิภา', 'เจริญ'], {
    key: '9',
    progress: { ...opening('ndid'), ...allDone },
    profile: applied(
      'วิภา เจริญ',
      ['03', 'F', '1989-02-11', '1100000000342'],
      place('7 ถนนมหิดล', 'ช้างคลาน', '5001', '50100'),
      {},
    ),
    record: { ...handedIn, statusCode: '3' },
  }),
  person('p', 'Application in, with money and mail abroad', ['Chanida', 'Pholdee', 'ชนิดา', 'ผลดี'], {
    key: '7',
    progress: { ...opening('ndid'), ...allDone },
    card: { no: '1100000000326', birthDate: '1998-04-21', firstName: 'ชนิดา', lastName: 'ผลดี', title: 'นางสาว' },
    profile: applied(
      'ชนิดา ผลดี',
      ['02', 'F', '1998-04-21', '1100000000326'],
      place('9 ซอยอารีย์ 4', 'สามเสนใน', '1014', '10400'),
      {
        workplaceAddress: {},
        mailingAddress: { ...inTokyo, mailingAddressType: '4' },
        occupationDetails: {
          occupationCode: '003',
          position: '-',
          incomeCode: '301',
          sourceOfIncomeCode: '201',
          sourceOfFundCode: japan,
        },
      },
    ),
    record: { ...handedIn, statusCode: '5' },
  }),
  person('l', 'Foreigner whose application is in, to be seen in person', ['Lamai', 'Tanaka', 'ละไม', 'ทานากะ'], {
    key: 'W',
    idType: 'passport',
    storage: { progress: JSON.stringify({ milestone: 8, nationality: 'Other' }) },
    progress: { ...opening('foreigner'), isKycCompleted: true, progress: 7 },
    profile: applied(
      'Lamai Tanaka',
      ['99', 'F', '1991-06-18', 'TR4821736'],
      place('31 ถนนสุขุมวิท 39', 'คลองตันเหนือ', '1039', '10110'),
      {
        personalDetails: {
          titleOther: 'Dr.',
          nationalityCode: japan,
          lazerCode: '',
          identification: { typeCode: '2', no: 'TR4821736', expireDate: '2030-02-11' },
          identificationIssueCountry: 'JP',
        },
      },
    ),
    record: handedIn,
  }),
  person('q', 'Newcomer from Laos, who has certified a tax residence', ['Sakda', 'Vongsa', 'ศักดา', 'วงสา'], {
    key: '8',
    idType: 'passport',
    mobile: '0867654321',
    taxResidences: [{ CRS_Tax_Country: 'LA', CRS_TIN: '482173605', CRS_No_TIN_Reason: 'A', CRS_No_TIN_Desc: '' }],
  }),
  person('z', 'Investor whose account was approved today', ['Metha', 'Somjai', 'เมธา', 'สมใจ'], {
    unitholderId: '1100955063',
    ...justApproved(
      opened(
        'เมธา สมใจ',
        ['01', 'M', '1994-09-14', '1100000000164'],
        place('42/7 ซอยอารีย์ 4', 'สามเสนใน', '1014', '10400'),
      ),
    ),
  }),
  person('x', 'Converted investor: orders of every kind, funds with limits', ['Suda', 'Kongkaew', 'สุดา', 'คงแก้ว'], {
    unitholderId: '1100045530',
    // No owner is needed, since no bank account is listed. The orders cover five kinds, and SWO
    // and SWI stand for the two sides of a switch between the funds OLDCLASS and OIL. The fee is
    // put over the order that placed returns: 62.5 is 0.25 percent of the 25,000 in the same call.
    // The number in earlier is the unitholderId again, and the record below replaces the default
    // to fit an older customer.
    book: () => ({
      holdings: [
        held('OLDCLASS', 4210.5, 98_000, '2016-03-07'),
        held('IDX50TSF-TSFX', 9500, 100_000, '2020-04-01'),
        held('OIL', 3100.25, 21_000, '2022-06-13'),
      ],
      orders: [
        placed('SWO', 'OLDCLASS', 0, 0, 12_000),
        placed('SWI', 'OIL', 0, 0, 8000),
        placed('TFI', 'IDX50TSF-TSFX', 0, 2, 30_000),
        { ...placed('RED', 'OLDCLASS', 2, 21, 25_000), feeCharge: 62.5 },
        placed('TFO', 'OIL', 2, 64, 4500),
      ],
    }),
    ...opened('สุดา คงแก้ว', ['02', 'F', '1968-05-14', '1100000000148'], place('5 ถนนสีลม', 'สีลม', '1004', '10500')),
    record: {
      statusCode: '2',
      createdAt: '2016-03-01T04:00:00Z',
      reviewAt: null,
      statusCodeReadAt: '2016-03-04T04:00:00Z',
      fromFernlink: false,
    },
    earlier: {
      no: '20011205',
      type: 'MF',
      accounts: [{ UnitholderId: '1100045530', UnitholderNo: '1100045530', UnitholderType: 'MF' }],
      isConverted: true,
    },
  }),
  person(
    'y',
    'Customer of the web platform: earlier answers, but no risk level',
    ['Wichai', 'Tangjai', 'วิชัย', 'ตั้งใจ'],
    {
      unitholderId: '1100076019',
      // Empty values are given on purpose as values: they replace a default, while a field left
      // out would keep it. So the title 01 from the list ends up empty, the mailing address loses
      // every field, and businessType stays empty instead of becoming 08. No saved steps are
      // passed to yetToComplete, so the storage starts empty. The progress says that the risk
      // questions were completed, although riskLevel is empty.
      book: () => ({ holdings: [held('INCOME', 6400.12, 70_000, '2019-11-18')] }),
      riskLevel: '',
      papers: [4],
      ...yetToComplete(
        applied('วิชัย ตั้งใจ', ['01', 'M', '1962-10-02', '1100000000156'], place('31 ถนนสีลม', 'สีลม', '1004', '10500'), {
          personalDetails: { title: '', lazerCode: '' },
          mailingAddress: {},
          occupationDetails: {
            occupationCode: '010',
            businessType: '',
            position: 'ที่ปรึกษา',
            incomeCode: '304',
            sourceOfIncomeCode: '201',
            sourceOfFundCode: '77',
          },
        }),
      ),
    },
  ),
  person('t', 'Investor whose provident-fund service refuses the token', ['Pakorn', 'Wiset', 'ปกรณ์', 'วิเศษ'], {
    unitholderId: '1100904416',
    providentFund: true,
    // The membership is there in full. What sets this member apart is the flag refusesToken alone,
    // so a missing fund can't be mistaken for the refusal.
    membership: () => member('7981420', [master(0.6)]),
    refusesToken: true,
    ...opened(
      'ปกรณ์ วิเศษ',
      ['01', 'M', '1990-03-03', '1100000000130'],
      place('12 ถนนราษฎร์บำรุง', 'เนินพระ', '2101', '21000'),
    ),
  }),
  person('u', 'Newcomer with a risk level, yet to be asked about marketing', ['Jintana', 'Saetang', 'จินตนา', 'แซ่ตั้ง'], {
    consents: { 1: '1' },
  }),
  person('h', 'New: may delete the account of the app', ['Fah', 'Saengdao', 'ฟ้า', 'แสงดาว'], {
    key: '2',
    isInvited: true,
  }),
  person('k', 'Member whose user name is no address (codes DEMO, 2001, R2001)', ['Gan', 'Sombat', 'กานต์', 'สมบัติ'], {
    key: '5',
    username: 'gan.sombat',
    mobile: '0851234567',
    providentFund: true,
    // Only the user name is replaced. The mail address still comes from the first name, so the two
    // differ here, unlike for most of the others.
    membership: () => member('7982001', [master(0.42)]),
  }),
  person('m', 'Member without address and number (codes DEMO, 2004, R2004)', ['Hansa', 'Dee', 'หรรษา', 'ดี'], {
    key: '6',
    username: 'hansa.dee',
    email: '',
    mobile: '',
    providentFund: true,
    // Both ways to reach this member are emptied explicitly, because person would otherwise fill
    // in an address and a number. The user name has to be given for the same reason: it would be
    // the generated address.
    membership: () => member('7982004', [master(0.17)]),
  }),
  person('g', 'Investor with savings plans in every state', ['Chatri', 'Wongthong', 'ชาตรี', 'วงศ์ทอง'], {
    key: '3',
    unitholderId: '1100962204',
    // Five plans in five different states. Three of them are for funds that aren't among the
    // holdings, so a plan can't be taken for a sign that units are there. Of the three accounts
    // the first is the default, the second differs in its number, and the third spreads waits
    // before its own bank and number, so that these would win over anything of the same name in
    // it.
    book: (owner) => ({
      holdings: [
        held('STFI', 8250.5, 98_000, '2022-04-18'),
        held('GROWTH', 5120.2044, 72_000, '2021-11-02'),
        held('GQUALITY', 2380.75, 30_000, '2024-02-12'),
      ],
      plans: [
        plan('GROWTH', 'Approved', 5, 3000),
        plan('STFI', 'Waiting', 12, 5000),
        plan('DIV', 'Rejected', 1, 2000),
        plan('SET50', 'Failed', 20, 1500),
        plan('GOLD', 'Cancel', 15, 1000),
      ],
      accounts: [
        account(owner),
        account(owner, { BankAccountNo: '4059103347' }),
        account(owner, {
          ...waits,
          BankCode: '004',
          BankShortName: 'KBANK',
          BankAccountNo: '0418820035',
        }),
      ],
    }),
    ...opened(
      'ชาตรี วงศ์ทอง',
      ['01', 'M', '1981-04-09', '1100000000181'],
      place('71/4 ถนนพระราม 9', 'ห้วยขวาง', '1017', '10310'),
    ),
  }),
  person('j', 'Careful investor: no account for direct debit yet', ['Duangjai', 'Saengthong', 'ดวงใจ', 'แสงทอง'], {
    key: '4',
    riskLevel: '1',
    unitholderId: '1100963318',
    // The only account carries waits, so nothing else is there to fall back on for a direct debit.
    // CASH gets the flag hasNoNav on top of what held returns, while BOND goes without it, which
    // puts both cases side by side.
    book: (owner) => ({
      holdings: [
        { ...held('CASH', 4100, 52_000, '2024-06-03'), hasNoNav: true },
        held('BOND', 6020.4, 64_000, '2023-09-11'),
      ],
      accounts: [account(owner, waits)],
    }),
    ...opened(
      'ดวงใจ แสงทอง',
      ['03', 'F', '1974-10-23', '1100000000199'],
      place('8 ซอยอินทามระ 26', 'ดินแดง', '1026', '10400'),
    ),
  }),
  person('v', 'Investor, yet to be asked for all consents', ['Kosin', 'Panyadee', 'โกสินทร์', 'ปัญญาดี'], {
    unitholderId: '1100957283',
    ...opened(
      'โกสินทร์ ปัญญาดี',
      ['01', 'M', '1976-06-17', '1100000000164'],
      place('64 ถนนพหลโยธิน', 'เวียง', '5701', '57000'),
    ),
    consents: {},
  }),
  person('ub', 'Member with two main funds, each with its own plans', ['Ubon', 'Sirichai', 'อุบล', 'ศิริชัย'], {
    providentFund: true,
    // The plain case with two main funds. The entries after it start from the same both and add
    // one peculiarity each, so a difference in behaviour can be traced to that.
    membership: () => member('7981502', both()),
  }),
  person('ve', 'Member with two main funds, and orders of all kinds that wait', ['Veera', 'Kamol', 'วีระ', 'กมล'], {
    providentFund: true,
    // The waiting orders are laid over a finished membership, so the wrapper goes outside of
    // member.
    membership: () => withWaitingOrders(member('7981503', both())),
  }),
  person('wi', 'Member whose employer allows one main fund at a time', ['Wilai', 'Narong', 'วิไล', 'ณรงค์'], {
    providentFund: true,
    // Two things differ from the plain case and belong together: both is given 100, and
    // oneFundOnly is set. The low risk level is the person's own and not part of the membership.
    membership: () => member('7981504', both(100), { oneFundOnly: true }),
    riskLevel: '1',
  }),
  person(
    'sa',
    'Member with two main funds, of whom the fund knows no risk level',
    ['Sarawut', 'Yodrak', 'ศราวุธ', 'ยอดรัก'],
    {
      providentFund: true,
      // The person still has the default risk level 3. It is lacksFundLevel that says the fund
      // knows none, so the two sources disagree on purpose.
      membership: () => member('7981506', both()),
      lacksFundLevel: true,
    },
  ),
  person(
    'ja',
    'Member from the earlier systems, yet to come along (passport AA7302194, born 21 March 1984)',
    ['Jakkrit', 'Phumchai', 'จักรกฤษณ์', 'ภูมิชัย'],
    {
      // The membership is ready, but providentFund stays false and there is no unitholderId,
      // because this member has yet to come along. Its number is that of the third account under
      // earlier; if one changes, the other has to follow. The accounts there mix three of type PVD
      // with one of type MF, and no phone is known yet.
      membership: () => member('7981603', [master(0.55)]),
      mobile: '0845550229',
      devices: [],
      earlier: {
        no: '20031882',
        accounts: [
          { UnitholderId: '7981601', UnitholderNo: '7981601-0157', UnitholderType: 'PVD' },
          { UnitholderId: '7981602', UnitholderNo: '7981602-0157', UnitholderType: 'PVD' },
          { UnitholderId: '7981603', UnitholderNo: '7981603-0157', UnitholderType: 'PVD' },
          { UnitholderId: '1100958817', UnitholderNo: '1100958817', UnitholderType: 'MF' },
        ],
        card: '1100000000229',
        passport: { no: 'AA7302194', birthDate: '1984-03-21' },
      },
    },
  ),
  person('kw', 'Investor from the earlier systems, yet to come along', ['Kwan', 'Intara', 'ขวัญ', 'อินทรา'], {
    // A book without a unitholderId on the person: the numbers are still only in the accounts
    // under earlier. Two of these are of type MF and have different risk levels, 3 and 4, so
    // taking over this person means dealing with more than one.
    book: () => ({
      holdings: [held('BALINC', 9120.2481, 104_000, '2018-06-14'), held('DIV', 4410.0932, 61_000, '2020-10-05')],
    }),
    // The number matches the PVD account under earlier, and providentFund stays false until then.
    // The bank and account number appear twice below, in the last of the answers and in the
    // profile, and have to agree. The four consents are written out because, without progress,
    // person would give only two.
    membership: () => member('7981604', [master(0.24)]),
    mobile: '0845550237',
    devices: [],
    earlier: {
      no: '20027640',
      type: 'MF',
      accounts: [
        { UnitholderId: '1100958832', UnitholderNo: '1100958832', UnitholderType: 'MF', RiskLevel: '3' },
        { UnitholderId: '1100958840', UnitholderNo: '1100958840', UnitholderType: 'MF', RiskLevel: '4' },
        { UnitholderId: '7981604', UnitholderNo: '7981604-0157', UnitholderType: 'PVD', RiskLevel: '3' },
      ],
      card: '1100000000237',
      answers: ['Y', 'N', 'N', 'Y BUY 6', 'Y 004 4010002376'],
    },
    profile: { bankDetails: { bankCode: '004', accountNo: '4010002376', accountName: 'ขวัญ อินทรา' } },
    consents: { 1: '1', 2: '1', 3: '1', 4: '1' },
  }),
  person('yu', 'Member with orders of all kinds in every state', ['Yuttana', 'Somwang', 'ยุทธนา', 'สมหวัง'], {
    providentFund: true,
    // Starts from the same two funds as the plain case and differs only in the orders that
    // withAllOrders adds.
    membership: () => withAllOrders(member('7981505', both())),
  }),
];
