import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { go } from '@/navigation/go';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getOrderRows } from '@/store/selectors';
import { requestOrder } from '@/store/slices/payment';

interface Order {
  OrderId: string;
  UnitholderId: string;
  /** What tells of the order: each new piece of news asks for it again. */
  news?: string;
}

/**
 * An order with its funds as the service knows them now: undefined until it has said so, "failed" when it could not. None,
 * or that of somebody else, leads away.
 */
export function useOrder({ OrderId, UnitholderId, news = OrderId }: Order) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [asked, setAsked] = useState<string>();
  const known = useAppSelector(getOrderRows(OrderId));
  const rows = asked === news ? known : undefined;
  useEffect(() => {
    dispatch(requestOrder(OrderId, UnitholderId));
    setAsked(news);
  }, [dispatch, OrderId, UnitholderId, news]);
  const isOwn = OrderId !== '' && rows !== 'foreign';
  useEffect(() => {
    if (isFocused && !isOwn) go('unsuccessfully_call_center');
  }, [isFocused, isOwn]);
  return { OrderId, UnitholderId, rows: isOwn ? rows : undefined };
}
