import { useEffect, useState } from 'react';
import type { PageProps } from '@/navigation/pages';
import { onboardingFields } from '@/shared/onboardingFields';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { store } from '@/store';
import { useAppDispatch } from '@/store/hooks';
import { changeField } from '@/store/slices/form';
import { sendIdentityDetails } from '@/store/slices/onboarding';
import { EarlierForm, StoredForm } from './EarlierForm';
import { personValues } from './formValues';
import { adapted } from './useAddressFields';

/** The form of the personal details has the same record: what either holds is there in the other. */
const form = 'Personal Details';
const fields = adapted(onboardingFields['Identity Details'], {
  numberId: { placeholder: mapOnboarding.personalDetailsIDNumber, maxLength: 13 },
  birthday: { placeholder: mapOnboarding.personalDetailsDOB },
});
/** Only Thai customers have such a card. */
const thai = { typeId: { code: '1' }, nationality: { abbr: 'TH', code: '0', value: 'THAI', name: 'THAI' } };

/** What is printed on the Thai ID card, to be compared with the official register. */
export default function IdentityCard({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const dispatch = useAppDispatch();
  const [known] = useState(() => {
    const { auth, profileReducer } = store.getState();
    return auth.fromFernlink ? personValues(profileReducer, true) : {};
  });
  useEffect(() => {
    for (const [field, value] of Object.entries(thai)) dispatch(changeField(form, field, value));
  }, [dispatch]);
  return (
    <EarlierForm dot={2} lead={mapOnboarding.completeIdentityCardDetails} isReKyc={params?.isReKyc}>
      <StoredForm
        name={form}
        fields={fields}
        initialValues={known}
        onSubmit={(values) => dispatch(sendIdentityDetails(values))}
      />
    </EarlierForm>
  );
}
