import { beforeEach, expect, test, vi } from 'vitest';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import type { Fund, OrderRow } from '@/services/types';
import { store } from '@/store';
import { setAllFunds } from '@/store/slices/dashboard';
import { reportCompletion, reportPurchase } from './reports';

let told: [name: string, values: unknown][] = [];
beforeEach(() => {
  told = [];
  config.FIREBASE_ANALYTIC_EVENT = 'true';
  for (const way of ['event', 'sale', 'attribution'] as const) {
    vi.spyOn(analytics, way).mockImplementation((name: string, values: unknown) => void told.push([name, values]));
  }
  const fund = { fund_no: 12, fund_code: ['MIX'], fund_category: 'กองทุนผสม', NAVperUnit: 12.3456 };
  store.dispatch(setAllFunds([fund as Fund]));
});

test('each fund of a paid order is reported with its own figures, an unknown one without those of another', () => {
  reportPurchase([
    { FundNo: '12', Fund_Code: 'MIX', Amount: 1000, TransNo: '1' },
    { FundNo: '13', Fund_Code: 'NEW', Amount: 500, TransNo: '2' },
  ] as OrderRow[]);
  const items = [{ quantity: 81 }, { item_category: undefined, price: undefined }];
  expect(told).toMatchObject([
    ['af_purchase', { af_quantity: 81, af_revenue: 1000 }],
    ['af_purchase', { af_price: undefined, af_revenue: 500 }],
    ['purchase', { transaction_id: '1', value: 1000, items }],
    ['purchase', { transaction_id: '2', value: 500, items }],
  ]);
});

test('a switch of millions is a purchase of one fund and a refund of the other', () => {
  const order = { fundNo: 12, fundName: 'Out', toFundName: 'In', switchAmount: '1,250,000.00', NAVperunit: 10 };
  reportCompletion([order], { switchFlow: true }, ['MIX']);
  expect(told).toMatchObject([
    ['purchase', { value: 1_250_000, items: [{ item_name: 'In', quantity: 125_000, item_category3: '1' }] }],
    ['af_purchase', { af_content_type: 'Mixed Assets Fund', af_param_1: 'switch in' }],
    ['refund', { value: 1_250_000, items: [{ item_name: 'Out' }] }],
  ]);
});
