import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type ComponentProps, type ReactNode, useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Known } from '@/store/selectors';
import { askAgain } from '@/store/slices/profile';
import { PageTrouble } from '../PageTrouble';
import { Skeleton } from '../Skeleton';
import { size } from '../theme';

interface Look extends Pick<ComponentProps<typeof PageTrouble>, 'onBlue' | 'small'> {
  /** Stands where the real content is going to. */
  skeleton?: ReactNode;
  /** What loads it, and whether that still runs; if not what asks for all that is unknown. */
  request?: readonly [ask: () => UnknownAction, isRunning: (state: RootState) => boolean | undefined];
}

const usual = [askAgain, ({ profileReducer }: RootState) => profileReducer.asksAgain] as const;

/**
 * For a page, or a part of it, that has to know these of the customer: what shows in its place while one of them is unknown.
 * It is asked for with each visit, and the customer can try again.
 *
 *     const unknown = useUnknown([getUnitholderId]);
 *     if (unknown) return unknown;
 */
export function useUnknown(
  facts: readonly ((state: RootState) => Known<unknown>)[],
  { onBlue, small, skeleton, request: [request, isRunning] = usual }: Look = {},
): ReactNode {
  const dispatch = useAppDispatch();
  const isUnknown = useAppSelector((state) => facts.some((fact) => fact(state) === undefined));
  const isAsking = useAppSelector(isRunning);
  const [waits, setWaits] = useState(true);
  const ask = useCallback(() => {
    setWaits(true);
    dispatch(request());
  }, [dispatch, request]);
  useFocusEffect(
    useCallback(() => {
      if (isUnknown) ask();
    }, [isUnknown, ask]),
  );
  // What others ask for meanwhile takes the notice away only when it succeeds.
  useEffect(() => (isAsking ? () => setWaits(false) : undefined), [isAsking]);
  if (!isUnknown) return undefined;
  if (!waits) return <PageTrouble onBlue={onBlue} small={small} onRetry={ask} />;
  if (skeleton) return skeleton;
  return (
    <View style={{ flex: 1, paddingHorizontal: '6%', paddingTop: size(8) }}>
      <Skeleton rows={4} />
    </View>
  );
}
