import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { go } from '@/navigation/go';
import { detailsCorrection, spouseCorrection } from '@/services/account-opening/corrections';
import { correctionComplaint, isMarried } from '@/shared/applicantDetails';
import { applicationSections } from '@/shared/texts/profile';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { saveInOrder } from '@/store/slices/profile';
import { requestOnBoarding } from '@/store/slices/reference';
import { AppText } from '@/ui/AppText';
import { DetailsForm } from '@/ui/kyc/DetailsForm';
import { NationalityConfirmModal } from '@/ui/kyc/NationalityConfirmModal';
import type { Spouse } from '@/ui/kyc/SpouseForm';
import { useIsForeigner } from '@/ui/kyc/useIsForeigner';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { size, tone } from '@/ui/theme';
import { EditStep, tellImpossible } from './EditStep';

/** Corrects who the customer is. Whoever is married goes on to their spouse, and both are saved together. */
export default function EditProfileStep_1() {
  const t = useText();
  const dispatch = useAppDispatch();
  const [known] = useState(useProfileSections().details);
  const [details, setDetails] = useState(known);
  const [asks, setAsks] = useState(false);
  /** As it was left, for whoever has come back from there. */
  const spouse = useRef<Spouse>(undefined);
  const isForeigner = useIsForeigner();
  const email = useAppSelector(({ auth }) => auth.email);
  const { nationalitiesSanction: nationalities, nationalities: all } = useAppSelector(({ editReducer }) => editReducer);
  // What was chosen before may not be offered any more.
  const nationality = [...nationalities, ...all].find(({ code }) => code === details.nationality?.code)?.name;
  const retry = nationalities.length === 0 ? () => void dispatch(requestOnBoarding()) : undefined;

  const save = () => {
    setAsks(false);
    if (details.nationality?.code === '1') return tellImpossible();
    if (isMarried(details.maritalStatus)) {
      // What can't be changed here is read again when all is sent.
      const dataEditProfileStep_1 = { ...details, lazerCode: '' };
      const keep = (typed: Spouse) => {
        spouse.current = typed;
      };
      return go('EditProfileStep_2', { message: 'next', dataEditProfileStep_1, typed: spouse.current, keep });
    }
    const { profileReducer } = store.getState();
    dispatch(saveInOrder([detailsCorrection(details, profileReducer, isForeigner), spouseCorrection('-', '-')]));
  };
  return (
    <EditStep
      missing={correctionComplaint(details, known, isForeigner)}
      onSave={() => (details.nationality?.code === '0' ? save() : setAsks(true))}
    >
      <AppText type="b16" role="heading" style={styles.title}>
        {t(applicationSections.details)}
      </AppText>
      <DetailsForm
        corrects
        details={details}
        onChange={(change) => setDetails((now) => ({ ...now, ...change }))}
        isForeigner={isForeigner}
        email={email}
        nationalities={{ items: nationalities, retry, says: nationality }}
        hasFixedPhone
        asksGender={false}
      />
      <NationalityConfirmModal
        visible={asks}
        name={nationality ?? ''}
        onConfirm={save}
        onCancel={() => setAsks(false)}
      />
    </EditStep>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: size(16), color: tone.white } });
