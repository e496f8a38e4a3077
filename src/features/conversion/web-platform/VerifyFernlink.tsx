import { mapResetPassword } from '@/shared/texts/password';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { requestAccountCreationAndOTPVerificationFernlink, requestFernlinkOTP } from '@/store/slices/fernlink';
import { VerifyOTP } from '@/ui/account/VerifyOTP';
import { BelowLoader } from '@/ui/BelowLoader';
import { BluePage } from '@/ui/BluePage';
import { useGoBack } from '@/ui/LeaveButton';

/** The code of the SMS. The first time the terms follow; after a refusal another code makes the account at once. */
export default function VerifyFernlink() {
  const t = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack({ pop: true });
  const known = useAppSelector(({ fernlinkReducer }) => fernlinkReducer);
  return (
    <BelowLoader waits={known.loading_otpVerification}>
      <BluePage title={t(mapResetPassword.verify)} isForm leave={{ onPress: goBack }}>
        <VerifyOTP
          failed={known.requestAccountCreationResponse?.errorCode === 'INVALID_OTP'}
          sent={known.transactionID_Fernlink}
          isSending={known.loading_otpRequest}
          onSend={() => dispatch(requestFernlinkOTP())}
          onCheck={(otp) => dispatch(requestAccountCreationAndOTPVerificationFernlink({ otp }))}
        />
      </BluePage>
    </BelowLoader>
  );
}
