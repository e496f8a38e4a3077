/*
 * Animates the three areas of the chart from what is drawn to a new graph. The effect sets the
 * start and the target, and each frame moves one share from 0 to 1, from which all heights are
 * worked out at render.
 */
import { useEffect, useRef, useState } from 'react';
import type { RetirementResult, SeriesPoint } from '@/services/types';
import { wantsNoMotion } from '@/ui/noMotion';

type Areas = Pick<RetirementResult['graph'], 'lineChartRMF' | 'lineChartPVD' | 'lineChartEST'>;

const between = (before: readonly SeriesPoint[] = [], after: readonly SeriesPoint[], part: number) =>
  after.map(({ x, y }) => {
    // An age that was not drawn before rises from 0. Half way from 100 to 300 the height is 200.
    const start = before.find((point) => point.x === x)?.y ?? 0;
    return { x, y: start + (y - start) * part };
  });

/** The areas on their way to the heights that they are to have: they rise within a second, and take two to change. */
export function useGrowing(graph: Areas): Areas {
  const [part, setPart] = useState(wantsNoMotion() ? 1 : 0);
  const [target, setTarget] = useState(graph);
  const before = useRef<Areas>(undefined);
  const drawn: Areas = {
    lineChartRMF: between(before.current?.lineChartRMF, target.lineChartRMF, part),
    lineChartPVD: between(before.current?.lineChartPVD, target.lineChartPVD, part),
    lineChartEST: between(before.current?.lineChartEST, target.lineChartEST, part),
  };
  // Holds the heights of the latest render, so a graph that arrives in mid-movement starts from
  // what is on the screen and does not jump.
  const last = useRef(drawn);
  last.current = drawn;
  useEffect(() => {
    const isFirst = before.current === undefined;
    before.current = isFirst ? { lineChartRMF: [], lineChartPVD: [], lineChartEST: [] } : last.current;
    setTarget(graph);
    if (wantsNoMotion()) return setPart(1);
    setPart(0);
    let frame = 0;
    let start: number | undefined;
    const grow = (now: number) => {
      start ??= now;
      const next = Math.min(1, (now - start) / (isFirst ? 1000 : 2000));
      setPart(next);
      if (next < 1) frame = requestAnimationFrame(grow);
    };
    frame = requestAnimationFrame(grow);
    // Without this the old movement would go on setting the share beside the new one.
    return () => cancelAnimationFrame(frame);
  }, [graph]);
  return drawn;
}
