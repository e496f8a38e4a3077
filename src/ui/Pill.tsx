import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useLanguage } from '@/store/hooks';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import type { TapProps } from './tap';
import { Colors, MainResponsiveFontSize, moderateScale, radius, shadow, tone, widthPercentageToDP } from './theme';

interface Props extends Omit<TapProps, 'content' | 'children' | 'style'> {
  title: string;
  outline?: boolean;
  style?: StyleProp<ViewStyle>;
}

const filled = (color: string) => ({ borderColor: color, backgroundColor: color });

/** A short pill with its title in capitals. */
function Pill({
  title,
  outline,
  disabled,
  style,
  color,
  pressedColor,
  back,
  size,
  ...rest
}: Props & { color: string; pressedColor: string; back?: boolean; size: ViewStyle }) {
  // Letters can stand apart; Thai marks would leave theirs.
  const letterSpacing = useLanguage() === 'english' ? 1 : 0;
  const ground = Platform.OS === 'android' ? Colors.grey02 : 'transparent';
  return (
    <TapArea
      {...rest}
      label={rest.label ?? title}
      disabled={disabled}
      style={(pressed) => [
        styles.pill,
        size,
        outline
          ? { borderColor: color, backgroundColor: pressed ? tone.sky : ground }
          : [shadow.lift, pressed ? filled(pressedColor) : filled(color)],
        disabled && styles.disabled,
        style,
      ]}
    >
      {back && <Icon name="left" size={moderateScale(16)} color={Colors.white01} />}
      <AppText
        numberOfLines={1}
        style={[styles.title, !back && styles.raised, { letterSpacing, color: outline ? color : Colors.white01 }]}
      >
        {title}
      </AppText>
    </TapArea>
  );
}

export const Button = (props: Props) => (
  <Pill
    {...props}
    color={Colors.blue05}
    pressedColor={tone.blue}
    size={{ width: widthPercentageToDP(40), height: moderateScale(40), padding: moderateScale(10) }}
  />
);

/** The grey one that leads back. */
export const BackTextButton = (props: Props) => (
  <Pill
    {...props}
    back
    color={Colors.grey04}
    pressedColor={tone.grey}
    size={{ width: widthPercentageToDP(30), height: moderateScale(35) }}
  />
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.full,
  },
  disabled: { opacity: 0.3 },
  raised: { bottom: 2 },
  title: {
    flexShrink: 1,
    fontSize: MainResponsiveFontSize.font12,
    lineHeight: moderateScale(16),
    fontWeight: '700',
    textTransform: 'uppercase',
  },
});
