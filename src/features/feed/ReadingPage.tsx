import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { back } from '@/navigation/go';
import { Header } from '@/ui/Header';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

interface HeaderProps {
  title?: string;
  onLeave?: () => void;
  /** The arrow acts at the touch. */
  leavesAtOnce?: boolean;
}

export const ReadingHeader = ({ title, onLeave = back, leavesAtOnce }: HeaderProps) => (
  <Header
    color={tone.ink}
    stepBarEnabled={false}
    headerTitle={title}
    onLeftPress={onLeave}
    leavesAtOnce={leavesAtOnce}
    containerStyles={styles.header}
  />
);

interface Props extends HeaderProps {
  /** What it shows begins at the edges. */
  wide?: boolean;
  children?: ReactNode;
}

/** A page to read: whatever is still on its way, the way back is there. */
export const ReadingPage = ({ wide, children, ...header }: Props) => (
  <Screen header={<ReadingHeader {...header} />} style={wide ? styles.wide : styles.page}>
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  /** The line of the arrow, not its box, stands at the column. */
  header: { paddingHorizontal: size(12) },
  page: { paddingBottom: size(48) },
  wide: { paddingTop: 0, paddingHorizontal: 0, paddingBottom: size(48) },
});
