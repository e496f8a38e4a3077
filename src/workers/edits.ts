/*
 * Saves one form of the profile by handing its values to the saga that is listed under the form's
 * name. The loading sign of that form goes up before and comes down after, whatever happens
 * between. Senders wrapped in told raise an alert for a refused answer; the others are called as
 * they are.
 */
import { outcomeOf, whyNot } from '@/services/outcome';
import type { Answer } from '@/services/types';
import { type editData, hideEditLoading, showEditLoading } from '@/store/slices/onboarding';
import { sendContactAddressSaga, sendResidentialAddressSaga } from './addresses';
import { errorDetailsAlert } from './alerts';
import { sendPersonalDetailsSaga } from './applicant';
import { call, put } from './effects';
import { sendFamilyDetailsSaga } from './family';
import { sendOccupationDetailsSaga, sendWorkplaceAddressSaga } from './occupation';
import { sendBankDetailsSaga } from './submission';

type Values = Record<string, unknown>;

/** Sends a section, and tells why it wasn't saved. */
const told = (send: (values: Values) => unknown) =>
  function* (values: Values) {
    // A sender gives one answer or, like the family one, a list of two. Wrapping and flattening
    // makes a plain list of either.
    const answers = [yield* call(send, values)].flat() as Answer[];
    // Only the first refusal is told: a family save refused twice raises one alert.
    const refused = answers.find((answer) => outcomeOf(answer) !== 'saved');
    if (refused) yield* errorDetailsAlert('', whyNot(refused));
  };

/** What sends each form of the profile, by its name. */
const senders: Readonly<Record<string, (values: Values) => unknown>> = {
  'Personal Details': told((payload) => sendPersonalDetailsSaga({ payload })),
  'Contact Details': sendContactAddressSaga,
  'Residential Details': sendResidentialAddressSaga,
  'Occupation Details': told(sendOccupationDetailsSaga),
  'Workplace Details': told(sendWorkplaceAddressSaga),
  'Family Details': told(sendFamilyDetailsSaga),
  'Bank Details': sendBankDetailsSaga,
};

/** Saves one form of the profile. It shows that it is being saved. */
export function* editDataSaga({ payload: { form, data } }: ReturnType<typeof editData>) {
  yield* put(showEditLoading(form));
  try {
    const send = senders[form];
    // A name without a sender sends nothing, yet its loading sign still goes up and comes down.
    if (send) yield* call(send, { ...data, edit: true });
  } finally {
    // In finally, so that a sender that throws doesn't leave the form loading.
    yield* put(hideEditLoading(form));
  }
}
