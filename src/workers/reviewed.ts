import type { Effect } from 'redux-saga/effects';
import type { Next } from '@/navigation/pages';
import { applicant, storedSection } from '@/services/account-opening/applicationRecords';
import { areCopies } from '@/services/account-opening/companyCopies';
import { isSameAddress } from '@/services/account-opening/corrections';
import { endCorrections, hasOpenCorrection } from '@/services/account-opening/openCorrection';
import { removeSpouse, saveSpouse } from '@/services/account-opening/spouse';
import { get } from '@/services/http';
import { tellTrouble } from '@/services/outcome';
import { profilePaths as paths } from '@/services/paths/profilePaths';
import type { Address, Answer, PersonalDetails } from '@/services/types';
import { type ApplicantDetails, isMarried } from '@/shared/applicantDetails';
import { calendarDay } from '@/shared/dates';
import { mapPersonalDetailsData } from '@/shared/profileValues';
import { getReviewPage } from '@/store/selectors';
import { backToReview, saveApplicant } from './applicant';
import { all, call, select } from './effects';
import { saveWork } from './occupation';

/** Whom the applicant is married to. Where nobody can have told of a spouse, nobody waits until there is none. */
async function settleSpouse(isCorrected: boolean) {
  const spouse = await storedSection<Record<'spouseFirstName' | 'spouseLastName', string>>('spouse_detail');
  if (spouse) return saveSpouse(spouse.spouseFirstName, spouse.spouseLastName);
  const person = await storedSection<ApplicantDetails>('personal_detail');
  if (!person || isMarried(person.maritalStatus)) return undefined;
  const removal = removeSpouse();
  return isCorrected ? removal : undefined;
}

/** What a correction can change of the applicant. */
const ofPerson = [
  'title',
  'titleOther',
  'firstName',
  'lastName',
  'firstNameTh',
  'lastNameTh',
  'birthDate',
  'maritalStatusCode',
  'nationalityCode',
  'identificationNo',
  'identificationExpireDate',
] as const;

/** Whether the company has the applicant and both addresses as they stand on this phone. What can't be read may differ. */
function* isOnRecord(values: Record<string, unknown>) {
  const { detail, residentialAddress, contactAddress } = mapPersonalDetailsData(values);
  // They were filled in elsewhere, and only there.
  if (!detail) return true;
  const [{ data: person = {} }, { data: card }, { data: home }] = yield* all([
    () => get<Answer<PersonalDetails>>(paths.getPersonalDetails),
    () => get<Answer<Address>>(paths.getResidentialAddressDetails + paths.addressQuery),
    () => get<Answer<Address>>(paths.getContactAddressDetails + paths.addressQuery),
  ]);
  const { no: identificationNo, expireDate } = person.identification ?? {};
  const [birthDate, identificationExpireDate] = [person.birthDate, expireDate].map(calendarDay);
  const record = { ...person, birthDate, identificationNo, identificationExpireDate };
  return (
    ofPerson.every((name) => String(record[name] ?? '') === String(detail[name] ?? '')) &&
    isSameAddress(card, residentialAddress) &&
    isSameAddress(home, contactAddress)
  );
}

/**
 * The company gets what the review shows: another phone may have told it something else. Who the applicant is and where they
 * live goes out again only where it has something else, since the registration office looks at it each time. Gives the page
 * where the application goes on: the review, unless something is missing or was not saved. Where nobody has touched what the
 * company told, it has it all.
 */
export function* sendReviewed(): Generator<Effect, Next, unknown> {
  const review = yield* select(getReviewPage);
  const isOpen = yield* call(hasOpenCorrection);
  if (!isOpen && (yield* call(areCopies))) return [review, { message: '', type: '' }];
  const values = yield* call(applicant);
  const isCorrected = isOpen || !(yield* call(isOnRecord, values));
  const refusal = yield* call(settleSpouse, isCorrected);
  if (refusal) return void tellTrouble(refusal);
  if (isCorrected && !(yield* saveApplicant(values, 'editing'))) return undefined;
  const occupation = yield* call(storedSection, 'occupation_detail');
  const workplace = yield* call(storedSection, 'workplace_address');
  if (occupation && workplace && !(yield* saveWork({ ...occupation, ...workplace }))) return undefined;
  const next = yield* backToReview('1', '2', '3', '4');
  if (next?.[0] === review) yield* call(endCorrections);
  return next;
}
