import { again } from './paths';

const customer = '/customer/api/v1';
const ndidBanks = `${customer}/me/ndidBanks?fields=id%2CdisplayName%2CdisplayNameTh`;

/** Where the lists behind the drop-downs come from. All of them are reads. */
export const referenceDataPaths = {
  getCountries: again(`${customer}/countries?fields=abbr,code,name`),
  getNationalities: again(`${customer}/nationalities?fields=abbr,code,name`),
  getCountriesSanction: again(`${customer}/countries_without_sanction?fields=abbr,code,name`),
  getNationalitiesSanction: again(`${customer}/nationalities_without_sanction?fields=abbr,code,name`),
  getGenders: again(`${customer}/genders?fields=code%2Cname`),
  getDocumentTypes: again(`${customer}/documentTypes?fields=code%2Cname`),
  getMaritalStatuses: again(`${customer}/maritalStatuses?fields=code%2Cname`),
  getProvinces: again(`${customer}/provinces?fields=code%2Cname`),
  getDistricts: again(`${customer}/districts?fields=provinceCode%2Ccode%2Cname&provinceCode=`),
  getPostCodes: again(`${customer}/postCodes?fields=code&provinceCode=`),
  getOccupations: again(`${customer}/occupations?fields=code%2Cname`),
  getMonthlyIncomes: again(`${customer}/monthlyIncomes?fields=code%2Cname`),
  getSourceOfIncomes: again(`${customer}/sourceOfIncomes?fields=code%2Cname`),
  getBanksDetails: again(`${customer}/banks?fields=code%2Cname`),
  getBanks: again(ndidBanks),
  getNdidAllBanks: again(`${ndidBanks}%2ConTheFlySupport`),
  getNdidBanksByCitizenId: again(`${ndidBanks}%2ConTheFlySupport&namespace=citizen_id&identifier=`),
  getThaiId: again(`${customer}/me/personalDetails?fields=identification%7BexpireDate%2Cno%7D`),
} as const;
