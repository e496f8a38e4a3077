/*
 * Requests a one-time code when the page appears and passes what is typed to checkOnBoardingOtp.
 * The state is all in the onboarding slice: the outcome of a check, the id of the sent code and
 * the flags for waiting are read back from there.
 */
import { useCallback, useEffect } from 'react';
import { maskedNumber } from '@/shared/mobileNumber';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { checkOnBoardingOtp, getOnBoardingOtp, OTPtransactionId, validateOTP_Request } from '@/store/slices/onboarding';
import { VerifyOTP } from '@/ui/account/VerifyOTP';
import { BelowLoader } from '@/ui/BelowLoader';
import { EarlierForm } from '../EarlierForm';

/** The code that went to the applicant's phone hands the application in. */
export default function LetsVerify() {
  const t = useText();
  const dispatch = useAppDispatch();
  const {
    requestOTP,
    convertLoading,
    validateOTP,
    OTPtransactionId: sent,
  } = useAppSelector((s) => s.onboardingReducer);
  const number = useAppSelector(({ profileReducer }) => maskedNumber(profileReducer.mobile));
  // Clears only the outcome of the last check. The transaction id stays, so the code already sent
  // is still the current one.
  const forget = () => void dispatch(validateOTP_Request(''));
  // Serves both the first sending and each repeat. Its identity must stay stable, because the
  // effect below depends on it: a new function per render would request another code each time.
  const send = useCallback(() => {
    dispatch(validateOTP_Request(''));
    dispatch(OTPtransactionId(''));
    dispatch(getOnBoardingOtp(''));
  }, [dispatch]);
  useEffect(send, [send]);
  return (
    <BelowLoader waits={requestOTP || convertLoading}>
      <EarlierForm dot={6} lead={mapOnboarding.verify}>
        <VerifyOTP
          autoFocus
          lead={`${t(mapOnboarding.digitCodeMobile)}\n${number}`}
          failed={validateOTP === 'error'}
          sent={sent}
          isSending={requestOTP}
          onSend={send}
          onCheck={(code) => dispatch(checkOnBoardingOtp(code, ''))}
          onAnew={forget}
        />
      </EarlierForm>
    </BelowLoader>
  );
}
