import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { requestOrderDays } from '@/store/slices/dashboard';

/** Asks when the funds of the cart would be bought, anew each time the page shows. True while it waits for the answers. */
export function useOrderDays() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const funds = useAppSelector(({ dashboardReducer }) =>
    dashboardReducer.selectedFunds.map(({ fund_no }) => fund_no).join(),
  );
  useEffect(() => {
    if (isFocused && funds) dispatch(requestOrderDays());
  }, [dispatch, isFocused, funds]);
  return useAppSelector(({ dashboardReducer }) =>
    dashboardReducer.selectedFunds.some(({ fund_no }) => !dashboardReducer.orderDays[fund_no]),
  );
}
