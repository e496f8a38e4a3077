import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** What has been pressed is busy until the page is left: whoever comes back can press again. */
export function useBusy<Pressed>() {
  const [pressed, press] = useState<Pressed>();
  useFocusEffect(useCallback(() => () => press(undefined), []));
  return [pressed, press] as const;
}
