/*
 * Shows the purpose of the app as two joined lines and a round photo. The link at the top leads on
 * to the name, and the security line at the foot leads to 'LearnMore'. Neither carries parameters
 * or changes the store.
 */
import { StyleSheet, View } from 'react-native';
import photo from '@/assets/photos/scroll01.jpg';
import { go } from '@/navigation/go';
import { signUpTexts } from '@/shared/texts/signUp';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { SecurityLine } from '@/ui/account/SecurityLine';
import { Icon } from '@/ui/Icon';
import { Photo } from '@/ui/pictures/Photo';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { heightPercentageToDP, size, tone, widthPercentageToDP } from '@/ui/theme';

/**
 * The smaller limit wins, so the circle fits both ways: a screen 400 wide and 900 high allows 336
 * by width and 378 by height, which gives 336. It is worked out once, when the module loads, and
 * does not follow a later change of the window.
 */
const diameter = Math.min(heightPercentageToDP(42), widthPercentageToDP(84));

/** What the app is for, in one sentence and one picture. */
export default function ScrollOnboarding() {
  const t = useText();
  return (
    <Screen
      ground="blue"
      footer={<SecurityLine icon="lock" onLearnMore={() => go('LearnMore')} />}
      style={{ alignItems: 'center' }}
    >
      <TapArea hitSlop={size(12)} onPress={() => go('NameRetrieval')} style={styles.skip}>
        <AppText type="b16" style={styles.white}>
          {t(signUpTexts[26])}
        </AppText>
        <Icon name="right" size={size(24)} color={tone.white} />
      </TapArea>
      <AppText type="l24" role="heading" style={styles.goals}>
        {`${t(signUpTexts[2])}\n${t(signUpTexts[3])}`}
      </AppText>
      <View style={styles.photo}>
        <Photo source={photo} width={diameter} />
      </View>
    </Screen>
  );
}

/**
 * A radius of half the photo's width rounds the corners into a circle, and `overflow` cuts the
 * photo to that shape.
 */
const styles = StyleSheet.create({
  skip: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center' },
  white: { color: tone.white },
  goals: { marginVertical: size(32), color: tone.white, textAlign: 'center' },
  photo: { borderRadius: diameter / 2, overflow: 'hidden' },
});
