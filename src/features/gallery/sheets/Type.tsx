/*
 * Lists the text styles of the theme, one line for each sample: its name, words set in it, and its
 * size. The names in samples lead to both the words and the measures in type, so the figures
 * follow the theme.
 */
import { StyleSheet, View } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { size, type TypeName, tone, type } from '@/ui/theme';

/**
 * TypeName ties the keys to the styles of the theme; the lines follow the order of the keys.
 */
const samples = textTable<TypeName>({
  l40: ['Order completed', 'ทำรายการสำเร็จ'],
  l30: ['Portfolio', 'พอร์ตลงทุน'],
  l24: ['Varnel Short-Term Fixed Income', 'วาร์เนล ตราสารหนี้ระยะสั้น'],
  b24: ['Congratulations!', 'ยินดีด้วย!'],
  b20: ['150,000.00 THB', '150,000.00 บาท'],
  b18: ['Mutual Fund Account', 'บัญชีกองทุนรวม'],
  t18: ['Please wait a moment.', 'กรุณารอสักครู่'],
  b16: ['Fund performance', 'ผลการดำเนินงานกองทุน'],
  t16: ['App settings', 'ตั้งค่าแอปพลิเคชัน'],
  b14: ['Edit amount', 'แก้ไขจำนวนเงิน'],
  t14: ['We’ll e-mail you once your units are allotted.', 'เราจะแจ้งผลการจัดสรรหน่วยลงทุนทางอีเมล'],
  b12: ['By risk level', 'ตามระดับความเสี่ยง'],
  t12: ['Minimum first purchase', 'มูลค่าหน่วยลงทุน (NAV)'],
  b10: ['Recommended', 'แนะนำ'],
  t10: ['As of 24/12/26', 'ณ วันที่ 24/12/26'],
});

export default function Type() {
  const t = useText();
  // Object.keys gives plain strings, so the cast is needed to look up type[name]. The measures are
  // rounded for reading: 14.4 and 21.6 would show as 14/22.
  return (
    <View>
      {(Object.keys(samples) as TypeName[]).map((name) => (
        <View key={name} style={styles.line}>
          <AppText type="b12" style={styles.name}>
            {name}
          </AppText>
          <AppText type={name} style={styles.sample}>
            {t(samples[name])}
          </AppText>
          <AppText type="t10" style={styles.size}>
            {`${Math.round(type[name].fontSize)}/${Math.round(type[name].lineHeight)}`}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Name and size have a fixed width and the sample takes the rest, so the columns line up from line
 * to line. Baseline keeps small and large text on one line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingVertical: size(8),
    borderBottomWidth: 1,
    borderBottomColor: tone.line,
  },
  name: { width: size(40) },
  sample: { flex: 1 },
  size: { width: size(40), textAlign: 'right', color: tone.grey },
});
