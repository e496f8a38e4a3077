import { until } from '@/store';
import { isOffline } from '@/store/slices/global';

/** A lost connection must not lose a part of the app: what could not be loaded is loaded when the network is back. */
export async function loadPatiently<Loaded>(load: () => Promise<Loaded>) {
  for (;;) {
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      await until((state) => !isOffline(state));
    }
  }
}
