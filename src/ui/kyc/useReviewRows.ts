import type { BankRecord } from '@/services/bankRecord';
import { profilePaths } from '@/services/profilePaths';
import { type Address, isThai, type Place } from '@/shared/addresses';
import { type ApplicantDetails, hasOwnTitle, titles } from '@/shared/applicantDetails';
import { dayInWords } from '@/shared/dates';
import type { DropDownItem } from '@/shared/fieldDefinition';
import type { TextEntry } from '@/shared/language';
import { normalizeLazerCode, normalizePhoneAllDetails } from '@/shared/normalizers';
import type { Occupation } from '@/shared/occupation';
import { redemptionBank } from '@/shared/redemptionBanks';
import { textTable } from '@/shared/textTable';
import { useLanguage, useText } from '@/store/hooks';
import * as lists from '@/store/slices/reference';
import { useThaiAddresses } from './AddressBlock';
import { accountLabels } from './BankAccountForm';
import { detailLabels } from './DetailsForm';
import { investmentObjectives } from './OccupationForm';
import type { ReviewRow } from './ReviewCard';
import type { Spouse } from './SpouseForm';
import { useList } from './useList';
import { useNamedList } from './useNamedList';

const labels = textTable({
  title: ['Title', 'คำนำหน้าชื่อ'],
  pleaseSpecify: ['Please specify', 'โปรดระบุ'],
  firstnameTH: ['Name in Thai', 'ชื่อภาษาไทย'],
  lastnameTH: ['Surname in Thai', 'นามสกุลภาษาไทย'],
  firstnameEN: ['Name in English', 'ชื่อภาษาอังกฤษ'],
  lastnameEN: ['Surname in English', 'นามสกุลภาษาอังกฤษ'],
  firstname: ['First Name', 'ชื่อ'],
  lastname: ['Last Name', 'นามสกุล'],
  idCard: ['ID Card', 'เลขบัตรประชาชน'],
  expiredDate: ['Expire Date', 'วันหมดอายุ'],
  laserCode: ['Laser Code', 'หมายเลขหลังบัตรประชาชน'],
  birthDate: ['Date of Birth', 'วันเกิด'],
  country: ['Country', 'ประเทศ'],
  issuingCountry: ['Issuing Country', 'ประเทศที่ออก'],
  mobile: ['Mobile Number', 'หมายเลขโทรศัพท์'],
  email: ['Email', 'E-อีเมล'],
  maritalStatus: ['Please select your marital status', 'โปรดเลือกสถานภาพของท่าน'],
  address: ['Address ', 'ที่อยู่'],
  province: ['Province', 'จังหวัด'],
  district: ['District/Amphur', 'เขต / อำเภอ'],
  subdistrict: ['Sub-district/Tambon', 'แขวง / ตำบล'],
  zipcode: ['Postal Code', 'รหัสไปรษณีย์'],
  occupation: ['Occupation', 'อาชีพ'],
  businessType: ['Business Type', 'ประเภทธุรกิจ'],
  position: ['Job Position', 'ตำแหน่งงาน'],
  companyName: ['Company Name', 'ชื่อสถานที่ทำงาน'],
  monthInc: ['Monthly Income', 'รายได้ต่อเดือน'],
  sourceOfIncome: ['Source of Income', 'แหล่งที่มาของรายได้'],
  sourceofFund: ['Source of Fund', 'ประเทศของแหล่งที่มารายได้/เงินทุน'],
  asset: ['Asset Value', 'มูลค่าทรัพย์สิน'],
  purpostOfInvestment: ['Investment Objective', 'วัตถุประสงค์การลงทุน'],
});

type Chosen = { code?: string; value?: string } | null | undefined;

/** What was chosen, as its list calls it in the language of the app. Until the list has come it shows as it was chosen. */
function nameIn(items: readonly DropDownItem[], chosen: Chosen) {
  const entry = items.find(({ code }) => code !== undefined && code === chosen?.code);
  return entry?.name ?? entry?.value ?? chosen?.value;
}

type Rows = readonly (readonly [TextEntry, string | null | undefined])[];
/** What was left empty has no row. */
const filled = (rows: Rows) => rows.filter((row): row is ReviewRow => !!row[1]?.trim());

/** The sections of an application in words, one function for each. */
export function useReviewRows() {
  const t = useText();
  const language = useLanguage() === 'thai' ? 'th' : 'en';
  const { items: countries } = useList('countries', lists.requestCountries);
  const { items: marital } = useList('maritalStatuses', lists.requestMaritalStatus);
  const { items: occupations } = useList('occupations', lists.requestOccupations);
  const { items: incomes } = useList('monthlyIncomes', lists.requestMonthlyIncomes);
  const { items: sources } = useList('incomeSources', lists.requestIncomeSources);
  const { items: businesses } = useNamedList(profilePaths.getBusinessTypesData);
  const { table = [] } = useThaiAddresses();

  const wordsOf = (place: Place) => (typeof place === 'string' ? place : place?.value);
  const address = (values: Address): Rows => {
    const { address1, province, district, subDistrict, zipCode, country } = values;
    const codeOf = (place: Place) => (typeof place === 'string' ? undefined : place?.code);
    const around = isThai(values) ? table.filter((row) => row.district_code === codeOf(district)) : [];
    const within = around.find((row) => [row.sub_district_th, row.sub_district_en].includes(subDistrict));
    return [
      [labels.address, address1],
      [labels.province, around[0]?.[`province_${language}`] ?? wordsOf(province)],
      [labels.district, around[0]?.[`district_${language}`] ?? wordsOf(district)],
      [labels.subdistrict, within?.[`sub_district_${language}`] ?? subDistrict],
      [labels.zipcode, wordsOf(zipCode)],
      [labels.country, nameIn(countries, country)],
    ];
  };
  return {
    details(values: ApplicantDetails & { email?: string; typeId?: string }) {
      const isForeigner = values.typeId === '2';
      const title = titles.find(({ code }) => code === values.valueTitle);
      const thaiName = (name: string) => (isForeigner ? undefined : name);
      return filled([
        [labels.title, title && t(title.name)],
        [labels.pleaseSpecify, hasOwnTitle(values) ? values.titleNameThOther : undefined],
        [labels.firstnameTH, thaiName(values.firstNameTh)],
        [labels.lastnameTH, thaiName(values.lastNameTh)],
        [labels.firstnameEN, values.firstName],
        [labels.lastnameEN, values.lastName],
        [isForeigner ? detailLabels.passport : labels.idCard, values.numberId],
        [labels.issuingCountry, isForeigner ? nameIn(countries, values.issuingCountry) : undefined],
        [labels.expiredDate, values.expiryFlag === 'Y' ? t(detailLabels.lifetime) : dayInWords(values.expireDate)],
        [labels.laserCode, values.lazerCode && normalizeLazerCode(values.lazerCode)],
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
    occupation(values: Occupation) {
      const objective = values.purpose_of_investment;
      const objectives: Readonly<Record<string, TextEntry>> = investmentObjectives;
      const objectiveName = objectives[objective?.value ?? ''];
      return filled([
        [labels.occupation, nameIn(occupations, values.occupation)],
        [labels.pleaseSpecify, values.occupationOther],
        [labels.businessType, nameIn(businesses, values.businessType)],
        [labels.pleaseSpecify, values.businessOther],
        [labels.position, values.position],
        [labels.monthInc, nameIn(incomes, values.monthlyIncome)],
        [labels.sourceOfIncome, nameIn(sources, values.sourceOfIncome)],
        [labels.pleaseSpecify, values.sourceOfIncomeOther],
        [labels.sourceofFund, nameIn(countries, values.sourceOfFund)],
        [labels.asset, values.asset_value],
        [labels.purpostOfInvestment, objectiveName ? t(objectiveName) : objective?.label],
        [labels.pleaseSpecify, values.purposeOther],
      ]);
    },
    workplace: (companyName: string, values: Address) =>
      filled([[labels.companyName, companyName], ...address(values)]),
    account({ bank, accountName, accountNumber }: Partial<BankRecord>) {
      const name = redemptionBank(bank)?.name;
      return filled([
        [accountLabels.bank, name ? t(name) : bank?.value],
        [accountLabels.accountName, accountName],
        [accountLabels.accountNumber, accountNumber],
      ]);
    },
  };
}
