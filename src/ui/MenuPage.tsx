import type { ReactNode } from 'react';
import { Header } from './Header';
import { Screen } from './Screen';
import { size, widthPercentageToDP } from './theme';

interface Props {
  title: string;
  /** A small line below the title. */
  note?: string;
  onLeave: () => void;
  /** How far the column stands from the sides, in percent of the page. */
  side?: number;
  /** Stays at the bottom edge. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A blue page of rows. Its title stands between the controls and stays there. */
export const MenuPage = ({ title, note, onLeave, side = 6, footer, children }: Props) => (
  <Screen
    ground="blue"
    header={
      <Header
        stepBarEnabled={false}
        headerTitle={title}
        headerNote={note}
        onLeftPress={onLeave}
        // The line of the arrow, not its box, begins at the column.
        containerStyles={{ paddingHorizontal: widthPercentageToDP(side) - size(11) }}
      />
    }
    footer={footer}
    style={{ paddingHorizontal: `${side}%` }}
  >
    {children}
  </Screen>
);
