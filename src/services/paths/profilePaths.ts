/*
 * Gives the read addresses for a customer's profile, with what each answer holds: a record that
 * must be there, an optional one that may be null, or a list. Sections that an applicant may not
 * have filled in yet, such as spouse or bank details, are optional, while children and documents
 * are lists. Several saves in customerPaths share these addresses and differ only in their query,
 * so the longest matching entry keeps the two apart.
 */
import { authPaths } from './authPaths';
import { again, once } from './paths';

const customer = '/customer/api/v1';
/**
 * Ends without a stroke, because some paths go on with a query and others with a section. With the
 * address query added, contactAddress still begins with its bare entry here, but not with the
 * longer one ending in ?fields=success, so it is read as optional.
 */
const me = `${customer}/me`;

/** Where the sections of the customer's profile are read. */
export const profilePaths = {
  getStatus: authPaths.checkApprovedNotificationEndPoint,
  getUnitholderId: again(`${me}?fields=createdAt%2CunitholderId`, 'record'),
  getRiskLevel: again(`${me}?fields=risk%7Blevel%7D`, 'record'),
  oktagetRiskAnswers: again(`${me}/riskAnswers?fields=answers%7Banswers%7Bflag%2Cid%7D%2CquestionId%7D`),
  getPersonalDetails: again(
    `${me}/personalDetails?fields=avatar%7Burl%7D%2CprofilePic%7Burl%7D%2CbirthDate%2CdopaRunAt%2CdopaSuccess%2Cemail%2CfullName%2CgenderCode%2Cidentification%7BexpireDate%2Cno%2CtypeCode%7D%2ClazerCode%2CmaritalStatusCode%2Cmobile%2CnationalityCode%2CtaxOption%2CfirstName%2ClastName%2CfirstNameTh%2ClastNameTh%2Ctitle%2CtitleOther%2CidentificationExpiryFlag%2CidentificationIssueCountry`,
    'record',
  ),
  getExistingPersonalDetails: again(`${me}/existingPersonalDetails`, 'record'),
  getContactAddressDetails: again(`${me}/contactAddress`, 'optional'),
  getResidentialAddressDetails: again(`${me}/residentialAddress`, 'optional'),
  /** Ends the two paths above it. */
  addressQuery: '?fields=address1%2Caddress2%2CcountryCode%2CdistrictCode%2CpostCode%2CprovinceCode%2CsubDistrict',
  getWorkplaceAddressDetails: again(`${me}/workplaceAddress`, 'optional'),
  getMailingAddressDetails: again(`${me}/mailingAddress`, 'optional'),
  getOccupationDetails: again(`${me}/occupationDetails`, 'optional'),
  getOnboardingSurveyDetails: again(`${me}/onboardingSurvey`, 'optional'),
  getSpouseDetails: again(`${me}/spouse`, 'optional'),
  getChildrenDetails: again(`${me}/children`, 'list'),
  getBankDetails: again(`${me}/bankDetails`, 'optional'),
  getBusinessTypesData: again(`${customer}/businessTypes?fields=code,name,nameEn,nameTh`, 'list'),
  getDocumentsDetails: again(`${me}/documents`, 'list'),
  getreferenceCode: again(
    `${me}/ndid?fields=referenceCode%2CreferenceId%2CtermsAccepted%2CverificationStatus%2CverifyAttemptAt%2CselectedIdpId%2CverificationErrors`,
  ),
  getMeNDIDIdentityData: again(`${me}/ndid/identityData`),
  getMeNDIDIdentityDataLog: again(`${me}/ndid/log`),
  putNDIDLog: again(`${me}/ndid/log`),
  /** Ends the request, though it is a read by its method. */
  getCloseVerificationRequest: once(`${me}/ndid/close`),
} as const;
