import { useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import { familyDetailsFields } from '@/shared/onboardingFields';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { store } from '@/store';
import { useAppDispatch } from '@/store/hooks';
import { sendFamilyDetails } from '@/store/slices/onboarding';
import type { ProfileState } from '@/store/slices/profile';
import { useChildren } from './childFields';
import { EarlierForm, StoredForm } from './EarlierForm';
import { familyValues } from './formValues';
import { useKnownProfile } from './useKnownProfile';

const form = 'familyDetails';

const { spouseFirstName, spouseLastName, spouseIdentificationNo } = familyDetailsFields;
const spouse: FieldDefinitions = {
  _spouse: { title: true, text: texts.spouseDetails },
  firstName: { ...spouseFirstName, placeholder: texts.firstNameGeneric },
  lastName: { ...spouseLastName, placeholder: texts.lastNameGeneric },
  id: { ...spouseIdentificationNo, placeholder: texts.idNumber },
};

export function FamilyDetailsForm({ profile }: { profile: ProfileState }) {
  const dispatch = useAppDispatch();
  const [known] = useState(() => familyValues(profile));
  const { children, more } = useChildren(form, store.getState().form[form]?.values ?? known);
  const send = (values: FormValues) => {
    const said = Object.entries(values).filter(([, value]) => value !== undefined && value !== '');
    // Without a family there is nothing to send.
    if (said.length === 0 && Object.keys(known).length === 0) return go('OccupationDetails');
    dispatch(sendFamilyDetails(Object.fromEntries(said.filter(([, value]) => value !== null))));
  };
  return (
    <StoredForm name={form} fields={{ ...spouse, children }} initialValues={known} onSubmit={send}>
      {more}
    </StoredForm>
  );
}

/** Spouse and children, as an application once asked for them. */
export default function FamilyDetails({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const { profile, awaited } = useKnownProfile();
  return (
    <EarlierForm dot={3} lead={texts.completeFamilyDetails} isReKyc={params?.isReKyc}>
      {awaited ?? <FamilyDetailsForm profile={profile} />}
    </EarlierForm>
  );
}
