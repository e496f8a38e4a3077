import type { Content } from '../answer';

/**
 * What the client has to know of each path, said where the path is written.
 *
 * May a request be sent again by itself after a lost connection? The method doesn't tell: many reads here are POST or PUT.
 * So it is `again` for reads and for saves that leave the same result, and `once` for orders, payments, codes and new
 * accounts. What no table names is never repeated.
 *
 * And what does the answer hold: a 'list' or a 'record', under `data` unless another key is named? Whoever asks gets just
 * that, or the reason why there is none; an 'optional' record is null where there is none. `least` names the texts and lists
 * that pages need to draw it. A plain save, and what is told in another way, is answered as it comes.
 *
 * Where an empty list would decide about money, or deny what somebody knows to be there, it is `insisted`: one odd answer is
 * no proof that there is nothing, so the client asks once more before it says so.
 */
interface Entry extends Content {
  repeats: boolean;
  insists?: boolean;
}
const entries = new Map<string, Entry>();

type More = Omit<Content, 'holds' | 'under'>;

const marked =
  (repeats: boolean) =>
  (path: string, holds?: Content['holds'], under = 'data', more: More = {}) => {
    entries.set(path, { repeats, holds, under, ...more });
    return path;
  };
export const again = marked(true);
export const once = marked(false);
export function insisted(path: string, under = 'data', more: More = {}) {
  entries.set(path, { repeats: true, insists: true, holds: 'list', under, ...more });
  return path;
}

const unknown: Entry = { repeats: false, under: 'data' };

/** Callers append ids and queries to a path: the longest entry that it begins with decides. */
export function entryOf(path: string) {
  let longest = '';
  for (const entry of entries.keys()) if (entry.length > longest.length && path.startsWith(entry)) longest = entry;
  return entries.get(longest) ?? unknown;
}
