import { FullScreenLoader } from './FullScreenLoader';
import { useFelt } from './useFelt';

/** Shows a wait only once it can be felt. */
export const Waiting = () => <FullScreenLoader isLoading={useFelt()} />;
