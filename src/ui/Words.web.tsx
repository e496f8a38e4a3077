import { type ComponentProps, createContext, use } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { resolve } from './classes';

const InsideText = createContext(false);

/**
 * Most texts are a few words that only stand there. They become one plain element: the full component, ready for taps,
 * measuring and other writing directions, takes several times as long, and a list has hundreds of them.
 */
export function Words({ children, style, numberOfLines, allowFontScaling: _, ...rest }: ComponentProps<typeof Text>) {
  const isInside = use(InsideText);
  const isPlain = typeof children === 'string' || typeof children === 'number';
  if (isPlain && !isInside && (numberOfLines ?? 1) === 1 && Object.keys(rest).length === 0) {
    const [className, own] = resolve([styles.words$raw, numberOfLines && styles.oneLine, style]);
    return (
      <div className={className} style={own}>
        {children}
      </div>
    );
  }
  return (
    <Text {...rest} style={style} numberOfLines={numberOfLines}>
      {isPlain ? children : <InsideText value>{children}</InsideText>}
    </Text>
  );
}

const styles = StyleSheet.create({
  /** The ending makes it one class, which any other style overrides. */
  words$raw: {
    position: 'relative',
    boxSizing: 'border-box',
    border: '0 solid',
    font: '14px System',
    color: 'black',
    textAlign: 'start',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  } as unknown as TextStyle,
  oneLine: { maxWidth: '100%', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' } as TextStyle,
});
