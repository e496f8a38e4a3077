import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';

/** Tells why what a page shows could not be loaded anew: it stays, and may not be all any more. */
export function useOutOfDate(error: string | undefined) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (error) dispatch(showAlert(error));
  }, [dispatch, error]);
}
