import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { replacePage } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { reasonOf } from '@/services/http';
import type { Id } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { useAppDispatch } from '@/store/hooks';
import { clearResponse, type PlacedOwn } from '@/store/slices/orderWizards';
import { FullScreenLoader } from '@/ui/FullScreenLoader';

interface Props {
  /** The action that places the order. */
  request: { type: string };
  isRunning: boolean;
  answer: '' | PlacedOwn;
  error?: string;
  /** Is told the number of the order, and what else its receipt shows. */
  completion: 'CompletionRedeem' | 'CompletionSwitch';
  receipt: object;
  /** Where a refusal leads back to. */
  confirmation: RouteName;
}

/** As a receipt shows it: nothing where there is none. */
export const receiptFigure = (quantity: Id, decimals = 2) => (Number(quantity) ? formatMoney(quantity, decimals) : '');

/**
 * Places an order as it opens, and leads on once it is known what came of it. No code has confirmed that order: nothing that
 * customers can press, and no link, leads to such a page.
 */
export function OwnOrderPage({ request, isRunning, answer, error, completion, receipt, confirmation }: Props) {
  const dispatch = useAppDispatch();
  const { key } = useRoute();
  const [isSent, setSent] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever is drawn anew
  useEffect(() => {
    dispatch(clearResponse());
    dispatch(request);
    setSent(true);
  }, []);
  useEffect(() => {
    if (!isSent || isRunning) return;
    setSent(false);
    dispatch(clearResponse());
    const ReferenceID = answer ? answer.data?.transactionNo : undefined;
    const messages = [reasonOf(answer || { error })];
    if (ReferenceID) replacePage(key, completion, { ReferenceID, ...receipt });
    else replacePage(key, 'ErrorMessageBack', { backScreen: confirmation, messages });
  }, [isSent, isRunning, answer, error, completion, receipt, confirmation, key, dispatch]);
  return <FullScreenLoader isLoading />;
}
