import { authPaths } from './authPaths';
import { again, once } from './paths';

const order = '/order/api/v1';
const me = `${order}/me`;
const verdict = '?fields=errorDetails%7BerrorCode%2CerrorDesc%7D%2CresultDesc%2Cvalid';
const acceptance = '?fields=acceptRiskFxDesc,acceptRiskFxStatus,acceptRiskLevelDesc,acceptRiskLevelStatus';

/** The paths of the order service. Checks are reads; only what changes an order is not repeated. */
export const ordersPaths = {
  orderEffectiveDate: again(`${order}/orderEffectiveDate?fields=effectiveDate`),
  meValidatePreOrderSubscription: again(`${me}/validatePreOrderSubscription${verdict}`),
  validatePreOrderSubscription: again(`${order}/validatePreOrderSubscription${verdict}`),
  validateOrderTopup: again(`${me}/validateOrderTopup${verdict}`),
  validateOrderRedemption: again(`${me}/validateOrderRedemption${verdict}`),
  validateOrderSwitching: again(`${me}/validateOrderSwitching${verdict}`),
  meValidateRiskLevel: again(`${me}/validateRiskLevel${acceptance}`),
  validateRiskLevel: again(`${order}/validateRiskLevel${acceptance}`),
  getTransactions: again(
    `${me}/orders?fields=amount%2Cchannel%2CeffectiveDate%2Cfee%2CfeeCharge%2CfundCode%2CfundNo%2Cnav%2CprofitLoss%2CstatusCode%2CstatusDesc%2Ctax%2CtransCode%2CtransDatetime%2CtransNo%2Cunit&fundNo=`,
  ),
  getPortfolio: authPaths.fundExistEndpoint,
  getSpecificFundPortfolio: `${authPaths.fundExistEndpoint}&fundNo=`,
  cancelOrderSubscription: once(`${me}/cancelOrderSubscription?fields=resultDesc`),
  cancelOrderRedemption: once(`${me}/cancelOrderRedemption?fields=resultDesc`),
  cancelOrderSwitching: once(`${me}/cancelOrderSwitching?fields=resultDesc`),

  remoteStorageCart: again('/customer/api/v1/me/remoteStorage/cart'),
} as const;
