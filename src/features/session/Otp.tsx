import { useCallback, useEffect } from 'react';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { startAnew } from '@/services/session/session';
import { type CodePurpose, type CodeRequest, codePurposes, isBeforeSignIn } from '@/shared/codePurposes';
import { maskedNumber, numberHint } from '@/shared/mobileNumber';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkOnBoardingOtp, getOnBoardingOtp, OTPtransactionId, validateOTP_Request } from '@/store/slices/onboarding';
import { CodePage } from '@/ui/account/CodePage';
import { GradientBackground } from '@/ui/Screen';
import { recordCode, recordLeaving, recordOpening, recordResend } from './codeRecords';
import { isJoining, JoiningCode } from './JoiningCode';

/** A code that confirms a phone, a number or a change of the account. Its `message` says what it is for. */
export default function Otp({ route: { params } }: PageProps<CodeRequest>) {
  if (isJoining(params?.message)) return <JoiningCode purpose={params.message} params={params} />;
  const purpose = codePurposes.find((each) => each === params?.message);
  return purpose !== undefined ? <CodeFor purpose={purpose} params={params ?? {}} /> : <ForNothing />;
}

/** No code is asked for what nobody knows: the page leads back. */
function ForNothing() {
  useEffect(back, []);
  return <GradientBackground />;
}

function CodeFor({ purpose, params }: { purpose: CodePurpose; params: Partial<CodeRequest> }) {
  const dispatch = useAppDispatch();
  const {
    requestOTP,
    convertLoading,
    OTPtransactionId: reference,
    validateOTP,
  } = useAppSelector((state) => state.onboardingReducer);
  const { mobile = '', userId = params.uuid ?? '', accessToken } = params;
  // Whoever is signed in here has another number.
  const isForOther = isBeforeSignIn(purpose);
  const number = useAppSelector(({ profileReducer }) => (isForOther ? mobile : profileReducer.mobile));
  const hint = purpose.startsWith('VerifyExistUser_cc') ? numberHint : maskedNumber;

  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters are a new opening, even if they say the same
  const open = useCallback(() => {
    recordOpening(purpose);
    dispatch(validateOTP_Request(''));
    dispatch(OTPtransactionId(''));
    dispatch(getOnBoardingOtp(mobile, userId, purpose, accessToken));
  }, [dispatch, params]);
  const resend = () => {
    recordResend(purpose);
    dispatch(validateOTP_Request(''));
    dispatch(getOnBoardingOtp(mobile, userId, isForOther ? purpose : undefined, accessToken));
  };
  const check = (code: string) => {
    recordCode(purpose);
    dispatch(checkOnBoardingOtp(code, purpose, params));
  };
  const leave = async () => {
    await recordLeaving(purpose);
    dispatch(validateOTP_Request(''));
    // Nobody goes on with a phone that isn't confirmed.
    if (purpose === 'Feed') startAnew();
    else back();
  };
  return (
    <CodePage
      title={codeTexts.title}
      number={hint(number)}
      expiresIn={codeTexts.expiresIn}
      reference={reference}
      wrong={validateOTP === 'error'}
      busy={requestOTP || convertLoading}
      onOpen={open}
      onResend={resend}
      onCode={check}
      onBack={leave}
      onHelp={purpose === 'forgotemailPvd' ? () => go('unable_to_proceed_forgot') : undefined}
    />
  );
}
