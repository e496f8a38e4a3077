import type { Section } from '@/services/account-opening/applicationRecords';
import { copySections } from '@/services/account-opening/companyCopies';
import { resetForm } from '@/store/slices/form';
import { call, put, select } from './effects';

/**
 * A form of an earlier application was accepted: nothing in it is unsent any more, and the next steps find on the phone what
 * it had asked for.
 */
export function* settleForm(form: string, ...sent: Section[]) {
  const values = yield* select(({ form: { [form]: state } }) => state?.values);
  if (values) yield* put(resetForm(form, values));
  // Without the copy the steps ask once more: nothing is lost.
  yield* call(() => copySections(sent).catch((error) => console.warn('The sections could not be copied.', error)));
}
