import { backFrom, go, removePages } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { storage } from '@/platform/storage';
import { contactsOf, openConversionMail } from '@/services/conversion/conversion';
import { reasonOf } from '@/services/http';
import { routeAfterSignIn } from '@/services/session/destination';
import { createRegisterDeviceRecord, isDeviceRegistered, removeDevice } from '@/services/session/devices';
import type { CodePurpose, CodeRequest } from '@/shared/codePurposes';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  type checkOnBoardingOTP_Transaction,
  type checkOnBoardingOtp,
  toggleConvertLoading,
  toggleLoaderTransaction,
} from '@/store/slices/onboarding';
import { setRegisteredDevice } from '@/store/slices/session';
import { aside, awhile, call, inTime, put, select } from './effects';
import { operations } from './operations';
import { isRight, leadOn, ofAccount, ofTransaction, patience } from './otp';
import { getPersonalDetailsSaga, getUpdateProfileSaga } from './profile';
import { submitApplicationSaga } from './submission';

type Given = Partial<CodeRequest>;

/** The code went to the number on record. */
function* registerPhone() {
  const number = yield* select(({ profileReducer }) => profileReducer.mobile);
  yield* call(createRegisterDeviceRecord, 'otp', number);
}

/** Goes on only when the service knows the phone, whatever became of the answer to the registration. */
function* confirmPhone() {
  yield* registerPhone();
  if (!(yield* inTime(patience, isDeviceRegistered))) return yield* put(showAlert(reasonOf()));
  yield* put(setRegisteredDevice(true));
  yield* call(routeAfterSignIn);
}

/** The number on record has just become the one that was typed. Whoever has gone back meanwhile stays there. */
function* goToShop() {
  yield* aside(getPersonalDetailsSaga);
  if ((yield* select(getActiveRouteName)) === 'Otp7') go('qr_code');
}

function* deleteDevice({ firebaseFid = '', deviceName = '' }: Given) {
  if (yield* call(removeDevice, { firebaseFid, deviceName })) leadOn('SuccessDeleteDevice', { deviceName });
  else backFrom('Otp');
}

/** Another phone may have corrected something since: its old form would come back with the next correction here. */
function* editProfile() {
  const isHere = noteHere();
  yield* awhile(patience, getUpdateProfileSaga);
  if (isHere()) leadOn('PersonalInformationSetting', { message: 'main edit profile' });
}

/** An open page would keep what it isn't given, and with it somebody else's name. */
function openNewPassword({ frompage = '', username = '', email = '' }: Given, accessToken = '') {
  leadOn('NewPassword', { accessToken, frompage, username, email });
}

/** The address on record, or a new one, takes the link that ends the proof. */
function* mailLink({ message, changeEmail }: Given) {
  if (changeEmail) return leadOn('email_pvd', { message });
  const known = yield* select(({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink);
  if (yield* call(openConversionMail, contactsOf(known?.inquiry).email)) removePages('Otp');
}
const askAddress = ({ message }: Given) => leadOn('email_pvd', { message });

/** An investor goes on with the steps at once. The phone is theirs from now on, so that they need not begin anew. */
function* proveOwner(given: Given) {
  if ((yield* select(({ auth }) => auth.customerType)) !== 'MF') return yield* mailLink(given);
  yield* registerPhone();
  leadOn('Check_your_acc');
}

/** What a right code leads to, by what it was asked for. */
const purposes: Readonly<Record<CodePurpose, (given: Given, userToken: string) => unknown>> = {
  Feed: confirmPhone,
  NewPassword: openNewPassword,
  'Change-Password': openNewPassword,
  'Forgot-Password': (given) => openNewPassword(given, given.accessToken),
  forgotpasswordMF: (given, userToken) => openNewPassword({ ...given, frompage: 'forgotpasswordMF' }, userToken),
  forgotemailPvd: ({ dataUnitholderDetail, UnitholderDetails, email: message }) =>
    leadOn('email_pvd', { dataUnitholderDetail, UnitholderDetails, message }),
  '7-11': goToShop,
  'Delete-Device': deleteDevice,
  PrivacyPolicy: () => leadOn('PrivacyPolicy'),
  AccountList: editProfile,
  VerifyExistUser_cc_mobile_email: proveOwner,
  VerifyExistUser_cc_email: mailLink,
  VerifyExistUser_cc_mobile: askAddress,
  VerifyExistUser_cc: askAddress,
  '': submitApplicationSaga,
};
/** What these confirm is done, wherever its customer is by then. The others open a form, for whoever is still here. */
const acts: readonly CodePurpose[] = ['Feed', '7-11', 'Delete-Device', ''];

export function* checkOnBoardingOTPSaga({ payload, key, params }: ReturnType<typeof checkOnBoardingOtp>) {
  const given: Given = params ?? {};
  const isHere = noteHere();
  yield* put(toggleConvertLoading(true));
  try {
    const right = yield* call(isRight, ofAccount, payload, { ...given, message: key });
    if (right && (isHere() || acts.includes(key))) yield* call(purposes[key], given, right.userToken);
  } finally {
    yield* put(toggleConvertLoading(false));
    yield* call(storage.write, 'ON_PROCESS_OTP', '');
  }
}

export function* checkOnBoardingOTPTransactionSaga(request: ReturnType<typeof checkOnBoardingOTP_Transaction>) {
  const { payload, key, data } = request;
  const isHere = noteHere();
  yield* put(toggleLoaderTransaction(true));
  try {
    const operation = operations[key];
    if (!(yield* call(isRight, ofTransaction, payload)) || !operation) return;
    const given = Object.entries((data ?? {}) as object).filter(
      ([name, value]) => name in operation.takes && value !== undefined,
    );
    const asked = { ...operation.takes, ...Object.fromEntries(given) };
    const next = operation.next?.(asked);
    if (next && isHere()) go(next[0], next[1]);
    if (operation.carryOut) yield* call(operation.carryOut, asked);
  } finally {
    yield* put(toggleLoaderTransaction(false));
  }
}
