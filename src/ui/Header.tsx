import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWayBack } from '@/navigation/wayBack';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { Icon } from './Icon';
import { menu } from './pictures/images/controls';
import { Picture } from './pictures/Picture';
import { StepBar } from './StepBar';
import { TapArea } from './TapArea';
import { heightPercentageToDP, size } from './theme';

const texts = {
  back: { english: 'Back', thai: 'ย้อนกลับ' },
  close: { english: 'Close', thai: 'ปิด' },
  menu: { english: 'Menu', thai: 'เมนู' },
};

interface Props {
  onLeftPress?: () => void;
  /** What the browser's Back and the phone's do, where the left control leads on. */
  onBack?: () => void;
  /** A cross takes the place of the arrow: it leaves more than this page. */
  closes?: boolean;
  /** The way back begins at the touch. */
  leavesAtOnce?: boolean;
  LeftElementEnabled?: boolean;
  onRightPress?: () => void;
  rightElement?: ReactNode;
  rightLabel?: string;
  stepBarEnabled?: boolean;
  stepBarLength?: number;
  active?: number;
  color?: string;
  headerTitle?: string;
  /** Of a page without another heading. */
  largeTitle?: boolean;
  /** A small line below the title. */
  headerNote?: string;
  /** Above a form, which stands a little further in. */
  ofForm?: boolean;
  /** Where the title has another colour than the controls. */
  titleColor?: string;
  containerStyles?: StyleProp<ViewStyle>;
  utterElementStyle?: StyleProp<ViewStyle>;
}

/** The head of a page: left leads back, right is the menu. An empty side keeps its width, so the middle stays in the middle. */
export function Header({
  onLeftPress,
  onBack,
  closes,
  leavesAtOnce,
  LeftElementEnabled = true,
  onRightPress,
  rightElement,
  rightLabel,
  stepBarEnabled = true,
  stepBarLength,
  active,
  color = 'white',
  headerTitle,
  largeTitle,
  headerNote,
  ofForm,
  titleColor = color,
  containerStyles,
  utterElementStyle,
}: Props) {
  const t = useText();
  const leave = LeftElementEnabled ? onLeftPress : undefined;
  useWayBack(onBack ?? leave);
  return (
    <View style={[styles.row, ofForm && styles.ofForm, containerStyles]}>
      <View style={[styles.side, utterElementStyle]}>
        {leave && (
          <TapArea
            label={t(closes ? texts.close : texts.back)}
            hitSlop={12}
            atOnce={leavesAtOnce}
            onPress={leave}
            style={closes && styles.cross}
          >
            <Icon name={closes ? 'x' : 'left'} size={size(closes ? 24 : 30)} color={color} />
          </TapArea>
        )}
      </View>
      <View style={styles.middle}>
        {stepBarEnabled && <StepBar color={color} stepBarLength={stepBarLength} active={active} />}
        {headerTitle && (
          <AppText
            type={largeTitle ? 'b20' : 'b16'}
            role="heading"
            aria-level={1}
            numberOfLines={2}
            style={{ color: titleColor, textAlign: 'center' }}
          >
            {evenLines(headerTitle)}
          </AppText>
        )}
        {headerNote && (
          <AppText type="t14" style={{ color: titleColor, textAlign: 'center' }}>
            {headerNote}
          </AppText>
        )}
      </View>
      <View style={[styles.side, styles.right]}>
        {onRightPress && (
          <TapArea label={rightLabel ?? t(texts.menu)} hitSlop={10} onPress={onRightPress}>
            {rightElement ?? <Picture of={menu.menuWhite} width={heightPercentageToDP(4)} color={color} />}
          </TapArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: size(40),
    marginTop: size(40),
    // The line of the arrow, not its box, begins at the column.
    paddingHorizontal: size(13),
  },
  ofForm: { paddingHorizontal: size(20) },
  /** Its touch area lies over the middle. */
  side: { width: heightPercentageToDP(4), height: size(30), justifyContent: 'center', zIndex: 1 },
  /** Its line stands where that of an arrow does. */
  cross: { marginLeft: size(6) },
  right: { alignItems: 'flex-end', paddingRight: size(7) },
  /** Two lines are higher than the row, and a phone cuts a text at the room that it is offered. */
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: size(-4) },
});
