import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { pictureFiles } from '@/platform/pictureFiles';
import { waysToPicture } from '@/services/documentPictures';
import { reasonOf } from '@/services/http';
import { maxBankAccountNo } from '@/shared/appConstants';
import type { Entry, FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import { text } from '@/shared/language';
import { normalizeNumber, normalizePersonName } from '@/shared/normalizers';
import { mapAtsSetup as texts } from '@/shared/texts/directDebit';
import { required } from '@/shared/validation';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { submitForm } from '@/store/slices/form';
import { showAlert } from '@/store/slices/global';
import {
  clearResponse,
  type Reply,
  requestListOfBanks,
  uploadATSDetails,
  uploadATSImage,
} from '@/store/slices/orderWizards';
import { BluePage } from '@/ui/BluePage';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { NextButton } from '@/ui/NextButton';
import { PhotoBox } from '@/ui/pictures/PhotoBox';
import { size } from '@/ui/theme';
import { useAfterLeaving } from '../useAfterLeaving';

const form = 'ATSUploadForm';
const longestName = 60;
/** In a browser the address of a picture has no name. */
const pictureName = 'bankbook.jpg';

const isNumber = (value: unknown) => (Number.isNaN(Number(value)) ? text(texts.mustBeNumber) : undefined);

/** The fields, with the banks that can be debited. */
function useFields(): FieldDefinitions {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { bankList, requestingBankList } = useAppSelector((state) => state.atsReducer);
  const hasFailed = useAppSelector(requestListOfBanks.error) !== undefined;
  useEffect(() => void dispatch(requestListOfBanks(language)), [dispatch, language]);
  return useMemo(
    () => ({
      bankName: {
        dropDown: true,
        placeholder: texts.bankName,
        dropDownData: bankList,
        loader: requestingBankList,
        retry: hasFailed ? () => dispatch(requestListOfBanks(language)) : undefined,
      },
      bankAccNumber: {
        placeholder: texts.bankAccNo,
        keyboardType: 'number-pad',
        maxLength: maxBankAccountNo,
        normalize: normalizeNumber,
        validate: [isNumber, required],
      },
      bankAccName: { placeholder: texts.bankAccName, maxLength: longestName, normalize: normalizePersonName },
    }),
    [bankList, requestingBankList, hasFailed, language, dispatch],
  );
}

/** Each reason once. None: both halves have been accepted. */
const whyRefused = (replies: readonly Reply[]) => [
  ...new Set(replies.filter(({ value, error }) => Number(value) !== 200 || error).map((reply) => reasonOf(reply))),
];

/** An account that is to be debited, with a photograph of its bank book. */
export default function UploadDocuments({ route: { params } }: PageProps<{ popToFund: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const fields = useFields();
  const isValid = useAppSelector(isValidForm(form));
  const [picture, setPicture] = useState('');
  const [account, setAccount] = useState({ bankShortName: '', bankAccountNo: '', bankAccountName: '' });
  const {
    uploadingATSImage,
    uploadingATSDetails,
    responseATSDetails: details,
    responseATSImage: image,
  } = useAppSelector((state) => state.atsReducer);
  const isSending = uploadingATSImage || uploadingATSDetails;
  const isPreparing = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const [isSent, setSent] = useState(false);
  const popToFund = params?.popToFund ?? false;

  useEffect(() => {
    if (!isSent || isSending) return;
    setSent(false);
    dispatch(clearResponse());
    const reasons = whyRefused([details, image]);
    if (reasons.length === 0) return go('ATSComplete', { ...account, popToFund });
    push('ErrorMessageBack', { backScreen: 'UploadDocuments', messages: reasons });
  }, [isSent, isSending, details, image, account, popToFund, dispatch]);
  useAfterLeaving(
    ({ atsReducer }) => atsReducer.uploadingATSImage || atsReducer.uploadingATSDetails,
    ({ atsReducer: { responseATSDetails, responseATSImage } }) => {
      dispatch(clearResponse());
      const reasons = whyRefused([responseATSDetails, responseATSImage]);
      if (reasons.length === 0) go('ATSComplete', { ...account, popToFund });
      else dispatch(showAlert({ type: 'error', title: '', message: reasons.join('\n') }));
    },
  );

  const submit = () => dispatch(submitForm(form));
  const send = async (values: FormValues) => {
    if (!picture || isSending) return;
    const { code, abbr = '' } = values.bankName as Entry;
    const [BankAccountNo, BankAccountName] = [String(values.bankAccNumber), String(values.bankAccName)];
    const book = new FormData();
    book.append('file', await pictureFiles.partOf(picture, pictureName), pictureName);
    setAccount({ bankShortName: abbr, bankAccountNo: BankAccountNo, bankAccountName: BankAccountName });
    const record = { BankCode: code, BankShortName: abbr, BankAccountNo, BankAccountName, DefaultAccount: 'Y' };
    dispatch(uploadATSDetails(language, record));
    dispatch(uploadATSImage(language, book));
    setSent(true);
  };
  return (
    <>
      <BluePage
        title={t(texts.upload)}
        isLarge
        leave={isSending ? undefined : { onPress: back }}
        footer={
          <NextButton
            whiteButton
            isCheckDisabled={!isValid || !picture}
            onCheckPressed={submit}
            buttonStyle={styles.next}
          />
        }
      >
        <View style={styles.content}>
          <PhotoBox image={picture || undefined} borderStyle="dashed" {...waysToPicture(setPicture, true)}>
            {t(texts.slip)}
          </PhotoBox>
          <Form name={form} onSubmit={send}>
            <FormFieldsBuilder fields={fields} onSubmit={submit} />
          </Form>
        </View>
      </BluePage>
      <FullScreenLoader isLoading={isSending || isPreparing} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: size(16), marginTop: size(24) },
  next: { alignSelf: 'flex-end' },
});
