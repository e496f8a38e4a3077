import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { Header } from './Header';
import { Screen } from './Screen';
import { isPad, size, tone, widthPercentageToDP } from './theme';

interface Props {
  title: string;
  /** The way out, by an arrow or a cross. Without one the page is left by its buttons alone. */
  leave?: { icon?: 'left' | 'x'; onPress: () => void; onBack?: () => void };
  /** How far a wizard has come, and how many steps it has. */
  steps?: readonly [now: number, all: number];
  /** A form stands a little further in than what is read. */
  isForm?: boolean;
  /** The title is a question, or the news. */
  isLarge?: boolean;
  /** Stays at the bottom edge. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A blue page under its title. */
export function BluePage({ title, leave, steps, isForm, isLarge, footer, children }: Props) {
  const header = (
    <Header
      closes={leave?.icon === 'x'}
      onLeftPress={leave?.onPress}
      onBack={leave?.onBack}
      stepBarEnabled={steps !== undefined}
      active={steps?.[0]}
      stepBarLength={steps?.[1]}
      ofForm={isForm}
    />
  );
  return (
    <Screen
      ground="blue"
      header={header}
      footer={isForm && footer ? <View style={styles.footOfForm}>{footer}</View> : footer}
      style={isForm ? styles.form : undefined}
    >
      <AppText type={isLarge ? 'l30' : 'l24'} role="heading" style={styles.title}>
        {evenLines(title)}
      </AppText>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: '8%' },
  /** Ends with the column, too. */
  footOfForm: { paddingHorizontal: isPad ? 0 : widthPercentageToDP(8) - size(24) },
  title: { color: tone.white },
});
