import { useMemo, useState } from 'react';
import type { Fund } from '@/services/types';
import { readAmount } from '@/shared/amounts';
import { formatMoney } from '@/shared/formats';
import { useAppSelector } from '@/store/hooks';
import { getMinimumPurchase } from '@/store/selectors';

/** What is typed as the amount of an order, and whether the fund takes so little. */
export function useAmountEntry(fund: Fund, begin = '') {
  const [text, setText] = useState(begin);
  const least = useAppSelector(useMemo(() => getMinimumPurchase(fund), [fund]));
  const amount = readAmount(text) ?? 0;
  const fits = amount > 0 && amount >= least;
  return {
    text,
    amount,
    least,
    fits,
    wrong: text !== '' && !fits,
    type: (typed: string) => setText(typed.replace(/[^\d.,]/g, '')),
    /** The field is left: too little becomes the minimum, which the customer still has to confirm. */
    settle: () => setText(formatMoney(fits ? amount : amount > 0 ? least : 0)),
  };
}
