import { useEffect, useState } from 'react';
import { isThaiApplicant } from '@/services/accountOpening';
import { useAppSelector } from '@/store/hooks';

/** Whether the customer has come with a passport. */
export function useIsForeigner() {
  const channel = useAppSelector(({ onboardingReducer }) => onboardingReducer.progress.channel);
  const [isForeigner, setForeigner] = useState(channel === 'foreigner');
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way of proof decides first
  useEffect(() => {
    isThaiApplicant().then((isThai) => setForeigner(!isThai));
  }, [channel]);
  return isForeigner;
}
