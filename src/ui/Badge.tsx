import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from './Box';
import { size } from './theme';

interface Props {
  /** What carries the badge. */
  MainElement: ReactNode;
  BadgeElement?: ReactNode;
  Hidden?: boolean;
  MainViewStyle?: StyleProp<ViewStyle>;
  IconBadgeStyle?: StyleProp<ViewStyle>;
}

/** A count over an icon. */
export const Badge = ({ MainElement, BadgeElement, Hidden = false, MainViewStyle, IconBadgeStyle }: Props) => (
  <Box style={MainViewStyle}>
    {MainElement}
    {!Hidden && <Box style={[styles.badge, IconBadgeStyle]}>{BadgeElement}</Box>}
  </Box>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 1,
    right: 1,
    minWidth: size(20),
    height: 20,
    paddingHorizontal: 4,
    borderRadius: size(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF0000',
  },
});
