import { go } from '@/navigation/go';
import { UnableToProceed } from './UnableToProceed';

/** An order could not be read, or its payment not be confirmed. */
export default function OrderTrouble() {
  return <UnableToProceed onLeave={() => go('Main2')} />;
}
