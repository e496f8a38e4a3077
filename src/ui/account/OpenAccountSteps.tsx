/*
 * Draws the four steps to an open account as a column of pictures joined by dotted lines, with the
 * words beside them. `active` decides which steps look completed, and `foreigner` swaps the third
 * step for a visit in person. Nothing here can be tapped and no state is kept.
 */
import { StyleSheet, View } from 'react-native';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { investmentSteps as pictures } from '../pictures/images/investmentSteps';
import { Picture } from '../pictures/Picture';
import { isPad, radius, size, tone } from '../theme';

const completed = { english: 'Completed', thai: 'สำเร็จ' };

/**
 * The order matters: the position gives the number shown, and `foreigner` replaces whatever stands
 * at index 2. The English titles serve as React keys, so they have to differ from each other and
 * from the one in `inPerson`.
 */
const steps = [
  { title: texts.tellus, text: texts.scan, picture: pictures.step1, done: pictures.step1_completed },
  { title: texts.submitApplication, picture: pictures.step2, done: pictures.step2_completed },
  { title: texts.approval, text: texts.wait3to5, picture: pictures.step3, done: pictures.step3_completed },
  { title: texts.payment, text: texts.PaymentStep4, picture: pictures.step4, done: pictures.step4_completed },
];
/** Who comes with a passport shows it in person. */
const inPerson = {
  title: texts.verifyDocument,
  text: texts.visitOffice,
  picture: pictures.step3_foreign,
  done: pictures.step3_foreign,
};

interface Props {
  /** So many steps are done. */
  active?: number;
  /**
   * Changes the third step only; the count and the numbering stay the same.
   */
  foreigner?: boolean;
}

/** The way to an account, on blue. */
export function OpenAccountSteps({ active = 0, foreigner }: Props) {
  const t = useText();
  // Steps with an index below `active` count as done. With `active` 2, steps 1 and 2 get the
  // completed picture and the badge, while 3 and 4 stay plain. The step in person has the same
  // picture for both states, so there only the badge tells. The last step draws no line, as
  // nothing follows it.
  return steps
    .map((step, index) => (foreigner && index === 2 ? inPerson : step))
    .map(({ title, text, picture, done }, index) => (
      <View key={title.english} style={styles.step}>
        <View style={styles.way}>
          <Picture of={index < active ? done : picture} width={size(isPad ? 50 : 55)} />
          {index < steps.length - 1 && <View style={styles.line} />}
        </View>
        <View style={styles.words}>
          <View style={styles.label}>
            <AppText type="t12" style={styles.white}>
              {`${t(texts.step)} ${index + 1}`}
            </AppText>
            {index < active && (
              <View style={styles.done}>
                <AppText type="b10" style={styles.white}>
                  {t(completed)}
                </AppText>
              </View>
            )}
          </View>
          <AppText type="t18" style={styles.white}>
            {t(title)}
          </AppText>
          {text && (
            <AppText type="t12" style={styles.white}>
              {t(text)}
            </AppText>
          )}
        </View>
      </View>
    ));
}

/**
 * `line` takes the height that the picture leaves free in its row, so it grows with longer words.
 * `minHeight` keeps it visible beside short ones.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: size(16), minHeight: size(100) },
  way: { alignItems: 'center' },
  line: { flex: 1, marginVertical: size(4), borderLeftWidth: 2, borderStyle: 'dotted', borderColor: tone.white },
  words: { flex: 1, paddingBottom: size(16) },
  label: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  done: { paddingHorizontal: size(8), borderRadius: radius.full, backgroundColor: 'rgb(0,152,145)' },
  white: { color: tone.white },
});
