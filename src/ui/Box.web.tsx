import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { resolve, view } from './classes';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view that only holds and places others. As one plain element it is drawn in a fraction of the time. */
export function Box({ style, children }: Props) {
  const [className, own] = resolve([view, style]);
  return (
    <div className={className} style={own}>
      {children}
    </div>
  );
}
