import { createStackNavigator, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Easing } from 'react-native';
import { motion } from '@/ui/theme';

export const { Navigator, Screen } = createStackNavigator();

const timing = {
  animation: 'timing',
  config: { duration: motion.slow, easing: Easing.bezier(0.2, 0.8, 0.2, 1) },
} as const;

/** No page is left by a swipe: orders are left on purpose. */
const still = { headerShown: false, gestureEnabled: false, cardStyle: { flex: 1 }, animation: 'none' } as const;

/** How a page comes: from the right, and it goes back the same way; at once; or as a layer over the page that stays. */
export const arrivals: Record<'slides' | 'still' | 'over', StackNavigationOptions> = {
  slides: {
    ...still,
    ...TransitionPresets.SlideFromRightIOS,
    transitionSpec: { open: timing, close: timing },
    animation: 'slide_from_right',
  },
  still,
  over: { presentation: 'transparentModal', cardStyle: { backgroundColor: 'transparent' }, cardOverlayEnabled: false },
};
