import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { noteTouch } from '@/store/activity';

function touch() {
  noteTouch();
  return false;
}
/** In a browser one also reads and types without any touch. */
const used = Platform.OS === 'web' && { onWheel: touch, onKeyDownCapture: touch };

/** Sees every touch first, and leaves it to whom it is meant for. */
export const Touches = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }} onStartShouldSetResponderCapture={touch} {...used}>
    {children}
  </View>
);
