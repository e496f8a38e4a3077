import { useCallback } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/routes';
import { appControl } from '@/platform/appControl';
import { activityLog, recordScreen, recordTap, tapEvent } from '@/services/activity';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkOnBoardingOtp, getOnBoardingOtp, OTPtransactionId, validateOTP_Request } from '@/store/slices/onboarding';
import { CodePage } from './CodePage';

interface Params {
  /** What the code is for. */
  message: string;
  /** Where it goes, if not to the number on record. */
  mobile: string;
  userId: string;
  uuid: string;
}

const here = { section: 'login flow', screen: 'otp register device' };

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
    if (message === 'Feed') recordScreen(here.section, here.screen);
    dispatch(validateOTP_Request(''));
    dispatch(OTPtransactionId(''));
    dispatch(getOnBoardingOtp(mobile, userId, message));
  }, [dispatch, params]);
  const resend = () => {
    tapEvent('tap_button', { ...here, element: 'resend' });
    dispatch(validateOTP_Request(''));
    dispatch(getOnBoardingOtp(mobile, userId));
  };
  const check = (code: string) => {
    tapEvent('tap_input', { ...here, element: 'otp', type: 'otp', more: { element_value: true } });
    activityLog(`${here.screen} : submit otp`, '');
    dispatch(checkOnBoardingOtp(code, message, params));
  };
  const leave = () => {
    recordTap({ ...here, element: 'icon chevron left', type: 'icon' });
    // Nobody goes on with a phone that isn't confirmed.
    if (message === 'Feed') appControl.restart();
    else back();
  };
  return (
    <CodePage
      title={codeTexts.title}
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
