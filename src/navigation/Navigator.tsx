import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { type ComponentType, cloneElement, type ReactNode, useEffect } from 'react';
import { BackHandler, Easing } from 'react-native';
import { config } from '@/platform/config';
import { store } from '@/store';
import { setTransitioning } from '@/store/slices/navigation';
import { motion } from '@/ui/theme';
import { wantsNoMotion } from '@/ui/usePresence';
import { ref, startMoving } from './go';
import { page } from './page';
import { report } from './report';
import { type Load, type StackName, stacks } from './routes';

const timing = (duration: number) => ({
  animation: 'timing' as const,
  config: { duration, easing: Easing.bezier(0.2, 0.8, 0.2, 1) },
});
/** A page comes from the right and goes back the same way, but never by a swipe: orders are left on purpose. */
const slide = {
  ...TransitionPresets.SlideFromRightIOS,
  transitionSpec: { open: timing(motion.slow), close: timing(motion.slow) },
  animation: 'slide_from_right' as const,
};
const options = { headerShown: false, gestureEnabled: false, cardStyle: { flex: 1 } };
const screenOptions = () => ({ ...options, ...(wantsNoMotion() ? { animation: 'none' as const } : slide) });
const over = {
  presentation: 'transparentModal',
  cardStyle: { backgroundColor: 'transparent' },
  cardOverlayEnabled: false,
} as const;

const transitions = {
  transitionStart: () => void store.dispatch(setTransitioning(true)),
  transitionEnd: () => void store.dispatch(setTransitioning(false)),
};

const screens = new Map<Load | string, ComponentType>();

/** What a name of the route table shows: made when it is first needed, and the same one ever after. */
export function screenOf(shows: Load | StackName) {
  let screen = screens.get(shows);
  if (!screen) {
    screen = typeof shows === 'function' ? page(shows) : shows === 'Tabs' ? page(() => import('./Tabs')) : stack(shows);
    screens.set(shows, screen);
  }
  return screen;
}

export const pagesOf = (name: StackName) => Object.entries(stacks[name]) as [string, Load | StackName][];

function stack(name: StackName): ComponentType {
  const { Navigator, Screen } = createStackNavigator();
  const [first, ...others] = pagesOf(name).map(([page, shows], index) => (
    <Screen
      key={page}
      name={page}
      getComponent={() => screenOf(shows)}
      options={name === 'Root' && index > 0 ? over : undefined}
    />
  ));
  return function Stack({ route }: { route?: { params?: object } }) {
    // Opened by its own name, a stack hands what it was given to its first page.
    const given = route?.params && !('screen' in route.params) ? route.params : undefined;
    return (
      <Navigator screenOptions={screenOptions} screenListeners={transitions}>
        {first && cloneElement(first, { initialParams: given })}
        {others}
      </Navigator>
    );
  };
}

const Root = stack('Root');

const title = { enabled: !config.DEMO, formatter: () => config.APP_NAME };

/** All pages of the app. The phone's back button does nothing, unless a page takes it for itself. */
export function Pages({ children }: { children?: ReactNode }) {
  useEffect(() => {
    const handler = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => handler.remove();
  }, []);
  const ready = () => {
    report();
    startMoving();
  };
  return (
    <NavigationContainer ref={ref} onReady={ready} onStateChange={report} documentTitle={title}>
      <Root />
      {children}
    </NavigationContainer>
  );
}
