import { expect, test } from 'vitest';
import { type ErrorKind, type ErrorParams, errorKindOf } from './errorKinds';

test.each<[params: Partial<ErrorParams>, kind: ErrorKind]>([
  [{ errorCode: 'APIERROR', errorDetails: [] }, 'general'],
  [{ errorCode: 'EV', error: 'error' }, 'message'],
  [{ errorCode: 'EPC', error: 'DOPA_API_ERROR' }, 'connection'],
  [{ errorDetails: [], error: 'error' }, 'list'],
  [{ error: 'DOPA_API_ERROR' }, 'register'],
  [{ errorCode: 'E7', error: 'error' }, 'refusal'],
  [{ errorCode: 'E7', errorMessage: 'The address is not complete.', error: 'error' }, 'message'],
  [{ dopa_pvd_error: 'DOPA_PVD_ERROR' }, 'fundMismatch'],
  [{ error: 'errorCrs' }, 'taxForm'],
  [{ errorCode: 'E0' }, 'mismatch'],
])('%j is told as %s', (params, kind) => {
  expect(errorKindOf(params)).toBe(kind);
});
