import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { go, push } from '@/navigation/go';
import { config } from '@/platform/config';
import { tabTitles } from '@/shared/texts/tabs';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getProfileData } from '@/store/slices/profile';
import { AppText } from '../AppText';
import { Badge } from '../Badge';
import { topPanel } from '../pictures/images/icons';
import { Picture } from '../pictures/Picture';
import { TapArea } from '../TapArea';
import { Colors, heightPercentageToDP, scale, size, tone } from '../theme';

interface Props {
  picture: 'menu' | 'cart';
  iconSize: number;
  label: string;
  count: number;
  badge: StyleProp<ViewStyle>;
  white?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** An icon with a count on it, which shows only when there is something to count. */
const CountedButton = ({ picture, iconSize, label, count, badge, white, style, onPress }: Props) => (
  <TapArea label={count > 0 ? `${label}, ${count}` : label} hitSlop={size(12)} onPress={onPress} style={style}>
    <Badge
      MainElement={<Picture of={topPanel[`${picture}${white ? 'White' : 'Black'}`]} width={iconSize} />}
      BadgeElement={
        <AppText type="b10" style={{ color: tone.white }}>
          {count}
        </AppText>
      }
      Hidden={count <= 0}
      IconBadgeStyle={[styles.badge, badge]}
    />
  </TapArea>
);

const isNew = config.NEW_TRANSACTION === 'true';

interface SettingsProps {
  white?: boolean;
  /** Opens the settings on top of the page, also where they are open below it. */
  pop?: boolean;
  badgeCount?: number;
}

/** Opens the settings, and has the profile loaded anew for them. */
export function SettingsButton({ white, pop = false, badgeCount = 0 }: SettingsProps) {
  const t = useText();
  const dispatch = useAppDispatch();
  const open = () => {
    dispatch(getProfileData());
    if (pop) push('Settings', { message: 'setting' });
    else go('Settings', { message: 'setting' });
  };
  return (
    <CountedButton
      picture="menu"
      iconSize={heightPercentageToDP(3)}
      label={t(tabTitles.Settings)}
      count={badgeCount}
      badge={{ backgroundColor: 'red' }}
      white={white}
      style={{ marginTop: isNew ? 0 : 6 }}
      onPress={open}
    />
  );
}

/** Opens the cart, and tells how many funds lie in it. */
export function CartButton({ white, style }: { white?: boolean; style?: StyleProp<ViewStyle> }) {
  const t = useText();
  const count = useAppSelector(({ dashboardReducer }) => dashboardReducer.selectedFunds.length);
  return (
    <CountedButton
      picture="cart"
      iconSize={scale(isNew ? 22 : 26)}
      label={t(tabTitles.Cart)}
      count={count}
      badge={{ backgroundColor: Colors.orange01 }}
      white={white}
      style={[!isNew && { marginRight: -5 }, style]}
      onPress={() => go('Cart')}
    />
  );
}

const styles = StyleSheet.create({ badge: { top: size(-10), right: size(-10) } });
