import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Bank } from '@/store/slices/dashboard';
import {
  checkPaymentStatusKBank,
  checkPaymentStatusVud,
  checkVUDDsoPaymentStatus,
  clearPaymentData,
} from '@/store/slices/payment';
import { FullScreenLoader } from '@/ui/FullScreenLoader';

/** How often the bank is asked, and how long. */
const pace = 10_000;
const patience = 180_000;

/** Waits while the customer pays in the bank's app. With `returned` a link of that bank has led here after a sign-in. */
export default function VudLoading({ route: { params } }: PageProps<{ returned: Bank }>) {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state.paymentReducer.vudPaymentStatus);
  const before = useRef(answer);
  const isWaiting = useRef(false);
  const returned = params?.returned;

  const end = useCallback(
    (page: 'SuccessPayment' | 'FailedPayment') => {
      if (!isWaiting.current) return;
      isWaiting.current = false;
      go(page);
      // The other page still needs to know which order it was.
      if (page === 'SuccessPayment') dispatch(clearPaymentData());
    },
    [dispatch],
  );
  useFocusEffect(
    useCallback(() => {
      isWaiting.current = true;
      const givingUp = setTimeout(end, patience, 'FailedPayment');
      const polling = setInterval(() => isWaiting.current && dispatch(checkVUDDsoPaymentStatus()), pace);
      return () => {
        isWaiting.current = false;
        clearTimeout(givingUp);
        clearInterval(polling);
      };
    }, [dispatch, end]),
  );
  useEffect(() => {
    if (returned) dispatch(returned === 'kb' ? checkPaymentStatusKBank() : checkPaymentStatusVud());
  }, [dispatch, returned]);
  useEffect(() => {
    if (answer === before.current) return;
    const { sipStatus, error } = answer.data ?? {};
    if (sipStatus === '002') end('SuccessPayment');
    else if (sipStatus === '003' || (typeof error === 'string' && error)) end('FailedPayment');
  }, [answer, end]);
  return <FullScreenLoader isLoading />;
}
