import { useEffect } from 'react';
import { receiptSeen } from '@/services/orders/orderAttempts';

const aMoment = 2000;

/** A receipt counts as seen once it has stood for a moment, or was closed. An app that ends before has shown nothing. */
export function useReceiptSeen() {
  useEffect(() => {
    const timer = setTimeout(receiptSeen, aMoment);
    return () => {
      clearTimeout(timer);
      receiptSeen();
    };
  }, []);
}
