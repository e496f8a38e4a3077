import type { Effect } from 'redux-saga/effects';
import type { Next } from '@/navigation/pages';
import { applicant, storedSection } from '@/services/applicationRecords';
import { endCorrections, hasOpenCorrection } from '@/services/openCorrection';
import { tellTrouble } from '@/services/outcome';
import { removeSpouse, saveSpouse } from '@/services/spouse';
import { type ApplicantDetails, isMarried } from '@/shared/applicantDetails';
import { backToReview, saveApplicant } from './applicant';
import { call } from './effects';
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

/**
 * The company gets what the review shows: another phone may have told it something else. Who the applicant is and where they
 * live goes out again only where a correction came to no end, since the registration office looks at it each time. Gives the
 * page where the application goes on: the review, unless something is missing or was not saved.
 */
export function* sendReviewed(): Generator<Effect, Next, unknown> {
  const isCorrected = yield* call(hasOpenCorrection);
  const refusal = yield* call(settleSpouse, isCorrected);
  if (refusal) return void tellTrouble(refusal);
  if (isCorrected && !(yield* saveApplicant(yield* call(applicant), true))) return undefined;
  const occupation = yield* call(storedSection, 'occupation_detail');
  const workplace = yield* call(storedSection, 'workplace_address');
  if (occupation && workplace && !(yield* saveWork({ ...occupation, ...workplace }))) return undefined;
  const next = yield* backToReview('1', '2', '3', '4');
  if (next?.[0] === 'AllDetails') yield* call(endCorrections);
  return next;
}
