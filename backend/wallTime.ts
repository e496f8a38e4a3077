/** Thai wall time, written as if it were UTC. */
export const wallTime = (at = Date.now()) => new Date(at + 7 * 3_600_000).toISOString();
