import { type ReactNode, useDeferredValue } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from './Box';
import { CachedImage } from './CachedImage';
import { wantsNoMotion } from './noMotion';
import { Linked, LinkedScrollView, useScrolled, type Way } from './ScrollLinked';
import { size, tone } from './theme';

interface Props {
  /** The picture's address. Without one the default picture shows. */
  source: { uri?: string };
  /** What stands on the picture. */
  renderTopContent: () => ReactNode;
  children: ReactNode;
}

/** Of the picture and of what stands on it. What follows begins below. */
const height = size(235);

/** A page under a picture, which moves and grows a little as the page is scrolled. */
export function ParallaxHeaderScroll({ source, renderTopContent, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { scrolled, onScroll } = useScrolled();
  const moves = !wantsNoMotion();
  // A picture takes its time: the page doesn't wait for it.
  const hasPicture = useDeferredValue(true, false);
  const rises: Way = { property: 'translateY', places: [-100, 0, 100], values: [-65, 0, -50] };
  const grows: Way = { property: 'scale', places: [-height, 0, height], values: [2, 1, 2], ends: true };
  const appears: Way = { property: 'opacity', places: [0, height / 2, height], values: [0, 0, 1], ends: true };
  return (
    <Box style={styles.page}>
      <StatusBar barStyle="light-content" animated />
      <LinkedScrollView
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={5}
        onScroll={onScroll}
        contentContainerStyle={{ paddingBottom: bottom + size(48) }}
      >
        <Linked to={scrolled} way={moves ? rises : undefined} style={{ height }}>
          <Linked to={scrolled} way={moves ? grows : undefined} style={styles.picture}>
            {hasPicture && (
              <CachedImage source={source} resizeMode="cover" fadeDuration={0} style={StyleSheet.absoluteFill} />
            )}
            <Box style={styles.shade} />
          </Linked>
          <Box style={styles.content}>{renderTopContent()}</Box>
        </Linked>
        {children}
      </LinkedScrollView>
      {/* The white signs of the phone's status bar need a dark ground once the picture has left. */}
      {top > 0 && <Linked to={scrolled} way={appears} style={[styles.statusBar, { height: top }]} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  /** Until the picture has come, the white words on it stand on blue. */
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height,
    backgroundColor: tone.deep,
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.3)' },
  content: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#000000', pointerEvents: 'none' },
});
