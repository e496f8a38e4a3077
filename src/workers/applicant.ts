import type { Effect } from 'redux-saga/effects';
import { go } from '@/navigation/go';
import type { Next } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { mailingAddress, sameAsCardKey } from '@/services/account-opening/applicationRecords';
import { noteSent } from '@/services/account-opening/companyCopies';
import { keepCardNumber } from '@/services/account-opening/taxResidences';
import { noteReview } from '@/services/account-opening/wayToReview';
import { get, put as send } from '@/services/http';
import { outcomeOf, tellTrouble } from '@/services/outcome';
import { customerPaths as paths } from '@/services/paths/customerPaths';
import type { Answer, CustomerProgress, PersonalDetails } from '@/services/types';
import { type Address, addressRecord, missingPart } from '@/shared/addresses';
import { withCountryCode } from '@/shared/mobileNumber';
import { mapPersonalDetailsData, overRecord, paperIn, personIn } from '@/shared/profileValues';
import { bringsFunds, getReviewPage } from '@/store/selectors';
import { earlierForm, type OnboardingState } from '@/store/slices/onboarding';
import { setNdidErrorCode } from '@/store/slices/profile';
import { aside, call, put, select } from './effects';
import { getPersonalDetailsSaga, keepSaved } from './profile';
import { settleForm } from './settleForm';
import { savePart, stepWorker } from './steps';

type Values = Record<string, unknown>;

/** The applicant alone, without an address. */
export function* sendPersonalDetailsSaga({ payload: values }: { payload: Values }) {
  const known = yield* select(({ profileReducer }) => profileReducer.personalDetails ?? {});
  const { valueTitle, titleNameThOther } = values;
  const titleOther = valueTitle === '99' || !valueTitle ? titleNameThOther : '';
  const paper = { ...known.identification, issuedCountry: known.identificationIssueCountry };
  const params = {
    ...overRecord({ ...personIn(values), titleOther }, known),
    mobile: withCountryCode(String(values.phone ?? '').replace(/\D/g, '')),
    identification: overRecord(paperIn(values), paper),
  };
  const answer = yield* call(send<Answer>, paths.putPersonalDetails, { params });
  if (answer.data) {
    // A number that takes codes stays, whatever was sent.
    yield* keepSaved({
      personalDetails: { ...known, ...params, mobile: known.mobile || params.mobile } as PersonalDetails,
    });
    yield* aside(getPersonalDetailsSaga);
  }
  return answer;
}

/**
 * Only the registration office finds that a card differs: its notice leads back to where the card was typed, or to the review
 * after an edit.
 */
function tellPersonalTrouble(answer: Answer, key: string) {
  const code = answer.errorCode ?? '';
  if (code === 'EPA') return go('UnableToProceed', { error: 'ERROR', step: '' });
  const isAboutCard = ['EDOPAR', 'EDOPAF', 'EPC'].includes(code);
  const isEdit = key === 'editing';
  const step = isEdit || key === earlierForm ? '' : 'address';
  tellTrouble(answer, isAboutCard ? { error: '', ndidOpenAccountFlow: !isEdit, step } : undefined);
}

/** Who has shown the card at a shop isn't asked for it again. Undefined when nobody can say. */
function* wasAtShop() {
  // Customers of the earlier systems have no such record before they have come along.
  if (yield* select(bringsFunds)) return false;
  const { data } = yield* call(get<Answer<CustomerProgress>>, paths.getUserProgress);
  return data && data.channel === 'counter_service';
}

/** The call that takes addresses, too, has no record of its own for the paper. */
const detailOf = ({ identification, identificationIssueCountry, ...person }: PersonalDetails) => ({
  ...person,
  identificationNo: identification?.no,
  identificationTypeCode: identification?.typeCode,
  identificationExpireDate: identification?.expireDate,
  identificationIssuedCountry: identificationIssueCountry,
});
const personOf = ({
  identificationNo: no,
  identificationTypeCode: typeCode,
  identificationExpireDate: expireDate,
  identificationIssuedCountry: identificationIssueCountry,
  ...person
}: Values) =>
  ({ ...person, identificationIssueCountry, identification: { no, typeCode, expireDate } }) as PersonalDetails;

/** Sends who the applicant is and where they live, and tells whether all of it was saved. */
export function* saveApplicant(values: Values, key: string) {
  const email = (yield* select(({ auth }) => auth.email)) || values.email;
  const sections = mapPersonalDetailsData({ ...values, email });
  if (!sections.detail) {
    tellTrouble({});
    return false;
  }
  const details = yield* call(sendPersonalDetailsSaga, { payload: { ...values, email } });
  const hasShownCard = yield* wasAtShop();
  if (hasShownCard === undefined) {
    tellTrouble({});
    return false;
  }
  const path = hasShownCard
    ? paths.putDetailResidentialAddrContactAddr_noDopaCheck
    : paths.putDetailResidentialAddrContactAddr;
  const known = yield* select(({ profileReducer }) => profileReducer.personalDetails ?? {});
  const params = { ...sections, detail: overRecord(sections.detail, detailOf(known)) };
  const whole = yield* call(send<Answer>, path, { params });
  const refused = [whole, details].find((answer) => outcomeOf(answer) !== 'saved');
  yield* put(setNdidErrorCode(refused?.errorCode));
  if (refused) {
    tellPersonalTrouble(refused, key);
    return false;
  }
  const { detail, ...addresses } = params;
  yield* keepSaved({ ...addresses, personalDetails: { ...known, ...personOf(detail) } });
  const isWhole = key !== 'editing' || (yield* call(keepCardNumber));
  if (!isWhole) tellTrouble({});
  return isWhole;
}

/** The mail address as the service takes it. */
const mailRecord = (type: string, address: Address) => ({ mailingAddressType: type, ...addressRecord(address) });

/**
 * After an edit the review follows. Mail that goes to the address that was edited is sent there from now on; where there is no
 * such address any more, its own step asks. `sources` are those that the edit can have changed.
 */
export function* backToReview(...sources: string[]): Generator<Effect, Next, unknown> {
  const mail = yield* call(mailingAddress);
  if (mail && sources.includes(mail.type)) {
    if (missingPart(mail.address)) {
      const page = (yield* select(bringsFunds)) ? 'Converted_step_4_change_all' : 'PersonalAddforDoc';
      return [page, { message: 'editing', type: '' }];
    }
    if (!(yield* savePart(paths.putMailingAddress, mailRecord(mail.type, mail.address)))) return undefined;
  }
  return [yield* select(getReviewPage), { message: '', type: '' }];
}

/** Where the details lead that were sent for something else than the first pass. */
const after: Readonly<Record<string, Next>> = {
  converted_customer: ['Converted_take_photo_idcard_front_example'],
  'editing type ID': ['AllDetails', { message: 'id card', type: '' }],
};

/** Step 2 carries step 1 as well. */
export const sendPersonalAddressesSaga = stepWorker(function* (values: Values, { key = '' }) {
  if (!(yield* saveApplicant(values, key))) return undefined;
  yield* call(() => noteSent('personal_detail', 'residential_address', 'contact_address'));
  if (key === 'editing') return yield* backToReview('1', '2');
  if (key === earlierForm) {
    yield* call(() => storage.write(sameAsCardKey(), 'false'));
    yield* settleForm('Personal Details', 'personal_detail', 'residential_address', 'contact_address');
  }
  // The photographs come after it: whoever leads back from there to the review finds the new address.
  if (key === 'converted_customer') yield* call(noteReview);
  return after[key] ?? ['PersonalOcc', { message: '', type: '' }];
});

type Mail = Partial<OnboardingState['mailingAddress']>;

export const sendMailingAddressSaga = stepWorker(function* ({ type = '', zipcode, ...address }: Mail, { key = '' }) {
  const place = { ...address, zipCode: zipcode } as Address;
  if (!(yield* savePart(paths.putMailingAddress, mailRecord(type, place)))) return undefined;
  yield* call(() => noteSent('document_address'));
  if (key === 'editing') return [yield* select(getReviewPage), { message: 'editing', type: '' }];
  const page = (yield* select(bringsFunds)) ? 'Converted_step_5' : 'Poll';
  return [page, { message: key === 'id card' ? key : '', type: '' }];
});
