import { useEffect, useState } from 'react';
import { FullScreenLoader } from './FullScreenLoader';

/** Shows a wait only once it can be felt. */
export function Waiting() {
  const [felt, setFelt] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFelt(true), 200);
    return () => clearTimeout(timer);
  }, []);
  return <FullScreenLoader isLoading={felt} />;
}
