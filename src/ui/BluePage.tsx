import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { Header } from './Header';
import { Icon } from './Icon';
import { Screen } from './Screen';
import { isPad, size, tone, widthPercentageToDP } from './theme';

const close = { english: 'Close', thai: 'ปิด' };

interface Props {
  title: string;
  /** The way out, by an arrow or a cross. Without one the page is left by its buttons alone. */
  leave?: { icon?: 'left' | 'x'; onPress: () => void };
  /** A form stands a little further in than what is read. */
  isForm?: boolean;
  /** The title is a question, or the news. */
  isLarge?: boolean;
  /** Stays at the bottom edge. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A blue page under its title. */
export function BluePage({ title, leave, isForm, isLarge, footer, children }: Props) {
  const t = useText();
  const cross = leave?.icon === 'x' && {
    leftElement: (
      <View style={styles.cross}>
        <Icon name="x" size={size(24)} color={tone.white} />
      </View>
    ),
    leftLabel: t(close),
  };
  const header = (
    <Header
      {...cross}
      onLeftPress={leave?.onPress}
      stepBarEnabled={false}
      containerStyles={isForm ? styles.headOfForm : styles.head}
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
  /** The line of the arrow, not its box, begins at the column. */
  head: { paddingHorizontal: size(13) },
  headOfForm: { paddingHorizontal: size(20) },
  form: { paddingHorizontal: '8%' },
  /** Ends with the column, too. */
  footOfForm: { paddingHorizontal: isPad ? 0 : widthPercentageToDP(8) - size(24) },
  cross: { marginLeft: size(6) },
  title: { color: tone.white },
});
