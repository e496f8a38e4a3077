import type { BankRecord } from '@/services/account-opening/bankRecord';
import { profilePaths } from '@/services/paths/profilePaths';
import { referenceDataPaths } from '@/services/paths/referenceDataPaths';
import { type Address, isThai, type Place } from '@/shared/addresses';
import { type ApplicantDetails, hasOwnTitle, titles } from '@/shared/applicantDetails';
import { dayInWords } from '@/shared/dates';
import { type Chosen, chosenIn, type DropDownItem } from '@/shared/fieldDefinition';
import type { TextEntry } from '@/shared/language';
import { normalizeLazerCode, normalizePhoneAllDetails } from '@/shared/normalizers';
import type { Occupation } from '@/shared/occupation';
import { personalInformationLabels as labels } from '@/shared/texts/profile';
import { useLanguage, useText } from '@/store/hooks';
import * as lists from '@/store/slices/reference';
import { useThaiAddresses } from './AddressBlock';
import { accountLabels } from './BankAccountForm';
import { detailLabels } from './DetailsForm';
import { investmentObjectives } from './OccupationForm';
import type { ReviewRow } from './ReviewCard';
import type { Spouse } from './SpouseForm';
import { useBankName } from './useBankName';
import { useList } from './useList';
import { useNamedList } from './useNamedList';

interface List {
  items: readonly DropDownItem[];
  /** It is on its way. */
  busy?: boolean;
}

/** What was not asked is null. */
type Rows = readonly (readonly [TextEntry, string | null | undefined])[];

/** The sections of an application in words, one function for each. What was left empty has no row, or `empty` in its place. */
export function useReviewRows(empty = '') {
  const filled = (rows: Rows): ReviewRow[] =>
    rows.flatMap(([label, value]) => {
      const words = value === null ? '' : value?.trim() || empty;
      return words ? [[label, words] as const] : [];
    });
  const t = useText();
  const language = useLanguage() === 'thai' ? 'th' : 'en';
  const countries = useList('countries', lists.requestCountries);
  const marital = useList('maritalStatuses', lists.requestMaritalStatus);
  const occupations = useList('occupations', lists.requestOccupations);
  const incomes = useList('monthlyIncomes', lists.requestMonthlyIncomes);
  const sources = useList('incomeSources', lists.requestIncomeSources);
  const businesses = useNamedList(profilePaths.getBusinessTypesData);
  const nationalities = useNamedList(referenceDataPaths.getNationalityNames);
  const { table = [] } = useThaiAddresses();
  const nameOfBank = useBankName();

  /**
   * What was chosen, as its list calls it in the language of the app. Without the list it shows as it was chosen; while that
   * is on its way, nothing shows in another language.
   */
  const nameIn = ({ items, busy }: List, chosen: Chosen) => {
    const entry = chosenIn(items, chosen);
    const name = entry?.name ?? entry?.value;
    if (name || !chosen?.value) return name;
    const isThaiWord = /[\u0E00-\u0E7F]/.test(chosen.value);
    return busy && isThaiWord !== (language === 'th') ? '…' : chosen.value;
  };

  const wordsOf = (place: Place) => (typeof place === 'string' ? place : place?.value);
  const address = (values: Address, zipcode = labels.zipcode): Rows => {
    const { address1, province, district, subDistrict, zipCode, country } = values;
    const codeOf = (place: Place) => (typeof place === 'string' ? undefined : place?.code);
    const around = isThai(values) ? table.filter((row) => row.district_code === codeOf(district)) : [];
    const within = around.find((row) => [row.sub_district_th, row.sub_district_en].includes(subDistrict));
    return [
      [labels.address, address1],
      [labels.province, around[0]?.[`province_${language}`] ?? wordsOf(province)],
      [labels.district, around[0]?.[`district_${language}`] ?? wordsOf(district)],
      [labels.subdistrict, within?.[`sub_district_${language}`] ?? subDistrict],
      [zipcode, wordsOf(zipCode)],
      [labels.country, nameIn(countries, country)],
    ];
  };
  return {
    details(values: ApplicantDetails & { email?: string; typeId?: string }) {
      const isForeigner = values.typeId === '2';
      const title = titles.find(({ code }) => code === values.valueTitle);
      const ofCard = (words: string) => (isForeigner ? null : words);
      return filled([
        [labels.title, title && t(title.name)],
        [labels.pleaseSpecify, hasOwnTitle(values) ? values.titleNameThOther : null],
        [labels.firstnameTH, ofCard(values.firstNameTh)],
        [labels.lastnameTH, ofCard(values.lastNameTh)],
        [labels.firstnameEN, values.firstName],
        [labels.lastnameEN, values.lastName],
        [isForeigner ? detailLabels.passport : labels.idCard, values.numberId],
        [labels.issuingCountry, isForeigner ? nameIn(countries, values.issuingCountry) : null],
        [detailLabels.nationality, isForeigner ? nameIn(nationalities, values.nationality) : null],
        [labels.expiredDate, values.expiryFlag === 'Y' ? t(detailLabels.lifetime) : dayInWords(values.expireDate)],
        [labels.laserCode, ofCard(normalizeLazerCode(values.lazerCode))],
        [labels.birthDate, dayInWords(values.birthday)],
        [labels.mobile, normalizePhoneAllDetails(values.phone)],
        [labels.email, values.email],
        [labels.maritalStatus, nameIn(marital, values.maritalStatus)],
      ]);
    },
    spouse: (values: Spouse) =>
      filled([
        [labels.firstname, values.spouseFirstName],
        [labels.lastname, values.spouseLastName],
      ]),
    address: (values: Address) => filled(address(values)),
    /** Where the mail of one account goes: as on an envelope. */
    mailOfAccount(values: Address) {
      const [line, province, district, subDistrict, ...rest] = address(values, labels.mailingZipcode);
      return filled([line, subDistrict, district, province, ...rest].filter((row) => !!row));
    },
    occupation(values: Occupation) {
      const objective = values.purpose_of_investment;
      const objectives: Readonly<Record<string, TextEntry>> = investmentObjectives;
      const objectiveName = objectives[objective?.value ?? ''];
      return filled([
        [labels.occupation, nameIn(occupations, values.occupation)],
        [labels.pleaseSpecify, values.occupationOther || null],
        [labels.businessType, nameIn(businesses, values.businessType)],
        [labels.pleaseSpecify, values.businessOther || null],
        [labels.position, values.position],
        [labels.monthInc, nameIn(incomes, values.monthlyIncome)],
        [labels.sourceOfIncome, nameIn(sources, values.sourceOfIncome)],
        [labels.pleaseSpecify, values.sourceOfIncomeOther || null],
        [labels.sourceofFund, nameIn(countries, values.sourceOfFund)],
        [labels.asset, values.asset_value],
        [labels.purpostOfInvestment, objectiveName ? t(objectiveName) : objective?.label],
        [labels.pleaseSpecify, values.purposeOther || null],
      ]);
    },
    workplace: (companyName: string, values: Address) =>
      filled([[labels.companyName, companyName], ...address(values)]),
    account: ({ bank, accountName, accountNumber }: Partial<BankRecord>) =>
      filled([
        [accountLabels.bank, nameOfBank(bank)],
        [accountLabels.accountName, accountName],
        [accountLabels.accountNumber, accountNumber],
      ]),
  };
}
