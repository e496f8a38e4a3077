import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Box } from '@/ui/Box';
import { Card } from '@/ui/Card';
import { evenLines } from '@/ui/evenLines';
import { figureLine, size, tone } from '@/ui/theme';

/** What a plan puts into a sub-fund: its share, or an amount. */
export interface PlanRow {
  name: string;
  /** Or the field in which it is typed. */
  figure: ReactNode;
  /** Of the figure, which is larger then. */
  color?: string;
  /** One or two shares below the name, each under its label. */
  details?: readonly (readonly [label: string, value: string])[];
  /** What is moved stands below the figure. */
  change?: { text: string; color: string };
}

interface Props {
  title: string;
  /** All that follows the plan. */
  worth?: readonly [label: string, value: string];
  /** Over the names, and over the figures. */
  captions: readonly [string, string];
  rows?: readonly PlanRow[];
  /** What ends is quieter than what comes. */
  isEnding?: boolean;
  /** Closes the card, such as the day from which the plan counts. */
  last?: readonly [label: string, value: string];
  /** Stands in place of the rows, where something is typed. */
  children?: ReactNode;
}

/** How a plan spreads the money of a fund. */
export function PlanCard({ title, worth, captions, rows = [], isEnding, last, children }: Props) {
  const color = isEnding ? tone.grey : tone.ink;
  const isTall = rows[0]?.details !== undefined;
  return (
    <Card>
      <View style={styles.head}>
        <AppText type="b16" style={{ color: isEnding ? tone.grey : tone.dark }}>
          {evenLines(title)}
        </AppText>
        {worth && <Figure of={worth} />}
      </View>
      <View style={[figureLine.line, styles.captions]}>
        <AppText type="t12" style={[figureLine.label, styles.grey]}>
          {captions[0]}
        </AppText>
        <AppText type="t12" style={[figureLine.figure, styles.grey]}>
          {captions[1]}
        </AppText>
      </View>
      <Box style={isTall && styles.tall}>
        {rows.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place, and two can have one name
          <PlanLine key={index} {...row} ink={color} />
        ))}
      </Box>
      {children}
      {last && (
        <View style={[styles.last, isTall && styles.below]}>
          <Figure of={last} />
        </View>
      )}
    </Card>
  );
}

const Figure = ({ of: [label, value] }: { of: readonly [label: string, value: string] }) => (
  <View style={figureLine.line}>
    <AppText type="t14" style={figureLine.label}>
      {label}
    </AppText>
    <AppText type="b14" style={figureLine.figure}>
      {value}
    </AppText>
  </View>
);

/** A plan can have thirty of them, so they are as plain as can be. */
export function PlanLine({
  name,
  figure,
  color: own,
  details,
  change,
  ink: color = tone.ink,
}: PlanRow & { ink?: string }) {
  const isTyped = typeof figure !== 'string';
  const first = details?.length === 1 ? styles.rest : styles.first;
  return (
    <Box>
      <Box style={[styles.row, isTyped && styles.typed, isTyped && details && styles.apart]}>
        <AppText type="t14" style={{ flex: 1, color }}>
          {name}
        </AppText>
        {isTyped ? (
          figure
        ) : (
          <AppText type={own ? 'b18' : 'b14'} style={{ color: own ?? color }}>
            {figure}
          </AppText>
        )}
      </Box>
      {details && (
        <Box style={styles.row}>
          {details.map(([label], index) => (
            <AppText key={label} type="t12" style={[styles.grey, index ? styles.rest : first]}>
              {label}
            </AppText>
          ))}
        </Box>
      )}
      {details && (
        <Box style={styles.row}>
          {details.map(([label, value], index) => (
            <AppText key={label} type="t14" style={[{ color }, index ? styles.rest : first]}>
              {value}
            </AppText>
          ))}
          {change && (
            <AppText type="b14" style={{ color: change.color }}>
              {change.text}
            </AppText>
          )}
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  grey: { color: tone.grey },
  head: { paddingBottom: size(7), borderBottomWidth: 1, borderBottomColor: tone.line },
  captions: { marginVertical: size(8) },
  row: { flexDirection: 'row', alignItems: 'baseline', columnGap: size(16) },
  typed: { alignItems: 'center' },
  apart: { marginBottom: size(4) },
  tall: { gap: size(16) },
  below: { marginTop: size(16) },
  first: { width: '38.5%' },
  rest: { flex: 1 },
  last: { marginTop: size(8), paddingTop: size(16), borderTopWidth: 1, borderTopColor: tone.line },
});
