import { storage } from '@/platform/storage';
import { referenceCode } from '@/services/mail';
import { requestChangePassword } from '@/store/slices/session';
import { call, select } from './effects';
import { changePasswordOktaSaga } from './passwords';

interface Operation {
  /** What the page of the code was opened with and the operation needs, with the value of each where it is missing. */
  takes: Record<string, unknown>;
  /** What happens once the code was right, up to the page that comes next. */
  carryOut: (request: Record<string, unknown>) => Generator;
}

/** Everything that a customer confirms with a code, by the name that the asking page gives it. */
export const operations: Readonly<Record<string, Operation>> = {
  'Forgot-Password2': { takes: {}, carryOut: sendResetLink },
};

function* sendResetLink() {
  const email = yield* select(({ auth }) => auth.email);
  yield* call(storage.write, 'email_changePassword', email);
  const request = requestChangePassword({ email, pop: true, message: 'changepassword', refcode: referenceCode() });
  yield* call(changePasswordOktaSaga, request);
}
