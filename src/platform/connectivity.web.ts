/** Tells whether the internet can be reached, at once and with every change. */
export function watchConnectivity(tell: (reachable: boolean | null) => void) {
  const report = () => tell(navigator.onLine);
  addEventListener('online', report);
  addEventListener('offline', report);
  report();
  return () => {
    removeEventListener('online', report);
    removeEventListener('offline', report);
  };
}
