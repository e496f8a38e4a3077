import type { TextEntry } from './language';

/**
 * Makes a text table from rows `key: [English, Thai]`. The table gives an entry by its key; the order of the rows is the
 * order of `Object.values(table)`. A row that lacks a language does not compile.
 */
export function textTable<Key extends string | number>(
  rows: Readonly<Record<Key, readonly [english: string, thai: string]>>,
): Readonly<Record<Key, TextEntry>> {
  const table = {} as Record<Key, TextEntry>;
  for (const key in rows) {
    const [english, thai] = rows[key];
    table[key] = { english, thai };
  }
  return table;
}
