/*
 * Draws a fixed page on a blue ground: a quoted heading, a picture, a line with a lock and a pill
 * at the foot. It keeps no state and asks for no language, so the words in the markup are the
 * words shown. Control leaves through `back` on the left of the header. The pill and the
 * underlined words are a plain view and plain text, without a press handler.
 */
import { StyleSheet, View } from 'react-native';
import assessment from '@/assets/pictures/notice-assessment';
import { back } from '@/navigation/go';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { Icon } from '@/ui/Icon';
import { Picture } from '@/ui/pictures/Picture';
import { Screen } from '@/ui/Screen';
import { radius, size, tone, widthPercentageToDP } from '@/ui/theme';

/** A promise in Thai, whatever the language. It leads nowhere but back. */
export default function StaticIntro() {
  // Texts that need their line breaks or outer blanks stand in braces as strings, because JSX
  // trims bare text at the ends of its lines.
  return (
    <Screen
      ground="blue"
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      footer={
        <View style={styles.next}>
          <AppText type="b16" style={styles.white}>
            ถัดไป
          </AppText>
        </View>
      }
      style={styles.page}
    >
      <AppText type="l24" role="heading" style={styles.quote}>
        {'“เริ่มวางแผนการลงทุน\nอย่างเป็นขั้นตอน\nได้ตั้งแต่วันนี้”'}
      </AppText>
      <Picture of={assessment} on="blue" width={size(200)} />
      <View style={styles.line}>
        <Icon name="lock" size={size(24)} color={tone.white} />
        <AppText type="t14" style={styles.white}>
          {' แอปนี้ปลอดภัย '}
          <AppText type="b14" style={[styles.white, styles.underlined]}>
            ศึกษาเพิ่มเติม
          </AppText>
        </AppText>
      </View>
    </Screen>
  );
}

/**
 * `line` is a row, so its `alignItems` centres the lock and the words vertically; `next` is a
 * column and needs both properties to centre its word.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: size(32) },
  quote: { color: tone.white, textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  white: { color: tone.white },
  underlined: { textDecorationLine: 'underline' },
  next: {
    alignSelf: 'center',
    width: widthPercentageToDP(50),
    height: size(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.press,
  },
});
