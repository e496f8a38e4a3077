import { go, goToTab } from '@/navigation/go';
import { fitPicture, uploadSize } from '@/platform/pictures';
import { storage } from '@/platform/storage';
import { resumeApplication } from '@/services/account-opening/accountOpening';
import { type PictureKey, storePicture } from '@/services/account-opening/applicationPictures';
import { type Section, sectionKey } from '@/services/account-opening/applicationRecords';
import { storeBankBook } from '@/services/account-opening/bankRecord';
import { terms } from '@/services/account-opening/invitation';
import { storeRecord } from '@/services/account-opening/onboardingStorage';
import { post, reasonOf } from '@/services/http';
import { store } from '@/store';
import { bringsFunds } from '@/store/selectors';
import { getRemoteStarage } from '@/store/slices/feed';
import { showAlert } from '@/store/slices/global';
import { requestUserProgress } from '@/store/slices/onboarding';
import { getUpdateProfile } from '@/store/slices/profile';

interface Filled {
  records: Partial<Record<Section, object>>;
  marks: Record<string, string>;
  pictures: Partial<Record<PictureKey, string>>;
  bankBook?: string;
}

/** Puts the application of whoever is signed in where the bench wants it, as if they had filled in the steps before. */
export async function fillIn(step: string) {
  const { id } = store.getState().auth;
  const answer = await post<Filled>(`/demo/filledApplication/${id || '-'}/${step}`);
  const { records = {}, marks = {}, pictures = {}, bankBook } = answer;
  if (!answer.records) return store.dispatch(showAlert({ type: 'warn', title: '', message: reasonOf(answer) }));
  for (const [section, record] of Object.entries(records)) {
    await storeRecord(sectionKey(section as Section), JSON.stringify(record));
  }
  for (const [name, value] of Object.entries(marks)) await storage.write(id + name, value);
  const asFile = async (picture: string) => (await fitPicture(picture, uploadSize)).uri;
  for (const [key, picture] of Object.entries(pictures)) await storePicture(key as PictureKey, await asFile(picture));
  if (bankBook) await storeBankBook(await asFile(bankBook));
  for (const read of [requestUserProgress(), getRemoteStarage(), getUpdateProfile()]) store.dispatch(read);
  const ofConversion = (step === '4' ? 'Converted_step_4_change_all' : `Converted_step_${step}`) as 'Converted_step_7';
  if (step === '8') goToTab('Feed');
  else if (bringsFunds(store.getState())) go(ofConversion, { message: 'go back' });
  else resumeApplication('', () => terms);
}
