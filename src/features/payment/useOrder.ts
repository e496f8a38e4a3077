import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getOrderRows } from '@/store/selectors';
import { requestOrder } from '@/store/slices/payment';

interface Order {
  OrderId: string;
  UnitholderId: string;
  /** What tells of the order: each new piece of news asks for it again. */
  news?: string;
  /** Leaves the page: the order could not be read, or it has no funds. */
  onMissing: (why: 'failed' | 'empty') => void;
}

/** The funds of an order as the service knows them now; undefined until it has said so. */
export function useOrder({ OrderId, UnitholderId, news = OrderId, onMissing }: Order) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [asked, setAsked] = useState<string>();
  const known = useAppSelector(getOrderRows(OrderId));
  const rows = asked === news ? known : undefined;
  useEffect(() => {
    dispatch(requestOrder(OrderId, UnitholderId));
    setAsked(news);
  }, [dispatch, OrderId, UnitholderId, news]);
  const missing = rows === 'failed' ? 'failed' : rows?.length === 0 ? 'empty' : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leaves once, however often the page is drawn
  useEffect(() => {
    if (isFocused && missing) onMissing(missing);
  }, [isFocused, missing]);
  return rows === 'failed' || missing ? undefined : rows;
}
