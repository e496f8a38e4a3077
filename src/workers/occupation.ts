import { noteSent } from '@/services/account-opening/companyCopies';
import { put as send } from '@/services/http';
import { outcomeOf, tellTrouble } from '@/services/outcome';
import { customerPaths as paths } from '@/services/paths/customerPaths';
import type { Answer, OrderCheck } from '@/services/types';
import { addressIn, addressRecord } from '@/shared/addresses';
import type { Occupation } from '@/shared/occupation';
import { fundCountry, overRecord } from '@/shared/profileValues';
import { bringsFunds } from '@/store/selectors';
import { earlierForm } from '@/store/slices/onboarding';
import { refusalAlert } from './alerts';
import { backToReview } from './applicant';
import { all, aside, call, select } from './effects';
import { getOccupationDetailsSaga, getWorkplacelAddressSaga, keepSaved } from './profile';
import { settleForm } from './settleForm';
import { stepWorker } from './steps';

/** What the third step sends. Who the applicant is belongs to it: countries are checked for a person. */
type Values = Partial<Occupation> & {
  companyName?: string;
  companyAddress2?: string;
  companyCountry?: { code?: string } | '';
  numberId?: string;
  firstName?: string;
  lastName?: string;
  /** One section alone is changed: the occupation has been checked before. */
  edit?: boolean;
};

type Validation = Answer<OrderCheck>;

/** Whether the company takes customers with that occupation. A refusal is told with its reasons. */
export function* occupationValidation(params: object) {
  const answer = yield* call(send<Validation>, paths.putCustomerProfilesValidation, { params });
  const { valid, resultDesc, errorDetails } = answer.data ?? {};
  if (valid === false) yield* call(refusalAlert, { message: resultDesc, errorDetails });
  return valid === true;
}

/** Undefined when the occupation was not taken. */
export function* sendOccupationDetailsSaga(values: Values) {
  const { occupation, occupationOther, businessType, businessOther } = values;
  const known = yield* select(({ profileReducer }) => profileReducer.occupationDetails ?? {});
  // Some forms don't ask for the kind of business.
  const named = overRecord({ occupationOther, businessType: businessType?.code, businessOther }, known);
  if (!values.edit) {
    const isTaken = yield* call(occupationValidation, { occupation: occupation?.code, ...named });
    if (!isTaken) return undefined;
  }
  const work = overRecord(
    {
      ...named,
      occupationCode: occupation?.code,
      position: values.position,
      incomeCode: values.monthlyIncome?.code,
      sourceOfIncomeCode: values.sourceOfIncome?.code,
      sourceOfIncomeOther: values.sourceOfIncomeOther,
      sourceOfFundCode: fundCountry(values.sourceOfFund?.code, known.sourceOfFundCode),
      sourceOfFundOther: values.edit ? undefined : '',
      totalAssetValue: values.asset_value,
      objectiveInvestmentCode: values.purpose_of_investment?.value,
      objectiveInvestmentOther: values.purposeOther,
    },
    known,
  );
  const answer = yield* call(send<Answer>, paths.putOccupationDetails, { params: work });
  if (answer.data) {
    yield* keepSaved({ occupationDetails: work });
    yield* aside(getOccupationDetailsSaga);
  }
  return answer;
}

export function* sendWorkplaceAddressSaga(values: Values) {
  const { workplaceAddress, occupationDetails } = yield* select(({ profileReducer }) => profileReducer);
  const workplace = {
    ...workplaceAddress,
    ...addressRecord(addressIn(values, 'company')),
    address2: values.companyAddress2 || '',
    name: values.companyName || '',
  };
  const answer = yield* call(send<Answer>, paths.putWorkplaceAddress, {
    params: { ...workplace, occupation: values.occupation?.code ?? occupationDetails?.occupationCode ?? '' },
  });
  if (answer.data) {
    yield* keepSaved({ workplaceAddress: workplace });
    yield* aside(getWorkplacelAddressSaga);
  }
  return answer;
}

type Verdict = { result: { valid: boolean } };

/**
 * Whether somebody may invest whose money comes from there and who works there. Undefined, and told, when nobody can say.
 */
export function* amlaCountryValidationSaga(values: Values) {
  const { numberId: identificationNo, firstName, lastName, sourceOfFund, companyCountry } = values;
  const countries = [sourceOfFund?.code, companyCountry ? companyCountry.code : undefined];
  for (const countryCode of countries.filter(Boolean)) {
    const answer = yield* call(send<Verdict>, paths.putAmlaCountryValidation, {
      params: { countryCode, identificationNo, firstName, lastName },
    });
    const isTold = outcomeOf(answer, ({ result }: Verdict) => typeof result?.valid === 'boolean') === 'saved';
    if (!isTold) return void tellTrouble({});
    if (!answer.result?.valid) return false;
  }
  return true;
}
export const verificationSanctionListSaga = ({ payload }: { payload: Values }) => amlaCountryValidationSaga(payload);

/** Sends what the applicant lives on and where they work, and tells whether both were saved. */
export function* saveWork(values: Values) {
  const answers = yield* all([() => sendOccupationDetailsSaga(values), () => sendWorkplaceAddressSaga(values)]);
  const failed = answers.filter((answer) => !answer || outcomeOf(answer) !== 'saved');
  if (failed.length > 0) tellTrouble(failed.find(Boolean) ?? {});
  return failed.length === 0;
}

/** Step 3. On the first pass the countries are checked with the whole application. */
export const occupationDetailsSaga = stepWorker(function* (values: Values, { key, isSave }) {
  if (!(yield* saveWork(values))) return undefined;
  yield* call(() => noteSent('occupation_detail', 'workplace_address'));
  if (key === earlierForm) yield* settleForm('Occupation Details', 'occupation_detail', 'workplace_address');
  if (key === 'id card' || isSave) return ['PersonalAddforDoc', { message: key ?? '', type: '' }];

  const isAllowed = yield* call(amlaCountryValidationSaga, values);
  if (isAllowed === undefined) return undefined;
  // Whoever goes on another day chooses the countries anew.
  if (!isAllowed) return ['UnableToProceed', { error: 'ERROR', step: '3' }];
  if (key === 'editing') return yield* backToReview('3');
  return (yield* select(bringsFunds))
    ? ['Converted_step_4_change_all', { message: 'id card' }]
    : ['PersonalAddforDoc', { message: '', type: '' }];
});
