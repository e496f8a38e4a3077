/*
 * Saves the survey of the application and chooses the page that follows, by whether the customer
 * is only saving, is Thai, brings funds or has a tax residence on record.
 */
import { go } from '@/navigation/go';
import { isThaiApplicant } from '@/services/account-opening/accountOpening';
import { applicantTaxRecord } from '@/services/account-opening/taxResidences';
import { customerPaths } from '@/services/paths/customerPaths';
import { bringsFunds } from '@/store/selectors';
import { call, select } from './effects';
import { savePart, stepWorker } from './steps';

/** Step 5. Who has no tax residence on record yet, and comes from abroad, begins with the first one. */
export const onboardingSurveySaga = stepWorker(function* (answers: object, { isSave }) {
  // A failed save names no next page.
  if (!(yield* savePart(customerPaths.putOnboardingSurvey, answers))) return undefined;
  if (isSave || (yield* call(isThaiApplicant))) {
    return (yield* select(bringsFunds))
      ? ['Converted_step_6', { message: 'id card' }]
      : ['crsFormList', { message: 'open_mf' }];
  }
  // No record at all opens the error and names no page either. A record with an empty list counts
  // as having no residence, and leads to the choice of a country.
  const record = yield* call(applicantTaxRecord);
  if (!record) return void go('Modal', { error: 'errorCrs', message: 'open_mf' });
  return record.CRS_Tax_Residence?.length
    ? ['crsFormList', { message: 'open_mf' }]
    : ['crsFormCountry', { message: 'open_mf', nationality: 'Other' }];
});
