import { backFrom, go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { config } from '@/platform/config';
import { dropPicture } from '@/platform/savePicture';
import { isThaiApplicant } from '@/services/account-opening/accountOpening';
import type { BankRecord } from '@/services/account-opening/bankRecord';
import { noteSent } from '@/services/account-opening/companyCopies';
import { isHandedIn, tellHandedIn } from '@/services/account-opening/handedIn';
import { save_milestone } from '@/services/account-opening/onboardingStorage';
import { isOnRecord, upload } from '@/services/account-opening/uploads';
import { isUnclear, verdictOf } from '@/services/account-opening/verdict';
import { congratulate, takenAlong } from '@/services/conversion/conversion';
import { put as send } from '@/services/http';
import { givesReason, outcomeOf } from '@/services/outcome';
import { customerPaths as paths } from '@/services/paths/customerPaths';
import type { Answer } from '@/services/types';
import { contentLanguage, language } from '@/shared/language';
import { store } from '@/store';
import { bringsFunds, getId, getReviewPage, getStatusCode, hasHandedIn } from '@/store/selectors';
import { type sendSignature, setKycProgress } from '@/store/slices/onboarding';
import { acknowledgeDetails, getProfileData, receiveData } from '@/store/slices/profile';
import { setHasConvertedCustomer } from '@/store/slices/session';
import { type Sent, sendIdentity, sendPhotos, sendPicture } from './documents';
import { aside, call, insist, put, select, sideBySide, wait, whileOnline } from './effects';
import {
  getBankDetailsSaga,
  getDocumentsSaga,
  getProfileDataAndDocumentsSaga,
  getUserStatus,
  keepDocument,
  keepSaved,
} from './profile';
import { behindLoader, noteKyc, saveMilestone } from './progress';
import { sendReviewed } from './reviewed';
import { ofAccount, savePart, stepWorker } from './steps';
import { loadUser } from './userLoading';

// The account that money is paid out to

export function* sendBankDetailsSaga({ accountName, accountNumber, bank }: Partial<BankRecord>) {
  const params = { accountName: accountName?.trim(), accountNo: accountNumber, bankCode: bank?.code };
  try {
    const isSaved = yield* savePart(paths.putBankDetails, params);
    if (isSaved) yield* keepSaved({ bankDetails: params });
    return isSaved;
  } finally {
    // After a lost answer the company may pay to another account than the phone knows.
    if (yield* select(getId)) yield* aside(getBankDetailsSaga);
  }
}

interface Account {
  form: Partial<BankRecord>;
  /** Where the picture of the bank book is. */
  document: string;
  nationality?: string;
}

/** From the review the account goes out once more, as it stands there. The signature follows, and then the page of the code. */
const submits = 'step_7';

export const bankDetailsSaga = stepWorker(function* ({ form, document, nationality }: Account, { key = '', isSave }) {
  const isHere = noteHere();
  if (key === submits) {
    const next = yield* sendReviewed();
    if (next?.[0] !== (yield* select(getReviewPage))) return next;
  }
  if (!(yield* sendBankDetailsSaga(form))) return undefined;
  const isNew = !isOnRecord(document);
  if (isNew && !(yield* sendPicture('bankbook', document))) return undefined;
  yield* call(() => noteSent('bank_detail'));
  if (isSave) yield* saveMilestone(8, nationality ?? '');
  if (key === submits) {
    if (config.NEW_SUBMIT_KYC === 'true') return ['Otp', { message: '', type: '' }];
    if (isHere()) yield* signApplication({ pathName: document });
    return undefined;
  }
  if (key === ofAccount) {
    if (isNew) {
      yield* keepDocument('4', document);
      yield* call(getDocumentsSaga);
    }
    yield* put(acknowledgeDetails());
    return ['PersonalInformationSetting', { message: 'main edit profile' }];
  }
  return ['AllDetails', { message: ['id card', 'editing'].includes(key) ? key : '', type: '' }];
});

// The signature

/** Sends the signature document. The profile, loaded anew, then opens the page of the code. */
function* signApplication({ pathName, ...more }: ReturnType<typeof sendSignature>['payload'], onSent?: () => void) {
  const isHere = noteHere();
  if (pathName) {
    const { saved, refusal } = yield* call(upload, 'signature', pathName);
    // How far it came, for the call centre.
    if (!saved) return go('RetryProcessModal', { errorCode: refusal ? '!...' : '!' });
    onSent?.();
  }
  if (!isHere()) return;
  yield* call(
    getProfileDataAndDocumentsSaga,
    getProfileData({ withDopaCheck: false, fromSendSignature: true, ...more }),
  );
}

/** Where the signature lay that was drawn and sent last. Its file is gone: whoever comes back from the code goes on without. */
let sent: string | undefined;

export const sendSignatureSaga = ({ payload }: ReturnType<typeof sendSignature>) => {
  const { pathName } = payload;
  return behindLoader(() =>
    signApplication({ ...payload, pathName: pathName === sent ? '' : pathName }, () => {
      if (dropPicture(pathName)) sent = pathName;
    }),
  );
};

/**
 * The review of a customer from the earlier systems goes out, one thing after the other up to the first that doesn't arrive:
 * what a correction still owes, the photographs that there are, and the selfie in place of a signature.
 */
export const sendReviewSaga = stepWorker(function* ({ selfie }: { selfie: string }) {
  const isHere = noteHere();
  const next = yield* sendReviewed();
  if (next?.[0] !== (yield* select(getReviewPage))) return next;
  if ((yield* sendIdentity(selfie)) && isHere()) yield* signApplication({ pathName: selfie });
  return undefined;
});

// The end of the application

/** The registry is still checking the card: the application is in all the same. */
const isBeingChecked = ({ errorCode }: Answer) => errorCode === 'EDOPAF';
const isAccepted = (answer: Answer) => isBeingChecked(answer) || verdictOf(answer) === 'saved';

/** Its code is used up: below the notice lies the page that it was asked from. */
function tellUnfinished(answer: Answer = {}) {
  const { errorCode, message: errorMessage } = givesReason(answer) ? answer : { errorCode: 'APIERROR' };
  backFrom('Otp');
  // Who comes from the earlier systems stays on the page in front, which sends it again.
  const step = bringsFunds(store.getState()) ? '' : 'otp';
  go('Modal', { error: 'error', step, errorCode, errorMessage });
}

/** From now on they are a customer like any other: the app learns what they have, as after a sign-in. */
function* endConversion() {
  const { id, username, email } = yield* select(({ auth }) => auth);
  yield* put(setHasConvertedCustomer(true));
  yield* call(loadUser, { id, userId: id, username, email }, congratulate);
}

function* completeConversion() {
  yield* noteKyc();
  yield* put(setKycProgress(true));
  const accounts = yield* select(({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink?.unitHolderAll ?? []);
  const answer = yield* call(send<Answer>, paths.putConvertCustomerComplete, {
    params: { unitholders: takenAlong(accounts) },
  });
  const outcome = verdictOf(answer);
  if (outcome === 'saved') yield* endConversion();
  else if (outcome === 'refused') go('Not_available_acc');
  else tellUnfinished();
}

/** What was known of the customer's state holds no more. Until it is read, nobody begins an application anew. */
function* readStatusAnew() {
  yield* put(receiveData({ name: 'statusCode', data: undefined }));
  yield* insist(10_000, getUserStatus);
}

/** Whether the company has an application. Undefined when nobody can say. A new one may take a moment to show. */
function* readHandedIn() {
  yield* readStatusAnew();
  const status = yield* select(getStatusCode);
  if (status === null || status === '6') {
    yield* wait(1000);
    yield* readStatusAnew();
  }
  return (yield* select(getStatusCode)) === undefined ? undefined : yield* select(hasHandedIn);
}

/** The company has the application. A status that doesn't show it yet says nothing. */
function* followStatus() {
  if ((yield* readHandedIn()) === false) yield* put(receiveData({ name: 'statusCode', data: undefined }));
}

/** The customer stands by the details. */
function* sendAcknowledgement() {
  const params = { acknowledge: 'Y', lang: contentLanguage[language()] };
  return yield* call(send<Answer>, paths.putPersonalDetailsAcknowledgement, { params });
}
/** The same. Undefined when the company has that, else what it says. */
export function* acknowledge() {
  const answer = yield* sendAcknowledgement();
  return isAccepted(answer) ? undefined : answer;
}

/**
 * Hands the application in and tells whether the company has it. If not, the customer hears why. A yes and a plain no stand,
 * however long a status takes to show. After a lost answer, or words that may be either, the status decides, where it can be
 * read and there was none before.
 */
export function* finishOnBoardingSaga() {
  const hadOne = yield* select(hasHandedIn);
  const brings = yield* select(bringsFunds);
  const answer = yield* sendAcknowledgement();
  // No words take back an application that the company has had before.
  const isTaken = isBeingChecked(answer) || (isAccepted(answer) && (hadOne || !isUnclear(answer)));
  const isSettled = hadOne || isTaken || outcomeOf(answer) === 'refused';
  const isIn = isSettled ? undefined : yield* whileOnline(readHandedIn);
  if (!(isIn ?? isTaken)) {
    tellUnfinished(answer);
    return false;
  }
  if (isIn === undefined) yield* aside(followStatus);
  if (brings) yield* completeConversion();
  return true;
}

/** The last word of a customer from the earlier systems. Their page waits. */
export const finishConversionSaga = () => behindLoader(finishOnBoardingSaga);

/** What the services keep of it. The application is in, whatever becomes of these. */
const noteSubmission = (nationality: string) => sideBySide([() => saveMilestone('11', nationality), noteKyc]);

/** The code of the review was right: all pictures go up, then the application is handed in. Nothing leads back into it. */
export function* submitApplicationSaga() {
  if (yield* call(isHandedIn)) return yield* call(tellHandedIn);
  const isThai = yield* call(isThaiApplicant);
  const photos: Sent = (yield* whileOnline(sendPhotos, isThai)) ?? { saved: false };
  if (!photos.saved) return tellUnfinished(photos.refusal);
  const bringsAccounts = yield* select(bringsFunds);
  if (!(yield* finishOnBoardingSaga())) return;
  const id = yield* select(getId);
  yield* sideBySide(['_onboarding_step', '_ID_CARD'].map((mark) => () => save_milestone(id + mark, '8')));
  yield* put(setKycProgress(true));
  yield* aside(noteSubmission, isThai ? 'THAI' : 'Other');
  if (bringsAccounts) return;
  goToTab('Feed');
  go('StartFunding');
}
