/*
 * Collects the bank account for redemption money together with a picture of the bankbook. The two
 * live apart: the text fields in the form from `useForm`, the picture in the store's documents,
 * where other pages can change it. They are joined for the form, for its check and for sending.
 * `next` stores the account first, then sets the milestone and dispatches both parts.
 */
import { useCallback, useEffect } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { pictureOnRecord } from '@/services/account-opening/applicationPictures';
import { type BankRecord, storeAccount, storeBankBook, storedBankRecord } from '@/services/account-opening/bankRecord';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone } from '@/services/account-opening/onboardingStorage';
import { toReview } from '@/services/account-opening/wayToReview';
import { redemptionBank } from '@/shared/redemptionBanks';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getId } from '@/store/selectors';
import { loadDocument, sendBankDetails } from '@/store/slices/onboarding';
import { requestBanksDetails } from '@/store/slices/reference';
import { accountComplaint, BankAccountForm, noAccount } from '@/ui/kyc/BankAccountForm';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { keepForm, useForm } from './typed';

const texts = textTable({ title: ['Upload Bankbook', 'อัพโหลดสมุดบัญชี'] });

/**
 * One name for two entries: the shop's page and `otherLeaves`.
 */
const inShop = 'seven eleven step 6 redemption account';
const records = kycRecords({
  taps: 'step 6 redemtion account',
  otherLeaves: inShop,
  shop: inShop,
  other: 'ndid step 6 upload bank details',
});

/**
 * Typed names and numbers are never put into the report, which gets false in their place. For the
 * bank it gets the `reported` name found by the code, or undefined if there is no such bank.
 */
function record(part: keyof BankRecord | 'camera' | 'upload photo', code?: string) {
  if (part === 'camera' || part === 'upload photo') records.pressed(part, { location: 'on card', type: 'ghost btn' });
  else if (part === 'bank') records.entered('bank name', redemptionBank({ code, value: '' })?.reported);
  else records.entered(part === 'accountName' ? 'account name' : 'account number', false, { type: 'text input' });
}

/** Step 6: where the money from sold units goes. */
export default function UploadBankDetails({ route: { params } }: PageProps<{ message: string; type: string }>) {
  const dispatch = useAppDispatch();
  const id = useAppSelector(getId);
  // The review can replace it, too.
  const bank_details = useAppSelector(({ onboardingReducer }) => onboardingReducer.documents.bankBook);
  const message = params?.message ?? '';
  const isEdit = message === 'editing';
  // Later spreads win: the blanks of `noAccount` come first, then the picture on record, then
  // whatever the stored record holds. A stored record with its own `bank_details` thus replaces
  // the picture on record.
  const read = useCallback(async () => {
    const onRecord = { bank_details: pictureOnRecord('bankBook') ?? '' };
    const { bank_details: bankBook, ...known } = { ...noAccount, ...onRecord, ...(await storedBankRecord()) };
    // The picture goes to the store and is left out of the returned value, so the form never holds
    // a second copy that could differ.
    dispatch(loadDocument({ bankBook }));
    return known;
  }, [dispatch]);
  const { form: account, change, keep } = useForm('UploadBankDetails', read, isEdit);
  // `void` drops what dispatch returns, since an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(requestBanksDetails()), [dispatch]);

  // What has been typed so far is stored before the picture. The new picture reaches the page
  // through the store, as `bank_details`.
  const keepPicture = async (uri: string) => {
    if (account) await storeAccount(account);
    dispatch(loadDocument({ bankBook: await storeBankBook(uri) }));
  };
  // A correction goes back to the review without keeping the form.
  const leave = () => {
    records.left();
    if (isEdit) return toReview();
    keep();
    go('Poll', { message: 'go back', type: '' });
  };
  // Takes the form as an argument, because `account` may still be missing here; the button that
  // calls it is rendered only once there is one.
  const next = async (form: NonNullable<typeof account>) => {
    await storeAccount(form);
    keepForm('UploadBankDetails');
    if (message === 'id card') await save_milestone(`${id}_ID_CARD`, '7');
    records.next(form);
    // Here 'go back' is handed on as a key as well. An empty or other message gives undefined.
    const key = ['id card', 'editing', 'go back'].includes(message) ? message : undefined;
    dispatch(sendBankDetails({ form, document: bank_details }, key));
  };
  return (
    <KycStep
      step={6}
      title={texts.title}
      lead={mapOnboarding.pleaseUploadDocuments}
      records={records}
      onLeave={leave}
      hidesArrow={isEdit}
    >
      {account && (
        <>
          <BankAccountForm
            record={{ ...account, bank_details }}
            onChange={(fields) => change((now) => ({ ...now, ...fields }))}
            onPicture={keepPicture}
            onUse={record}
          />
          <NextStep missing={accountComplaint({ ...account, bank_details })} onPress={() => next(account)} />
        </>
      )}
    </KycStep>
  );
}
