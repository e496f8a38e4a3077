import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { onReturn } from '@/platform/onReturn';
import type { PendingOrder } from '@/services/types';
import { store } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPendingOrder, paymentIsBusy } from '@/store/selectors';
import { followPaidOrder, requestPendingOrders } from '@/store/slices/payment';

/** The order as it waits now. Once it doesn't, the page has nothing left to offer, and what became of it is told. */
export function useWaitingOrder(item: PendingOrder) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const order = useAppSelector(getPendingOrder(item.OrderId));
  const { pendingOrders, pendingOrdersLoading } = useAppSelector((state) => state.paymentReducer);
  const hasFailed = useAppSelector(requestPendingOrders.error) !== undefined;
  const isBusy = useAppSelector(paymentIsBusy);
  const load = useCallback(() => void dispatch(requestPendingOrders()), [dispatch]);
  useFocusEffect(load);
  // The only one that waited is gone with an empty list, which proves nothing and counts as a failure.
  const isGone = (!order || hasFailed) && pendingOrders !== null && !pendingOrdersLoading && !isBusy;
  useEffect(() => {
    if (!isGone) return;
    const follow = () => {
      // What the store knew before the page asked says nothing yet.
      if (store.getState().paymentReducer.pendingOrdersLoading || !navigation.isFocused()) return;
      dispatch(followPaidOrder(item));
    };
    follow();
    // Whoever comes back may have paid meanwhile.
    return onReturn(follow);
  }, [isGone, navigation, dispatch, item]);
  return { order, isBusy, hasFailed, load };
}
