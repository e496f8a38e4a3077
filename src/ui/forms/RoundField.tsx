import { type ComponentRef, type ReactNode, type Ref, useId } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../AppText';
import { Entered } from '../AppTextInput';
import { Icon } from '../Icon';
import { PickArea } from '../PickArea';
import { Ring } from '../Ring';
import {
  Colors,
  cardWidth,
  isPad,
  MainResponsiveFontSize,
  moderateScale,
  size,
  tone,
  widthPercentageToDP,
} from '../theme';
import { described } from '../useFieldMessage';
import { useSpoken } from '../useSpoken';
import { useStill } from '../useStill';
import type { FieldInput, FieldMeta } from './Form';

/** What ties an input to a form. Without one the page gives what it needs of it. */
export interface Bound<Value> {
  input?: Partial<FieldInput<Value>>;
  meta?: Partial<FieldMeta>;
}

/** The message of a field that was left and does not pass. */
export const shownError = ({ touched, active, valid, error }: Partial<FieldMeta> = {}) =>
  touched && !active && !valid ? error : undefined;

/** How wide the long forms are. */
export const fieldWidth = isPad ? cardWidth : widthPercentageToDP(80);

/** A line of 24 in the field, with room above and below it: the Thai face stacks its marks high. */
export const roundText = { flex: 1, lineHeight: moderateScale(32), marginVertical: moderateScale(-4) };

interface FrameProps {
  /** What the message is known by. */
  id: string;
  /** An empty one only turns the frame red. */
  error?: string;
  disabled?: boolean;
  style?: ViewStyle;
  children: ReactNode;
}

/** Stands in a field that shows its value and can't be changed. */
export const Lock = () => <Icon name="lock" size={size(24)} color={tone.faint} />;

/** The round white field of the long forms. What went wrong stands inside it, below the text. */
export const RoundFrame = ({ id, error, disabled, style, children }: FrameProps) => {
  const said = useStill(error);
  useSpoken(said, true);
  return (
    <View style={[styles.frame, disabled && styles.disabled, error !== undefined && styles.bad, style]}>
      <View style={styles.line}>{children}</View>
      {!!said && (
        <AppText id={id} role="alert" style={styles.message}>
          {said}
        </AppText>
      )}
    </View>
  );
};

interface PickProps extends Omit<FrameProps, 'id' | 'children'> {
  /** Lies on its open list, without a shadow of its own. */
  flat?: boolean;
  /** What the field is about. */
  label: string;
  placeholder?: string;
  text?: string;
  units?: number;
  icon?: ReactNode;
  busy?: boolean;
  isOpen: boolean;
  onPress?: () => void;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** The same field where something is chosen instead of typed. */
export const RoundPick = ({ label, placeholder = label, text, units = 20, ...rest }: PickProps) => {
  const { icon, busy, error, disabled, isOpen, flat, onPress, style, ref } = rest;
  const id = useId();
  const color = disabled ? Colors.black03 : text ? Colors.black01 : tone.faint;
  return (
    <View ref={ref} style={[styles.place, style]}>
      <PickArea
        {...described(id, error)}
        label={label}
        text={text}
        isOpen={isOpen}
        busy={busy}
        disabled={!onPress}
        onPress={onPress}
        style={styles.tap}
      >
        <RoundFrame id={id} error={error} disabled={disabled} style={flat ? styles.flat : styles.within}>
          <Entered units={text ? units : 20} style={[styles.text, { color }]}>
            {text || placeholder}
          </Entered>
          {busy ? <Ring size={size(24)} /> : icon}
        </RoundFrame>
      </PickArea>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    width: fieldWidth,
    minHeight: moderateScale(56),
    justifyContent: 'center',
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(20),
    borderRadius: moderateScale(28),
    backgroundColor: Colors.white01,
    boxShadow: '0 10px 24px rgba(26,22,51,0.1)',
  },
  disabled: { backgroundColor: Colors.blue12 },
  bad: { boxShadow: `inset 0 0 0 ${moderateScale(2)}px ${Colors.red01}, 0 10px 24px rgba(26,22,51,0.1)` },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  message: {
    color: Colors.red01,
    fontSize: MainResponsiveFontSize.font14,
    lineHeight: moderateScale(20),
    textAlign: 'center',
  },
  place: { width: fieldWidth },
  tap: { borderRadius: moderateScale(28) },
  within: { width: '100%' },
  flat: { width: '100%', boxShadow: 'none' },
  text: roundText,
});
