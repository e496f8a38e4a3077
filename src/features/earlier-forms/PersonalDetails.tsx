import { useLayoutEffect, useState } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { checkImageSize } from '@/platform/imageSize';
import { nationalityOf } from '@/services/account-opening/accountOpening';
import { referenceDataPaths } from '@/services/paths/referenceDataPaths';
import { thailand } from '@/shared/addresses';
import type { Entry, FieldDefinition, FormValues } from '@/shared/fieldDefinition';
import { text } from '@/shared/language';
import { contactFields, onboardingFields } from '@/shared/onboardingFields';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { required } from '@/shared/validation';
import { type RootState, store } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { resetForm } from '@/store/slices/form';
import { earlierForm, sendPersonalDetails, sendSelfie } from '@/store/slices/onboarding';
import type { ProfileState } from '@/store/slices/profile';
import { requestGenders, requestMaritalStatus } from '@/store/slices/reference';
import { useCountries, useList } from '@/ui/kyc/useList';
import { useNamedList } from '@/ui/kyc/useNamedList';
import { EarlierForm, StoredForm } from './EarlierForm';
import {
  type CardField,
  cardComplaint,
  cardFields,
  lockedFields,
  personSaid,
  personTold,
  personValues,
} from './formValues';
import { ProfileImage } from './ProfileImage';
import { adapted, offered, useAddressFields } from './useAddressFields';
import { useKnownProfile } from './useKnownProfile';
import { useTold } from './useTold';

const form = 'Personal Details';

/** What they said themselves counts, then their record. */
function isThaiHere(state: RootState) {
  const { nationalityCode } = state.profileReducer.personalDetails ?? {};
  const said = state.onboardingReducer.nationality;
  if (said || !nationalityCode) return (said || nationalityOf(state)) === 'THAI';
  return nationalityCode === '0';
}

const ofCard = (field: CardField): FieldDefinition => ({
  validate: [
    required,
    (value) => {
      const complaint = cardComplaint(field, value);
      return complaint && text(complaint);
    },
  ],
});

const ofForeigner: Readonly<Record<string, FieldDefinition>> = {
  firstNameTh: { hide: true },
  lastNameTh: { hide: true },
  lazerCode: { hide: true },
  numberId: { placeholder: texts.passportId, keyboardType: 'default' },
};
const ofThai: Readonly<Record<string, FieldDefinition>> = {
  ...Object.fromEntries(cardFields.map((field) => [field, ofCard(field)])),
  numberId: { ...ofCard('numberId'), placeholder: texts.personalDetailsIDNumber, maxLength: 13 },
  nationality: { constant: true },
};

/** The fields as the applicant and the choices made in them want them. */
function useFields({ personalDetails }: ProfileState, known: FormValues, isThai: boolean) {
  const refusal = useAppSelector(({ profileReducer }) => profileReducer.ndidErrorCode);
  const isSame = useAppSelector(({ form: { [form]: state } }) => state?.values.sameAddress !== false);
  const [home, contact] = [useAddressFields(form, ''), useAddressFields(form, 'contact')];
  const nationalities = useNamedList(referenceDataPaths.getNationalityNames);
  const countries = offered(useCountries());
  const locked = isThai ? lockedFields(known, refusal) : [];
  const own = isThai ? ofThai : ofForeigner;
  const person = adapted(adapted(onboardingFields[form], own), {
    ...Object.fromEntries(locked.map((field) => [field, { noEdit: true }])),
    lastName: { placeholder: texts.lastName },
    _title2: { text: texts.personalDetailsResidential },
    sameAddress: { description: texts.personalDetailsCorrespondence },
    expireDate: { hide: personalDetails?.identificationExpiryFlag === 'Y' },
    gender: offered(useList('genders', requestGenders)),
    nationality: offered({ ...nationalities, items: nationalities.items.filter(({ code }) => isThai || code !== '0') }),
    phone: { noEdit: !!known.phone },
    maritalStatus: offered(useList('maritalStatuses', requestMaritalStatus)),
    country: { ...countries, defaultValue: thailand },
    ...home,
  });
  if (isSame) return person;
  return {
    ...person,
    ...adapted(contactFields, {
      _title3: { text: texts.contactDetails },
      contactCountry: { ...countries, defaultValue: thailand },
      ...contact,
    }),
  };
}

interface Props {
  profile: ProfileState;
  isThai: boolean;
}

export function PersonalDetailsForm({ profile, isThai }: Props) {
  const dispatch = useAppDispatch();
  const [known] = useState(() => personValues(profile, isThai));
  // What was typed about a card doesn't belong to a passport, and the other way round.
  useLayoutEffect(() => {
    const [held, own] = [store.getState().form[form]?.values, known].map(
      (values) => values?.typeId as Entry | undefined,
    );
    if (held?.code !== own?.code) dispatch(resetForm(form, known));
  }, [dispatch, known]);
  useTold(form, personTold);
  const send = (values: FormValues) => dispatch(sendPersonalDetails(personSaid(values), earlierForm));
  return <StoredForm name={form} fields={useFields(profile, known, isThai)} initialValues={known} onSubmit={send} />;
}

/** Who applies and where they live, as an application once asked for it. */
export default function PersonalDetails({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const isThai = useAppSelector(isThaiHere);
  const taken = useAppSelector(({ onboardingReducer }) => onboardingReducer.avatar);
  const { profile, awaited } = useKnownProfile();
  const takePhoto = () =>
    go('CameraScreen', {
      type: 'front',
      onPictureTaken: ({ uri }: { uri?: string }) =>
        uri && checkImageSize(uri, () => dispatch(sendSelfie(uri, true)), language),
    });
  return (
    <EarlierForm dot={2} lead={texts.completePersonalDetails} isReKyc={params?.isReKyc}>
      {awaited ?? (
        <>
          <ProfileImage avatar={taken ?? profile.personalDetails?.avatar?.url} takePhoto={takePhoto} />
          <PersonalDetailsForm key={String(isThai)} profile={profile} isThai={isThai} />
        </>
      )}
    </EarlierForm>
  );
}
