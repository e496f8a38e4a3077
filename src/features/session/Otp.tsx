import { useCallback } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { appControl } from '@/platform/appControl';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkOnBoardingOtp, getOnBoardingOtp, OTPtransactionId, validateOTP_Request } from '@/store/slices/onboarding';
import { CodePage } from './CodePage';
import { recordCode, recordLeaving, recordOpening, recordResend } from './codeRecords';

interface Params {
  /** What the code is for. */
  message: string;
  /** Where it goes, if not to the number on record. */
  mobile: string;
  userId: string;
  uuid: string;
}

/** A code that confirms a phone, a number or a change of the account. */
export default function Otp({ route: { params } }: PageProps<Params>) {
  const dispatch = useAppDispatch();
  const {
    loading,
    convertLoading,
    OTPtransactionId: reference,
    validateOTP,
  } = useAppSelector((state) => state.onboardingReducer);
  const { message = '', mobile = '', userId = params?.uuid ?? '' } = params ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters are a new opening, even if they say the same
  const open = useCallback(() => {
    recordOpening(message);
    dispatch(validateOTP_Request(''));
    dispatch(OTPtransactionId(''));
    dispatch(getOnBoardingOtp(mobile, userId, message));
  }, [dispatch, params]);
  const resend = () => {
    recordResend();
    dispatch(validateOTP_Request(''));
    dispatch(getOnBoardingOtp(mobile, userId));
  };
  const check = (code: string) => {
    recordCode();
    dispatch(checkOnBoardingOtp(code, message, params));
  };
  const leave = async () => {
    await recordLeaving();
    dispatch(validateOTP_Request(''));
    // Nobody goes on with a phone that isn't confirmed.
    if (message === 'Feed') appControl.restart();
    else back();
  };
  return (
    <CodePage
      title={codeTexts.title}
      expiresIn={codeTexts.expiresIn}
      reference={reference}
      wrong={validateOTP === 'error'}
      busy={loading || convertLoading}
      onOpen={open}
      onResend={resend}
      onCode={check}
      onBack={leave}
    />
  );
}
