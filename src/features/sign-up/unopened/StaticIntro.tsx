/*
 * Draws a fixed Thai page from the shared `newStyles` and a few styles of its own. There is no
 * state and no lookup of texts, and the header's `back` is the single handler. The pill at the
 * foot and the underlined words are drawn without one.
 */
import { StyleSheet, View } from 'react-native';
import assessment from '@/assets/pictures/notice-assessment';
import { back } from '@/navigation/go';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { newStyles } from '@/ui/styles/introStyles';
import { size, tone, widthPercentageToDP } from '@/ui/theme';

/** A promise in Thai, whatever the language. It leads nowhere but back. */
export default function StaticIntro() {
  // In a list of styles the later one wins, so `styles.next` comes second to set its own width and
  // position over `bottomButton`.
  return (
    <Screen
      ground="blue"
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      footer={
        <View style={[newStyles.bottomButton, styles.next]}>
          <AppText style={newStyles.textContent}>ถัดไป</AppText>
        </View>
      }
      style={styles.page}
    >
      <AppText role="heading" style={newStyles.titleHeaderContainer}>
        {'“เริ่มวางแผนการลงทุน\nอย่างเป็นขั้นตอน\nได้ตั้งแต่วันนี้”'}
      </AppText>
      <Picture of={assessment} on="blue" width={size(200)} />
      <View style={styles.line}>
        <Icon name="lock" size={size(24)} color={tone.white} />
        <AppText style={newStyles.textContent}>
          {' แอปนี้ปลอดภัย '}
          <AppText type="b16" style={styles.more}>
            ศึกษาเพิ่มเติม
          </AppText>
        </AppText>
      </View>
    </Screen>
  );
}

/**
 * These cover the layout of this page. A change to `newStyles` also reaches whatever else uses it,
 * so adjustments meant for this page alone belong here.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: size(32) },
  line: { flexDirection: 'row', alignItems: 'center' },
  more: { color: tone.white, textDecorationLine: 'underline' },
  next: { alignSelf: 'center', width: widthPercentageToDP(50) },
});
