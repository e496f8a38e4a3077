import { useCallback } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { maskedNumber } from '@/shared/mobileNumber';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  checkOnBoardingOTP_Transaction,
  getOnBoardingOTP_Transaction,
  OTPtransactionId2,
  validateOTP_TransactionRequest,
} from '@/store/slices/onboarding';
import { CodePage } from '@/ui/account/CodePage';

/** A code before money moves. `message` names the operation, which takes what it needs from the other parameters. */
export default function OTP_Transaction({
  route: { params },
}: PageProps<{ message: string; [needed: string]: unknown }>) {
  const dispatch = useAppDispatch();
  const {
    loadingTransaction,
    OTPtransactionId2: reference,
    validateOTP_Transaction,
  } = useAppSelector((state) => state.onboardingReducer);
  const number = useAppSelector(({ profileReducer }) => maskedNumber(profileReducer.mobile));
  const ask = () => {
    dispatch(validateOTP_TransactionRequest(''));
    dispatch(getOnBoardingOTP_Transaction(''));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters are a new opening, even if they say the same
  const open = useCallback(() => {
    dispatch(OTPtransactionId2(''));
    ask();
  }, [dispatch, params]);
  return (
    <CodePage
      title={codeTexts.titleOfTransaction}
      number={number}
      expiresIn={codeTexts.expiresInForTransaction}
      reference={reference}
      wrong={validateOTP_Transaction === 'error'}
      busy={loadingTransaction}
      onOpen={open}
      onResend={ask}
      onCode={(code) => dispatch(checkOnBoardingOTP_Transaction(code, params?.message ?? '', params))}
      onBack={back}
    />
  );
}
