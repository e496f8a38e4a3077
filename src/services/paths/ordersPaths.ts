/*
 * Builds the addresses for checking, placing, paying, cancelling and listing fund orders, and
 * enters nearly all of them in the shared map of paths.ts while the module loads. Each mark
 * returns its path unchanged, so callers handle plain strings, and entryOf later finds the rules
 * by the longest matching beginning. A caller may therefore append to a path but not alter its
 * query. The portfolio path for a single fund carries no mark of its own and falls under whatever
 * shorter entry it begins with. bankPaymentPaths takes its two order payment paths from here.
 */
import { authPaths } from './authPaths';
import { again, insisted, once } from './paths';

/**
 * entryOf compares letter by letter, so a path under this spelling never matches an entry made
 * with the capital one; keep each path on the base it has.
 */
const order = '/order/api/v1';
/** So the service spells two of its paths. */
const capitalOrder = '/Order/api/v1';
const me = `${order}/me`;
/**
 * Decoded, this selects
 * errors{errorDetails{errorCode,errorDesc},resultDesc,…},orderNo,successes{fundNo,transactionNo}:
 * a subscription of several funds can report failures and successes side by side.
 */
const accepted =
  '?fields=errors%7BerrorDetails%7BerrorCode%2CerrorDesc%7D%2CresultDesc%2CresultValue%2CresultValue1%2CresultValue2%7D%2CorderNo%2Csuccesses%7BfundNo%2CtransactionNo%7D';
/**
 * Shared by five order checks. It belongs to their entries, so a field added here changes the
 * registered path and the requested one together.
 */
const verdict = '?fields=errorDetails%7BerrorCode%2CerrorDesc%7D%2CresultDesc%2Cvalid';
/**
 * The commas stand unencoded here. An address written with %2C instead would miss the entry, and
 * would count as unknown and not repeatable.
 */
const acceptance = '?fields=acceptRiskFxDesc,acceptRiskFxStatus,acceptRiskLevelDesc,acceptRiskLevelStatus';

/**
 * A sample of the least a held fund must bring for pages to draw it: a list of codes and a name as
 * text.
 */
const aFund = { fund_code: [], fund_name: '' } as const;

/** The paths of the order service. Checks are reads; only what changes an order is not repeated. */
export const ordersPaths = {
  orderEffectiveDate: again(`${order}/orderEffectiveDate?fields=effectiveDate`, 'record'),
  meValidatePreOrderSubscription: again(`${me}/validatePreOrderSubscription${verdict}`, 'record'),
  validatePreOrderSubscription: again(`${order}/validatePreOrderSubscription${verdict}`, 'record'),
  validateOrderTopup: again(`${me}/validateOrderTopup${verdict}`, 'record'),
  validateOrderRedemption: again(`${me}/validateOrderRedemption${verdict}`, 'record'),
  validateOrderSwitching: again(`${me}/validateOrderSwitching${verdict}`, 'record'),
  meValidateRiskLevel: again(`${me}/validateRiskLevel${acceptance}`, 'record'),
  validateRiskLevel: again(`${order}/validateRiskLevel${acceptance}`, 'record'),
  getTransactions: insisted(
    `${me}/orders?fields=amount%2Cchannel%2CeffectiveDate%2Cfee%2CfeeCharge%2CfundCode%2CfundNo%2Cnav%2CprofitLoss%2CstatusCode%2CstatusDesc%2Ctax%2CtransCode%2CtransDatetime%2CtransNo%2Cunit&fundNo=`,
  ),
  getPortfolio: authPaths.fundExistEndpoint,
  getSpecificFundPortfolio: `${authPaths.fundExistEndpoint}&fundNo=`,
  cancelOrderSubscription: once(`${me}/cancelOrderSubscription?fields=resultDesc`),
  cancelOrderRedemption: once(`${me}/cancelOrderRedemption?fields=resultDesc`),
  cancelOrderSwitching: once(`${me}/cancelOrderSwitching?fields=resultDesc`),

  subscriptionMultiple: once(`${me}/subscriptionMultiple${accepted}`),
  redemption: once(`${me}/redemption?fields=transactionNo`, 'record'),
  /** The number of the held fund follows. */
  getSwitchFunds: again('/funds/api/v1/getSwitchFundsList/', 'list'),
  switching: once(`${me}/switching?fields=transactionNo`, 'record'),
  meValidatePreOrderSubscription_V2: again(`${me}/validatePreOrderSubscription_V2`),
  pendingPayment: insisted(
    `${order}/Orders/Subscription/PendingPayment_V2`,
    'InquirySubscriptionOrder_Pending_V2Result',
    {
      least: {
        InquirySubscriptionOrder_Pending_V2Result: [
          {
            OrderDate: '',
            PaymentChannel_EN: '',
            PaymentChannel_TH: '',
            OrderDetail: [{ TransDate: '', EffectiveDate: '', FundCode: '' }],
          },
        ],
      },
    },
  ),
  inquiryOrders: insisted(`${capitalOrder}/Orders/InquiryOrdersV2`, 'InquiryOrders_V2Result'),
  /** Sets the same channel however often it is sent. It pays nothing. */
  changePayment: again(`${capitalOrder}/Orders/ChangePaymentV2`),
  /** A repeated confirmation gets the answer of the first. */
  confirmPayment: again(`${order}/Orders/Subscription/ConfirmPayment_V2`),
  /** What the banks' apps read. */
  qrcode: again(`${order}/qrcode?orderId=`, undefined, 'data', { isVerbatim: true }),
  getUserPortfolio: again('/funds/api/v1/portfolio', 'list', 'chart', {
    isHeld: true,
    least: { data: [aFund] },
  }),
  summaryPortfolio: again('/funds/api/v1/summaryPortfolio'),

  remoteStorageCart: again('/customer/api/v1/me/remoteStorage/cart'),
} as const;
