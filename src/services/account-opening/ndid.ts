import { CANCEL } from 'redux-saga';
import { storage } from '@/platform/storage';
import { within } from '@/shared/within';
import { store } from '@/store';
import {
  receiveReferenceCode,
  receiveVerificationStatus,
  receiveVerifyAttempt,
  requestUserProgress,
  setRegistrationChannel,
} from '@/store/slices/onboarding';
import { setErrorMessage } from '@/store/slices/profile';
import { get, put, statusOf } from '../http';
import { outcomeOf } from '../outcome';
import { customerPaths } from '../paths/customerPaths';
import { profilePaths } from '../paths/profilePaths';
import { referenceDataPaths } from '../paths/referenceDataPaths';
import type { Answer, IdentityProvider, PersonalDetails, VerificationRecord } from '../types';
import { storedRecord } from './onboardingStorage';

/** What stands on an ID card, as the phone keeps it for the customer. */
export interface IdentityDetail {
  numberId: string;
  firstNameTh: string;
  lastNameTh: string;
  /** The code on the back, without dashes. */
  lazerCode: string;
  /** "05 January 1990", the month in the language in which it was chosen. */
  birthday: string;
  /** The same day as an ISO text, at midnight UTC. */
  birth_date: string;
}
export const identityDetailKey = () => `${store.getState().auth.id}_identity_detail`;

interface CardCheck {
  /** Names an error: the register has no such card. */
  name?: string;
  CheckCardByLaserResult?: { IsError?: boolean; Desc?: string };
}

/** Has the registration office look at a paper. */
export const sendPaper = ({
  numberId: no,
  firstNameTh,
  lastNameTh,
  lazerCode,
  birth_date,
}: Omit<IdentityDetail, 'birthday'>) =>
  put<Answer<CardCheck>>(customerPaths.putDopa, {
    params: {
      birthDate: birth_date.slice(0, 10),
      firstName: firstNameTh,
      lastName: lastNameTh,
      identification: { no },
      lazerCode,
    },
  });

/** How the registration office finds an ID card. Undefined without an answer, "unsaid" where that holds no result. */
export async function checkCard(
  card: Omit<IdentityDetail, 'birthday'>,
): Promise<'passed' | 'expired' | 'differs' | 'unsaid' | undefined> {
  const { data } = await sendPaper(card);
  if (!data) return undefined;
  const { name, CheckCardByLaserResult: result } = data;
  if (!name && !result) return 'unsaid';
  if (name || result?.IsError !== false) return 'differs';
  return result.Desc === 'สถานะปกติ (บัตรหมดอายุ)' ? 'expired' : 'passed';
}

/** The number of the ID card: the one on record, else that of the card that was checked last. */
export async function citizenNumber() {
  const { data } = await get<Answer<PersonalDetails>>(referenceDataPaths.getThaiId);
  return data?.identification?.no || (await storedRecord<IdentityDetail>(identityDetailKey()))?.numberId || undefined;
}

/** Nobody answers such a request any more. */
export const isWithdrawn = (status = '') => status === 'CLOSING' || status === 'CANCELLED';

/** Opens a request to be vouched for. It has a number from now on; nobody is asked yet. */
export async function openRequest() {
  const answer = await put<Answer<VerificationRecord>>(customerPaths.putAcceptNDIDTermsAndCond, {
    params: { termsAccepted: true },
  });
  if (outcomeOf(answer) !== 'saved') return false;
  // What became of an earlier one says nothing about this one.
  store.dispatch(setErrorMessage(null));
  store.dispatch(receiveVerificationStatus(''));
  store.dispatch(receiveVerifyAttempt(''));
  store.dispatch(receiveReferenceCode(answer.data?.referenceCode ?? ''));
  return true;
}

export async function readReferenceCode() {
  const { data } = await get<Answer<VerificationRecord>>(profilePaths.getreferenceCode);
  return data?.referenceCode;
}

/** Those who know the owner of the number. Undefined when nobody can say. */
export const providersOf = async (number: string) =>
  (await get<Answer<IdentityProvider[]>>(referenceDataPaths.getNdidBanksByCitizenId + encodeURIComponent(number))).data;

/** Those who know the customer. */
export async function knownProviders() {
  const number = await citizenNumber();
  return number ? providersOf(number) : undefined;
}

export const allProviders = async () =>
  (await get<Answer<IdentityProvider[]>>(referenceDataPaths.getNdidAllBanks)).data;

/** Withdraws the request. Undefined when the answer was lost, or took too long: then nothing is withdrawn any more. */
export async function cancelRequest(patience = 30_000) {
  const answer = put(customerPaths.putCancelRequest);
  const ended = await within(patience, answer);
  if (!ended) answer[CANCEL]?.();
  return ended && statusOf(ended);
}

/** Another way may follow: what this one has left behind is cleared, here and at the service. */
export async function leaveRequest() {
  const { id } = store.getState().auth;
  const status = await cancelRequest(10_000);
  await storage.remove(`${id}_VERIFY_BANK_COUNTDOWN`);
  if (store.getState().auth.id !== id) return;
  if (status === 200) store.dispatch(receiveVerificationStatus('CANCELLED'));
  store.dispatch(setRegistrationChannel(''));
  await put(customerPaths.putUserProgressChannel, { params: { channel: '' } });
  store.dispatch(requestUserProgress());
}
