import { test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

/** An order service that leaves out what it doesn't know, and writes numbers of orders and accounts as numbers. */
const lines = [1, 2].map((TransNo) => ({ TransNo, FundNo: 3, FundCode: 'F3', EffectiveDate: null }));
const order = { OrderId: 70114300, UnitholderId: 7981603, OrderDetail: lines };
const answers: Record<string, object> = {
  PendingPayment_V2: { InquirySubscriptionOrder_Pending_V2Result: [order] },
  InquiryOrdersV2: { InquiryOrders_V2Result: [{ TransNo: 1, FundNo: 3, Fund_Code: 'F3' }] },
  '/order/api/v1/me/portfolio': { data: [{ fundNo: 3, fundCode: 'F3' }] },
  '/funds/api/v1/portfolio': {
    data: [{ fund_no: 3, fund_code: null, fund_name: 'Fund of three' }],
    chart: [{ x: 3 }, { x: 4, y: 5 }],
    color: ['#002855'],
  },
  '/order/api/v1/me/orders': { data: [{ transNo: 1, transCode: 'RED', fundNo: 3, fundCode: 'F3', statusCode: 0 }] },
  getAllATSAccounts: { data: [{ BankAccountNo: 4051872296, ApproveCode: 'A' }] },
  getAllRSPAccounts: { data: [{ TransNo: 1, FundNo: 3, Fund_Code: 'F3', StatusDesc: 'Approved', Frequency_TH: 12 }] },
};

test('what nobody knows of orders and holdings shows as "-", and a number in place of words shows', async () => {
  const it = await phone();
  const { world } = it.server;
  world.troubles = Object.entries(answers).map(([path, body]) => ({ path, how: 'answer', body, times: 99 }));
  await it.signIn();
  await it.shows('Feed');
  await it.press('พอร์ตลงทุน');
  await it.says('Fund of three');
  await it.press('รายละเอียดเพิ่มเติม', 0);
  it.open('Main2', { screen: 'Cart', params: { frompage: 'selectbank' } });
  await it.says('70114300');
  await it.press(/F3/);
  await it.shows('SelectBank');
  await it.says('วันที่มีผล : -');
  await it.press(/หักบัญชีอัตโนมัติ/);
  await it.shows('payment_channel');
  await it.says('4051872296');
  it.open('confirm_payment', { dataFromPaymentChannel: [order.UnitholderId, order.OrderId] });
  await it.says('F3');
  it.open('HistoricalTransaction');
  await it.says('12');
  it.open('TransactionHistory');
  await it.press(/บัญชีกองทุนรวม/);
  await it.says('F3');
});
