import { useEffect, useState } from 'react';
import { isThaiApplicant } from '@/services/account-opening/accountOpening';
import { useAppSelector } from '@/store/hooks';
import { isByPassport } from '@/store/selectors';

/** Whether the customer has come with a passport. */
export function useIsForeigner() {
  const progress = useAppSelector(({ onboardingReducer }) => onboardingReducer.progress);
  const [isForeigner, setForeigner] = useState(isByPassport(progress));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way of proof decides first
  useEffect(() => {
    isThaiApplicant().then((isThai) => setForeigner(!isThai));
  }, [progress.channel]);
  return isForeigner;
}
