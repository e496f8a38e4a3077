import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import { size, type TypeName, tone } from './theme';

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** The words beside the box. */
  children: ReactNode;
  type?: TypeName;
  disabled?: boolean;
  onBlue?: boolean;
}

export const Checkbox = ({ checked, onChange, children, type = 't14', disabled, onBlue }: Props) => {
  const ink = disabled ? tone.faint : onBlue ? tone.white : undefined;
  return (
    <TapArea
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      often
      hitSlop={size(12)}
      onPress={() => onChange(!checked)}
      style={styles.row}
    >
      <View>
        <Icon name={checked ? 'ticked' : 'box'} size={size(24)} color={ink ?? tone.blue} />
      </View>
      <AppText type={type} style={[styles.words, { color: ink ?? tone.ink }]}>
        {children}
      </AppText>
    </TapArea>
  );
};

const styles = StyleSheet.create({
  /** The line of the box, not its edge, stands at the column. */
  row: { flexDirection: 'row', gap: size(8), marginLeft: size(-3) },
  words: { flexShrink: 1 },
});
