import { expect, test } from 'vitest';
import { bookOf } from '../../backend/orders.ts';
import { platform } from './app.ts';
import { phones } from './phone.ts';

const phone = phones();

test('a phone gets the messages to all and to its customer, and none to the customer before', async () => {
  const it = await phone();
  for (const [name, first] of [
    ['mali', 'Feed'],
    ['ploy', 'Portfolio'],
  ] as const) {
    await it.signIn(name);
    await it.shows(first);
    await expect.poll(() => it.topics).toEqual(new Set([platform, it.person(name).id]));
    it.server.world.tell({ type: 'logOut' });
    await it.shows('Login');
  }
});

test('a message that is tapped leads through the sign-in to its order', async () => {
  const it = await phone();
  const { unitholderId: unitholder_id } = it.person('mali');
  const order_id = String(bookOf(it.person('mali')).purchases[0]?.orderId);
  it.server.world.tell({ type: 'push', how: 'opened', data: { type: 'qr_code', order_id, unitholder_id } });
  await it.signIn();
  await it.shows('successfuly_qrpayment');
  await it.says(order_id);
});
