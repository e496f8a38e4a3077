/*
 * Collects a bank account and a picture of the bank book and sends the two together. The account
 * lives in the form slice and the picture in local state, so each render joins them to tell what
 * is missing. The page's next button submits the form, whose onSubmit then stores the account and
 * sends it with the picture.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { type BankRecord, storeAccount, storeBankBook } from '@/services/account-opening/bankRecord';
import type { FormValues } from '@/shared/fieldDefinition';
import { isSameBank } from '@/shared/isSameBank';
import { bankDetailsFields } from '@/shared/onboardingFields';
import { redemptionBanks } from '@/shared/redemptionBanks';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { submitForm } from '@/store/slices/form';
import { loadDocument, sendBankDetails } from '@/store/slices/onboarding';
import { requestBanksDetails } from '@/store/slices/reference';
import { AppText } from '@/ui/AppText';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { accountComplaint, noAccount } from '@/ui/kyc/BankAccountForm';
import { PictureSlot } from '@/ui/kyc/PictureSlot';
import { size, tone } from '@/ui/theme';
import { EarlierForm } from '../EarlierForm';
import { useKnownProfile } from '../useKnownProfile';

/**
 * Names the form in the slice. The bank_details key in what accountComplaint receives is something
 * else: there it holds the picture.
 */
const form = 'bank_details';

/** The banks that the service names; those that the app knows until they have come. */
function useBanks() {
  const t = useText();
  const dispatch = useAppDispatch();
  const banks = useAppSelector(({ editReducer }) => editReducer.banks);
  // The void keeps the effect from returning what dispatch gives back, which React would take for
  // a cleanup function.
  useEffect(() => void dispatch(requestBanksDetails()), [dispatch]);
  // An empty list counts as not yet come, so the choice is never blank. The built-in names are
  // text entries and need translating; the service's names are used as they are.
  return banks.length > 0 ? banks : redemptionBanks.map(({ code, name }) => ({ code, name: t(name) }));
}

/** The account that a customer of the web platform has there. */
function useKnownAccount(banks: ReturnType<typeof useBanks>): FormValues {
  const isFromPlatform = useAppSelector(({ auth }) => auth.fromFernlink);
  // The profile may have no bank details. Then all three are undefined.
  const { accountName, accountNo, bankCode } = useAppSelector(({ profileReducer }) => profileReducer.bankDetails) ?? {};
  const bank = isFromPlatform && banks.find(({ code }) => isSameBank(code, bankCode));
  // All or nothing: without a matching bank the name and number aren't filled in either. The code
  // comes from the list and not from the profile, so the choice equals one of the entries offered
  // even where the two write it differently.
  return bank ? { accountName, accountNumber: accountNo, bank: { code: bank.code, value: bank.name } } : {};
}

/** Where the money from sold units goes, with a picture of the bank book. */
export default function UploadBankDetails_old({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const banks = useBanks();
  // While something is awaited it takes the place of the form. The form therefore mounts only
  // afterwards, when the known account can serve as its initial values.
  const { awaited } = useKnownProfile();
  const known = useKnownAccount(banks);
  // Undefined until the form has started; the blanks of noAccount then stand in for the check of
  // what is missing.
  const values = useAppSelector((state) => state.form[form]?.values) as Partial<BankRecord> | undefined;
  const [bankBook, setBankBook] = useState('');
  // The address that storeBankBook returns is the one shown and sent on, not the one the picture
  // was taken under. If storing fails, the slot keeps what it had and loadDocument isn't
  // dispatched.
  const keep = async (taken: string) => {
    const uri = await storeBankBook(taken);
    setBankBook(uri);
    dispatch(loadDocument({ bankBook: uri }));
  };
  // The account is stored before it is sent, and a failure to store it stops the sending.
  const send = async (account: FormValues) => {
    await storeAccount(account as unknown as BankRecord);
    dispatch(sendBankDetails({ form: account, document: bankBook }));
  };
  return (
    <EarlierForm
      dot={4}
      lead={mapOnboarding.pleaseUploadDocuments}
      isReKyc={params?.isReKyc}
      missing={accountComplaint({ ...noAccount, ...values, bank_details: bankBook }, true)}
      onNext={() => dispatch(submitForm(form))}
    >
      {awaited ?? (
        <>
          <Form name={form} initialValues={known} outlivesPage onSubmit={send}>
            <FormFieldsBuilder
              labelled
              fields={{
                ...bankDetailsFields,
                _title1: { title: true, text: mapOnboarding.bankDetails },
                bank: { ...bankDetailsFields.bank, dropDownData: banks },
              }}
            />
          </Form>
          <AppText type="b16" role="heading" style={styles.heading}>
            {t(mapOnboarding.bankPassbook)}
          </AppText>
          <PictureSlot image={bankBook} checkImage="bank_book_default" onPicture={keep} useViewAsChildrenContainer>
            <AppText type="b16">{t(mapOnboarding.bankBook)}</AppText>
            <AppText type="t14" style={styles.use}>
              {t(mapOnboarding.fundsRedemption)}
            </AppText>
          </PictureSlot>
        </>
      )}
    </EarlierForm>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: size(24), marginBottom: size(16), color: tone.white },
  use: { color: tone.grey },
});
