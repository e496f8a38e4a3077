import { go } from '@/navigation/go';
import { UnableToProceed } from './UnableToProceed';

/** The service doesn't know the customer's provident fund. */
export default function CustomerTrouble() {
  return <UnableToProceed onLeave={() => go('Main2', { screen: 'Feed' })} />;
}
