import { useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { thailand } from '@/shared/addresses';
import type { FieldDefinition, FormValues } from '@/shared/fieldDefinition';
import { onboardingFields } from '@/shared/onboardingFields';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { earlierForm, sendOccupationDetails } from '@/store/slices/onboarding';
import type { ProfileState } from '@/store/slices/profile';
import { requestIncomeSources, requestMonthlyIncomes, requestOccupations } from '@/store/slices/reference';
import { useCountries, useList } from '@/ui/kyc/useList';
import { EarlierForm, StoredForm } from './EarlierForm';
import { fundSources, isInWords, workSaid, worksNowhere, workTold, workValues } from './formValues';
import { adapted, offered, useAddressFields } from './useAddressFields';
import { useKnownProfile } from './useKnownProfile';
import { useTold } from './useTold';

const form = 'Occupation Details';

const workplace = [
  '_title2',
  'companyName',
  'companyCountry',
  'companyAddress1',
  'companyAddress2',
  'subDistrict',
  'companyProvince',
  'companyDistrict',
  'companyZipCode',
];

/** The fields as the choices made in them want them. */
function useFields() {
  const language = useLanguage();
  const occupation = useAppSelector(({ form: { [form]: state } }) => state?.values.occupation);
  const places = useAddressFields(form, 'company');
  const hide = worksNowhere(occupation);
  const inWords = (field: Parameters<typeof isInWords>[0], placeholder: FieldDefinition['placeholder']) => ({
    placeholder,
    hide: !isInWords(field, occupation),
  });
  return adapted(onboardingFields[form], {
    occupation: offered(useList('occupations', requestOccupations)),
    occupationOther: inWords('occupationOther', texts.occupation_occupationOther),
    businessOther: inWords('businessOther', texts.occupation_businessOther),
    monthlyIncome: offered(useList('monthlyIncomes', requestMonthlyIncomes)),
    sourceOfIncome: offered(useList('incomeSources', requestIncomeSources)),
    sourceOfFund: { dropDownData: fundSources(language) },
    ...Object.fromEntries(workplace.map((name) => [name, { ...places[name], hide }])),
    companyCountry: { ...offered(useCountries()), hide, defaultValue: thailand },
  });
}

export function OccupationDetailsForm({ profile }: { profile: ProfileState }) {
  const dispatch = useAppDispatch();
  const [known] = useState(workValues(profile, useLanguage()));
  useTold(form, workTold, true);
  const { identification, firstName, lastName } = profile.personalDetails ?? {};
  // The countries are checked for a person.
  const person = { numberId: identification?.no, firstName, lastName };
  const stored = profile.occupationDetails?.sourceOfFundCode;
  const send = (values: FormValues) =>
    dispatch(sendOccupationDetails({ ...person, ...workSaid(values, stored) }, earlierForm));
  return <StoredForm name={form} fields={useFields()} initialValues={known} onSubmit={send} />;
}

/** What the customer lives on and where they work, as an application once asked for it. */
export default function OccupationDetails({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const { profile, awaited } = useKnownProfile();
  return (
    <EarlierForm dot={2} lead={texts.completeOccupationDetails} isReKyc={params?.isReKyc}>
      {awaited ?? <OccupationDetailsForm profile={profile} />}
    </EarlierForm>
  );
}
