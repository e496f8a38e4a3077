import { useEffect, useState } from 'react';
import { storeAccount, storeBankBook } from '@/services/account-opening/bankRecord';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { sendBankDetails } from '@/store/slices/onboarding';
import { requestBanksDetails } from '@/store/slices/reference';
import { accountComplaint, BankAccountForm } from '@/ui/kyc/BankAccountForm';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { EditStep } from './EditStep';

/** Corrects where the money from sold units goes. */
export default function EditProfileStep_8() {
  const dispatch = useAppDispatch();
  const [account, setAccount] = useState(useProfileSections().account);
  const [picture, setPicture] = useState('');
  const bankBook = useAppSelector(({ profileReducer }) =>
    profileReducer.documents.find(({ typeCode }) => typeCode === '4'),
  );
  const record = { ...account, bank_details: picture || bankBook?.url || '' };
  useEffect(() => void dispatch(requestBanksDetails()), [dispatch]);

  const keepPicture = async (uri: string) => {
    await storeAccount(account);
    setPicture(await storeBankBook(uri));
  };
  const save = () => dispatch(sendBankDetails({ form: account, document: record.bank_details }, 'editingSetting'));
  return (
    <EditStep missing={accountComplaint(record, true)} onSave={save}>
      <BankAccountForm
        isKnown
        record={record}
        onChange={(change) => setAccount((now) => ({ ...now, ...change }))}
        onPicture={keepPicture}
      />
    </EditStep>
  );
}
