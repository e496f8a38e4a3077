import { useEffect, useState } from 'react';

/** True once a wait can be felt: a short one shows nothing. */
export function useFelt(waits = true) {
  const [felt, setFelt] = useState(false);
  useEffect(() => {
    if (!waits) return;
    const timer = setTimeout(() => setFelt(true), 200);
    return () => {
      clearTimeout(timer);
      setFelt(false);
    };
  }, [waits]);
  return waits && felt;
}
