import { go } from '@/navigation/go';
import { nationalityOf } from '@/services/accountOpening';
import { storedPicture } from '@/services/documentPictures';
import { sendPortrait } from '@/services/portrait';
import { type Position, upload } from '@/services/uploads';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  cancelSendSelfie,
  loadAvatar,
  type saveProgress,
  type sendIdCard,
  type sendProfilePic,
  type sendSelfie,
  uploadIdCard,
  uploadImageOnIdCard,
  uploadSelfie,
} from '@/store/slices/onboarding';
import { aside, call, put, select, unless } from './effects';
import { getPersonalDetailsSaga } from './profile';
import { behindLoader, saveMilestone } from './progress';

const unsaved = textTable({
  title: ['Error', 'เกิดข้อผิดพลาด'],
  message: ['We didn’t manage to save your document. Please, try again', 'ไม่สามารถบันทึกเอกสารของท่านได้ กรุณาลองใหม่อีกครั้ง'],
});

const send = (...picture: Parameters<typeof upload>) => told(() => upload(...picture));

/** Waits for a picture and tells whether it has arrived. If not, the customer hears of it. */
function* told(sending: () => ReturnType<typeof upload>) {
  const { saved, refusal } = yield* call(sending);
  if (saved) return true;
  const { errorCode, message } = refusal ?? {};
  if (message) go('Modal', { error: 'error', errorCode, errorMessage: message });
  else yield* put(showAlert({ type: 'error', title: text(unsaved.title), message: text(unsaved.message) }));
  return false;
}

/** What each picture of a form shows. */
const positions: Readonly<Record<string, Position>> = {
  front: 'front',
  back: 'back',
  selfie: 'selfie',
  imageOnIdCardImage: 'imageOnIdCard',
  passportFront: 'passportFront',
};

/** Sends the pictures that there are, and tells whether all of them have arrived. */
function* sendPapers(pictures: Record<string, unknown>) {
  const papers = Object.entries(positions).filter(([name]) => pictures[name]);
  let arrived = papers.length > 0;
  for (const [name, position] of papers) {
    arrived &&= yield* send('identification', String(pictures[name]), { position });
  }
  yield* put(uploadIdCard(arrived));
  yield* put(uploadImageOnIdCard(arrived && 'imageOnIdCardImage' in pictures));
  return arrived;
}

/** After the passport comes the selfie with it, unless the picture was only replaced or belongs to another road. */
function* leadsToSelfie(key?: string) {
  const { auth, onboardingReducer } = yield* select((state) => state);
  const isThai = (onboardingReducer.nationality || (yield* select(nationalityOf))) === 'THAI';
  return isThai ? !auth.fromFernlink : key !== 'step_7';
}

export const sendIdCardSaga = ({ payload, key }: ReturnType<typeof sendIdCard>) =>
  behindLoader(function* () {
    const page = yield* select(getActiveRouteName);
    if (!(yield* sendPapers(payload)) || !payload.passportFront || !(yield* leadsToSelfie(key))) return;
    // Who has left meanwhile, to take another picture, stays there.
    if ((yield* select(getActiveRouteName)) === page) go('Foreigner_selfie_passport_ex');
  });

/** A picture of the customer themselves, which they may take back while it goes up. */
const portrait = (work: () => unknown) => behindLoader(() => unless(cancelSendSelfie.type, work));

/** A picture shows as the customer's own once the service has it. */
export const profilePictureSaga = ({ payload }: ReturnType<typeof sendProfilePic>) =>
  portrait(function* () {
    if (!(yield* send('profilePic', payload))) return;
    yield* put(loadAvatar(payload));
    yield* call(getPersonalDetailsSaga);
  });

/** The portrait of an applicant. Whoever sends it from another page than its own stays there. */
export const sendSelfieSaga = ({ payload, fromProfile }: ReturnType<typeof sendSelfie>) =>
  portrait(function* () {
    if (!(yield* told(() => sendPortrait(payload)))) return;
    yield* put(uploadSelfie(true));
    yield* call(getPersonalDetailsSaga);
    if (!fromProfile) go('PersonalDetails');
  });

/** The photographs as this phone keeps them. One that is missing here may well be with the service. */
function* sendPhotos(nationality: string) {
  if (nationality === 'Other') {
    const { passportFront } = yield* select(({ onboardingReducer }) => onboardingReducer.documents);
    yield* sendPapers({ passportFront: passportFront || (yield* call(storedPicture, 'imageUri_passport')) });
  } else {
    const front = yield* call(storedPicture, 'imageUri_front');
    const selfie = yield* call(storedPicture, 'imageUri_selfie');
    const imageOnIdCardImage = yield* call(storedPicture, '_image_on_id_card');
    yield* sendPapers({ front, selfie, ...(imageOnIdCardImage && { imageOnIdCardImage }) });
  }
}

/** What is sent along with a milestone, while the customer already goes on. */
const along: Readonly<Record<number, typeof sendPhotos | undefined>> = {
  1: sendPhotos,
  8: sendPhotos,
  9: undefined,
  10: undefined,
};

export function* saveProgressSaga({ payload: { milestone, nationality } }: ReturnType<typeof saveProgress>) {
  if (!(milestone in along)) return;
  const work = along[milestone];
  if (work) yield* aside(work, nationality);
  yield* saveMilestone(milestone, nationality);
}
