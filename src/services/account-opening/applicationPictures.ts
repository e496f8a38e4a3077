import { pictureFiles } from '@/platform/pictureFiles';
import { storage } from '@/platform/storage';
import { oneAtATime } from '@/shared/oneAtATime';
import { store } from '@/store';

/** Pictures that account opening keeps on the phone, for each customer. */
const keys = [
  'imageUri_front',
  'imageUri_back',
  'imageUri_selfie',
  'imageUri_passport',
  // The one that is printed on the card, as a shop has read it
  '_image_on_id_card',
] as const;
export type PictureKey = (typeof keys)[number];
const keyOf = (key: PictureKey) => store.getState().auth.id + key;

/** What is asked for while another picture is being kept, waits for that one. */
const inTurn = oneAtATime();

/** Puts the picture in the place of the former one, and tells where it is from now on. */
export const storePicture = (key: PictureKey, uri: string) =>
  inTurn(async () => {
    const former = await storage.read(keyOf(key));
    const name = await pictureFiles.keep(uri);
    await storage.write(keyOf(key), name);
    if (former) pictureFiles.remove(former);
    return pictureFiles.find(name) ?? uri;
  });

export const storedPicture = (key: PictureKey) =>
  inTurn(async () => {
    const name = await storage.read(keyOf(key));
    return name && pictureFiles.find(name);
  });

type Name = PictureKey | 'bankBook';

/** The kind under which the company lists each picture of an application. */
const listedAs: Partial<Record<Name, string>> = {
  imageUri_front: '1',
  imageUri_back: '2',
  bankBook: '4',
  imageUri_passport: '7',
  imageUri_selfie: '9',
};

/** Where the company has a picture, from whatever phone it came. */
export function pictureOnRecord(name: Name) {
  const { documents, personalDetails } = store.getState().profileReducer;
  const listed = documents.find(({ typeCode }) => typeCode === listedAs[name])?.url;
  return listed || (name === 'imageUri_selfie' ? personalDetails?.avatar?.url : undefined) || undefined;
}

/** Where a picture of the application is to be seen: on this phone, else with the company. */
export const knownPicture = async (key: PictureKey) => (await storedPicture(key)) || pictureOnRecord(key);

/** For an application that begins anew. */
export const forgetPictures = () =>
  inTurn(async () => {
    for (const key of keys) {
      const name = await storage.take(keyOf(key));
      if (name) pictureFiles.remove(name);
    }
  });
