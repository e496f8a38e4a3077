import { ProcessingOverlay } from '@/ui/ProcessingOverlay';
import { GradientBackground } from '@/ui/Screen';

/** Stands while a worker talks to the services. It has no way out: the worker leads on. */
export default function Loader() {
  return (
    <GradientBackground>
      <ProcessingOverlay />
    </GradientBackground>
  );
}
