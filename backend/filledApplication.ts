/*
 * Brings an applicant to a chosen step of the application without going through its forms. One
 * call to fillApplication fills two sides: it writes to the person what the service would have
 * received, and returns the records, marks and pictures that the phone would hold. The steps add
 * up, so a later step includes the blocks of the earlier ones. Both sides draw on the same details
 * and addresses, which keeps them in agreement.
 */
import { handIn, photo } from './documents.ts';
import { isConverting } from './earlier.ts';
import type { Person } from './person.ts';
import { Refusal } from './service.ts';
import { missingOf, submit } from './submission.ts';
import { inFiveYears } from './wallTime.ts';
import type { World } from './world.ts';

const entry = (code: string, value: string) => ({ code, value });
const thailand = { ...entry('77', 'ไทย'), abbr: 'TH' };

const home = {
  address1: '214/7 ถนนเจริญนคร',
  province: entry('10', 'กรุงเทพมหานคร'),
  district: entry('1018', 'คลองสาน'),
  subDistrict: 'บางลำภูล่าง',
  zipCode: entry('10600', '10600'),
  country: thailand,
};
const office = {
  ...home,
  address1: '999 ถนนพระราม 4',
  district: entry('1004', 'บางรัก'),
  subDistrict: 'สีลม',
  zipCode: entry('10500', '10500'),
};

/** The same address as each step names its parts. */
const as = (kind: string, address: typeof home) =>
  Object.fromEntries(
    Object.entries(address).map(([part, value]) => [kind + part.charAt(0).toUpperCase() + part.slice(1), value]),
  );
/**
 * The service's side of an address holds codes: the names of province and district are dropped,
 * while the subdistrict, which has no code here, goes as text.
 */
const onRecord = ({ address1, province, district, subDistrict, zipCode, country }: typeof home) => ({
  address1,
  address2: '',
  subDistrict,
  provinceCode: province.code,
  districtCode: district.code,
  postCode: zipCode.code,
  countryCode: country.code,
});

const occupation = {
  occupation: entry('010', 'พนักงานบริษัทเอกชน'),
  occupationOther: '',
  businessType: entry('08', 'เทคโนโลยีสารสนเทศ'),
  businessOther: '',
  position: 'วิศวกร',
  monthlyIncome: entry('304', '50,001–100,000 บาท'),
  sourceOfIncome: entry('201', 'เงินเดือน'),
  sourceOfIncomeOther: '',
  sourceOfFund: thailand,
  purpose_of_investment: { code: '402', value: '402', label: 'เพื่อการเกษียณ' },
  purposeOther: '',
  asset_value: '1,500,000',
};

/** Who the applicant is, by their card or passport. */
function personalDetail({
  firstName,
  lastName,
  firstNameTh,
  lastNameTh,
  email,
  mobile,
  card,
  earlier,
  progress,
  profile,
}: Person) {
  const isForeign = progress?.channel === 'foreigner';
  const isMarried = profile.personalDetails?.maritalStatusCode === 'M';
  // Title and gender both follow from the card. Without a card, or with any other title on it, the
  // second pair applies and the gender becomes F.
  const [valueTitle, titleNameTh] = card?.title === 'นาย' ? ['01', 'นาย'] : ['02', 'นางสาว'];
  // Only a leading zero of the phone number is replaced, so 0812345678 becomes 66812345678. The
  // numberId of a Thai applicant comes from the earlier system if it has one, then from the card,
  // then from the fixed number.
  return {
    titleNameTh,
    titleNameThOther: '',
    valueTitle,
    expiryFlag: 'N',
    firstName,
    lastName,
    firstNameTh: isForeign ? '-' : firstNameTh,
    lastNameTh: isForeign ? '-' : lastNameTh,
    expireDate: inFiveYears('05-16'),
    birthday: card?.birthDate ?? '1990-05-17',
    gender: valueTitle === '01' ? entry('M', 'ชาย') : entry('F', 'หญิง'),
    phone: mobile.replace(/^0/, '66'),
    email,
    lazerCode: isForeign ? '' : 'JT0123456789',
    numberId: isForeign ? 'P4821736' : (earlier?.card ?? card?.no ?? '1100000000172'),
    maritalStatus: isMarried ? entry('M', 'สมรส') : entry('S', 'โสด'),
    typeId: isForeign ? '2' : '1',
    nationality: isForeign ? entry('48', 'เดนมาร์ก') : entry('0', 'ไทย'),
    issuingCountry: isForeign ? { ...entry('48', 'เดนมาร์ก'), abbr: 'DK' } : '',
  };
}

/** Somebody who has proven who they are, and goes on to the application. */
function prove(person: Person) {
  const channel = person.progress?.channel || 'ndid';
  if (channel === 'ndid') person.verification = { verificationStatus: 'ACCEPTED', verificationErrors: [] };
  if (channel === 'counter_service') {
    person.counter = 'IS SUCCESS';
    // The counter's record holds for 24 hours from this call, counted in milliseconds.
    person.counterRecordUntil = Date.now() + 24 * 3_600_000;
  }
  const { firstNameTh: firstName, lastNameTh: lastName } = person;
  // A card that is there already stays as it is. A new one carries the Thai names, and a foreigner
  // gets none.
  if (channel !== 'foreigner') person.card ??= { no: '1100000000172', birthDate: '1990-05-17', firstName, lastName };
  person.consents = { ...person.consents, 3: '1', 4: '1' };
  // The order of the fields matters: what the person had before overrides those above the spread,
  // while the three below it are set whatever stood there.
  person.progress = {
    isRiskCompleted: true,
    isKycCompleted: false,
    isApproved: false,
    progress: 1,
    ...person.progress,
    channel,
    isIdentityVerified: channel !== 'foreigner',
    congratulationStatus: 1,
  };
}

/**
 * Fills in an application up to a step: "1" to "7", or "8" to hand it in as well. The service has all that the earlier steps
 * send. What they keep on the phone comes back, by the ends of its keys.
 */
export function fillApplication(world: World, person: Person, step: string) {
  const at = Number(step);
  const converts = isConverting(person);
  // The range is negated as a whole so that a step that isn't a number is refused too: NaN fails
  // the comparisons. Whoever converts can go no further than 7, and a person with a unitholderId
  // is refused at any step.
  if (!(at >= 1 && at <= (converts ? 7 : 8)) || person.unitholderId) throw new Refusal(404);
  if (!converts) prove(person);
  const { profile } = person;
  // Taken before personalDetails is replaced further down, because the marital status is read from
  // there. The same status is written back, so filling in a second time keeps it.
  const details = personalDetail(person);
  const isForeign = details.typeId === '2';
  const isMarried = details.maritalStatus.code === 'M';
  // The phone's key for the document depends on its kind, the selfie's does not. The values are
  // the photo names that inline reads at the end.
  const photos = { [isForeign ? 'imageUri_passport' : 'imageUri_front']: 'card', imageUri_selfie: 'selfie' };
  const account = {
    accountName: `${details.firstName} ${details.lastName}`,
    accountNumber: '4017000172',
    bank: entry('014', 'ธนาคารวีอุด'),
  };
  const records: Record<string, object> = {};
  // For step "4" the first mark is "4" and the second "3", the number of steps that are done.
  const marks: Record<string, string> = { _onboarding_step: step, _ID_CARD: String(Math.max(0, at - 1)) };
  const arrive = (paper: string, name: string) => handIn(world, person, paper, name);

  arrive(`identification-${isForeign ? 'passportFront' : 'front'}`, 'card');
  arrive('identification-selfie', 'selfie');
  // A test of at > n means that step n is complete. Step 4 runs this block and the next two, but
  // not the one for at > 4.
  if (at > 1) {
    arrive('avatar', 'selfie');
    records.personal_detail = details;
    marks._issuingCountry = JSON.stringify(details.issuingCountry);
    if (isMarried) {
      // The spouse takes the applicant's Thai last name. The phone and the service name these
      // fields differently, hence the two objects.
      const names = { firstName: 'ธนา', lastName: details.lastNameTh };
      records.spouse_detail = { spouseFirstName: names.firstName, spouseLastName: names.lastName };
      profile.spouse = { ...names, identificationNo: '0' };
    }
  }
  if (at > 2) {
    // The helper turns address1 into contactAddress1 and zipCode into contactZipCode. The
    // residential record needs the address under both sets of names.
    records.residential_address = { ...home, ...as('contact', home) };
    records.contact_address = as('contact', home);
    marks._ndid_step_2_setActiveCheckbox = 'true';
    // Two calls make two objects, so a later change to one address leaves the other alone.
    profile.residentialAddress = onRecord(home);
    profile.contactAddress = onRecord(home);
    // Replaces the personal details as a whole. Where the phone's record keeps pairs of code and
    // text, the service gets the code.
    profile.personalDetails = {
      title: details.valueTitle,
      firstName: details.firstName,
      lastName: details.lastName,
      firstNameTh: details.firstNameTh,
      lastNameTh: details.lastNameTh,
      birthDate: details.birthday,
      genderCode: details.gender.code,
      maritalStatusCode: details.maritalStatus.code,
      nationalityCode: details.nationality.code,
      taxOption: 'Y',
      lazerCode: details.lazerCode,
      identification: { typeCode: details.typeId, no: details.numberId, expireDate: details.expireDate },
      identificationExpiryFlag: details.expiryFlag,
      dopaRunAt: new Date().toISOString(),
      dopaSuccess: true,
    };
  }
  if (at > 3) {
    records.occupation_detail = occupation;
    records.workplace_address = { companyName: 'บริษัท ตัวอย่าง จำกัด', ...as('company', office) };
    profile.workplaceAddress = { ...onRecord(office), name: 'บริษัท ตัวอย่าง จำกัด' };
    profile.occupationDetails = {
      occupationCode: occupation.occupation.code,
      businessType: occupation.businessType.code,
      position: occupation.position,
      incomeCode: occupation.monthlyIncome.code,
      sourceOfIncomeCode: occupation.sourceOfIncome.code,
      sourceOfFundCode: occupation.sourceOfFund.code,
      totalAssetValue: occupation.asset_value,
      objectiveInvestmentCode: occupation.purpose_of_investment.code,
    };
  }
  if (at > 4) {
    records.document_address = as('document', home);
    marks._checkbox = '1';
    profile.mailingAddress = { ...onRecord(home), mailingAddressType: '1' };
  }
  if (at > 5) {
    // The assertion keeps the type at the letter itself; a plain annotation as string would be too
    // wide for fields that take fixed letters.
    const no = 'N' as const;
    profile.onboardingSurvey = {
      politicallyExposedPerson: no,
      moneyLaundryInfridgement: no,
      supportTerrorism: no,
      deniedToProcessTransaction: no,
      inOrFacingLawsuit: no,
      holdUsPerson: no,
    };
  }
  // The earlier systems have the account of whoever comes from there.
  if (at > 6 && !converts) {
    arrive('bankbook', 'bankbook');
    records.bank_detail = account;
    profile.bankDetails = {
      accountName: account.accountName,
      accountNo: account.accountNumber,
      bankCode: account.bank.code,
    };
  }
  // An application that is handed in has the text 11 as its milestone, any other the number 1.
  // Both end up in the phone's storage as JSON text.
  const milestone = at > 7 ? '11' : 1;
  person.storage.progress = JSON.stringify({ milestone, nationality: isForeign ? 'Other' : 'THAI' });
  if (at > 7) {
    // Step 8 is closed to whoever converts, so all the blocks above have run by now, the bank
    // account included. The check must come before submit: an incomplete application stops here,
    // with the names of what it lacks, and is not handed in.
    const missing = missingOf(world, person);
    if (missing.length > 0) throw new Error(`The application lacks ${missing.join(', ')}.`);
    submit(person);
  }
  const inline = (name: string) => `data:image/jpeg;base64,${photo(name).toString('base64')}`;
  return {
    records,
    marks,
    pictures: Object.fromEntries(Object.entries(photos).map(([key, name]) => [key, inline(name)])),
    bankBook: at > 6 ? inline('bankbook') : undefined,
  };
}
