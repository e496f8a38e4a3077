/*
 * Tells how the cart stands, as 'full', 'loading', 'empty' or 'failed', and offers a retry. The
 * status is derived from the store at each change, while effects load data on focus and keep two
 * onboarding flags up to date.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { milestoneOf } from '@/services/account-opening/accountOpening';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getRemoteCart } from '@/store/slices/dashboard';
import { getRemoteStarage } from '@/store/slices/feed';
import { getAllFunds } from '@/store/slices/funds';
import { cartLoadingFromUnable, scrollDown } from '@/store/slices/onboarding';

/** An empty cart is only one once the stored cart is known to hold nothing more. */
function cartStatus({ auth, dashboardReducer: cart }: RootState) {
  // Funds on hand win over any load still running.
  if (cart.selectedFunds.length > 0) return 'full';
  // Without a sign-in there is no stored cart to wait for. A `cartToRestore` that isn't there yet
  // doesn't count as empty: signed in, with nothing loading, it gives 'failed'.
  const isKnown = cart.cartToRestore?.length === 0 || !auth.id;
  if (cart.cartLoading.length > 0 || cart.remoteCartLoading || (cart.allFundsLoading && !isKnown)) return 'loading';
  return isKnown ? 'empty' : 'failed';
}

/** How the cart stands. Each time its page shows, the funds and the progress of the account opening are loaded. */
export function useCart() {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => state.auth.id);
  const status = useAppSelector(cartStatus);
  const isVerifying = useAppSelector((state) => Boolean(state.onboardingReducer.verificationStatus));
  const comesFromRefusal = useAppSelector((state) => state.onboardingReducer.cartLoadingUnable);
  const milestone = useAppSelector(milestoneOf);
  useFocusEffect(
    useCallback(() => {
      // `id` is a dependency, so signing in while the page shows starts the loads too.
      if (!id) return;
      dispatch(getRemoteStarage());
      dispatch(getAllFunds());
    }, [dispatch, id]),
  );
  useEffect(() => {
    if (isVerifying && milestone) dispatch(scrollDown(milestone !== 9 && milestone !== 10));
  }, [dispatch, isVerifying, milestone]);
  useEffect(() => {
    // The flag outlasts the loading and is dropped once the status is settled.
    if (comesFromRefusal && status !== 'loading') dispatch(cartLoadingFromUnable(false));
  }, [dispatch, comesFromRefusal, status]);
  const retry = () => {
    dispatch(getRemoteCart());
    dispatch(getAllFunds());
  };
  return { status, retry };
}
