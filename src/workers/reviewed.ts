import type { Effect } from 'redux-saga/effects';
import { applicant, storedSection } from '@/services/applicationRecords';
import { endCorrections, hasOpenCorrection } from '@/services/openCorrection';
import { outcomeOf, tellTrouble } from '@/services/outcome';
import { backToReview, saveApplicant } from './applicant';
import { call } from './effects';
import { sendSpouse } from './family';
import { saveWork } from './occupation';
import type { Next } from './steps';

/**
 * The company gets what the review shows. Where a correction came to no end it may have something else, and all sections go
 * out once more. Gives the page where the application goes on: the review, unless something is missing or was not saved.
 */
export function* sendReviewed(): Generator<Effect, Next, unknown> {
  if (!(yield* call(hasOpenCorrection))) return ['AllDetails'];
  const spouse = yield* sendSpouse({ ...(yield* call(storedSection, 'spouse_detail')), spouseIdentificationNo: '0' });
  if (outcomeOf(spouse) !== 'saved') return void tellTrouble(spouse);
  if (!(yield* saveApplicant(yield* call(applicant), true))) return undefined;
  const work = {
    ...(yield* call(storedSection, 'occupation_detail')),
    ...(yield* call(storedSection, 'workplace_address')),
  };
  if (!(yield* saveWork(work))) return undefined;
  const next = yield* backToReview('1', '2', '3', '4');
  if (next?.[0] === 'AllDetails') yield* call(endCorrections);
  return next;
}
