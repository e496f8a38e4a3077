import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageScroll } from './PageScroll';
import { BackgroundColorGradient, isPad, size, tone } from './theme';
import { useGoesOn } from './useGoesOn';

/** In a browser the line around what the keyboard reaches is white here. */
const onBlue = { dataSet: { ground: 'blue' } } as object;

interface Props {
  /** The blue page is for forms, results and the sign-in; what is read or compared stands on grey. */
  ground?: 'blue' | 'grey' | 'white';
  /** Stays at the top while the rest scrolls. */
  header?: ReactNode;
  /** Stays at the bottom edge, below a line while the rest goes on behind it. */
  footer?: ReactNode;
  /** False: the children bring a list of their own. */
  scroll?: boolean;
  /** Which part of the page shows: another one begins at its top. */
  part?: string;
  style?: ViewStyle;
  children?: ReactNode;
}

interface GroundProps {
  /** Of the area around the blue. */
  containerStyle?: ViewStyle;
  style?: ViewStyle;
  children?: ReactNode;
}

/** The blue of the app, with daylight from the right. */
export function GradientBackground({ containerStyle, style, children }: GroundProps) {
  const blue = (
    <View style={[styles.page, styles.blue, style]} {...onBlue}>
      {children}
    </View>
  );
  return containerStyle ? <View style={[styles.page, containerStyle]}>{blue}</View> : blue;
}

/** Android lays its keyboard over the app, so the page makes room itself. On iOS what scrolls does that. */
const AboveKeyboard = ({ children }: { children: ReactNode }) =>
  Platform.OS === 'android' ? (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    children
  );

/** The frame of every page: its ground, the room around it, and what scrolls. */
export function Screen({ ground = 'grey', header, footer, scroll = true, part, style, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // The room at the end is nothing to see.
  const { goesOn, watch } = useGoesOn(size(style?.paddingBottom === 0 ? 8 : 24));
  const room = {
    paddingTop: header ? size(24) : Math.max(top, size(24)) + size(24),
    paddingBottom: footer ? size(16) : bottom + size(24),
  };
  // A page that asks for no room at its sides places its parts by itself.
  const sides = isPad && style?.paddingHorizontal !== 0 && styles.tablet;
  const body = (
    <AboveKeyboard>
      {header && <View style={[styles.header, { paddingTop: top }]}>{header}</View>}
      {scroll ? (
        <PageScroll
          {...(footer ? watch : undefined)}
          part={part}
          style={styles.page}
          contentContainerStyle={[styles.content, room, style, sides]}
        >
          {children}
        </PageScroll>
      ) : (
        <View style={[styles.page, room, style, !!style?.paddingHorizontal && sides]}>{children}</View>
      )}
      {footer && (
        <View style={[styles.footer, sides, { paddingBottom: Math.max(bottom, size(24)) }]}>
          {goesOn && <View style={[styles.edge, ground === 'blue' && styles.edgeOnBlue]} />}
          {footer}
        </View>
      )}
    </AboveKeyboard>
  );
  if (ground === 'blue') return <GradientBackground>{body}</GradientBackground>;
  return <View style={[styles.page, { backgroundColor: ground === 'white' ? tone.white : tone.page }]}>{body}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  blue: {
    backgroundImage: `linear-gradient(94.2deg, ${BackgroundColorGradient[0]} 69%, ${BackgroundColorGradient[1]} 113%)`,
  },
  content: { flexGrow: 1, paddingHorizontal: size(24) },
  tablet: { paddingHorizontal: '24.5%' },
  /** What can be tapped there reaches over the page. */
  header: { zIndex: 1 },
  footer: { paddingHorizontal: size(24), paddingTop: size(8) },
  edge: { position: 'absolute', top: 0, left: 0, right: 0, height: 1, backgroundColor: tone.line },
  edgeOnBlue: { backgroundColor: 'rgba(255,255,255,0.4)' },
});
