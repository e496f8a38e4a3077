import type { CSSProperties } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

/** In a browser the style sheet is also a function, which tells the classes and the rest of a list of styles. */
export const resolve = StyleSheet as unknown as (styles: unknown[]) => [className: string, rest?: CSSProperties];

/** What any view begins with there. The ending makes it one class, which any other style overrides. */
export const { view$raw: view } = StyleSheet.create({
  view$raw: {
    position: 'relative',
    zIndex: 0,
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    flexBasis: 'auto',
    alignContent: 'flex-start',
    alignItems: 'stretch',
    boxSizing: 'border-box',
    minWidth: 0,
    minHeight: 0,
    margin: 0,
    padding: 0,
    border: '0 solid black',
    backgroundColor: 'transparent',
  } as unknown as ViewStyle,
});
