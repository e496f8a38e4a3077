import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useWayBack } from '@/navigation/wayBack';
import { useText } from '@/store/hooks';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { CloseButtonWithCart } from '../LeaveButton';
import { TapArea } from '../TapArea';
import { Colors, size, tone } from '../theme';
import { CartButton, SettingsButton } from './TopPanelButtons';
import topPanelStyles from './TopPanelStyles';
import { UserAvatar, UserGreeting, UserStatus } from './TopPanelUser';

const close = { english: 'Close', thai: 'ปิด' };

interface Props {
  showGreeting?: boolean;
  showUserStatus?: boolean;
  /** The greeting stands on a dark ground. */
  white?: boolean;
  /** Draws a cross that calls this. */
  closeButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** What a page adds at the right, before the cross. */
  children?: ReactNode;
}

/** The head of the main pages: who is signed in. */
export function TopPanel({ showGreeting, showUserStatus, white, closeButton, containerStyle, children }: Props) {
  const t = useText();
  useWayBack(closeButton);
  return (
    <Box style={[topPanelStyles.container, styles.user, containerStyle]}>
      <UserAvatar />
      {showGreeting && (
        <Box style={styles.greeting}>
          <UserGreeting geetingTextStyle={white && { color: tone.white }} />
        </Box>
      )}
      {showUserStatus && <UserStatus color={white ? tone.white : undefined} />}
      {children}
      {closeButton && (
        <TapArea label={t(close)} hitSlop={10} onPress={closeButton}>
          <Icon name="x" size={size(30)} color={tone.white} />
        </TapArea>
      )}
    </Box>
  );
}

/** The head of a page with a picture: left closes it, right lead the cart and the menu. */
export const TopPanelWithoutUser = () => (
  <Box style={topPanelStyles.containerTop}>
    <Box style={styles.bar}>
      <Box style={styles.close}>
        <CloseButtonWithCart color={Colors.white01} />
      </Box>
      <CartButton white />
      <SettingsButton white />
    </Box>
  </Box>
);

const styles = StyleSheet.create({
  user: { gap: size(12) },
  greeting: { flex: 1 },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(24),
    paddingHorizontal: size(24),
    paddingBottom: size(13.5),
  },
  /** The room that the cross keeps below itself lies in the row's own. */
  close: { marginRight: 'auto', marginLeft: size(-5), marginBottom: size(-10) },
});
