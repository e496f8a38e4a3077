import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { back } from '@/navigation/go';
import { Header } from './Header';
import { Screen } from './Screen';
import { tone } from './theme';

interface Props {
  title: string;
  /** Of a page without another heading. */
  largeTitle?: boolean;
  onLeave?: () => void;
  style?: ViewStyle;
  children?: ReactNode;
}

/** A page for something to read or to fill in, with cards and fields on its grey. Its title stays there. */
export const GreyPage = ({ title, largeTitle, onLeave = back, style, children }: Props) => (
  <Screen
    header={
      <Header
        stepBarEnabled={false}
        color={tone.ink}
        titleColor={tone.deep}
        headerTitle={title}
        largeTitle={largeTitle}
        onLeftPress={onLeave}
      />
    }
    style={{ paddingHorizontal: '6.5%', ...style }}
  >
    {children}
  </Screen>
);
