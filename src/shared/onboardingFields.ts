import type { FieldDefinition, FieldDefinitions } from './fieldDefinition';
import type { TextEntry } from './language';
import {
  normalizeAccountName,
  normalizeAccountNumber,
  normalizeIdNo,
  normalizeLazerCode,
  normalizePersonName,
  normalizePersonNameThai,
  normalizePhone,
  normalizeSpecialCharactersTrimmed,
  normalizeToAlphaCharactersOnly,
} from './normalizers';
import { mapOnboarding as texts } from './texts/onboarding';
import {
  accountNameValidation,
  accountNumberValidation,
  birthdayValidation,
  contactValidation,
  expireDateValidation,
  phoneValidation,
  spouseValidation,
  thaiId,
  thailandCountry,
} from './validation';

/**
 * The forms about a customer, shared by account opening and the profile. They are templates: a page copies what it
 * changes, such as the lists of the drop-downs.
 */
const form = <Name extends string>(fields: Record<Name, FieldDefinition>) =>
  fields as Readonly<Record<Name, Readonly<FieldDefinition>>>;

/** A text of the table, but for its English. */
const reworded = ({ thai }: TextEntry, english: string): TextEntry => ({ english, thai });

const heading = (text: TextEntry | string): FieldDefinition => ({ title: true, text });
const list = (placeholder: TextEntry, more?: FieldDefinition): FieldDefinition => ({
  dropDown: true,
  placeholder,
  ...more,
});
const words = (
  placeholder: TextEntry,
  maxLength: number,
  normalize: FieldDefinition['normalize'] = normalizeSpecialCharactersTrimmed,
): FieldDefinition => ({ placeholder, maxLength, normalize, autoCapitalize: 'words' });

const today = (yearsAgo = 0) => {
  const now = new Date();
  return new Date(now.getFullYear() - yearsAgo, now.getMonth(), now.getDate());
};
/** The bounds are read when the form is drawn: an app that stays open overnight has the right ones. */
const birthday = (placeholder: TextEntry): FieldDefinition => ({
  date: true,
  placeholder,
  validate: [birthdayValidation],
  get minimumDate() {
    return today(99);
  },
  get maximumDate() {
    return today();
  },
});

const firstNameTh = words(texts.firstNameTh, 20, normalizePersonNameThai);
const lastNameTh = words(texts.lastNameTh, 30, normalizePersonNameThai);
const numberId: FieldDefinition = {
  placeholder: reworded(texts.idNumber, 'ID Number'),
  validate: [thaiId],
  normalize: normalizeIdNo,
  maxLength: 15,
  keyboardType: 'numeric',
};
const lazerCode = (maxLength: number): FieldDefinition => ({
  placeholder: texts.personalDetailsLazer,
  normalize: normalizeLazerCode,
  maxLength,
  autoCapitalize: 'characters',
});

const country = list(texts.personalDetailsCountry, { constant: true });
const address1 = words(texts.personalDetailsAddr1, 74);
const address2: FieldDefinition = { ...words(texts.personalDetailsAddr2, 74), validate: [] };
const subDistrict = words(texts.personalDetailsSubdistrict, 30);
const province = list(texts.personalDetailsProvince, { validate: [thailandCountry], editable: false });
const district = list(texts.personalDetailsDistrict, { validate: [thailandCountry], editable: false });
const zipCode = list(texts.personalDetailsZipcode, { validate: [thailandCountry] });
/** Leaves room below the last field of a page. */
const last = { marginTop: 4, marginBottom: 80 };

const company = {
  companyName: { ...words(texts.companyName, 100), multiline: true, blurOnSubmit: true },
  companyCountry: country,
  companyAddress1: address1,
  companyAddress2: address2,
};

export const onboardingFields = {
  'Personal Details': form({
    _title1: heading(texts.personalDetails),
    firstNameTh,
    lastNameTh,
    firstName: words(texts.personalDetailsName, 20, normalizePersonName),
    lastName: words(reworded(texts.lastName, 'surname in English'), 30, normalizePersonName),
    numberId,
    expireDate: {
      date: true,
      placeholder: texts.personalDetailsExpire,
      validate: [expireDateValidation],
      get minimumDate() {
        return today();
      },
    },
    lazerCode: lazerCode(22),
    gender: list(texts.personalDetailsGender),
    birthday: birthday(texts.personalDetailsDOB),
    nationality: list(texts.personalDetailsNationality),
    phone: {
      placeholder: texts.personalDetailsMobileNo,
      validate: [phoneValidation],
      normalize: normalizePhone,
      maxLength: 31,
      keyboardType: 'number-pad',
    },
    maritalStatus: list(texts.personalDetailsMarital),
    _title2: heading(reworded(texts.personalDetailsResidential, 'Residential Registration Address')),
    country,
    address1,
    address2,
    subDistrict,
    province,
    district,
    zipCode,
    sameAddress: {
      radioButtons: true,
      description: reworded(
        texts.personalDetailsCorrespondence,
        'Is your correspondence address the same as your residence address',
      ),
      options: [
        { value: true, text: texts.yes },
        { value: false, text: texts.no },
      ],
    },
  }),
  'Occupation Details': form({
    _title1: heading(texts.occupationDetails),
    occupation: list(texts.occupation),
    businessOther: {
      placeholder: texts.occupation_businessOther,
      normalize: normalizeToAlphaCharactersOnly,
      maxLength: 100,
    },
    occupationOther: { placeholder: texts.occupation, normalize: normalizeToAlphaCharactersOnly, maxLength: 100 },
    monthlyIncome: list(texts.monthlyIncome),
    sourceOfIncome: list(texts.sourceIncome),
    sourceOfFund: list(texts.sourceFund, {
      dropDownData: [
        { name: 'Domestic', value: 'Domestic', code: 'TH', fernlinkCode: '0' },
        { name: 'Other Country', value: 'Other Country', code: 'OTH', fernlinkCode: '1' },
      ],
    }),
    _title2: heading(texts.residentialRegistration),
    ...company,
    subDistrict,
    companyProvince: province,
    companyDistrict: district,
    companyZipCode: { ...zipCode, style: last },
  }),
  'Identity Details': form({
    numberId,
    firstNameTh,
    lastNameTh,
    birthday: birthday(reworded(texts.personalDetailsDOB, 'DOB')),
    lazerCode: lazerCode(14),
  }),
};

const validate = [contactValidation];

export const contactFields = form({
  _title3: heading(reworded(texts.contactDetails, 'Contact Address')),
  contactCountry: { ...country, validate },
  contactAddress1: { ...address1, validate },
  contactAddress2: address2,
  contactSubDistrict: { ...subDistrict, validate },
  contactProvince: list(texts.personalDetailsProvince, { validate }),
  contactDistrict: { ...district, validate },
  contactZipCode: { ...zipCode, validate, editable: false, style: last },
});

export const worksPlaceFields = form({
  ...company,
  companySubDistrict: subDistrict,
  companyProvince: province,
  companyDistrict: district,
  companyZipCode: zipCode,
});

const spouse = (text: TextEntry, english: string, maxLength: number): FieldDefinition => ({
  ...words(reworded(text, english), maxLength, normalizePersonName),
  validate: [spouseValidation],
});

export const familyDetailsFields = {
  ...form({
    spouseFirstName: spouse(texts.spouseFirstName, 'Spouse First Name', 20),
    spouseLastName: spouse(texts.spouseLastName, 'Spouse Last Name', 30),
    spouseIdentificationNo: {
      placeholder: reworded(texts.spouseIDNO, 'Spouse ID No'),
      validate: [spouseValidation],
      normalize: normalizeIdNo,
      maxLength: 13,
    },
    __line: { line: true },
  }),
  /** One group of fields for each child. */
  children: [] as readonly FieldDefinitions[],
};

export const bankDetailsFields = form({
  _title1: heading(''),
  bank: list(texts.bankName),
  accountName: { ...words(texts.accountName, 80, normalizeAccountName), validate: [accountNameValidation] },
  accountNumber: {
    placeholder: texts.accountNumber,
    validate: [accountNumberValidation],
    normalize: normalizeAccountNumber,
    maxLength: 20,
    keyboardType: 'numeric',
  },
});
