import type { Effect } from 'redux-saga/effects';
import type { Next } from '@/navigation/pages';
import { applicant, storedSection } from '@/services/applicationRecords';
import { customerPaths as paths } from '@/services/customerPaths';
import { endCorrections, hasOpenCorrection } from '@/services/openCorrection';
import { tellTrouble } from '@/services/outcome';
import { removeSpouse } from '@/services/spouse';
import { type ApplicantDetails, isMarried } from '@/shared/applicantDetails';
import { backToReview, saveApplicant } from './applicant';
import { call } from './effects';
import { saveWork } from './occupation';
import { savePart } from './steps';

/** Whom the applicant is married to. Where nobody can have told of a spouse, nobody waits until there is none. */
function* settleSpouse(isCorrected: boolean) {
  const spouse = yield* call(storedSection<{ spouseFirstName: string; spouseLastName: string }>, 'spouse_detail');
  if (spouse) {
    const { spouseFirstName: firstName, spouseLastName: lastName } = spouse;
    return yield* savePart(paths.putSpouse, { firstName, lastName, identificationNo: '0' });
  }
  const person = yield* call(storedSection<ApplicantDetails>, 'personal_detail');
  if (!person || isMarried(person.maritalStatus)) return true;
  const removal = removeSpouse();
  const refusal = isCorrected && (yield* call(() => removal));
  if (refusal) tellTrouble(refusal);
  return !refusal;
}

/**
 * The company gets what the review shows: another phone may have told it something else. Who the applicant is and where they
 * live goes out again only where a correction came to no end, since the registration office looks at it each time. Gives the
 * page where the application goes on: the review, unless something is missing or was not saved.
 */
export function* sendReviewed(): Generator<Effect, Next, unknown> {
  const isCorrected = yield* call(hasOpenCorrection);
  if (!(yield* settleSpouse(isCorrected))) return undefined;
  if (isCorrected && !(yield* saveApplicant(yield* call(applicant), true))) return undefined;
  const occupation = yield* call(storedSection, 'occupation_detail');
  const workplace = yield* call(storedSection, 'workplace_address');
  if (occupation && workplace && !(yield* saveWork({ ...occupation, ...workplace }))) return undefined;
  const next = yield* backToReview('1', '2', '3', '4');
  if (next?.[0] === 'AllDetails') yield* call(endCorrections);
  return next;
}
