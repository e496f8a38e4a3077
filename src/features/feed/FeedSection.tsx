import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { WordsButton } from '@/ui/WordsButton';
import { seeAll } from './texts';

interface Props {
  title: string;
  /** What has to be known of the content stands in red below the title. */
  warning?: string;
  onViewAll?: () => void;
  children: ReactNode;
}

/** A part of the home under its title. What it holds stands in the same column, or places itself. */
export function FeedSection({ title, warning, onViewAll, children }: Props) {
  const t = useText();
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <View style={styles.head}>
        <AppText role="heading" aria-level={2} type="l24" style={styles.title}>
          {title}
        </AppText>
        {onViewAll && (
          <WordsButton
            type="b12"
            content={t(seeAll[0])}
            label={`${t(seeAll[0])} ${title}`}
            hitSlop={size(12)}
            onPress={onViewAll}
            style={styles.all}
          />
        )}
      </View>
      {warning && (
        <AppText type="t10" style={styles.warning}>
          {warning}
        </AppText>
      )}
      {children}
    </View>
  );
}

/** What stands in the home's column. */
export const feedColumn = widthPercentageToDP(87);

const styles = StyleSheet.create({
  section: { marginTop: size(48) },
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: size(16),
    width: feedColumn,
    marginBottom: size(16),
    alignSelf: 'center',
  },
  title: { flex: 1 },
  all: { minHeight: size(24) },
  warning: { width: feedColumn, alignSelf: 'center', marginTop: size(-8), marginBottom: size(16), color: tone.loss },
});
