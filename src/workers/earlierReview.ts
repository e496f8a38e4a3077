import { storage } from '@/platform/storage';
import { type Section, sameAsCardKey } from '@/services/account-opening/applicationRecords';
import { outcomeOf, whyNot } from '@/services/outcome';
import type { Answer } from '@/services/types';
import { changeField } from '@/store/slices/form';
import { type editData, hideEditLoading, showEditLoading } from '@/store/slices/onboarding';
import { setNdidErrorCode } from '@/store/slices/profile';
import { sendContactAddressSaga, sendResidentialAddressSaga } from './addresses';
import { errorDetailsAlert } from './alerts';
import { sendPersonalDetailsSaga } from './applicant';
import { call, put } from './effects';
import { sendFamilyDetailsSaga } from './family';
import { sendOccupationDetailsSaga, sendWorkplaceAddressSaga } from './occupation';
import { settleForm } from './settleForm';
import { sendBankDetailsSaga } from './submission';

type Values = Record<string, unknown>;
type Sent = Answer | boolean | undefined;

const isSaved = (answer: Sent) => answer === true || (!!answer && outcomeOf(answer) === 'saved');

/** Sends a section, and tells why it wasn't saved. */
const told = (send: (values: Values) => unknown) =>
  function* (values: Values) {
    const answers = [yield* call(send, values)].flat() as Answer[];
    const refused = answers.find((answer) => !isSaved(answer));
    if (refused) yield* errorDetailsAlert('', whyNot(refused));
    return answers;
  };

/** A card that the registration office has refused can be corrected from then on. */
function* sendPerson(payload: Values) {
  const answer = yield* sendPersonalDetailsSaga({ payload });
  yield* put(setNdidErrorCode(answer.errorCode));
  return answer;
}

interface Sender {
  send: (values: Values) => unknown;
  /** The form of an earlier application that asks for the same. */
  form?: string;
  /** Where the steps of an application keep it on the phone. */
  kept: Section[];
}
const addresses: Pick<Sender, 'form' | 'kept'> = {
  form: 'Personal Details',
  kept: ['residential_address', 'contact_address'],
};

const senders: Readonly<Record<string, Sender>> = {
  'Personal Details': { send: told(sendPerson), form: 'Personal Details', kept: ['personal_detail'] },
  'Contact Details': { send: sendContactAddressSaga, ...addresses },
  'Residential Details': { send: sendResidentialAddressSaga, ...addresses },
  'Occupation Details': {
    send: told(sendOccupationDetailsSaga),
    form: 'Occupation Details',
    kept: ['occupation_detail'],
  },
  'Workplace Details': { send: told(sendWorkplaceAddressSaga), kept: ['workplace_address'] },
  'Family Details': { send: told(sendFamilyDetailsSaga), kept: ['spouse_detail'] },
  'Bank Details': { send: sendBankDetailsSaga, kept: ['bank_detail'] },
};

/** Saves a section in the review of an earlier form, and shows that. What else asks for it knows the correction then. */
export function* editDataSaga({ payload: { form: name, data } }: ReturnType<typeof editData>) {
  const sender = senders[name];
  if (!sender) return;
  const { send, form = '', kept } = sender;
  yield* put(showEditLoading(name));
  try {
    const answers = [yield* call(send, { ...data, edit: true })].flat() as Sent[];
    if (!answers.every(isSaved)) return;
    for (const [field, value] of Object.entries(data)) yield* put(changeField(form, field, value));
    if (kept.includes('contact_address')) yield* call(() => storage.write(sameAsCardKey(), 'false'));
    yield* settleForm(form, ...kept);
  } finally {
    yield* put(hideEditLoading(name));
  }
}
