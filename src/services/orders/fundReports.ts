import { analytics } from '@/platform/analytics';
import { storage } from '@/platform/storage';
import { categoryLabel } from '@/shared/texts/fundCategories';
import type { Fund } from '../types';

/** Codes of the funds that came into the cart from the portfolio. The payment that completes removes the list. */
const listKey = 'fundFromSimpleAsset';

export async function fundsFromPortfolio(): Promise<string[]> {
  try {
    const codes = JSON.parse((await storage.read(listKey)) ?? '[]');
    return Array.isArray(codes) ? codes : [];
  } catch {
    return [];
  }
}

export const isFromPortfolio = async ({ fund_code: [code = ''] }: Fund) => (await fundsFromPortfolio()).includes(code);

/** Notes whether a fund in the cart came from the portfolio. */
export async function noteOrigin({ fund_code: [code = ''] }: Fund, fromPortfolio: boolean) {
  const others = (await fundsFromPortfolio()).filter((other) => other !== code);
  await storage.write(listKey, JSON.stringify(fromPortfolio ? [...others, code] : others));
}

/** Tells product analytics where a fund is on its way through the cart. */
export const reportFund = (
  event: 'add_to_cart' | 'remove_from_cart' | 'begin_checkout',
  { fund_code, fund_category }: Fund,
  value: number,
  fromPortfolio: boolean,
) =>
  analytics[event === 'add_to_cart' ? 'event' : 'sale'](event, {
    value,
    currency: 'THB',
    items: [
      {
        item_name: fund_code[0],
        item_category: categoryLabel(fund_category),
        item_category3: fromPortfolio ? '1' : '0',
      },
    ],
  });

/** The same for attribution, which tells which campaign has led to an order. */
export const attributeFund = (
  event: 'af_add_to_cart' | 'af_initiated_checkout',
  { fund_code, fund_category }: Fund,
  amount: number,
  fromPortfolio: boolean,
) =>
  analytics.attribution(event, {
    af_currency: 'THB',
    af_content: fund_code[0],
    af_content_type: categoryLabel(fund_category),
    af_param_2: fromPortfolio ? 1 : 0,
    af_quantity: 1,
    af_price: amount,
    af_revenue: amount,
  });
