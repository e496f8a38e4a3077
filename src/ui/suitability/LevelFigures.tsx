/*
 * Lays out label and value pairs in a wrapping grid. The labels are translated, the values shown
 * as given.
 */
import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { size, tone } from '../theme';
import type { RiskLevelChoice } from './riskLevelChoices';

/** What belongs to a risk level, two figures in a line. */
export function LevelFigures({ data }: Pick<RiskLevelChoice, 'data'>) {
  // The English label serves as the key below, so labels must differ within one level.
  const t = useText();
  return (
    <View style={styles.figures}>
      {data.map(({ label, value }) => (
        <View key={label.english} style={styles.figure}>
          <AppText type="t12" style={styles.label}>
            {t(label)}
          </AppText>
          <AppText type="b18" style={styles.value}>
            {value}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * A basis of half the width puts two figures on a line, and `flexGrow` lets an odd last one fill
 * its own. A column gap would push the second figure down. `space-between` keeps the values level
 * when one label wraps.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(8) },
  figure: { flexGrow: 1, flexBasis: '50%', justifyContent: 'space-between' },
  label: { color: tone.faint },
  value: { color: tone.dark },
});
