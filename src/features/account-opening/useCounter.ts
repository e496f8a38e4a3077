import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { counterCode, putAwayCode } from '@/services/account-opening/counterCode';
import { fillInVerified } from '@/services/account-opening/invitation';
import { store } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  receiveVerificationStatusSeven,
  requestVerificationStatusSeven,
  whatIsYourNationality,
} from '@/store/slices/onboarding';

const pause = 5000;
const state = () => store.getState().onboardingReducer;

/**
 * Follows the check at a shop's counter while the page is in front, and leads on as soon as the identity is verified. Gives
 * the code to scan: undefined while it is asked for, null when none could be had.
 */
export function useCounter() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const status = useAppSelector(({ onboardingReducer }) => onboardingReducer.verificationStatusSeven);
  const [code, setCode] = useState<string | null>();
  const load = useCallback(async () => {
    const next = await counterCode();
    // What shows may still be good when the service can't say.
    setCode((shown) => (next === undefined ? (shown ?? null) : next));
  }, []);

  useFocusEffect(
    useCallback(() => {
      // An earlier visit says nothing of this one.
      dispatch(receiveVerificationStatusSeven(''));
      load();
      const follow = () => {
        load();
        // A slow answer is waited for.
        if (!state().loading) dispatch(requestVerificationStatusSeven());
      };
      const timer = setInterval(follow, pause);
      const stop = appState.watch((now) => (now === 'active' ? load() : putAwayCode()));
      return () => {
        clearInterval(timer);
        stop();
      };
    }, [dispatch, load]),
  );
  useEffect(() => {
    const isVerified = status === 'IS SUCCESS' && state().verificationStatusSeven === status;
    if (!isVerified || !navigation.isFocused()) return;
    dispatch(whatIsYourNationality('THAI'));
    fillInVerified(false);
  }, [status, navigation, dispatch]);

  const retry = useCallback(() => {
    setCode(undefined);
    load();
  }, [load]);
  return { code, retry };
}
