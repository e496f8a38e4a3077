import { useEffect } from 'react';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { GradientBackground } from '@/ui/Screen';

/** Leads to the PIN of whoever has one, everybody else to the sign-in. */
export default function PinCodeGateScreen() {
  useEffect(() => {
    storage.read('hasPinCode').then((kept) => {
      if (/^"?true"?$/.test(kept ?? '')) go('Pin', { message: 'login' });
      else go('Login');
    });
  }, []);
  return (
    <GradientBackground>
      <ProcessingOverlay text="โปรดรอสักครู่" />
    </GradientBackground>
  );
}
