import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';

const pathOf = (address: string) => address.replace('file://', '');

/** The phone's files. They have addresses, not paths. */
export function startDisk({ bytes }: Engine, { folder }: Memory) {
  const [documents, cache] = ['documents', 'cache'].map((name) => join(folder, name)) as [string, string];
  for (const each of [documents, cache]) mkdirSync(each, { recursive: true });
  return {
    documents: `file://${documents}/`,
    cache: `file://${cache}/`,
    /** What the camera sees, and what lies among the customer's photos. */
    scene: new URL('../../backend/files/photos/card.jpg', import.meta.url),
    has: (address: string) => existsSync(pathOf(address)),
    size: (address: string) => statSync(pathOf(address)).size,
    read: (address: string) => bytes(readFileSync(pathOf(address))),
    write: (address: string, content: Uint8Array) => writeFileSync(pathOf(address), content),
    list: (address: string) =>
      readdirSync(pathOf(address), { withFileTypes: true }).map((each) => ({
        isDirectory: each.isDirectory(),
        uri: `file://${join(pathOf(address), each.name)}`,
      })),
    make: (address: string) => void mkdirSync(pathOf(address), { recursive: true }),
    drop: (address: string) => rmSync(pathOf(address), { recursive: true }),
    copy: (from: string, to: string) => copyFileSync(pathOf(from), pathOf(to)),
    /** Makes a file of a picture, wherever it comes from, with what is added at its end. */
    async keepPicture(source: string | URL, added = '') {
      const address = String(source);
      const picture = address.startsWith('file:')
        ? readFileSync(pathOf(address))
        : await (await fetch(address)).bytes();
      const file = join(cache, `${crypto.randomUUID()}.jpg`);
      writeFileSync(file, Buffer.concat([picture, Buffer.from(added)]));
      return `file://${file}`;
    },
  };
}
export type Disk = ReturnType<typeof startDisk>;
