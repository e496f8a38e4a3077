import { useEffect, useRef } from 'react';
import type { PageProps } from '@/navigation/pages';
import { useAppDispatch } from '@/store/hooks';
import { type EndedPlan, requestCancelRSP } from '@/store/slices/orderWizards';
import { FullScreenLoader } from '@/ui/FullScreenLoader';

/** Ends a plan, and waits for the page that tells what came of it. */
export default function SendCancelRequest({ route: { params } }: PageProps<{ data: EndedPlan }>) {
  const dispatch = useAppDispatch();
  const plan = useRef(params?.data);
  useEffect(() => {
    if (plan.current) dispatch(requestCancelRSP(plan.current));
  }, [dispatch]);
  return <FullScreenLoader isLoading />;
}
