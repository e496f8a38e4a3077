import { useState } from 'react';

/** A browser asks by itself when the camera starts, and again when it starts anew. */
export function useCameraAccess() {
  const [isAllowed, setAllowed] = useState(true);
  return { isAllowed, ask: () => setAllowed(true), refuse: () => setAllowed(false) };
}
