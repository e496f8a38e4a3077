import { expect, test, vi } from 'vitest';
import { noteBankRecord, storeAccount, storeBankBook, storedBankRecord } from './bankRecord';

const files = vi.hoisted(() => new Set<string>());
vi.mock('@/platform/pictureFiles', () => ({
  pictureFiles: {
    async keep(uri: string) {
      files.add(uri);
      return uri;
    },
    find: (name: string) => (files.has(name) ? name : null),
    remove: (name: string) => files.delete(name),
  },
}));

const account = (accountNumber: string) => ({ accountName: 'มานพ', accountNumber, bank: null });

test('a correction that is given up leaves the account with its picture, and one that is kept leaves no other picture', async () => {
  await storeAccount(account('1'));
  await storeBankBook('first');
  const putBack = await noteBankRecord();
  await storeAccount(account('2'));
  for (const picture of ['second', 'third']) await storeBankBook(picture);
  await putBack();
  expect(await storedBankRecord()).toEqual({ ...account('1'), bank_details: 'first' });
  expect([...files]).toEqual(['first']);

  await noteBankRecord();
  await storeBankBook('fourth');
  await noteBankRecord();
  expect([...files]).toEqual(['fourth']);
});
