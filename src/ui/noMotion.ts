import { AccessibilityInfo } from 'react-native';

/** Whoever wants less motion sees things only appear and fade. */
let still = false;
AccessibilityInfo.isReduceMotionEnabled().then((reduced) => {
  still = reduced;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (reduced) => {
  still = reduced;
});

/** Whether things should change at once. */
export const wantsNoMotion = () => still;
