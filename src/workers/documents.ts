import type { Effect } from 'redux-saga/effects';
import { go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { isThaiApplicant } from '@/services/account-opening/accountOpening';
import { storedPicture } from '@/services/account-opening/applicationPictures';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { keepPortrait, sendPortrait } from '@/services/account-opening/portrait';
import { type Position, upload } from '@/services/account-opening/uploads';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { showAlert } from '@/store/slices/global';
import {
  cancelSendSelfie,
  loadAvatar,
  type sendCreditCard,
  type sendIdCard,
  type sendProfilePic,
  type sendSelfie,
  uploadIdCard,
  uploadImageOnIdCard,
  uploadSelfie,
} from '@/store/slices/onboarding';
import { errorDetailsAlert } from './alerts';
import { call, put, select, unless, whileOnline } from './effects';
import { getPersonalDetailsSaga } from './profile';
import { behindLoader } from './progress';

const unsaved = textTable({
  title: ['Error', 'เกิดข้อผิดพลาด'],
  message: ['We didn’t manage to save your document. Please, try again', 'ไม่สามารถบันทึกเอกสารของท่านได้ กรุณาลองใหม่อีกครั้ง'],
});

export type Sent = Awaited<ReturnType<typeof upload>>;

/** Sends a picture and tells whether it has arrived. If not, also because the network is lost, the customer hears of it. */
export const sendPicture = (...[kind, uri, about]: Parameters<typeof upload>) =>
  told(() => upload(kind, uri, about), kind === 'bankbook');
function* told(sending: () => Promise<Sent> | Generator<Effect, Sent, unknown>, listsReasons?: boolean) {
  const sent = (yield* whileOnline(sending)) ?? { saved: false };
  if (!sent.saved) yield* tellLost(sent, listsReasons);
  return sent.saved;
}
function* tellLost({ refusal }: Sent, listsReasons = false) {
  const { errorCode, message, errorDetails } = refusal ?? {};
  if (message && listsReasons) yield* errorDetailsAlert(String(message), errorDetails);
  else if (message) go('Modal', { error: 'error', errorCode, errorMessage: message });
  else yield* put(showAlert({ type: 'error', title: text(unsaved.title), message: text(unsaved.message) }));
}

/** What each picture of a form shows. */
const positions: Readonly<Record<string, Position>> = {
  front: 'front',
  back: 'back',
  selfie: 'selfie',
  imageOnIdCardImage: 'imageOnIdCard',
  passportFront: 'passportFront',
};

/** Sends the pictures that there are, one after the other up to the first that doesn't arrive, and gives what became of it. */
function* sendPapers(pictures: Record<string, unknown>) {
  let last: Sent | undefined;
  for (const [name, position] of Object.entries(positions)) {
    if (!pictures[name] || last?.saved === false) continue;
    last = yield* call(upload, 'identification', String(pictures[name]), { position });
  }
  const arrived = last?.saved === true;
  yield* put(uploadIdCard(arrived));
  yield* put(uploadImageOnIdCard(arrived && 'imageOnIdCardImage' in pictures));
  return last;
}

/** After the passport comes the selfie with it, unless the picture was only replaced or belongs to another road. */
function* leadsToSelfie(key?: string) {
  const isFromPlatform = yield* select(({ auth }) => auth.fromFernlink);
  return (yield* call(isThaiApplicant)) ? !isFromPlatform : key !== 'step_7';
}

export const sendIdCardSaga = ({ payload, key }: ReturnType<typeof sendIdCard>) =>
  behindLoader(function* () {
    const isHere = noteHere();
    if (!(yield* call(mayStillSend))) return;
    const last = (yield* whileOnline(sendPapers, payload)) ?? { saved: false };
    if (!last.saved) return yield* tellLost(last);
    const { back, passportFront } = payload;
    const next = back ? 'Selfie' : !!passportFront && (yield* leadsToSelfie(key)) && 'Foreigner_selfie_passport_ex';
    // Who has left meanwhile, to take another picture, stays there.
    if (next && isHere()) go(next);
  });

/** A picture of the customer themselves, which they may take back while it goes up. */
const portrait = (work: () => unknown) => behindLoader(() => unless(cancelSendSelfie.type, work));

/** A picture shows as the customer's own once the service has it. */
export const profilePictureSaga = ({ payload }: ReturnType<typeof sendProfilePic>) =>
  portrait(function* () {
    if (!(yield* sendPicture('profilePic', payload))) return;
    yield* put(loadAvatar(payload));
    yield* call(getPersonalDetailsSaga);
  });

/** The portrait of an applicant. Whoever sends it from another page than its own stays there. */
export const sendSelfieSaga = ({ payload, fromProfile }: ReturnType<typeof sendSelfie>) =>
  portrait(function* () {
    const isHere = noteHere();
    if (!(yield* call(mayStillSend)) || !(yield* told(() => sendPortrait(payload)))) return;
    yield* put(loadAvatar(payload));
    yield* put(uploadSelfie(true));
    yield* call(keepPortrait, payload);
    yield* call(getPersonalDetailsSaga);
    if (!fromProfile && isHere()) go('PersonalDetails');
  });

/** The proof of what a foreigner earns. The account that money is paid out to comes next. */
export const sendCreditCardSaga = ({ payload }: ReturnType<typeof sendCreditCard>) =>
  behindLoader(function* () {
    const isHere = noteHere();
    const [picture, isSave] = typeof payload === 'string' ? [payload] : [String(payload.data), payload.isSave];
    if (!(yield* call(mayStillSend)) || !(yield* sendPicture('incomeStatement', picture))) return;
    if (isSave) goToTab('Feed');
    else if (isHere()) go('UploadBankDetails');
  });

/** Sends the photographs of the applicant as this phone keeps them. One that is missing here may well be with the service. */
export function* sendPhotos(isThai: boolean) {
  const pictures: Record<string, unknown> = { selfie: yield* call(storedPicture, 'imageUri_selfie') };
  if (isThai) {
    pictures.front = yield* call(storedPicture, 'imageUri_front');
    pictures.back = yield* call(storedPicture, 'imageUri_back');
    const onCard = yield* call(storedPicture, '_image_on_id_card');
    if (onCard) pictures.imageOnIdCardImage = onCard;
  } else {
    const { passportFront } = yield* select(({ onboardingReducer }) => onboardingReducer.documents);
    pictures.passportFront = (yield* call(storedPicture, 'imageUri_passport')) || passportFront;
  }
  return (yield* sendPapers(pictures)) ?? { saved: true };
}

/** The photographs, then the portrait if there is one. True once all have arrived; else the customer has been told. */
export function* sendIdentity(portrait: string) {
  const isThai = yield* call(isThaiApplicant);
  if (!(yield* told(() => sendPhotos(isThai)))) return false;
  return !portrait || (yield* told(() => sendPortrait(portrait)));
}

/** The same while the customer already goes on. */
export function* sendPhotosAlong(nationality: string) {
  const last: Sent = yield* sendPhotos(nationality !== 'Other');
  if (!last.saved) yield* tellLost(last);
}
