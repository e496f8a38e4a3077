import { useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { links } from './links';
import { onReturn } from './onReturn';

/** Asks for the camera, and looks again when the customer comes back from the phone's settings. Undefined: not answered yet. */
export function useCameraAccess(): { isAllowed?: boolean; ask: () => void; refuse: () => void } {
  const [access, , read] = useCameraPermissions({ request: true });
  useEffect(() => onReturn(read), [read]);
  return { isAllowed: access?.granted, ask: links.openSettings, refuse: () => {} };
}
