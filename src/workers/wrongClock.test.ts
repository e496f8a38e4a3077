import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage';
import type { PaymentOrder } from '@/services/types';
import { runWorkers, store } from '@/store';
import type { CartItem } from '@/store/slices/dashboard';
import { receiveData } from '@/store/slices/profile';
import { productOf } from '../../backend/catalogue';
import { bookOf, effectiveDate } from '../../backend/orders';
import type { Person } from '../../backend/person';
import { demo } from '../../tests/demo';
import { type BankPayment, settlePayment } from './bankPayments';
import { placeOrder } from './purchase';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), ref: { getCurrentRoute: vi.fn() } }));

const server = demo();
const minute = 60_000;
const service = Date.now;
let mali: Person;
beforeEach(() => {
  mali = server.signIn('mali');
  store.dispatch(receiveData({ name: 'unitholderId', data: mali.unitholderId }));
});
afterEach(() => vi.restoreAllMocks());

test('an order from before the clock was put back holds up no other one', async () => {
  const product = productOf(1);
  if (!product) throw new Error('There is no such fund.');
  const fund = { fund_no: 1, fund_code: [product.code], amount: 5000, effectiveDate: effectiveDate(product) };
  const lines = [{ fundNo: 1, amount: 4000 }];
  const lost = { userId: mali.id, at: Date.now() + 120 * minute, known: [], lines, fromCart: false };
  await storage.write('orderUnderWay', JSON.stringify([lost]));
  const before = bookOf(mali).purchases.length;
  const selectedFunds = [fund as unknown as CartItem];
  await runWorkers(placeOrder, { selectedFunds, fromTopUp: true, isTopup: true }).toPromise();
  expect(bookOf(mali).purchases).toHaveLength(before + 1);
});

test.each([20, -20])(
  'a phone %i minutes ahead waits for K PLUS as long as the bank, and a minute more',
  async (ahead) => {
    vi.spyOn(Date, 'now').mockImplementation(() => service() + ahead * minute);
    const order = { OrderId: '1', UnitholderId: mali.unitholderId } as PaymentOrder;
    const payment: BankPayment = { userId: mali.id, bank: 'kb', refNo: 'a', order, at: Date.now() };
    const waitsAfter = async (seconds: number) => {
      const timeoutAt = new Date(service() - seconds * 1000).toISOString();
      const body = { data: { responseCode: '02', timeoutAt } };
      server.world.troubles = [{ path: 'inquiryPaymentByRefNo', how: 'answer', body, times: 1 }];
      return (await runWorkers(settlePayment, payment).toPromise()).wait !== undefined;
    };
    expect([await waitsAfter(30), await waitsAfter(90)]).toEqual([true, false]);
  },
);
