import { useEffect, useRef, useState } from 'react';
import { AppText } from './AppText';
import { tone } from './theme';
import { minutesAndSeconds, useSecondsSince } from './useSecondsSince';

interface Props {
  minutes?: number;
  onTimerOver: () => void;
}

/** The time until a code may be asked for again, on blue. */
export function CountdownTimer({ minutes = 3, onTimerOver }: Props) {
  const [start] = useState(Date.now);
  const rest = Math.max(0, minutes * 60 - useSecondsSince(start));
  const tell = useRef(onTimerOver);
  tell.current = onTimerOver;
  useEffect(() => {
    if (rest === 0) tell.current();
  }, [rest]);
  return (
    <AppText type="b16" role="timer" style={{ color: tone.white }}>
      {minutesAndSeconds(rest)}
    </AppText>
  );
}
