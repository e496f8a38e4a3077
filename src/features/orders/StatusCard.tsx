import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { atsTableTexts as statusNames } from '@/shared/texts/directDebit';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { isDrawn } from '@/ui/isDrawn';
import { Section } from '@/ui/Section';
import { Colors, size, tone } from '@/ui/theme';

/** What the company has decided about an account or a plan. It may come to know further words. */
const marks = {
  Approved: { icon: 'tick', color: Colors.green05 },
  Waiting: { icon: 'minus', color: Colors.orange01 },
  Rejected: { icon: 'x', color: Colors.red06 },
  Failed: { icon: 'x', color: Colors.red06 },
  Cancel: { icon: 'x', color: Colors.red06 },
  unknown: { icon: 'minus', color: tone.grey },
} as const;
const isKnown = (status: string): status is Exclude<keyof typeof marks, 'unknown'> =>
  status in marks && status !== 'unknown';

function StatusBadge({ status }: { status: string }) {
  const t = useText();
  const { icon, color } = marks[isKnown(status) ? status : 'unknown'];
  const name = isKnown(status) ? t(statusNames[status]) : status;
  return (
    <View role="img" aria-label={name} style={[styles.badge, { backgroundColor: color }]}>
      <Icon name={icon} size={size(14)} color={tone.white} />
    </View>
  );
}

interface Props {
  /** Stands before the title, above the labels. */
  first?: string;
  title: string;
  status: string;
  open: boolean;
  facts: readonly (readonly [label: string, value: ReactNode])[];
}

/** An account or a plan, with what has been decided about it. Opened it tells the rest. */
export const StatusCard = ({ first, title, status, open, facts }: Props) => (
  <Section
    card
    open={open}
    title={title}
    head={
      <View style={styles.row}>
        {first && (
          <AppText type="t14" style={styles.first}>
            {first}
          </AppText>
        )}
        <AppText type="b16" style={styles.rest}>
          {title}
        </AppText>
        <StatusBadge status={status} />
      </View>
    }
  >
    <View style={styles.facts}>
      {facts.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <AppText type="t12" style={[styles.first, { color: tone.grey }]}>
            {label}
          </AppText>
          <View style={styles.rest}>{isDrawn(value) ? value : <AppText type="b12">{value ?? '-'}</AppText>}</View>
        </View>
      ))}
    </View>
  </Section>
);

/** The names of the columns, above the cards. */
export const CardHeader = ({
  columns,
}: {
  columns: readonly [first: string | undefined, title: string, status: string];
}) => (
  <View style={[styles.row, styles.names]}>
    {columns[0] && (
      <AppText type="t14" style={[styles.first, styles.white]}>
        {columns[0]}
      </AppText>
    )}
    <AppText type="t14" style={[styles.rest, styles.white]}>
      {columns[1]}
    </AppText>
    <AppText type="t14" style={styles.ends}>
      {columns[2]}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  white: { color: tone.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  first: { width: size(100) },
  rest: { flex: 1 },
  names: { paddingHorizontal: size(16) },
  /** Above the mark and the arrow. */
  ends: { width: size(60), color: tone.white },
  badge: { width: size(20), height: size(20), borderRadius: size(10), alignItems: 'center', justifyContent: 'center' },
  facts: { gap: size(8) },
});
