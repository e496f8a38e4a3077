/*
 * Asks for a one-time code for a typed number and has the entered code checked, all through the
 * onboarding slice. Opening clears the old reference and requests a code; the reference, the busy
 * state and the verdict come back from the store into CodePage. No result is awaited here, so what
 * the customer sees depends on those store fields.
 */
import { useCallback } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { recordScreen, recordTap, tapEvent } from '@/services/activity';
import { maskedNumber } from '@/shared/mobileNumber';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkOnBoardingOtp, getOnBoardingOtp, OTPtransactionId, validateOTP_Request } from '@/store/slices/onboarding';
import { CodePage } from '@/ui/account/CodePage';

const place = { section: 'kyc flow', screen: 'seven eleven first otp' };

/** Proves the number that was typed for the way through a shop. Until then the service holds on to the old one. */
export default function Otp7({ route: { params: { mobile = '' } = {} } }: PageProps<{ mobile: string }>) {
  const dispatch = useAppDispatch();
  const { requestOTP, OTPtransactionId: reference, validateOTP } = useAppSelector((state) => state.onboardingReducer);
  // This is the number from the profile, masked for display, whereas the request below uses the
  // one from the route. The two can differ.
  const sentTo = useAppSelector(({ profileReducer }) => maskedNumber(profileReducer.mobile));
  // The previous verdict is reset before each request, so that an 'error' from the last code
  // doesn't stand beside the new one.
  const ask = useCallback(() => {
    dispatch(validateOTP_Request(''));
    dispatch(getOnBoardingOtp(mobile));
  }, [dispatch, mobile]);
  const open = useCallback(() => {
    recordScreen(place.section, place.screen);
    dispatch(OTPtransactionId(''));
    ask();
  }, [dispatch, ask]);
  const resend = () => {
    tapEvent('tap_button', { ...place, element: 'resend' });
    ask();
  };
  const check = (code: string) => {
    tapEvent('tap_input', { ...place, element: 'otp', type: 'otp' });
    dispatch(checkOnBoardingOtp(code, '7-11'));
  };
  // The verdict lives in the store and outlasts this page, so it is reset on the way out as well.
  const leave = () => {
    recordTap({ ...place, element: 'icon chevron left', type: 'icon' });
    dispatch(validateOTP_Request(''));
    back();
  };
  return (
    <CodePage
      title={codeTexts.title}
      number={sentTo.toUpperCase()}
      expiresIn={codeTexts.expiresIn}
      reference={reference}
      wrong={validateOTP === 'error'}
      keepsCode
      busy={requestOTP}
      onOpen={open}
      onResend={resend}
      onCode={check}
      onBack={leave}
    />
  );
}
