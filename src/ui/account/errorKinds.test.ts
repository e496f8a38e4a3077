import { expect, test } from 'vitest';
import { type ErrorKind, type ErrorParams, errorKindOf } from './errorKinds';

const details = [{ errorCode: 'E1', errorDesc: 'No such account' }];

test.each<[params: Partial<ErrorParams>, kind: ErrorKind]>([
  [{ errorCode: 'APIERROR', errorDetails: [] }, 'general'],
  [{ errorCode: 'EV', errorMessage: 'No such account', error: 'error' }, 'message'],
  [{ errorCode: 'EV', errorDetails: details, error: 'error' }, 'list'],
  [{ errorCode: 'EV', errorDetails: [], error: 'error' }, 'general'],
  [{ errorCode: 'EPC', error: 'DOPA_API_ERROR' }, 'connection'],
  [{ errorDetails: details, error: 'error' }, 'list'],
  [{ error: 'DOPA_API_ERROR' }, 'register'],
  [{ errorCode: 'E7', error: 'error' }, 'refusal'],
  [{ errorCode: 'E7', errorMessage: 'The address is not complete.', error: 'error' }, 'message'],
  [{ dopa_pvd_error: 'DOPA_PVD_ERROR' }, 'fundMismatch'],
  [{ error: 'errorCrs' }, 'taxForm'],
  [{ errorCode: 'E0' }, 'mismatch'],
])('%j is told as %s', (params, kind) => {
  expect(errorKindOf(params)).toBe(kind);
});
