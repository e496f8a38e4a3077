import { useRoute } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type LeaveOptions, leave } from '@/navigation/go';
import { useWayBack } from '@/navigation/wayBack';
import { config } from '@/platform/config';
import { recordTap } from '@/services/activity';
import { useText } from '@/store/hooks';
import { Box } from './Box';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import { Colors, isPad, moderateScale, size, widthPercentageToDP } from './theme';

const texts = {
  back: { english: 'Back', thai: 'ย้อนกลับ' },
  close: { english: 'Close', thai: 'ปิด' },
};

/** The reports count every way back under this one name. */
const wayBack = {
  section: 'suitability flow',
  screen: 'select risk level',
  element: 'icon chevron left',
  type: 'icon',
};

/** What every way back reports, also where a page draws its own arrow. */
export const recordWayBack = () => recordTap(wayBack);

const iconSize = { left: isPad ? 17 : 24, x: widthPercentageToDP(config.NEW_TRANSACTION === 'true' ? 7 : 8) };

interface Props extends LeaveOptions {
  icon: keyof typeof iconSize;
  color?: string;
  /** Takes the place of leaving. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The one button that leads out of a page. */
function LeaveButton({ icon, color, disabled, onPress, style, ...options }: Props) {
  const t = useText();
  const press = onPress ?? (() => leave(options));
  useWayBack(disabled ? undefined : press);
  return (
    <TapArea
      label={t(icon === 'x' ? texts.close : texts.back)}
      disabled={disabled}
      hitSlop={size(12)}
      onPress={press}
      style={style}
    >
      <Icon name={icon} size={iconSize[icon]} color={color} />
    </TapArea>
  );
}

/** Where the page's parameters tell it to lead back to. */
const useBackScreen = () => (useRoute().params as LeaveOptions | undefined)?.backScreen;

/** The usual way back: where the page was told to lead, else one page. */
export function useGoBack(options?: LeaveOptions) {
  const backScreen = useBackScreen();
  return () => {
    recordWayBack();
    leave({ backScreen, ...options });
  };
}

export function BackButton({ color = Colors.white01, onPress, pop }: Pick<Props, 'color' | 'onPress' | 'pop'>) {
  const goBack = useGoBack({ pop });
  return (
    <Box style={styles.back}>
      <LeaveButton icon="left" color={color} onPress={onPress ?? goBack} style={styles.backArea} />
    </Box>
  );
}

/** With `dismiss` it closes the whole stack that the page stands in. */
export const CloseButton = (props: Pick<Props, 'color' | 'dismiss'>) => (
  <Box style={styles.close}>
    <LeaveButton icon="x" {...props} />
  </Box>
);

export const CloseButtonWioutSpace = (props: Pick<Props, 'color' | 'pop' | 'disabled'>) => (
  <Box style={styles.closeWithoutSpace}>
    <LeaveButton icon="x" backScreen={useBackScreen()} {...props} />
  </Box>
);

export const CloseButtonWithCart = ({ color }: Pick<Props, 'color'>) => (
  <Box style={styles.closeWithCart}>
    <LeaveButton icon="x" color={color} />
  </Box>
);

/** A row that only leads back one page. */
export const BackArrowHeader = ({ color = Colors.white01, style }: Pick<Props, 'color' | 'style'>) => (
  <Box style={styles.row}>
    <LeaveButton icon="left" color={color} style={style} />
  </Box>
);

const styles = StyleSheet.create({
  /** The line of the arrow, not its box, stands at the column. */
  row: { flexDirection: 'row', marginLeft: size(-8) },
  back: { flexDirection: 'row', height: '100%', marginLeft: moderateScale(-15) },
  backArea: {
    width: moderateScale(40),
    alignItems: 'center',
    justifyContent: 'center',
    bottom: isPad ? moderateScale(30) : 0,
  },
  close: { flexDirection: 'row', width: '100%', paddingVertical: moderateScale(30) },
  closeWithoutSpace: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  closeWithCart: { paddingBottom: moderateScale(10) },
});
