import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { visitFeedForFirstTime } from '@/store/slices/feed';
import { AppText } from '@/ui/AppText';
import { TapArea } from '@/ui/TapArea';
import { heightPercentageToDP, moderateScale, shadow, tone, widthPercentageToDP } from '@/ui/theme';
import { mapFeed } from './texts';

/** Tells a visitor where the funds are, once. Any tap takes it away. */
export function FirstTimeInstructions() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isFirst = useAppSelector(({ feedReducer }) => feedReducer.firstVisitToFeed);
  if (!isFirst) return null;
  return (
    <TapArea label={t(mapFeed.instructions)} onPress={() => dispatch(visitFeedForFirstTime())} style={styles.layer}>
      <View style={styles.caret} />
      <View style={styles.bubble}>
        <AppText style={styles.words}>{t(mapFeed.instructions)}</AppText>
      </View>
    </TapArea>
  );
}

const corner = heightPercentageToDP(3);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  bubble: {
    position: 'absolute',
    bottom: heightPercentageToDP(20),
    left: widthPercentageToDP(24.5),
    right: widthPercentageToDP(24.5),
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderRadius: 15,
    backgroundColor: tone.white,
    ...shadow.over,
  },
  words: { fontSize: moderateScale(14), textAlign: 'center' },
  /** Half of it lies behind the bubble, and its corner points down. */
  caret: {
    position: 'absolute',
    bottom: heightPercentageToDP(20) - corner / 2,
    alignSelf: 'center',
    width: corner,
    height: corner,
    transform: [{ rotate: '45deg' }],
    backgroundColor: tone.white,
    ...shadow.knob,
  },
});
