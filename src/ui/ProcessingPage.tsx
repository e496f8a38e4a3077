import { ProcessingOverlay } from './ProcessingOverlay';
import { GradientBackground } from './Screen';

/** Takes the place of a page while something is being sent. */
export const ProcessingPage = () => (
  <GradientBackground>
    <ProcessingOverlay />
  </GradientBackground>
);
