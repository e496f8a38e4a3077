import { useEffect, useState } from 'react';
import { AppText } from '@/ui/AppText';
import { tone } from '@/ui/theme';

const twoDigits = (value: number) => String(value).padStart(2, '0');
const secondsTo = (end: number) => Math.max(0, Math.floor((end - Date.now()) / 1000));

/** Minutes and seconds until a moment. The clock tells them, so that they are right also after the phone slept. */
export function TimeLeft({ end, onEnd }: { end: number; onEnd: () => void }) {
  const [seconds, setSeconds] = useState(() => secondsTo(end));
  useEffect(() => {
    const look = () => setSeconds(secondsTo(end));
    look();
    const timer = setInterval(look, 250);
    return () => clearInterval(timer);
  }, [end]);
  const isOver = seconds === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it ends once
  useEffect(() => {
    if (isOver) onEnd();
  }, [isOver]);
  return (
    <AppText type="l40" role="timer" style={{ color: tone.white }}>
      {`${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`}
    </AppText>
  );
}
