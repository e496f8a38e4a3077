import { expect, test } from 'vitest';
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
