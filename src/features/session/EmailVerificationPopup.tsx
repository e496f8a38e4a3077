import { StyleSheet } from 'react-native';
import mail from '@/assets/pictures/notice-mail';
import { mapLogin } from '@/shared/texts/login';
import { useText } from '@/store/hooks';
import { DialogCard, DialogLayer } from '@/ui/Dialog';
import { Icon } from '@/ui/Icon';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

const close = { english: 'Close', thai: 'ปิด' };

interface Props {
  visible: boolean;
  onClose: () => void;
  onResend: () => void;
}

/** The account's address has not been confirmed yet: the way on is in the customer's mail. */
export function EmailVerificationPopup({ visible, onClose, onResend }: Props) {
  const t = useText();
  const title = t(mapLogin.emailAddressNotVerified);
  return (
    <DialogLayer visible={visible} onClose={onClose} label={title}>
      <DialogCard
        picture={<Picture of={mail} on="white" width={size(120)} />}
        title={title}
        text={t(mapLogin.pleaseVerifyEmail)}
        actions={<PrimaryButton content={t(mapLogin.resendEmailVerify)} onPress={onResend} />}
      />
      <TapArea label={t(close)} onPress={onClose} style={styles.close}>
        <Icon name="x" size={size(24)} color={tone.grey} />
      </TapArea>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({ close: { position: 'absolute', top: size(4), right: size(4), padding: size(12) } });
