import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';

export const notSent = {
  english: 'The email could not be sent. Please try again.',
  thai: 'ส่งอีเมลไม่สำเร็จ กรุณาลองอีกครั้ง',
};

/**
 * Has a mail sent as the page opens, once for what it was opened with, and again for whoever asks. `send` gives its
 * reference, or undefined when none went out: then the last one stays. After null the customer has been told already.
 */
export function useMail(opening: object | undefined | false, send: () => Promise<string | undefined | null>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [reference, setReference] = useState('');
  const [busy, setBusy] = useState(opening !== false);
  const sentFor = useRef<typeof opening>(false);
  const sendAgain = async () => {
    setBusy(true);
    const sent = await send().finally(() => setBusy(false));
    if (sent) setReference(sent);
    else if (sent === undefined) dispatch(showAlert({ type: 'error', title: t(notSent), message: '' }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: one opening, one mail
  useEffect(() => {
    if (opening === false || sentFor.current === opening) return;
    sentFor.current = opening;
    setReference('');
    sendAgain();
  }, [opening]);
  return { reference, busy, sendAgain };
}
