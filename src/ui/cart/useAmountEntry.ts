import { useMemo, useState } from 'react';
import type { Fund } from '@/services/types';
import { readAmount } from '@/shared/amounts';
import { formatMoney, withoutZeros } from '@/shared/formats';
import { fieldTexts } from '@/shared/texts/fields';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { getMinimumPurchase } from '@/store/selectors';

const texts = textTable({
  least: ['*Minimum purchase amount ', '*จำนวนซื้อขั้นต่ำ '],
  thb: ['THB', 'บาท'],
});

/** What is typed as the amount of an order, and whether the fund takes so little. */
export function useAmountEntry(fund: Fund, begin = '') {
  const t = useText();
  const [text, setText] = useState(begin);
  const least = useAppSelector(useMemo(() => getMinimumPurchase(fund), [fund]));
  const read = readAmount(text);
  const isUnread = text !== '' && read === undefined;
  const amount = read ?? 0;
  const fits = amount > 0 && amount >= least;
  return {
    text,
    amount,
    fits,
    wrong: text !== '' && !fits,
    /** What may be entered. */
    note: isUnread ? t(fieldTexts.unreadAmount) : `${t(texts.least)}${withoutZeros(least)} ${t(texts.thb)}`,
    type: setText,
    /** The field is left: too little becomes the minimum, which the customer still has to confirm. */
    settle: () => isUnread || setText(formatMoney(fits ? amount : amount > 0 ? least : 0)),
  };
}
