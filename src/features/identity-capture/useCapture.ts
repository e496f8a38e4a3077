import { useRef, useState } from 'react';

/** One picture at a time. Whatever comes of it, the next one can be taken; none is no news for the customer. */
export function useCapture() {
  const isBusy = useRef(false);
  const [busy, setBusy] = useState(false);
  const capture = async (work: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusy(true);
    try {
      await work();
    } catch (error) {
      console.warn('No picture was taken.', error);
    } finally {
      isBusy.current = false;
      setBusy(false);
    }
  };
  return { busy, capture };
}
