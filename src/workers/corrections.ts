import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { type PictureKey, storePicture } from '@/services/account-opening/applicationPictures';
import { API_KYC_7_7, beginEdit, isBeingEdited, untilClosed } from '@/services/account-opening/applicationStatus';
import { aboutPerson, takenBack } from '@/services/account-opening/corrections';
import type { Position } from '@/services/account-opening/uploads';
import { put as send, statusOf } from '@/services/http';
import { givesReason, outcomeOf, tellTrouble, whyNot } from '@/services/outcome';
import type { Answer } from '@/services/types';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { getStatusCode } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import {
  acknowledgeDetails,
  type Correction,
  type editDocument,
  getUpdateProfile,
  type ProfileState,
  type saveInOrder,
  setLoaderProfile,
} from '@/store/slices/profile';
import { sendPicture } from './documents';
import { aside, call, put, select, until, wait, whileOnline } from './effects';
import { getDocumentsSaga, keepDocument, keepSaved } from './profile';
import { behindLoader } from './progress';
import { acknowledge } from './submission';

const texts = textTable({
  notSaved: ['Your changes could not be saved. Please try again.', 'ไม่สามารถบันทึกการแก้ไขได้ กรุณาลองใหม่อีกครั้ง'],
});

/**
 * Once nothing is open that changes the application, the customer stands by it as it is. What they have corrected is saved
 * by then: a lost answer is no news for them, and is asked for again.
 */
export function* acknowledgeDetailsSaga() {
  let trouble: Answer | undefined;
  for (let tries = 0; tries < 3; tries++) {
    if (tries) yield* wait(3000);
    yield* call(untilClosed);
    trouble = yield* call(acknowledge);
    if (!trouble || outcomeOf(trouble) === 'refused') break;
  }
  if (trouble && !isBeingEdited()) tellTrouble(trouble);
  API_KYC_7_7();
}

/** Stops at the first that isn't saved: then all are sent again. `arrives` hears of each that is there, or may be. */
function* sendAll(corrections: readonly Correction[], arrives = () => {}) {
  for (const { path, body, saved } of corrections) {
    const answer = yield* call(send<Answer>, path, { params: body });
    const outcome = outcomeOf(answer);
    if (outcome === 'saved' || !statusOf(answer)) arrives();
    if (outcome === 'refused' && aboutPerson.includes(path)) return 'impossible';
    if (outcome !== 'saved') return answer;
    yield* keepSaved(saved);
  }
  return 'saved';
}

/** A correction of which the service may have a part, and what it had before. */
let half: { corrections: readonly Correction[]; before: ProfileState; isLeft?: true } | undefined;

/** Whoever leaves a correction that could not be saved has changed nothing. */
function* takeBackOnceLeft(isHere: () => boolean) {
  const endEdit = beginEdit();
  try {
    yield* until(() => !isHere());
    if (!half) return;
    const { corrections, before } = half;
    half.isLeft = true;
    yield* sendAll(corrections.map((each) => takenBack(each, before)));
    yield* put(getUpdateProfile());
  } finally {
    half = undefined;
    endEdit();
  }
}

/** Phone keyboards leave a blank behind a word. */
const withoutBlanks = (corrections: readonly Correction[]): readonly Correction[] =>
  JSON.parse(JSON.stringify(corrections), (_, value) => (typeof value === 'string' ? value.trim() : value));

const leave = () => go('PersonalInformationSetting', { message: 'main edit profile' });

/** The page waits below the loader with all that was typed. It is left once everything is saved. */
export function* saveInOrderSaga({ payload }: ReturnType<typeof saveInOrder>) {
  const corrections = withoutBlanks(payload);
  const isHere = noteHere();
  let outcome: 'saved' | 'impossible' | Answer | undefined;
  yield* behindLoader(function* () {
    while (half?.isLeft) yield* wait(100);
    const before = yield* select(({ profileReducer }) => profileReducer);
    let isThere = false;
    outcome = yield* whileOnline(sendAll, corrections, () => {
      isThere = true;
    });
    if (outcome === 'saved') half = undefined;
    else if (isThere && corrections.length > 1 && !half) {
      half = { corrections, before };
      yield* aside(takeBackOnceLeft, isHere);
    }
  });
  // After a lost answer the service may have more than the phone knows.
  yield* put(getUpdateProfile());
  if (outcome === 'saved') {
    if (isHere()) leave();
    yield* put(acknowledgeDetails());
  } else if (outcome === 'impossible') {
    if (isHere()) leave();
    go('UnableToProceed', { error: 'ERROR', step: '' });
  } else yield* put(showAlert(outcome && givesReason(outcome) ? whyNot(outcome) : text(texts.notSaved)));
}

/** The papers that can be replaced, and where the phone keeps those that prove who somebody is. */
const papers: Readonly<Record<string, readonly [Parameters<typeof sendPicture>[0], Position?, PictureKey?]>> = {
  1: ['identification', 'front', 'imageUri_front'],
  2: ['identification', 'back', 'imageUri_back'],
  4: ['bankbook'],
  5: ['incomeStatement'],
  7: ['identification', 'passportFront', 'imageUri_passport'],
  9: ['identification', 'selfie', 'imageUri_selfie'],
};

/** Replaces one picture of an application. Only for one that is in, the customer stands by it anew: that hands it in. */
export function* editDocumentSaga({ payload }: ReturnType<typeof editDocument>) {
  const [code = '', picture] = Object.entries(payload)[0] ?? [];
  const uri = String(picture);
  const status = yield* select(getStatusCode);
  const isIn = status !== null && status !== '6';
  const endEdit = isIn ? beginEdit() : undefined;
  yield* put(setLoaderProfile(code));
  try {
    const [kind, position, key] = papers[code] ?? [];
    const isSent = kind && (yield* sendPicture(kind, uri, position && { position }));
    if (isSent) yield* keepDocument(code, uri);
    if (isSent && key) yield* call(storePicture, key, uri);
    yield* call(getDocumentsSaga);
    if (isSent && isIn) yield* put(acknowledgeDetails());
  } finally {
    yield* put(setLoaderProfile(code));
    endEdit?.();
  }
}
