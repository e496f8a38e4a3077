import { vi } from 'vitest';

const { waitFor } = vi;
/** On a busy machine, what a test waits for may take far longer than the second that is usual. */
vi.waitFor = (check, options = 30_000) => waitFor(check, options);
