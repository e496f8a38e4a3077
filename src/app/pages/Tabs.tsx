import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/store/hooks';
import { getProgress, getUnitholderId } from '@/store/selectors';
import { MainTabBar } from '@/ui/home/MainTabBar';

const { Navigator } = createBottomTabNavigator();

/**
 * The tab home. A tab is drawn when it is first shown, and kept. While an account is being opened the home stands from the
 * first: it tells the news of that on any page, and the app of a provident fund's member opens with another tab.
 */
export default function Tabs({ children }: { children?: ReactNode }) {
  const isOpening = useAppSelector((state) => Boolean(getProgress(state)?.channel) && getUnitholderId(state) === null);
  return (
    <Navigator
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        return {
          lazy: !(isOpening && route.name === 'Feed'),
          headerShown: false,
          sceneStyle: routes[index]?.key !== route.key && styles.behind,
        };
      }}
      tabBar={(props) => <MainTabBar {...props} />}
    >
      {children}
    </Navigator>
  );
}

const styles = StyleSheet.create({
  /** A browser would go on laying out and painting the tabs behind the one that shows, and let the keyboard into them. */
  behind: (Platform.OS === 'web' ? { contentVisibility: 'hidden' } : {}) as ViewStyle,
});
