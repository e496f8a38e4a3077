/*
 * Shows a full page with a picture, a heading and three numbered points on why the app is secure.
 * The numbers come from the position in the list and not from the keys of the texts: key 29 is
 * shown as 1, and 31 as 3.
 */
import { StyleSheet, View } from 'react-native';
import secure from '@/assets/pictures/notice-secure';
import { back } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { signUpTexts } from '@/shared/texts/signUp';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const close = { english: 'Close', thai: 'ปิด' };

/** Why the app is secure, in three points. */
export default function LearnMore() {
  const t = useText();
  // Takes the same function as the cross in the header, so both ways out lead to the same place.
  useWayBack(back);
  const cross = <Icon name="x" size={size(32)} color={tone.ink} />;
  const header = <Header stepBarEnabled={false} rightElement={cross} rightLabel={t(close)} onRightPress={back} />;
  return (
    <Screen header={header}>
      <View style={styles.picture}>
        <Picture of={secure} on="white" width={size(128)} />
      </View>
      <AppText type="l24" role="heading">
        {t(signUpTexts[32])}
      </AppText>
      {([29, 30, 31] as const).map((point, index) => (
        <View key={point} style={styles.point}>
          <AppText type="t16">{`${index + 1}. `}</AppText>
          <AppText type="t16" style={styles.words}>
            {t(signUpTexts[point])}
          </AppText>
        </View>
      ))}
    </Screen>
  );
}

/**
 * The flex on words gives the text the width left beside its number, so that long points wrap
 * there.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: size(32) },
  point: { flexDirection: 'row', marginTop: size(16) },
  words: { flex: 1 },
});
