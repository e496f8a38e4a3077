import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

let hasComplained = false;

/**
 * Says words as they appear. Browsers do that with each alert, phones with none. Of fields that complain at once only the first
 * is heard: the others say it when one comes to them.
 */
export function useSpoken(words: string | undefined, complains = false) {
  useEffect(() => {
    if (Platform.OS === 'web' || !words || (complains && hasComplained)) return;
    if (complains) {
      hasComplained = true;
      setTimeout(() => {
        hasComplained = false;
      });
    }
    AccessibilityInfo.announceForAccessibility(words);
  }, [words, complains]);
}
