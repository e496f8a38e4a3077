import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from './Header';
import { useGoBack } from './LeaveButton';
import { Screen } from './Screen';
import { size, widthPercentageToDP } from './theme';

interface Props {
  title: string;
  /** A small line below the title. */
  note?: string;
  /** Takes the place of the usual way back. */
  onLeave?: () => void;
  /** How far the column stands from the sides, in percent of the page. */
  side?: number;
  /** Stays at the bottom edge. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A blue page of rows. Its title stands between the controls and stays there. */
export function MenuPage({ title, note, onLeave, side = 6, footer, children }: Props) {
  const goBack = useGoBack();
  return (
    <Screen
      ground="blue"
      header={
        <Header
          stepBarEnabled={false}
          headerTitle={title}
          headerNote={note}
          onLeftPress={onLeave ?? goBack}
          // The line of the arrow, not its box, begins at the column.
          containerStyles={{ paddingHorizontal: widthPercentageToDP(side) - size(11), ...(note && styles.roomy) }}
        />
      }
      footer={footer}
      style={{ paddingHorizontal: `${side}%`, ...(note && styles.close) }}
    >
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  /** What scrolls ends below both lines of the head, not behind them, and begins where it does on other pages. */
  roomy: { marginBottom: size(16) },
  close: { paddingTop: size(8) },
});
