import { type ComponentProps, useState } from 'react';
import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from './AppText';
import { size, type as types, widthPercentageToDP } from './theme';

interface Props extends ComponentProps<typeof AppText> {
  children: string;
  /** The height that the text may take. */
  textHeight?: number;
}

/** A text that gets smaller where it is too long for its place. iOS does that by itself. */
export function AutoFitText({ children, textHeight = 84, type, style, ...rest }: Props) {
  const [width, setWidth] = useState(widthPercentageToDP(80));
  const given = StyleSheet.flatten([type && types[type], style]) as TextStyle;
  const fits = Math.sqrt((width * size(textHeight)) / Math.max(1, String(children ?? '').length));
  const share = Platform.OS === 'ios' || !given.fontSize ? 1 : Math.min(1, fits / given.fontSize);
  const smaller = share < 1 && {
    fontSize: fits,
    lineHeight: given.lineHeight && given.lineHeight * share,
  };
  return (
    <AppText
      numberOfLines={3}
      adjustsFontSizeToFit
      {...rest}
      style={[given, smaller]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {children}
    </AppText>
  );
}
