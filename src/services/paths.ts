/**
 * Which requests may be sent again by themselves after a lost connection. The method doesn't tell: many reads here are
 * POST or PUT. So each path says it where it is written: `again` for reads and for saves that leave the same result,
 * `once` for orders, payments, codes and new accounts. What no table names is never repeated.
 */
const repeats = new Map<string, boolean>();

const marked = (may: boolean) => (path: string) => {
  repeats.set(path, may);
  return path;
};
export const again = marked(true);
export const once = marked(false);

/** Callers append ids and queries to a path: the longest entry that it begins with decides. */
export function mayRepeat(path: string) {
  let longest = '';
  for (const entry of repeats.keys()) if (entry.length > longest.length && path.startsWith(entry)) longest = entry;
  return repeats.get(longest) ?? false;
}
