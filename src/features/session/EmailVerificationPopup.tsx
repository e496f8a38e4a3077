import { mapLogin } from '@/shared/texts/login';
import { useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** The account's address has not been confirmed yet: the way on is in the customer's mail. */
export function EmailVerificationPopup({ visible, onClose }: Props) {
  const t = useText();
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      title={t(mapLogin.emailAddressNotVerified)}
      text={t(mapLogin.pleaseVerifyEmail)}
      actions={<PrimaryButton content={t(mapLogin.resendEmailVerify)} onPress={onClose} />}
    />
  );
}
