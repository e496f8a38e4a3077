import { store } from '@/store';
import type { PictureKey } from './documentPictures';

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
