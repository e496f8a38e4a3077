import { useCallback, useEffect, useState } from 'react';
import { fundsPaths } from '@/services/fundsPaths';
import { post } from '@/services/http';
import type { AllocationRecord } from '@/services/types';
import { within } from '@/shared/within';
import { useLanguage } from '@/store/hooks';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

type Answer = Partial<Pick<AllocationRecord, 'data'>> & { chartData?: AllocationRecord['chartData'] | [] };

/**
 * What the sample plan with this `id` is made of, or the model portfolio of this `riskLevel`: null when there is nothing,
 * undefined while it is on its way or could not be had. Only the answer for the last pick counts.
 */
export function useAllocation(by: 'id' | 'riskLevel', picked: number) {
  const language = useLanguage();
  const [found, setFound] = useState<AllocationRecord | null>();
  const [hasFailed, setFailed] = useState(false);
  const [tries, setTries] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the service names the funds in the chosen language
  useEffect(() => {
    setFailed(false);
    if (!picked) return setFound(null);
    let wanted = true;
    setFound(undefined);
    within(patience, post<Answer>(fundsPaths.getAssetAllocation, { params: { [by]: picked } })).then((answer) => {
      if (!wanted) return;
      const { data, chartData } = answer ?? {};
      if (data?.length === 0 || Array.isArray(chartData)) setFound(null);
      else if (data && chartData) setFound({ data, chartData });
      else setFailed(true);
    });
    return () => {
      wanted = false;
    };
  }, [by, picked, language, tries]);
  return { found, hasFailed, retry: useCallback(() => setTries((count) => count + 1), []) };
}
