import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, BackHandler, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { closeTopLayer } from './layers';

export interface PlaneProps {
  /** Covers the app. Otherwise it is as high as what stands on it, at the upper edge. */
  fills: boolean;
  /** Another one lies over it and keeps it out of reach. */
  isBehind: boolean;
  /** It opened over the others, and a screen reader says so. */
  label?: string;
  children: ReactNode;
}

/** The pages, or something that lies over them. */
export function Plane({ fills, isBehind, label, children }: PlaneProps) {
  useEffect(() => {
    if (label === undefined) return;
    AccessibilityInfo.announceForAccessibility(label);
    // One function for all layers would count once, and go with the first of them.
    const button = BackHandler.addEventListener('hardwareBackPress', () => closeTopLayer());
    return () => button.remove();
  }, [label]);
  const place = [styles.top, fills && styles.whole];
  // A page makes room for the keyboard by itself.
  if (label === undefined)
    return (
      <View aria-hidden={isBehind} style={place}>
        {children}
      </View>
    );
  return (
    <KeyboardAvoidingView behavior="padding" aria-hidden={isBehind} aria-label={label} role="dialog" style={place}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  whole: { bottom: 0 },
});
