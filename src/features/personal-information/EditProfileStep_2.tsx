import { useState } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { detailsCorrection, spouseCorrection } from '@/services/account-opening/corrections';
import type { ApplicantDetails } from '@/shared/applicantDetails';
import { store } from '@/store';
import { useAppDispatch } from '@/store/hooks';
import { saveInOrder } from '@/store/slices/profile';
import { type Spouse, SpouseForm } from '@/ui/kyc/SpouseForm';
import { useIsForeigner } from '@/ui/kyc/useIsForeigner';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { EditStep } from './EditStep';

interface Params {
  /** "next": what the customer has said of themselves is saved along. */
  message: string;
  dataEditProfileStep_1: ApplicantDetails;
  typed?: Spouse;
  keep: (typed: Spouse) => void;
}

/** Corrects the names of the customer's spouse. */
export default function EditProfileStep_2({ route: { params } }: PageProps<Params>) {
  const dispatch = useAppDispatch();
  const known = useProfileSections().spouse;
  const [spouse, setSpouse] = useState<Spouse>(
    params?.typed ?? {
      ...known,
      spouseFirstName: known.spouseFirstName || '-',
      spouseLastName: known.spouseLastName || '-',
    },
  );
  const isForeigner = useIsForeigner();
  const details = params?.message === 'next' ? params.dataEditProfileStep_1 : undefined;
  const save = () => {
    const { profileReducer } = store.getState();
    dispatch(
      saveInOrder([
        ...(details ? [detailsCorrection(details, profileReducer, isForeigner)] : []),
        spouseCorrection(spouse.spouseFirstName, spouse.spouseLastName),
      ]),
    );
  };
  const leave = () => {
    params?.keep?.(spouse);
    back();
  };
  return (
    <EditStep onSave={save} onLeave={details && leave}>
      <SpouseForm
        corrects
        spouse={spouse}
        onChange={(change) => setSpouse((now) => ({ ...now, ...change }))}
        isForeigner={isForeigner}
      />
    </EditStep>
  );
}
