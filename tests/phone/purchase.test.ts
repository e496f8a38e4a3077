import { expect, test } from 'vitest';
import { bookOf } from '../../backend/orders.ts';
import { phones } from './phone.ts';

const phone = phones();

test('a fund is bought up to the receipt', async () => {
  const it = await phone();
  const mali = it.person('mali');
  mali.storage.cart = '[]';
  const orders = bookOf(mali).purchases;
  orders.length = 0;
  await it.signIn();
  await it.shows('Feed');
  await it.press('กองทุน');
  await it.press(/VARNEL GOLD/);
  await it.press('ซื้อกองทุนนี้');
  await it.type('จำนวน', '5000');
  await it.press('ซื้อทันที');
  await it.press('ยอมรับ');
  await it.shows('ConfirmTransaction');
  await it.press(/^ข้าพเจ้าได้อ่านและยอมรับ/);
  await it.press('ชำระเงิน');
  await it.typeCode();
  await it.shows('SelectBank');
  await it.press(/QR Code/);
  await it.press('ยืนยันชำระเงิน');
  await it.shows('thaiqr_payment');
  await it.press('บันทึก QR Code');
  await it.says('QR Code ได้ถูกบันทึกแล้ว');
  await it.press('ปิด');
  const drawn = it.files().filter((file) => !file.includes('/images/'));
  expect([it.photos.length, drawn]).toEqual([1, []]);
  await fetch(`${it.server.url}/demo/bills/${orders[0]?.orderId}`, { method: 'POST' });
  await it.shows('successfuly_qrpayment');
  await it.says(String(orders[0]?.orderId));
  expect(orders.map(({ booked, lines }) => [booked, lines.map(({ amount }) => amount)])).toEqual([[true, [5000]]]);
});

test('who has paid in the app of a bank comes back by its link', async () => {
  const it = await phone();
  const [order] = bookOf(it.person('mali')).purchases;
  await it.signIn();
  await it.shows('Feed');
  it.open('Main2', { screen: 'Cart', params: { frompage: 'selectbank' } });
  await it.press(/BALINC/);
  await it.press(/ธนาคารวีอุด/);
  await it.shows('Bank');
  await it.press('ตกลง');
  await it.shows('WebViewPayment');
  await fetch(`${it.server.url}/demo/payments/${order?.attempts[0]?.ref}/pay`, { method: 'POST' });
  it.server.world.tell({ type: 'link', url: 'zolmapp://payment?response=success' });
  await it.shows('SuccessPayment');
  expect(order?.paid).toBe(true);
});
