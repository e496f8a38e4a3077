import { isThaiApplicant } from './accountOpening';
import { upload } from './uploads';

/** Sends the photograph that becomes the portrait of an applicant. The service files it by the paper that they come with. */
export const sendPortrait = async (uri: string) =>
  upload('avatar', uri, { typecode: (await isThaiApplicant()) ? '3' : '9' });
