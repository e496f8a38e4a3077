import { expect, test, vi } from 'vitest';
import { laserCodes, rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { setUser } from '@/store/slices/session';
import { leavePhone } from './session';

/** What a phone keeps, where a browser keeps nothing. */
const phone = vi.hoisted(() => ({ secrets: new Map<string, string>(), files: [] as string[] }));
vi.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => phone.secrets.get(key),
  setItemAsync: async (key: string, value: string) => phone.secrets.set(key, value),
  deleteItemAsync: async (key: string) => phone.secrets.delete(key),
}));
vi.mock('expo-file-system', () => {
  class Directory {
    name: string;
    constructor(...parts: (string | Directory)[]) {
      this.name = parts.map((part) => (typeof part === 'string' ? part : part.name)).join('/');
    }
    get exists() {
      return phone.files.some((path) => path.startsWith(this.name));
    }
    delete() {
      if (this.name.endsWith('in use')) throw new Error('It is in use');
      phone.files = phone.files.filter((path) => !path.startsWith(this.name));
    }
    list() {
      const names = phone.files.filter((path) => path.startsWith(`${this.name}/`)).map((path) => path.split('/')[1]);
      return names.map((name) => new Directory(this, name ?? ''));
    }
  }
  return { Directory, File: Directory, Paths: { cache: new Directory('cache'), document: new Directory('document') } };
});
vi.mock('@/platform/secrets', () => import('@/platform/secrets.ts'));
vi.mock('@/platform/pictureFiles', () => import('@/platform/pictureFiles.ts'));
vi.mock('@/navigation/go', () => ({ home: vi.fn() }));

test.each([
  ['a log-out', undefined, { username: 'mali', password: '' }],
  ['the end of the account', 'nothing', null],
] as const)('after %s the phone has no secret and no photograph any more', async (_, leaves, remembered) => {
  const credentials = { username: 'mali', password: 'Varnel2026' };
  await Promise.all([sessionCredentials.set(credentials), rememberedSignIn.set(credentials)]);
  await laserCodes.set('1100000000016', 'JT0123456789');
  phone.files = ['document/pictures/1.jpg', 'cache/in use', 'cache/Camera/2.jpg', 'cache/bill.png', 'cache/answers/3'];
  await leavePhone(leaves);
  expect([await sessionCredentials.get(), await rememberedSignIn.get()]).toEqual([null, remembered]);
  expect(await laserCodes.get('1100000000016')).toBeUndefined();
  expect(phone.files).toEqual(['cache/in use']);
});

test('who deletes the account leaves others on the phone the money that they have under way', async () => {
  const keys = ['topupflow', 'orderUnderWay', 'tradeUnderWay'];
  const [own, other] = [{ userId: 'fah' }, { userId: 'mali' }];
  for (const key of keys) await storage.write(key, JSON.stringify([own, other]));
  store.dispatch(setUser({ id: 'fah', userId: 'fah', email: '', username: 'fah' }));
  await leavePhone('nothing');
  expect(await Promise.all(keys.map(storage.read))).toEqual(keys.map(() => JSON.stringify([other])));
});
