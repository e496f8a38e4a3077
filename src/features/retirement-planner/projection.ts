import type { RetirementResult, SeriesPoint } from '@/services/types';
import { gridValues } from '@/ui/chartGrid';

/** Years between the ages that the chart names, by how many years it shows at most. */
const steps = [
  [8, 1],
  [10, 2],
  [20, 3],
  [30, 4],
  [Number.POSITIVE_INFINITY, 10],
] as const;

/** The ages that stand below the chart. A plan without years has the usual ones. */
export function ageTicks(from: number, to: number): number[] {
  if (to <= from) return ageTicks(25, 75);
  const [, step] = steps.find(([most]) => to - from <= most) ?? steps[0];
  return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) => from + index * step);
}

const highest = (points: readonly SeriesPoint[]) => Math.max(0, ...points.map(({ y }) => y));

/** The lines behind the chart: all that is drawn lies below the highest one. */
export function amountLines({ graph, wellnessScore }: RetirementResult, withInflation: boolean) {
  const drawn = highest([...graph.lineChartPVD, ...graph.lineChartEST, ...(withInflation ? graph.lineChartAFRT : [])]);
  const top = withInflation ? Math.max(wellnessScore.actualBalRetAllYear * 1.25, drawn) : drawn;
  return top > 0 ? gridValues([0, top], 4) : gridValues([0, 500_000], 5);
}

/** The last age at which there is still something left. */
export function lastsUntil({ input, graph, wellnessScore, wealthAfterRetirement }: RetirementResult) {
  if (wealthAfterRetirement.EstScoreRatio >= 100) return Number(input.P_Age_End);
  const last = wellnessScore.actualBalRetAllYear > 0 && graph.lineChartEST.findLast(({ y }) => y > 0);
  return last ? last.x : Number(input.P_Age_Retire);
}

/** What is there on the day of retirement, then what is left at each later age that the chart names. */
export function balances({ input, graph }: RetirementResult): SeriesPoint[] {
  const ages = ageTicks(Number(input.P_Age_Start), Number(input.P_Age_End));
  return graph.lineChartEST.filter(({ x }) => x === Number(input.P_Age_Retire) || ages.includes(x));
}
