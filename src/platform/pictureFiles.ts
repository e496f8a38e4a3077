import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

/** Pictures of the customer's papers lie in the app's own folder: an update of the app moves it, so only names are noted. */
const folder = new Directory(Paths.document, 'pictures');
let count = 0;

/** An iPhone copies what an app keeps into iCloud, unless told not to. */
async function keepFromBackup() {
  if (Platform.OS !== 'ios') return;
  const { default: files } = await import('react-native-blob-util');
  // It puts the scheme before the path by itself, and would say nothing of a second one.
  await files.ios.excludeFromBackupKey(folder.uri.replace('file://', ''));
}

function drop(place: Directory | File) {
  try {
    if (place.exists) place.delete();
  } catch {
    // What can't be deleted keeps nothing else on the phone.
  }
}

export const pictureFiles = {
  /** Keeps the picture, and gives the name to note. A new name each time: what shows the old one would go on doing so. */
  async keep(uri: string) {
    folder.create({ idempotent: true, intermediates: true });
    await keepFromBackup().catch((error) => console.warn('Pictures may be backed up.', error));
    const name = `${Date.now()}-${++count}.jpg`;
    await new File(uri).copy(new File(folder, name));
    return name;
  },
  /** Where a noted picture is; null when it is gone. */
  find(name: string) {
    const file = new File(folder, name);
    return file.exists ? file.uri : null;
  },
  remove(name: string) {
    const file = new File(folder, name);
    if (file.exists) file.delete();
  },
  /**
   * Leaves no picture of the customer on the phone. Camera, gallery, editor and the network have theirs in the cache, each
   * in its own way, so all of that goes.
   */
  async clear() {
    drop(folder);
    for (const each of Paths.cache.list()) drop(each);
  },
  /** The picture as the part of a form that is sent. A phone's `fetch` is Expo's, which asks the part for its bytes. */
  partOf: async (uri: string, name: string) =>
    ({ name, type: 'image/jpeg', bytes: () => new File(uri).bytes() }) as unknown as Blob,
};
