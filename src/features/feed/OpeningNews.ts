import { useEffect, useRef } from 'react';
import { go } from '@/navigation/go';
import { onReturn } from '@/platform/onReturn';
import { storage } from '@/platform/storage';
import { nationalityOf } from '@/services/account-opening/accountOpening';
import { minutesLeft } from '@/services/account-opening/invitation';
import { type RootState, store } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProgress, getUnitholderId, isForeignApplicant, isUserApproved } from '@/store/selectors';
import { finishApplication, followOpening, receiveStepNumber } from '@/store/slices/feed';
import { getActiveRouteName } from '@/store/slices/navigation';
import { whatIsYourNationality } from '@/store/slices/onboarding';
import { stepOf } from './head';
import { newsOf, tellNews } from './verification';

/** All is done that the app asks an applicant for. A foreigner's last step is to be seen in person. */
const isAllDone = (state: RootState) =>
  getUnitholderId(state) === null && stepOf(state) === (isForeignApplicant(state) ? 3 : 5);

/** The account has been opened, and its customer hasn't been told. */
function isNewAccount(state: RootState) {
  const progress = getProgress(state);
  const { convertedCustomer, fromFernlink } = state.auth;
  // Who has come from another system has had an account from the first day, and has just read that all is done.
  const isNews =
    !(convertedCustomer || fromFernlink) || (isUserApproved(state) && getActiveRouteName(state) === 'Feed');
  return Boolean(getUnitholderId(state) && isNews && progress?.isKycCompleted && !progress.isApproved);
}

async function welcome() {
  await storage.write(`${store.getState().auth.id}_trackapproved`, 'false');
  go('AccountApprove');
}

/** No clock ticks: the minutes count anew with all that happens. */
export const minutesForBank = ({ onboardingReducer }: RootState) => minutesLeft(onboardingReducer.verifyAttempt);

/** Who comes back from a call to the call centre wants to go on where they were. */
const hasPhoned = async () => (await storage.take('Phone')) === 'true';

/** Runs as often as the value changes, at first as well, and never for an unknown one. */
function useNews<Value>(read: (state: RootState) => Value, tell: (value: NonNullable<Value>) => unknown) {
  const value = useAppSelector(read);
  const teller = useRef(tell);
  teller.current = tell;
  useEffect(() => {
    if (value !== undefined && value !== null && value !== false) teller.current(value);
  }, [value]);
}

/**
 * Tells what becomes of an account that is being opened, on any page, for as long as the tab home stands. Each return to the
 * app asks for it, and so does the page on which most people wait.
 */
export function OpeningNews() {
  const dispatch = useAppDispatch();
  useEffect(() => onReturn(async () => (await hasPhoned()) || dispatch(followOpening())), [dispatch]);
  const countsDown = useAppSelector((state) => getActiveRouteName(state) === 'VerifyBank');
  useEffect(() => void (countsDown && dispatch(followOpening())), [countsDown, dispatch]);

  useNews(stepOf, (step) => dispatch(receiveStepNumber(step)));
  useNews(isAllDone, () => dispatch(finishApplication()));
  useNews(isNewAccount, welcome);
  useNews(
    (state) => (getUnitholderId(state) === null ? nationalityOf(state) : undefined),
    (nationality) => dispatch(whatIsYourNationality(nationality)),
  );
  useNews((state) => newsOf(state, minutesForBank(state)), tellNews);
  return null;
}
