import { useEffect, useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import type { FormValues } from '@/shared/fieldDefinition';
import { onboardingFields } from '@/shared/onboardingFields';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { store } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeField } from '@/store/slices/form';
import { sendIdentityDetails, whatIsYourNationality } from '@/store/slices/onboarding';
import { EarlierForm, StoredForm } from '../EarlierForm';
import { personValues } from '../formValues';
import { adapted } from '../useAddressFields';
import { useKnownProfile } from '../useKnownProfile';

/** The form of the personal details has the same record: what either holds is there in the other. */
const form = 'Personal Details';
const fields = adapted(onboardingFields['Identity Details'], {
  numberId: { placeholder: mapOnboarding.personalDetailsIDNumber, maxLength: 13 },
  birthday: { placeholder: mapOnboarding.personalDetailsDOB },
});
/** Only Thai customers have such a card. */
const thai = { typeId: { code: '1' }, nationality: { abbr: 'TH', code: '0', value: 'THAI', name: 'THAI' } };

export function IdentityDetailsForm({ known }: { known: FormValues }) {
  const dispatch = useAppDispatch();
  const [started] = useState(known);
  useEffect(() => {
    // After a new start the app has forgotten what they said.
    if (!store.getState().onboardingReducer.nationality) dispatch(whatIsYourNationality('THAI'));
    for (const [field, value] of Object.entries(thai)) dispatch(changeField(form, field, value));
  }, [dispatch]);
  const send = (values: FormValues) => dispatch(sendIdentityDetails(values));
  return <StoredForm name={form} fields={fields} initialValues={started} onSubmit={send} />;
}

/** What is printed on the Thai ID card, to be compared with the official register. */
export default function IdentityCard({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const isFromPlatform = useAppSelector(({ auth }) => auth.fromFernlink);
  const { profile, awaited } = useKnownProfile();
  return (
    <EarlierForm dot={2} lead={mapOnboarding.completeIdentityCardDetails} isReKyc={params?.isReKyc}>
      {awaited ?? <IdentityDetailsForm known={isFromPlatform ? personValues(profile, true) : {}} />}
    </EarlierForm>
  );
}
