import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { MainTabBar } from '@/ui/home/MainTabBar';
import { screenOf } from './Navigator';
import { stacks } from './routes';

const { Navigator, Screen } = createBottomTabNavigator();
const pages = Object.entries(stacks.Tabs).map(([name, shows]) => (
  <Screen key={name} name={name} getComponent={() => screenOf(shows)} />
));

/** The tab home. A tab is drawn when it is first shown, and kept. */
export default function Tabs() {
  return (
    <Navigator
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        return { headerShown: false, sceneStyle: routes[index]?.key !== route.key && styles.behind };
      }}
      tabBar={(props) => <MainTabBar {...props} />}
    >
      {pages}
    </Navigator>
  );
}

const styles = StyleSheet.create({
  /** A browser would go on laying out and painting the tabs behind the one that shows, and let the keyboard into them. */
  behind: (Platform.OS === 'web' ? { contentVisibility: 'hidden' } : {}) as ViewStyle,
});
