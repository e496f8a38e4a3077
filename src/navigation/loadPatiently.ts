import { until } from '@/store';
import { isOffline } from '@/store/slices/global';

/**
 * A lost connection must not lose a part of the app: what could not be loaded is loaded when the network is back. A host
 * that fails is asked by every open page, so each of them asks ever more rarely.
 */
export async function loadPatiently<Loaded>(load: () => Promise<Loaded>) {
  for (let pause = 1000; ; pause = Math.min(2 * pause, 10_000)) {
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
      await until((state) => !isOffline(state));
    }
  }
}
