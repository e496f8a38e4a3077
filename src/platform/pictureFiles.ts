import { Directory, File, Paths } from 'expo-file-system';

/** Pictures of the customer's papers lie in the app's own folder: an update of the app moves it, so only names are noted. */
const folder = new Directory(Paths.document, 'pictures');
let count = 0;
/** What camera, gallery and editor leave in the cache: each has a folder, and the stamped pictures lie beside them. */
const leftBehind = /^(Camera|ImagePicker|ImageManipulator)$|\.jpg$/;

export const pictureFiles = {
  /** Keeps the picture, and gives the name to note. A new name each time: what shows the old one would go on doing so. */
  async keep(uri: string) {
    folder.create({ idempotent: true, intermediates: true });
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
  /** Leaves no picture of the customer on the phone. */
  async clear() {
    if (folder.exists) folder.delete();
    for (const each of Paths.cache.list()) if (leftBehind.test(each.name)) each.delete();
  },
  /** The picture as the part of a form that is sent. A phone's `fetch` is Expo's, which asks the part for its bytes. */
  partOf: async (uri: string, name: string) =>
    ({ name, type: 'image/jpeg', bytes: () => new File(uri).bytes() }) as unknown as Blob,
};
