/*
 * Registers the addresses of the code lists that forms offer, such as countries, occupations and
 * banks, as repeatable reads. All hold lists except the one that reads the customer's
 * identification, which holds a record. The same resource may appear under several queries, each
 * an entry of its own. Districts and post codes end in an open provinceCode, which the caller has
 * to fill in.
 */
import { again } from './paths';

const customer = '/customer/api/v1';
/**
 * The field list must stay at the very end: two paths below extend it with %2ConTheFlySupport, and
 * one of them then adds the citizen's number as a filter. Both also begin with this shorter entry,
 * but the longest match wins.
 */
const ndidBanks = `${customer}/me/ndidBanks?fields=id%2CdisplayName%2CdisplayNameTh`;

/** Where the lists behind the drop-downs come from. All of them are reads. */
export const referenceDataPaths = {
  getCountries: again(`${customer}/countries?fields=abbr,code,name`, 'list'),
  getNationalities: again(`${customer}/nationalities?fields=abbr,code,name`, 'list'),
  /** With their names in both languages. */
  getNationalityNames: again(`${customer}/nationalities?fields=code%2Cname%2CnameEn%2CnameTh`, 'list'),
  getCountriesSanction: again(`${customer}/countries_without_sanction?fields=abbr,code,name`, 'list'),
  getNationalitiesSanction: again(`${customer}/nationalities_without_sanction?fields=abbr,code,name`, 'list'),
  getGenders: again(`${customer}/genders?fields=code%2Cname`, 'list'),
  getDocumentTypes: again(`${customer}/documentTypes?fields=code%2Cname`, 'list'),
  getMaritalStatuses: again(`${customer}/maritalStatuses?fields=code%2Cname`, 'list'),
  getProvinces: again(`${customer}/provinces?fields=code%2Cname`, 'list'),
  getDistricts: again(`${customer}/districts?fields=provinceCode%2Ccode%2Cname&provinceCode=`, 'list'),
  getPostCodes: again(`${customer}/postCodes?fields=code&provinceCode=`, 'list'),
  getOccupations: again(`${customer}/occupations?fields=code%2Cname`, 'list'),
  getMonthlyIncomes: again(`${customer}/monthlyIncomes?fields=code%2Cname`, 'list'),
  getSourceOfIncomes: again(`${customer}/sourceOfIncomes?fields=code%2Cname`, 'list'),
  getBanksDetails: again(`${customer}/banks?fields=code%2Cname`, 'list'),
  getBanks: again(ndidBanks, 'list'),
  getNdidAllBanks: again(`${ndidBanks}%2ConTheFlySupport`, 'list'),
  getNdidBanksByCitizenId: again(`${ndidBanks}%2ConTheFlySupport&namespace=citizen_id&identifier=`, 'list'),
  getThaiId: again(`${customer}/me/personalDetails?fields=identification%7BexpireDate%2Cno%7D`, 'record'),
} as const;
