import { existsSync } from 'node:fs';
import { expect, test, vi } from 'vitest';

vi.mock('@/platform/config', () => ({ config: { ENDPOINT_UPLOAD: 'backend/files' } }));

const { legal_documents, legal_documents_android } = await import('./legalDocuments');

test('every key leads to a file in both languages, on Android too', () => {
  const addresses = [legal_documents, legal_documents_android].flatMap(({ thai, english }) =>
    [...Object.values(thai), ...Object.values(english)].map((source) =>
      typeof source === 'object' ? source.uri.replace('bundle-assets://', 'src/shared/') : `.${source}`,
    ),
  );
  expect(addresses).toHaveLength(60);
  expect(addresses.filter((address) => !existsSync(address))).toEqual([]);
});
