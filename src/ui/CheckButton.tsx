import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useText } from '@/store/hooks';
import { Icon, type IconName } from './Icon';
import { Ring } from './Ring';
import { TapArea } from './TapArea';
import { shadow, size, tone } from './theme';

const next = { english: 'Next', thai: 'ถัดไป' };

interface Props {
  onCheckPressed?: () => void;
  isCheckDisabled?: boolean;
  /** Drawn as if disabled, but it takes the tap, so that the page can say what is missing. */
  looksOff?: boolean;
  /** For blue pages. */
  whiteButton?: boolean;
  loading?: boolean;
  checkIconSize?: number;
  icon?: IconName;
  /** What a screen reader says where the tick does something else than lead on. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testOnly_pressed?: boolean;
}

/** The round tick that leads to the next step. */
export function CheckButton({
  onCheckPressed,
  isCheckDisabled = false,
  looksOff = isCheckDisabled,
  whiteButton = false,
  loading = false,
  checkIconSize = size(32),
  icon = 'tick',
  label,
  style,
  ...rest
}: Props) {
  const t = useText();
  // On white the blue ring is seen.
  const white = whiteButton || loading;
  const [fill, pressedFill] = white ? [tone.white, tone.sky] : [tone.blue, tone.deep];
  return (
    <TapArea
      {...rest}
      label={label ?? t(next)}
      disabled={isCheckDisabled}
      aria-busy={loading}
      onPress={onCheckPressed}
      style={(pressed) => [
        styles.disc,
        { backgroundColor: pressed ? pressedFill : fill },
        pressed && styles.pressed,
        looksOff && styles.disabled,
        style,
      ]}
    >
      {loading ? (
        <Ring size={checkIconSize} />
      ) : (
        <Icon name={icon} size={checkIconSize} color={white ? tone.blue : tone.white} />
      )}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: size(64),
    height: size(64),
    borderRadius: size(32),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow.lift,
  },
  pressed: { transform: [{ scale: 0.98 }] },
  disabled: { opacity: 0.3 },
});
