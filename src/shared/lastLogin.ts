/**
 * The time of a sign-in as the identity service tells it, "31/12/2023 20:15:00" in universal time, in Thai time: for the
 * settings (`shown`) and for a mail (`written`). Undefined when it can't be read.
 */
export function lastLoginTexts(told = '') {
  const parts = /^(\d\d)\/(\d\d)\/(\d{4}) (\d\d):(\d\d)/.exec(told)?.slice(1).map(Number);
  if (!parts) return undefined;
  const [day = 0, month = 0, year = 0, hour = 0, minute = 0] = parts;
  return thaiTime(Date.UTC(year, month - 1, day, hour, minute));
}

export function thaiTime(instant: number) {
  const [date = '', time = ''] = new Date(instant + 7 * 3_600_000).toISOString().split('T');
  const [year = '', month, day] = date.split('-');
  const clock = time.slice(0, 5);
  return { shown: `${day}/${month}/${year.slice(2)} ${clock}`, written: `${day}-${month}-${year} ${clock}:00` };
}
