import { Directory, File, Paths } from 'expo-file-system';
import { storage } from './storage';

/** A picture that was saved: its file, without a scheme, and when. */
interface Saved {
  path: string;
  timestamp: number;
}

const keptFor = 30 * 24 * 60 * 60 * 1000;

let images: Record<string, Saved> = {};
const invalid = new Set<string>();
const onTheWay = new Map<string, Promise<string>>();
let count = 0;

const uriOf = ({ path }: Saved) => `file://${path}`;
const store = () => storage.write('images', JSON.stringify(images)).catch(() => {});

const folder = new Directory(Paths.cache, 'images');

async function download(address: string) {
  folder.create({ idempotent: true, intermediates: true });
  const { uri } = await File.downloadFileAsync(address, new File(folder, `${Date.now()}-${++count}.jpg`));
  return imageStorage.setImage(address, uri.replace('file://', ''));
}

/** Pictures of the back end, each fetched once and then shown from its file, also after a restart. */
export const imageStorage = {
  /** Reads what earlier starts have saved, and drops what is older than a month or has lost its file. */
  async getImages() {
    try {
      images = { ...JSON.parse((await storage.read('images')) ?? '{}'), ...images };
    } catch {
      // What can't be read is fetched anew.
    }
    for (const [address, saved] of Object.entries(images)) {
      if (Date.now() - saved.timestamp <= keptFor && new File(uriOf(saved)).exists) continue;
      imageStorage.removeImageFromStorage(saved.path);
      delete images[address];
    }
    await store();
  },
  getImage: (address: string) => images[address] ?? null,
  setImage(address: string, path: string) {
    const saved = { path, timestamp: Date.now() };
    images[address] = saved;
    store();
    return saved;
  },
  removeImageFromStorage(path?: string) {
    try {
      if (path) new File(`file://${path}`).delete();
    } catch {
      // A file that stays does no harm.
    }
  },
  /** Deletes every picture: some show the customer. */
  async clear() {
    images = {};
    if (folder.exists) folder.delete();
  },
  /** Remembers, until the next start, a picture that could not be had. */
  setInvalidUri: (address: string) => void invalid.add(address),
  isInvalidUri: (address: string) => invalid.has(address),

  /** Where the picture is to be shown from, if that is known already. */
  find(address: string) {
    const saved = imageStorage.getImage(address);
    return saved && uriOf(saved);
  },
  /** The same, after fetching the picture if need be. Whoever asks meanwhile waits for the same file. */
  fetch(address: string) {
    const coming =
      onTheWay.get(address) ??
      ready
        .then(async () => uriOf(imageStorage.getImage(address) ?? (await download(address))))
        .catch((error) => {
          imageStorage.setInvalidUri(address);
          throw error;
        })
        .finally(() => onTheWay.delete(address));
    onTheWay.set(address, coming);
    return coming;
  },
};

const ready = imageStorage.getImages();
