import { useState } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { addressCorrection, mailCorrection, mailGoesTo } from '@/services/account-opening/corrections';
import type { WorkplaceSectionData } from '@/services/account-opening/profileSections';
import { addressRecord } from '@/shared/addresses';
import { applicationSections as titles } from '@/shared/texts/profile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type Correction, saveInOrder } from '@/store/slices/profile';
import { addressComplaint } from '@/ui/kyc/AddressBlock';
import { NationalityConfirmModal } from '@/ui/kyc/NationalityConfirmModal';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { WorkplaceFields } from '@/ui/kyc/WorkplaceFields';
import { EditStep } from './EditStep';
import { useConfirmedCountry } from './useConfirmedCountry';

interface Params {
  /** "next": the occupation is saved along. */
  message: string;
  dataEditProfileStep_5: Correction;
  typed?: WorkplaceSectionData;
  keep: (typed: WorkplaceSectionData) => void;
}

/** Corrects where the customer works. Mail that goes there follows. */
export default function EditProfileStep_6({ route: { params } }: PageProps<Params>) {
  const dispatch = useAppDispatch();
  const [before] = useState(useAppSelector(({ profileReducer }) => profileReducer));
  const { workplace: known } = useProfileSections();
  const workplace = params?.typed ?? known;
  const [name, setName] = useState(workplace.name);
  const [address, setAddress] = useState(workplace.address);
  const occupation = params?.message === 'next' ? params.dataEditProfileStep_5 : undefined;
  const save = () =>
    dispatch(
      saveInOrder([
        ...(occupation ? [occupation] : []),
        addressCorrection('workplaceAddress', { ...addressRecord(address), name, occupation: '1' }),
        ...(mailGoesTo(before, '3') ? [mailCorrection(address, '3')] : []),
      ]),
    );
  const leave = () => {
    params?.keep?.({ name, address });
    back();
  };
  const { ask, question } = useConfirmedCountry(address.country, save);
  return (
    <EditStep marker="3" missing={addressComplaint(address)} onSave={ask} onLeave={occupation && leave}>
      <WorkplaceFields
        screened
        title={titles.workplace}
        name={name}
        onName={setName}
        address={address}
        onAddress={(change) => setAddress((now) => ({ ...now, ...change }))}
      />
      <NationalityConfirmModal {...question} />
    </EditStep>
  );
}
