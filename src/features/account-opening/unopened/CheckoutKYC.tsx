/*
 * Shows, once loading ends, a dialog on how the bank's request came out, with the same way on for
 * the close control and the button.
 */
import { go } from '@/navigation/go';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useAppSelector, useText } from '@/store/hooks';
import { Dialog } from '@/ui/Dialog';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { GradientBackground } from '@/ui/Screen';

const close = { english: 'Close', thai: 'ปิด' };

/** A bank's request has come to nothing: another provider may do, or the cart waits. */
export default function CheckoutKYC() {
  const t = useText();
  const { loading, verificationStatus } = useAppSelector(({ onboardingReducer }) => onboardingReducer);
  // 'CLOSING' gives the cancelled texts and leads to ListOfBanks. Any other status, an empty one
  // included, gives the texts for a request that wasn't cancelled and leads to Cart.
  const isCancelled = verificationStatus === 'CLOSING';
  const leave = () => go(isCancelled ? 'ListOfBanks' : 'Cart');
  return (
    <GradientBackground>
      {loading && <ProcessingOverlay />}
      <Dialog
        visible={!loading}
        title={t(isCancelled ? texts.weHaveCancelled : texts.notCancelled)}
        text={t(isCancelled ? texts.pleaseChooseAgain : texts.weCannotComplete)}
        onClose={leave}
        actions={<PrimaryButton content={t(close)} onPress={leave} />}
      />
    </GradientBackground>
  );
}
