import { type ComponentProps, useMemo } from 'react';
import { Platform, StyleSheet, Text, type TextStyle } from 'react-native';
import { useLanguage } from '@/store/hooks';
import { Colors, type TypeName, type as types } from './theme';

const faces: Readonly<Record<string, string>> = {
  100: 'Lumaren-Light',
  200: 'Lumaren-Light',
  300: 'Lumaren-Regular',
  400: 'Lumaren-Regular',
  500: 'Lumaren-Bold',
  600: 'Lumaren-Bold',
  700: 'Lumaren-Bold',
  800: 'Lumaren-Bold',
  900: 'Lumaren-Bold',
  bold: 'Lumaren-Bold',
};
const regular = 'Lumaren-Regular';

/** A style with the face that its weight stands for: the family has a file for each face, not one for all weights. */
export function resolveStyle(style: TextStyle | undefined, notDelete = false): TextStyle {
  if (!style || Object.keys(style).length === 0) return {};
  const { fontWeight, ...rest } = style;
  const fontFamily = faces[String(fontWeight)];
  return {
    ...rest,
    ...(fontFamily && notDelete && { fontWeight }),
    fontFamily: fontFamily ?? regular,
    color: style.color || Colors.black01,
  };
}

type Props = Omit<ComponentProps<typeof Text>, 'type'> & {
  /** One of the faces and sizes of the app: `b16` is bold, 16 on a line of 24. */
  type?: TypeName;
  /** Keeps a known weight in the style, beside the face that stands for it. */
  notDelete?: boolean;
};

/** Every text of the app. */
export function AppText({ type, style, notDelete, ...rest }: Props) {
  const language = useLanguage();
  const given = useMemo(() => StyleSheet.flatten([type && types[type], style]) as TextStyle | undefined, [type, style]);
  const resolved = useMemo(() => resolveStyle(given, notDelete), [given, notDelete]);
  const asGiven = Platform.OS === 'ios' && language === 'english';
  return <Text allowFontScaling={false} {...rest} style={asGiven ? [given, { fontFamily: regular }] : resolved} />;
}
