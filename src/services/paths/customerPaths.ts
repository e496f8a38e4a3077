import { config } from '@/platform/config';
import { again, once } from './paths';

const me = '/customer/api/v1/me';
const policy = 'PresignedPostPolicy?fields=formDatas,postUrl';
const progress = `${me}/customerProgress`;

/** What the customer service is told while an account is opened, changed or converted. Some paths are read as well. */
export const customerPaths = {
  putPersonalDetails: again(`${me}/personalDetails?fields=success`),
  putDetailResidentialAddrContactAddr: again(`${me}/detailResidentialAddrContactAddr`),
  putDetailResidentialAddrContactAddr_noDopaCheck: again(`${me}/detailResidentialAddrContactAddr_noDopaCheck`),
  putResidentialAddress: again(`${me}/residentialAddress?fields=success`),
  putContactAddress: again(`${me}/contactAddress?fields=success`),
  putMailingAddress: again(`${me}/mailingAddress?fields=success`),
  putForeignCustomerDetails: again(`${me}/foreignCustomerDetails`),
  putOccupationDetails: again(`${me}/occupationDetails?fields=success`),
  putWorkplaceAddress: again(`${me}/workplaceAddress?fields=success`),
  putCustomerProfilesValidation: again(
    '/customer/api/v1/customerProfilesValidation/occupation?fields=errorDetails%7BerrorCode%2CerrorDesc%7D%2CresultDesc%2Cvalid',
  ),
  /** Whether somebody may have money from a country, or work there. */
  putAmlaCountryValidation: again('/customer/api/v1/amlaCountryValidation'),
  putOnboardingSurvey: again(`${me}/onboardingSurvey?fields=success`),
  /** Removes the spouse with DELETE. */
  putSpouse: again(`${me}/spouse?fields=success`),
  putChildren: again(`${me}/children?fields=success`),
  putBankDetails: again(`${me}/bankDetails?fields=success`),

  putBankbookPresignedPostPolicy: again(`${me}/bankbook${policy}`),
  postREBankbookUploadStat: again(`${me}/bankbookUploadStat`),
  putIncomeStatementPresignedPostPolicy: again(`${me}/incomeStatement${policy}`),
  postREIncomeStatementUploadStat: again(`${me}/incomeStatementUploadStat`),
  putAvatarPresignedPostPolicy: again(`${me}/avatar${policy}`),
  uploadTypecode: again(`${me}/uploadTypecode?fields=formDatas,postUrl`),
  postAvatarUploadStat: again(`${me}/avatarUploadStat`),
  putProfilePicPresignedPostPolicy: again(`${me}/profilePic${policy}`),
  postProfilePicUploadStat: again(`${me}/profilePicUploadStat`),
  putIdentificationPresignedPostPolicy: again(`${me}/identification${policy}`),
  postREIdentificationUploadStat: again(`${me}/identificationUploadStat`),
  putAcknowledgementSignaturePresignedPostPolicy: again(`${me}/acknowledgementSignature${policy}`),
  postREAcknowledgementSignatureUploadStat: again(`${me}/acknowledgementSignatureUploadStat`),
  putPersonalDetailsAcknowledgement: once(`${me}/personalDetailsAcknowledgement`),

  /** The name of the record takes the place of `{{key}}`: "progress", "cart" or "payment". */
  saveRemoteStorage: `${again(`${me}/remoteStorage/`)}{{key}}`,
  putDopa: again(`${me}/dopa?fields=success`, 'record'),
  /** Opens a new request each time. */
  putAcceptNDIDTermsAndCond: once(`${me}/ndid`),
  putVerifyIdentity: once(`${me}/ndid/verifyIdentity`),
  /** Sent again by itself, it could end a request that was opened since. */
  putCancelRequest: once(`${me}/ndid/cancel`),
  getUserProgress: again(progress),
  putUserProgress: again(progress),
  putUserProgressIdentity: again(`${progress}Identity`),
  putUserProgressKYC: again(`${progress}Kyc`),
  putUserProgressChannel: again(`${progress}Channel`),
  putUserProgressCongratulation: again(`${progress}CongratulationStatus`),
  putUserProgressApprovedAcknowledge: again(`${progress}Approve`),
  updateUnitholderCustomerStatus: again(`${me}/updateUnitholderCustomerStatus`),
  putConvertCustomerComplete: once(`${me}/convertCustomerComplete`),
  /** Whether nobody else has an address. */
  verifyNewEmail: again(`${me}/Users/Email/Verify`),
  /** What has changed with the conversion, for the systems that keep a record of the customer. */
  updateEarlierEmail: again(`${me}/Users/Email/Update`),
  putUuidGetEmail: again(`${me}/putUuidGetEmail`),
  updateClientUser: again('/customer/api/v1/admin/customer/updateClientUser'),
  /** A full address: this service has a host of its own. The number of an account of the earlier systems follows. */
  riskProfile: again(`${config.ACCOUNT_SERVICE}/RiskProfiles/`),
  putUpdateMobileNo: again(`${me}/updateMobileNumber`),
  /** The number of the account follows. */
  fatcaInquiry: again('/customer/api/v2/CreateAccount/FATCA_CRS_Inquiry/', 'record', 'FATCA_CRS_InquiryResult'),
  fatcaOfApplicant: again('/customer/api/v2/get-data/FATCA_CRS_B2C', 'record', 'inquiryFATCA_CRSResult'),
  saveFatca: again('/customer/api/v2/CreateAccount/SaveFATCA_CRS_B2C'),
  updateFatca: again('/customer/api/v2/CreateAccount/UpdateFATCA_CRS'),
  /** Tells the country of each nationality. */
  getNationalityCountries: again('/customer/api/v2/nationalities', 'record'),
  putUserPdpa: again(`${me}/pdpa_v3?fields=success`),
  deleteRegisterDevice: once(`${me}/deregisterDevice`),
  /** Takes the password: its answer names the customer in the provident-fund service. */
  verifyUser: again(`${me}/Users/Verify_V2`),
  postUpsertMemberCode: again('/pvd/api/v1/upsertMemberCode'),
} as const;
