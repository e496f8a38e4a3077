import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { go } from '@/navigation/go';
import { answerPrivacyNotice } from '@/services/consents';
import { mapLogin } from '@/shared/texts/login';
import { within } from '@/shared/within';
import { useAppDispatch, useText } from '@/store/hooks';
import { logOut } from '@/store/slices/global';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { GradientBackground } from '@/ui/Screen';

/** Without the privacy notice nobody uses the app: back to the form, or out of the session. */
export default function PDPANotification() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isNew = useRoute().name !== 'PDPAPrompt';
  const [isEnding, setEnding] = useState(false);
  const close = async () => {
    if (isNew) return go('SecureYourAccount');
    setEnding(true);
    // The end of the session takes away the right to write it down.
    await within(2000, answerPrivacyNotice(false));
    dispatch(logOut());
  };
  return (
    <GradientBackground>
      <Dialog
        visible
        title={t(mapLogin.cannotProceed)}
        text={t(mapLogin.regret)}
        onClose={close}
        actions={<PrimaryButton content={t(mapLogin.ok)} busy={isEnding} onPress={close} />}
      />
    </GradientBackground>
  );
}
