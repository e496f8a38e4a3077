/*
 * Sends the identity details that an applicant has filled in and chooses what follows. The
 * nationality in the store leads to the card or the passport route, both behind the loader. An
 * accepted card goes on to the terms, unless it was only to be saved; a passport leads on only for
 * a converting customer. Both routes ask converts whether the next page is the number check, and
 * refusals end in a page or an alert.
 */
import { go, goToTab } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { reasonOf, put as send } from '@/services/http';
import { whyNot } from '@/services/outcome';
import { customerPaths as paths } from '@/services/paths/customerPaths';
import type { Answer } from '@/services/types';
import { text } from '@/shared/language';
import { mapIdentityDetailsData } from '@/shared/profileValues';
import { connectionError } from '@/shared/texts/errors';
import { store } from '@/store';
import { isConverting } from '@/store/selectors';
import type { sendIdentityDetails } from '@/store/slices/onboarding';
import { setFirstNameTh, setLastNameTh } from '@/store/slices/session';
import { errorDetailsAlert } from './alerts';
import { call, put, select, whileOnline } from './effects';
import { behindLoader } from './progress';

type Values = ReturnType<typeof sendIdentityDetails>['payload'];

/** The phone may still hold the word of somebody who gave up half-way. */
const converts = async () => isConverting(store.getState()) && (await storage.read('isConvertCustomerFlow')) === 'true';
const toNumber = () => go('Otp_form', { message: 'VerifyExistUser_cc' });

/** The terms of being vouched for: accepting them opens a request. */
function* acceptTerms() {
  // An answer with neither error nor errorCode counts as acceptance; fields that are absent become
  // empty strings for that test.
  const answer = yield* call(send<Answer>, paths.putAcceptNDIDTermsAndCond, { params: { termsAccepted: true } });
  const { error = '', errorCode = '' } = answer;
  if (!error && !errorCode) return (yield* call(converts)) ? toNumber() : go('IntroNDID');
  const { convertedCustomer, hasConvertedCustomer } = yield* select(({ auth }) => auth);
  // A connection failure arrives as a readable sentence. Any sentence found in connectionError is
  // swapped for one fixed code; other errors pass through as they are.
  go('Modal', {
    ndidOpenAccountFlow: true,
    error: Object.values(connectionError).includes(error) ? 'DOPA_API_ERROR' : error,
    errorCode,
    convertedCustomer,
    hasConvertedCustomer,
  });
}

function* tellRefusal({ errorCode, message, errorDetails }: Answer) {
  // The message may be one text or a list: 'No' stays 'No', while ['a', 'b'] becomes two lines. A
  // missing message gives an empty string, which the last branch tests for.
  const words = [message ?? ''].flat().join('\n');
  const { convertedCustomer, hasConvertedCustomer } = yield* select(({ auth }) => auth);
  if (errorCode === 'EPA') go('UnableToProceed', { error: '', step: '' });
  else if (errorCode === 'EPC') go('Modal', { errorCode, error: 'DOPA_API_ERROR' });
  else if (errorCode === 'EV') go('Modal', { errorCode: 'E0', convertedCustomer, hasConvertedCustomer });
  else if (errorCode === 'EPV') yield* errorDetailsAlert(words, errorDetails);
  else if (words) yield* errorDetailsAlert('', words);
}

/** The card is compared with the official register. Where that can't say yet, the applicant goes on all the same. */
function* checkThaiCard({ isSave, ...values }: Values) {
  // isSave is taken out in the signature, so it steers the page at the end but is not part of the
  // record. The names enter the store before the request and stay there even if the card is
  // refused.
  const { firstNameTh, lastNameTh } = values as Record<string, string>;
  yield* put(setFirstNameTh(firstNameTh ?? ''));
  yield* put(setLastNameTh(lastNameTh ?? ''));
  const { auth, profileReducer } = yield* select((state) => state);
  const { email, fromFernlink } = auth;
  // Details already in the profile are handed to the mapping only with fromFernlink; otherwise it
  // starts from an empty object.
  const record = mapIdentityDetailsData(values, fromFernlink ? { ...profileReducer.personalDetails } : {});
  // Without a birth date in the record nothing is sent, and the applicant gets the general reason.
  if (!('birthDate' in record)) return yield* errorDetailsAlert(reasonOf());
  const answer = yield* call(send<Answer>, paths.putPersonalDetails, { params: { ...record, email } });
  // Data or one of these two codes lets the applicant go on. A 400 with EDOPAF therefore reaches
  // the terms, while one with EPA goes to tellRefusal.
  if (!answer.data && !['EDOPAR', 'EDOPAF'].includes(answer.errorCode ?? '')) return yield* tellRefusal(answer);
  if (isSave) goToTab('Feed');
  else yield* acceptTerms();
}

const otherPassport = {
  english: 'This passport does not match our records. Please check what you have filled in.',
  thai: 'ข้อมูลหนังสือเดินทางไม่ตรงกับข้อมูลในระบบ กรุณาตรวจสอบอีกครั้ง',
};

/** A foreigner has no card that could be compared, but perhaps a passport on record. */
function* keepPassport(values: Values) {
  // The page has no way out while it waits, so it doesn't wait for a lost network to come back.
  const answer: Partial<{ status: string }> =
    (yield* whileOnline(send<{ status: string }>, paths.putForeignCustomerDetails, { params: values })) ?? {};
  // This comes after the request, so the passport is sent for everybody, but only converting
  // customers see a page or an alert.
  if (!(yield* call(converts))) return;
  // A status other than success means that the service compared and disagreed. No status, as when
  // offline, means that it gave no verdict, so the alert names the cause instead.
  if (answer.status === 'success') toNumber();
  else yield* errorDetailsAlert(answer.status ? text(otherPassport) : whyNot(answer));
}

export const sendIdentityDetailsSaga = ({ payload }: ReturnType<typeof sendIdentityDetails>) =>
  behindLoader(function* () {
    // A false answer ends the saga before anything is sent or shown.
    if (!(yield* call(mayStillSend))) return;
    // The nationality isn't in the payload, so it must be in the store before the action is
    // dispatched. Any value but 'THAI' takes the passport route.
    const nationality = yield* select(({ onboardingReducer }) => onboardingReducer.nationality);
    yield* call(nationality === 'THAI' ? checkThaiCard : keepPassport, payload);
  });
