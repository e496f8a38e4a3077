import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import type { Id, OrderRow } from '@/services/types';
import { numberOf } from '@/shared/formats';
import { text } from '@/shared/language';
import { categoryLabel, fundCategoryTable } from '@/shared/texts/fundCategories';
import { store } from '@/store';
import type { OrderDetails } from '@/store/slices/dashboard';

/** A tap on the way through a payment, which counts in every build. */
export const reportTap = (element_name: string, element_type = 'primary btn') =>
  analytics.sale('tap_button', {
    element_name,
    screen_section: 'transaction flow',
    screen_name: 'payment',
    element_location: 'on screen',
    element_type,
    element_status: 'enable',
  });

/** The channel that was chosen last. */
export const noteChannel = (channel: 'kplus' | 'vud' | 'ats') => storage.write('transactionBank', channel);

const fundOf = (fundNo: Id | undefined) =>
  store.getState().dashboardReducer.allFunds.find(({ fund_no }) => String(fund_no) === String(fundNo));

/** An order that has been paid, or will be debited: for attribution each fund, then each transaction with all of them. */
export function reportPurchase(rows: readonly OrderRow[]) {
  const items = rows.map(({ FundNo, Fund_Code, Amount }) => {
    const fund = fundOf(FundNo);
    return {
      item_name: Fund_Code,
      item_category: fund?.fund_category,
      item_category2: 'buy',
      quantity: Math.trunc(Amount / Number(fund?.NAVperUnit)),
      price: fund?.NAVperUnit,
      item_category3: '0',
    };
  });
  for (const [index, { item_name, item_category, quantity, price }] of items.entries()) {
    analytics.attribution('af_purchase', {
      af_currency: 'THB',
      af_content: item_name,
      af_content_type: item_category,
      af_param_1: 'buy',
      af_param_2: item_name,
      af_quantity: quantity,
      af_price: price,
      af_revenue: Number(rows[index]?.Amount),
    });
  }
  for (const { Amount, TransNo } of rows) {
    analytics.sale('purchase', { value: Number(Amount), currency: 'THB', transaction_id: TransNo, items });
  }
}

export interface Flow {
  isTopup?: boolean;
  redeemFlow?: boolean;
  switchFlow?: boolean;
}

/** A purchase names its category in the customer's language, and only one that is known. */
function ownCategory(name: string) {
  const row = fundCategoryTable.find(({ titleEn }) => titleEn === name);
  return row ? text({ thai: row.title, english: row.titleEn }) : '';
}

/** A transaction that its completion page has told of: a purchase, a refund, or for a switch both. */
export function reportCompletion(details: readonly OrderDetails[], flow: Flow, fromPortfolio: readonly string[]) {
  if (config.FIREBASE_ANALYTIC_EVENT !== 'true') return;
  const last = details.at(-1);
  for (const order of details) {
    const fund = fundOf(order.fundNo);
    const code = order.fundCode ?? order.FundCode ?? fund?.fund_code[0] ?? '';
    const label = categoryLabel(order.category ?? order.FundCategory ?? fund?.fund_category);
    const category = flow.redeemFlow || flow.switchFlow ? label : ownCategory(label);
    const price = Number(order.NAVperunit ?? order.NAVperUnit ?? fund?.NAVperUnit ?? 0);
    const isFromPortfolio = fromPortfolio.includes(code) ? 1 : 0;
    const value = numberOf(flow.redeemFlow ? last?.totalValue : flow.switchFlow ? last?.switchAmount : order.amount);
    const transaction_id = flow.redeemFlow || flow.switchFlow ? last?.transactionNo : order.transactionNo;
    const quantity = price ? value / price : 1;
    const sale = { value, currency: 'THB', transaction_id };
    const bought = (item: string | undefined, way: string) =>
      analytics.attribution('af_purchase', {
        af_currency: 'THB',
        af_content: item,
        af_content_type: category,
        af_param_1: way,
        af_param_2: isFromPortfolio,
        af_quantity: quantity,
        af_price: price,
        af_revenue: value,
      });
    const refund = (item_name: string | undefined, item_category2: string) =>
      analytics.event('refund', { ...sale, items: [{ item_name, item_category: category, item_category2, quantity }] });

    if (flow.redeemFlow) refund(code, 'refund');
    else if (flow.switchFlow) {
      const item = { item_name: order.toFundName, item_category: category, item_category2: 'switch in', quantity };
      analytics.event('purchase', { ...sale, items: [{ ...item, price, item_category3: String(isFromPortfolio) }] });
      bought(order.toFundName, 'switch in');
      refund(order.fundName, 'switch out');
    } else {
      bought(code, flow.isTopup ? 'topup' : 'buy');
      analytics.event('purchase', sale);
    }
  }
}
