import { useEffect, useState } from 'react';

/** Seconds since a moment. The clock tells them, so that they are right also after the phone slept. */
export function useSecondsSince(moment: number) {
  const [passed, setPassed] = useState(0);
  useEffect(() => {
    let start = moment;
    let seen = moment;
    const look = () => {
      const now = Date.now();
      // A clock that was put back takes none of them away.
      if (now < seen) start -= seen - now;
      seen = now;
      setPassed(Math.floor((now - start) / 1000));
    };
    look();
    const timer = setInterval(look, 250);
    return () => clearInterval(timer);
  }, [moment]);
  return passed;
}

/** "3:00", and "0:09". */
export const minutesAndSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
