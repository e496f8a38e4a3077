import { type ComponentProps, useMemo } from 'react';
import { Platform, StyleSheet, type Text, type TextStyle } from 'react-native';
import { useLanguage } from '@/store/hooks';
import { Colors, type TypeName, type as types } from './theme';
import { Words } from './Words';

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
  /** Of a heading, where its size doesn't tell it: 1 is the title of the page. */
  'aria-level'?: 1 | 2 | 3;
  /** One of the faces and sizes of the app: `b16` is bold, 16 on a line of 24. */
  type?: TypeName;
  /** Keeps a known weight in the style, beside the face that stands for it. */
  notDelete?: boolean;
};

/** Resolved once for all texts, so that a browser gives them a class instead of styles of their own. */
const ready = StyleSheet.create(
  Object.fromEntries(Object.entries(types).map(([name, face]) => [name, resolveStyle(face)])),
);

function styleOf({ type, style, notDelete }: Props, asGiven: boolean) {
  if (asGiven) return [type && types[type], style, { fontFamily: regular }];
  const own = (StyleSheet.flatten(style) ?? {}) as TextStyle;
  const keepsFace = !own.fontWeight && !own.fontFamily && (own.color || !('color' in own));
  if (type && keepsFace && !notDelete) return [ready[type], style];
  return resolveStyle({ ...(type && types[type]), ...own }, notDelete);
}

/** Only in English on iOS the platform makes the weights itself. Elsewhere no text need follow the language. */
const useAsGiven = Platform.OS === 'ios' ? () => useLanguage() === 'english' : () => false;

const isTitle = (name?: TypeName) => Number(name?.slice(1)) >= 24;

/** Every text of the app. A long mail address breaks before its sign. */
export function AppText({ type, style, notDelete, children, ...rest }: Props) {
  const asGiven = useAsGiven();
  const resolved = useMemo(() => styleOf({ type, style, notDelete }, asGiven), [type, style, notDelete, asGiven]);
  const level = rest.role === 'heading' && { 'aria-level': rest['aria-level'] ?? (isTitle(type) ? 1 : 2) };
  return (
    <Words allowFontScaling={false} {...rest} {...level} style={resolved}>
      {typeof children === 'string' ? children.replace('@', '\u200B@') : children}
    </Words>
  );
}
