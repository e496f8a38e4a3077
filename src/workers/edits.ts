import { type editData, hideEditLoading, showEditLoading } from '@/store/slices/onboarding';
import { sendContactAddressSaga, sendResidentialAddressSaga } from './addresses';
import { sendPersonalDetailsSaga } from './applicant';
import { call, put } from './effects';
import { sendFamilyDetailsSaga } from './family';
import { sendOccupationDetailsSaga, sendWorkplaceAddressSaga } from './occupation';
import { sendBankDetailsSaga } from './submission';

/** What sends each form of the profile, by its name. */
const senders: Readonly<Record<string, (values: Record<string, unknown>) => unknown>> = {
  'Personal Details': (payload) => sendPersonalDetailsSaga({ payload }),
  'Contact Details': sendContactAddressSaga,
  'Residential Details': sendResidentialAddressSaga,
  'Occupation Details': sendOccupationDetailsSaga,
  'Workplace Details': sendWorkplaceAddressSaga,
  'Family Details': sendFamilyDetailsSaga,
  'Bank Details': sendBankDetailsSaga,
};

/** Saves one form of the profile. It shows that it is being saved. */
export function* editDataSaga({ payload: { form, data } }: ReturnType<typeof editData>) {
  yield* put(showEditLoading(form));
  try {
    const send = senders[form];
    if (send) yield* call(send, { ...data, edit: true });
  } finally {
    yield* put(hideEditLoading(form));
  }
}
