import { ordersPaths } from './ordersPaths';
import { again, once } from './paths';

const vudDso = '/vud-dso/api/v1/me';
const vudSso = '/vud-sso/api/v1';
const kbDso = '/kb-dso/api/v1/me';
const kbSso = '/kb-sso/api/v1/me';

/** The banks' payment services: SSO debits an account that was registered once, DSO opens a page for each order. */
export const bankPaymentPaths = {
  getVudSsoRegister: again(`${vudSso}/register`),
  getVudSsoRegisterInquiry: again(`${vudSso}/register/inquiry`),
  vudSsoPay: once(`${vudSso}/pay`),
  vudDsoInitPaymentRequest: once(`${vudDso}/initPaymentRequest?fields=url%2CrefNo`),
  /** The reference of the payment stands between the two halves. */
  vudDsoEnquiryByRefNo1: again(`${vudDso}/inquiryPaymentByRefNo/`),
  vudDsoEnquiryByRefNo2: '/?fields=sipStatus',
  getKbSsoRegister: again(`${kbSso}/registeredAccount?fields=accountNo%2CexternalReference%2Cregistered`),
  kbSsoInitPayerOnlineRegister: once(`${kbSso}/initPayerOnlineRegister?fields=id%2Curl`),
  getKbSsoRegisterStatus: again(
    `${kbSso}/registerStatus?fields=accountNo%2Cid%2CretCode%2CretMessage%2Cregistered&id=`,
  ),
  kbSsoMakePayment: once(
    `${kbSso}/makePayment?fields=retCode%2CretMessage%2CretOddTransactionNo%2CretTransactionAt%2Csuccess`,
  ),
  /** Answers a form that goes on to the bank. */
  kbDsoInitPaymentRequest: once(
    `${kbDso}/initPaymentRequest?fields=url%2CformData%2Cmethod%2CrefNo`,
    undefined,
    'data',
    { isVerbatim: true },
  ),
  kbDsoInquiryPaymentByRefNo: again(`${kbDso}/inquiryPaymentByRefNo/`),
  kbDsoInquiryPaymentByRefNo2: '?fields=responseCode%2Csuccess%2CtimeoutAt',
  remoteStoragePayment: again('/customer/api/v1/me/remoteStorage/payment'),
  atsPaymentUrl_V2: ordersPaths.confirmPayment,
  atsPaymentUrl: ordersPaths.subscriptionMultiple,
} as const;
