import { type ReactNode, useRef } from 'react';
import { Animated, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CachedImage } from './CachedImage';
import { heightPercentageToDP, screenHeight, size, tone } from './theme';
import { wantsNoMotion } from './usePresence';

interface Props {
  /** The picture's address. Without one the default picture shows. */
  source: { uri?: string };
  /** What stands on the picture. */
  renderTopContent: () => ReactNode;
  topContentHeight?: number;
  children: ReactNode;
}

/** A page under a picture, which moves and grows a little as the page is scrolled. */
export function ParallaxHeaderScroll({
  source,
  renderTopContent,
  topContentHeight: height = heightPercentageToDP(35),
  children,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const scroll = useRef(new Animated.Value(0)).current;
  const follow = wantsNoMotion()
    ? undefined
    : {
        head: {
          transform: [{ translateY: scroll.interpolate({ inputRange: [-100, 0, 100], outputRange: [-65, 0, -50] }) }],
        },
        picture: {
          transform: [
            {
              scale: scroll.interpolate({
                inputRange: [-height, 0, height],
                outputRange: [2, 1, 2],
                extrapolateRight: 'clamp',
              }),
            },
          ],
        },
      };
  const covered = scroll.interpolate({
    inputRange: [height / 2, height],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" animated />
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={5}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: Platform.OS !== 'web',
        })}
        contentContainerStyle={{ paddingBottom: bottom + size(48) }}
      >
        <Animated.View style={[{ height }, follow?.head]}>
          <Animated.View style={[styles.picture, follow?.picture]}>
            <CachedImage source={source} resizeMode="cover" fadeDuration={0} style={StyleSheet.absoluteFill} />
            <View style={styles.shade} />
          </Animated.View>
          <View style={styles.content}>{renderTopContent()}</View>
        </Animated.View>
        {children}
      </Animated.ScrollView>
      {/* The white signs of the phone's status bar need a dark ground once the picture has left. */}
      <Animated.View style={[styles.statusBar, { height: top, opacity: covered }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: size(screenHeight > 670 ? 235 : 222) },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.3)' },
  content: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#000000', pointerEvents: 'none' },
});
