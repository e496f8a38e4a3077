import { useRef, useState } from 'react';
import { go } from '@/navigation/go';
import { noWorkplace, occupationCorrection } from '@/services/account-opening/corrections';
import type { WorkplaceSectionData } from '@/services/account-opening/profileSections';
import { hasWorkplace } from '@/shared/occupation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { saveInOrder } from '@/store/slices/profile';
import { NationalityConfirmModal } from '@/ui/kyc/NationalityConfirmModal';
import { OccupationForm, occupationComplaint } from '@/ui/kyc/OccupationForm';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { EditStep } from './EditStep';
import { useConfirmedCountry } from './useConfirmedCountry';

/** Corrects what the customer lives on. Whoever works somewhere goes on to that place, and both are saved together. */
export default function EditProfileStep_5() {
  const dispatch = useAppDispatch();
  const [before] = useState(useAppSelector(({ profileReducer }) => profileReducer.occupationDetails));
  const { occupation, workplace } = useProfileSections();
  const [typed, setWork] = useState({ occupation, companyName: '', workplace: workplace.address });
  const incomes = useAppSelector(({ editReducer }) => editReducer.monthlyIncomes);
  const { monthlyIncome } = typed.occupation;
  // One that is offered no more is chosen anew.
  const isOffered = incomes.length === 0 || incomes.some(({ code }) => code === monthlyIncome?.code);
  const work = isOffered ? typed : { ...typed, occupation: { ...typed.occupation, monthlyIncome: null } };
  /** As it was left, for whoever has come back from there. */
  const place = useRef<WorkplaceSectionData>(undefined);
  const keep = (typed: WorkplaceSectionData) => {
    place.current = typed;
  };
  const save = () => {
    const correction = occupationCorrection(work.occupation, before);
    if (hasWorkplace(work.occupation)) {
      go('EditProfileStep_6', { message: 'next', dataEditProfileStep_5: correction, typed: place.current, keep });
    } else dispatch(saveInOrder([correction, noWorkplace]));
  };
  const { ask, question } = useConfirmedCountry(work.occupation.sourceOfFund, save);
  return (
    <EditStep marker="3" missing={occupationComplaint(work.occupation)} onSave={ask}>
      <OccupationForm alone screened work={work} onChange={setWork} />
      <NationalityConfirmModal {...question} />
    </EditStep>
  );
}
