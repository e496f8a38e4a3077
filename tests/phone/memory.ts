import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** What a phone keeps for the app while that starts anew. Its folder is gone with the phone. */
export function startMemory() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  return {
    folder,
    stored: new Map<string, string>(),
    secrets: new Map<string, string>(),
    /** The topics of push messages that it has joined. */
    topics: new Set<string>(),
    /** What lies among the customer's photos. */
    photos: [] as string[],
    /** Folders that an iPhone doesn't copy into iCloud. */
    spared: new Set<string>(),
    /** The app's own files. */
    files: () =>
      readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((each) => each.isFile())
        .map(({ parentPath, name }) => join(parentPath, name)),
    /** What it said aloud. */
    spoken: [] as string[],
    /** What the app threw or reported, and what no phone would draw. */
    errors: [] as string[],
    end: () => rmSync(folder, { recursive: true }),
  };
}
export type Memory = ReturnType<typeof startMemory>;
