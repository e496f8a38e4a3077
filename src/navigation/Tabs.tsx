import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { MainTabBar } from '@/ui/MainTabBar';
import { pagesOf, screenOf } from './Navigator';

const { Navigator, Screen } = createBottomTabNavigator();
const pages = pagesOf('Tabs').map(([name, shows]) => (
  <Screen key={name} name={name} getComponent={() => screenOf(shows)} />
));

/** The tab home. A tab is drawn when it is first shown, and kept. */
export default function Tabs() {
  return (
    <Navigator screenOptions={{ headerShown: false, lazy: true }} tabBar={(props) => <MainTabBar {...props} />}>
      {pages}
    </Navigator>
  );
}
