import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from '@/platform/analytics';
import { activityLog, tapEvent } from '@/services/activity';
import { tabTitles } from '@/shared/texts/tabs';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { getRemoteCart } from '@/store/slices/dashboard';
import { requestFunds } from '@/store/slices/funds';
import { requestPendingOrders } from '@/store/slices/payment';
import { AppText } from '../AppText';
import { Badge } from '../Badge';
import { mainTabBar } from '../pictures/images/icons';
import { Picture } from '../pictures/Picture';
import { TapArea } from '../TapArea';
import { Colors, size, tone } from '../theme';

/** How each tab looks and what is recorded of a tap on it. */
const tabs = {
  Feed: {
    picture: 'feed',
    element: 'feed',
    section: 'feed section',
    screen: 'feed',
    log: ['feed section', 'feed section'],
  },
  Funds: {
    picture: 'funds',
    element: 'fund',
    section: 'fund section',
    screen: 'fund listing',
    log: ['fund listing', 'fund section'],
  },
  Portfolio: {
    picture: 'dashboard',
    element: 'portfolio',
    section: 'Dashboard section',
    screen: 'portfolio',
    log: ['portfolio', 'portfolio section'],
  },
  Cart: {
    picture: 'cart',
    element: 'transaction',
    section: 'transaction section',
    screen: 'transaction',
    log: ['transaction', 'transaction section'],
  },
  Settings: {
    picture: 'menu',
    element: 'menu',
    section: 'menu section',
    screen: 'menu',
    log: ['menu', 'menu section'],
  },
} as const satisfies Record<
  string,
  { picture: keyof typeof mainTabBar; element: string; section: string; screen: string; log: [string, string] }
>;
type Tab = keyof typeof tabs;

const barName = { english: 'Main menu', thai: 'เมนูหลัก' };

function recordTab(tab: Tab) {
  const { element, section, screen, log } = tabs[tab];
  const more = { tab_name: 'main navigation menu' };
  tapEvent('tap_tab', { element, section, screen, location: 'bottom navigation', type: 'navigation bar', more });
  activityLog(element, '');
  analytics.screenView(tab === 'Portfolio' ? 'portfolio section' : section, screen);
  analytics.tagScreenName(screen);
  activityLog(log[0], log[1]);
}

/** The bar at the foot of the tab home. With its first drawing the cart, the unpaid orders and the funds are fetched. */
export function MainTabBar({ state, navigation }: BottomTabBarProps) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const badgeCount = useAppSelector(({ dashboardReducer }) => dashboardReducer.selectedFunds.length);

  useEffect(() => {
    dispatch(getRemoteCart());
    dispatch(requestPendingOrders());
    dispatch(requestFunds());
  }, [dispatch]);

  return (
    <View role="tablist" aria-label={t(barName)} style={[styles.bar, { minHeight: size(90), paddingBottom: bottom }]}>
      {state.routes.map(({ key, name }, index) => {
        const tab = name as Tab;
        const active = index === state.index;
        const color = active ? tone.blue : Colors.black10;
        const press = () => {
          recordTab(tab);
          navigation.navigate(name, tab === 'Cart' ? { frompagemain2: 'main2' } : undefined);
        };
        const count = (
          <AppText type="b10" style={{ color: tone.white }}>
            {badgeCount}
          </AppText>
        );
        return (
          <TapArea key={key} role="tab" aria-selected={active} often onPress={press} style={styles.tab}>
            <Badge
              MainElement={<Picture of={mainTabBar[`${tabs[tab].picture}${active ? 'White' : ''}`]} width={size(25)} />}
              BadgeElement={count}
              Hidden={tab !== 'Cart' || badgeCount <= 0}
              IconBadgeStyle={styles.count}
            />
            <AppText type="b10" style={{ color }}>
              {t(tabTitles[tab])}
            </AppText>
            {active && <View style={styles.dot} />}
          </TapArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: size(8),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: tone.border,
    backgroundColor: tone.white,
  },
  tab: { flex: 1, alignItems: 'center', gap: size(3), paddingTop: size(8) },
  count: { top: size(-10), right: size(-10), backgroundColor: '#0091DA' },
  dot: { width: size(4), height: size(4), borderRadius: size(2), backgroundColor: tone.blue },
});
