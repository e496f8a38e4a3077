import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { mapFeed } from '@/shared/texts/feed';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { visitFeedForFirstTime } from '@/store/slices/feed';
import { AppText } from '@/ui/AppText';
import { TapArea } from '@/ui/TapArea';
import { heightPercentageToDP, moderateScale, shadow, tone, widthPercentageToDP } from '@/ui/theme';

/** Tells a visitor where the funds are, once. Any tap takes it away. */
export function FirstTimeInstructions() {
  const t = useText();
  const dispatch = useAppDispatch();
  const isFirst = useAppSelector(({ feedReducer }) => feedReducer.firstVisitToFeed);
  if (!isFirst) return null;
  const caret = heightPercentageToDP(8);
  return (
    <TapArea label={t(mapFeed.instructions)} onPress={() => dispatch(visitFeedForFirstTime())} style={styles.layer}>
      <View style={styles.bubble}>
        <AppText style={styles.words}>{t(mapFeed.instructions)}</AppText>
      </View>
      <View style={styles.caret}>
        <Svg width={caret} height={caret} viewBox="0 0 24 24">
          <Path d="M6 9h12l-6 7z" fill={tone.white} />
        </Svg>
      </View>
    </TapArea>
  );
}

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
  caret: { position: 'absolute', bottom: heightPercentageToDP(16), left: 0, right: 0, alignItems: 'center' },
});
