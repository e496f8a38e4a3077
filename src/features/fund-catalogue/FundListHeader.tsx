/*
 * Draws the heading line above the funds and, when the caller says that filtering applies, a
 * filter button at its far end. A press is reported as a tap event first and then leads to the
 * Filter page. Nothing is kept here: both switches come in as props, and the words follow the
 * language through useText.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { tapEvent } from '@/services/activity';
import { FundHeader } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

/**
 * Stands in for FundHeader[0] when both is true. It has the same shape as a shared text entry, so
 * t can take either one.
 */
const bothKinds = { english: 'FUND', thai: 'กองทุน' };

interface Props {
  /** The page shows provident funds, too. */
  both: boolean;
  /** What is on show can be filtered. */
  filters: boolean;
}

export function FundListHeader({ both, filters }: Props) {
  const t = useText();
  const openFilter = () => {
    tapEvent('tap_button', { section: 'fund section', screen: 'fund listing', element: 'filter', type: 'text' });
    go('Filter');
  };
  return (
    <View style={styles.head}>
      <AppText type="l30" role="heading">
        {t(both ? bothKinds : FundHeader[0])}
      </AppText>
      {filters && (
        <TapArea hitSlop={size(4)} onPress={openFilter} style={(pressed) => [styles.filter, pressed && styles.pressed]}>
          <AppText type="t14" style={styles.faint}>
            {t(FundHeader[1])}
          </AppText>
          <Icon name="filter" size={size(24)} color={tone.faint} />
        </TapArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: size(48),
    marginBottom: size(8),
  },
  /** The line of the icon, not its box, ends at the column. */
  filter: { flexDirection: 'row', alignItems: 'center', gap: size(8), height: size(40), marginRight: size(-4) },
  pressed: { opacity: 0.5 },
  faint: { color: tone.faint },
});
