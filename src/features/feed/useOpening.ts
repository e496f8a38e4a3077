import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useReducer, useRef } from 'react';
import { go } from '@/navigation/go';
import { onReturn } from '@/platform/onReturn';
import { storage } from '@/platform/storage';
import { nationalityOf } from '@/services/accountOpening';
import { minutesLeft } from '@/services/invitation';
import { outcomeOf, tellOutcome } from '@/services/verification';
import { type RootState, store } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProgress, getUnitholderId, getUnitholderPVD, isForeignApplicant, isUserApproved } from '@/store/selectors';
import { finishApplication, followOpening, receiveStepNumber } from '@/store/slices/feed';
import { getActiveRouteName } from '@/store/slices/navigation';
import { whatIsYourNationality } from '@/store/slices/onboarding';
import { stepOf } from './head';

/** All is done that the app asks an applicant for. A foreigner's last step is to be seen in person. */
const isHandedIn = (state: RootState) =>
  getUnitholderId(state) === null && stepOf(state) === (isForeignApplicant(state) ? 3 : 5);

/** The account has been opened, and its customer hasn't been told. */
function isNewAccount(state: RootState) {
  const progress = getProgress(state);
  const { convertedCustomer, fromFernlink } = state.auth;
  // Who has come from another system has had an account from the first day.
  const isOpen = getUnitholderId(state) && (!(convertedCustomer || fromFernlink) || isUserApproved(state));
  return Boolean(isOpen && progress?.isKycCompleted && !progress.isApproved);
}

async function welcome() {
  await storage.write(`${store.getState().auth.id}_trackapproved`, 'false');
  go('AccountApprove');
}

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
 * Follows an account that is being opened, for as long as the home stands, whatever lies over it: each visit and each return
 * to the app ask what has become of it, and the customer is told. Gives the minutes that are left for a bank's answer, and what asks at once.
 */
export function useOpening() {
  const dispatch = useAppDispatch();
  const attempt = useAppSelector(({ onboardingReducer }) => onboardingReducer.verifyAttempt);
  const status = useAppSelector(({ onboardingReducer }) => onboardingReducer.verificationStatus);
  const [visits, countVisit] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: no clock ticks; each visit and each answer count anew
  const minutes = useMemo(() => minutesLeft(attempt), [attempt, status, visits]);
  const follow = useCallback(() => {
    countVisit();
    dispatch(followOpening());
  }, [dispatch]);

  useFocusEffect(
    useCallback(() => {
      follow();
      // A number that was confirmed on the way into the provident fund serves only there.
      const state = store.getState();
      if (getUnitholderPVD(state) === null && stepOf(state) === 1) storage.remove('GET_MOBILE');
    }, [follow]),
  );
  useEffect(() => onReturn(async () => (await hasPhoned()) || follow()), [follow]);
  const countsDown = useAppSelector((state) => getActiveRouteName(state) === 'VerifyBank');
  useEffect(() => void (countsDown && follow()), [countsDown, follow]);

  useNews(stepOf, (step) => dispatch(receiveStepNumber(step)));
  useNews(isHandedIn, () => dispatch(finishApplication()));
  useNews(isNewAccount, welcome);
  useNews(
    (state) => (getUnitholderId(state) === null ? nationalityOf(state) : undefined),
    (nationality) => dispatch(whatIsYourNationality(nationality)),
  );
  useNews((state) => outcomeOf(state, minutes), tellOutcome);
  return { minutes, follow };
}
