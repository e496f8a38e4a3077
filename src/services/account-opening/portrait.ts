import { fitPicture, uploadSize } from '@/platform/pictures';
import { isThaiApplicant } from './accountOpening';
import { storePicture } from './applicationPictures';
import { acceptPicture } from './documentPictures';
import { upload } from './uploads';

/** Sends the photograph that becomes the portrait of an applicant. The service files it by the paper that they come with. */
export const sendPortrait = async (uri: string) =>
  upload('avatar', uri, { typecode: (await isThaiApplicant()) ? '3' : '9' });

/**
 * The portrait also belongs to the papers of the application, which hold it with a stamp. They can do without: the service
 * has it.
 */
export async function keepPortrait(uri: string) {
  try {
    const stamped = await acceptPicture(await fitPicture(uri, uploadSize), true);
    if (stamped) await storePicture('imageUri_selfie', stamped);
  } catch (error) {
    console.warn('The portrait could not be kept.', error);
  }
}
