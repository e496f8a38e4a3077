/**
 * Round values for the lines of a chart, at most so many apart: from the one below the lowest value to the one above the
 * highest.
 */
export function gridValues(values: readonly number[], parts = 7) {
  let [lowest, highest] = [Math.min(...values), Math.max(...values)];
  // What never changed runs through the middle.
  if (lowest === highest) [lowest, highest] = [lowest * 0.95, highest * 1.05 || 1];
  // Binary fractions fall a hair beside the round values that they stand for.
  const hair = 1e-9;
  const least = ((highest - lowest) / parts) * (1 - hair);
  const power = 10 ** Math.floor(Math.log10(least));
  const step = ([1, 2, 5].find((part) => part * power >= least) ?? 10) * power;
  const first = Math.floor(lowest / step + hair);
  const last = Math.ceil(highest / step - hair);
  const decimals = Math.max(1, Math.ceil(-Math.log10(step)));
  const labels = Array.from({ length: last - first + 1 }, (_, line) => ((first + line) * step).toFixed(decimals));
  return { labels, from: first * step, to: last * step };
}
