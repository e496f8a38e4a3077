import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from './storage';

/** The files of the phone, and what the service answers with an error. */
const phone = vi.hoisted(() => ({ files: new Set<string>(), missing: new Set<string>(), asked: [] as string[] }));

vi.mock('expo-file-system', () => {
  class Place {
    uri: string;
    constructor(...parts: (string | Place)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    create() {}
  }
  class File extends Place {
    get exists() {
      return phone.files.has(this.uri);
    }
    delete() {
      phone.files.delete(this.uri);
    }
    static async downloadFileAsync(address: string, file: File) {
      phone.asked.push(address);
      if (phone.missing.has(address)) throw new Error('404');
      phone.files.add(file.uri);
      return file;
    }
  }
  return { Directory: Place, File, Paths: { cache: new Place('file:///cache') } };
});

/** A start of the app: the module reads what earlier ones have stored. */
async function start() {
  vi.resetModules();
  return (await import('./imageStorage.ts')).imageStorage;
}
const day = 24 * 60 * 60 * 1000;

beforeEach(async () => {
  phone.files.clear();
  phone.missing.clear();
  phone.asked.length = 0;
  await storage.remove('images');
});

test('a picture is fetched once, also for two who ask at once and after a restart', async () => {
  const images = await start();
  const [one, other] = await Promise.all([images.fetch('https://a/b.jpg'), images.fetch('https://a/b.jpg')]);
  expect([other, images.find('https://a/b.jpg')]).toEqual([one, one]);
  expect(await (await start()).fetch('https://a/b.jpg')).toBe(one);
  expect(phone.asked).toEqual(['https://a/b.jpg']);
});

test('a start drops what is a month old and what has lost its file', async () => {
  const saved = (path: string, days: number) => ({ path, timestamp: Date.now() - days * day });
  const stored = { old: saved('/old', 31), kept: saved('/kept', 29), lost: saved('/lost', 1) };
  await storage.write('images', JSON.stringify(stored));
  phone.files.add('file:///old').add('file:///kept');
  await start();
  await vi.waitFor(async () => expect(Object.keys(JSON.parse((await storage.read('images')) ?? ''))).toEqual(['kept']));
  expect([...phone.files]).toEqual(['file:///kept']);
});

test('a picture that is missing is remembered as such and asked for again', async () => {
  const images = await start();
  phone.missing.add('https://a/none.jpg');
  await expect(images.fetch('https://a/none.jpg')).rejects.toThrow();
  expect(images.isInvalidUri('https://a/none.jpg')).toBe(true);
  phone.missing.clear();
  expect(await images.fetch('https://a/none.jpg')).toMatch(/^file:.*jpg$/);
});
