import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { pictureFiles } from '@/platform/pictureFiles';
import { waysToPicture } from '@/services/account-opening/documentPictures';
import { reasonOf } from '@/services/http';
import { maxBankAccountNo } from '@/shared/appConstants';
import type { Entry, FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import { text } from '@/shared/language';
import { normalizeNumber, normalizePersonName } from '@/shared/normalizers';
import { mapAtsSetup as texts } from '@/shared/texts/directDebit';
import { required } from '@/shared/validation';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { isValidForm } from '@/store/selectors';
import { submitForm } from '@/store/slices/form';
import { requestListOfBanks, uploadATSDetails, uploadATSImage } from '@/store/slices/orderWizards';
import { BluePage } from '@/ui/BluePage';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { NextButton } from '@/ui/NextButton';
import { PhotoBox } from '@/ui/pictures/PhotoBox';
import { size } from '@/ui/theme';
import { tellOutcome } from '../tellOutcome';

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

const isSending = ({ atsReducer }: RootState) => atsReducer.uploadingATSImage || atsReducer.uploadingATSDetails;

/** Each reason once. None: both halves have been accepted. */
function whyRefused({ atsReducer: { responseATSDetails, responseATSImage } }: RootState) {
  const refused = [responseATSDetails, responseATSImage].filter(({ value, error }) => Number(value) !== 200 || error);
  return [...new Set(refused.map((reply) => reasonOf(reply)))];
}

/** An account that is to be debited, with a photograph of its bank book. */
export default function UploadDocuments({ route: { params } }: PageProps<{ popToFund: boolean }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const fields = useFields();
  const isValid = useAppSelector(isValidForm(form));
  const [picture, setPicture] = useState('');
  const sends = useAppSelector(isSending);
  const isPreparing = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const popToFund = params?.popToFund ?? false;

  const submit = () => dispatch(submitForm(form));
  const send = async (values: FormValues) => {
    if (!picture || sends) return;
    const { code, abbr = '' } = values.bankName as Entry;
    const [BankAccountNo, BankAccountName] = [String(values.bankAccNumber), String(values.bankAccName).trim()];
    const book = new FormData();
    book.append('file', await pictureFiles.partOf(picture, pictureName), pictureName);
    const record = { BankCode: code, BankShortName: abbr, BankAccountNo, BankAccountName, DefaultAccount: 'Y' };
    dispatch(uploadATSDetails(language, record));
    dispatch(uploadATSImage(language, book));
    tellOutcome({
      backScreen: 'UploadDocuments',
      isSending,
      judge(state) {
        const reasons = whyRefused(state);
        const account = { bankShortName: abbr, bankAccountNo: BankAccountNo, bankAccountName: BankAccountName };
        return reasons.length > 0 ? reasons : () => go('ATSComplete', { ...account, popToFund });
      },
    });
  };
  return (
    <>
      <BluePage
        title={t(texts.upload)}
        isLarge
        leave={sends ? undefined : { onPress: back }}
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
          <PhotoBox
            image={picture || undefined}
            borderStyle="dashed"
            {...waysToPicture(setPicture, { withTime: true })}
          >
            {t(texts.slip)}
          </PhotoBox>
          <Form name={form} onSubmit={send}>
            <FormFieldsBuilder labelled fields={fields} onSubmit={submit} />
          </Form>
        </View>
      </BluePage>
      <FullScreenLoader isLoading={sends || isPreparing} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: size(16), marginTop: size(24) },
  next: { alignSelf: 'flex-end' },
});
