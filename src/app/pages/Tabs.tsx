import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { OpeningNews } from '@/features/feed/OpeningNews';
import { MainTabBar } from '@/ui/home/MainTabBar';

const { Navigator } = createBottomTabNavigator();

/** The tab home. A tab is drawn when it is first shown, and kept. */
export default function Tabs({ children }: { children?: ReactNode }) {
  return (
    <>
      <OpeningNews />
      <Navigator
        screenOptions={({ navigation, route }) => {
          const { routes, index } = navigation.getState();
          return {
            headerShown: false,
            sceneStyle: routes[index]?.key !== route.key && styles.behind,
          };
        }}
        tabBar={(props) => <MainTabBar {...props} />}
      >
        {children}
      </Navigator>
    </>
  );
}

const styles = StyleSheet.create({
  /** A browser would go on laying out and painting the tabs behind the one that shows, and let the keyboard into them. */
  behind: (Platform.OS === 'web' ? { contentVisibility: 'hidden' } : {}) as ViewStyle,
});
