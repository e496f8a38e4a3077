/** Thai wall time, written as if it were UTC. */
export const wallTime = (at = Date.now()) => new Date(at + 7 * 3_600_000).toISOString();

/** "08-15" of a year to come: what a paper says that never runs out. */
export const inFiveYears = (day: string) => `${Number(wallTime().slice(0, 4)) + 5}-${day}`;
