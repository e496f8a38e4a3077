import { post } from '@/services/http';
import { fundsPaths } from '@/services/paths/fundsPaths';
import type { AllocationRecord } from '@/services/types';
import { useAnswer } from '../useAnswer';

type Answer = Partial<Pick<AllocationRecord, 'data'>> & { chartData?: AllocationRecord['chartData'] | [] };

/** Null when there is nothing, undefined for what is no answer. */
function allocationOf({ data, chartData }: Answer) {
  if (data?.length === 0 || Array.isArray(chartData)) return null;
  return data && chartData && { data, chartData };
}

/**
 * What the sample plan with this `id` is made of, or the model portfolio of this `riskLevel`: null when there is nothing,
 * undefined while it is on its way or could not be had.
 */
export function useAllocation(by: 'id' | 'riskLevel', picked: number) {
  const { answer, retry } = useAnswer(`${by} ${picked}`, async () =>
    picked ? post<Answer>(fundsPaths.getAssetAllocation, { params: { [by]: picked } }) : { data: [] },
  );
  const found = answer ? allocationOf(answer) : undefined;
  return { found, hasFailed: answer !== undefined && found === undefined, retry };
}
