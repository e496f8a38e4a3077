import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { store } from '@/store';
import { lastTouch } from '@/store/activity';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type Alert, isSame, resetAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import { AlertCard } from '@/ui/AlertCard';
import { wantsNoMotion } from '@/ui/noMotion';
import { Over } from '@/ui/Over';
import { TapArea } from '@/ui/TapArea';
import { motion } from '@/ui/theme';

const stay = 4000;
/** The services answer this where the page itself already tells what is wrong. */
const silent = 'Request failed with status code 400';

/** What happened, dropping from above: one alert after the other, and none while a page is on its way. */
export function AlertBanner() {
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const next = useAppSelector((state) => state.globalReducer.alert);
  const moving = useAppSelector((state) => state.nav.isTransitioning);
  const page = useAppSelector(getActiveRouteName);
  const [alert, setAlert] = useState<Alert>();
  const came = useRef({ at: 0, page });
  const shown = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (!next || alert) return;
    const take = () => {
      if (next.message === silent) return void dispatch(resetAlert());
      came.current.at = Date.now();
      setAlert(next);
    };
    if (!moving) return take();
    // A page that was left in the middle of its way never tells that it has arrived.
    const timer = setTimeout(take, 2 * motion.slow);
    return () => clearTimeout(timer);
  }, [next, alert, moving, dispatch]);

  /** An alert keeps its place in the queue while it shows, so that the same one doesn't line up behind it. */
  const close = useCallback(() => {
    if (store.getState().globalReducer.alert === alert) dispatch(resetAlert());
    shown.setValue(0);
    setAlert(undefined);
  }, [alert, shown, dispatch]);

  // Whoever has moved on by a touch leaves it behind. Where the app leads on by itself, it tells why.
  useEffect(() => {
    const hasMoved = came.current.page !== page;
    came.current.page = page;
    if (hasMoved && alert && lastTouch() > came.current.at) close();
  }, [page, alert, close]);

  // Told once more, it stays as long again. Taken from the queue by somebody else, it has had its time.
  useEffect(() => {
    if (!alert || next === alert) return;
    if (!next || !isSame(next, alert)) return close();
    came.current.at = Date.now();
    setAlert(next);
  }, [alert, next, close]);

  useEffect(() => {
    if (!alert) return;
    const move = (toValue: number, duration: number, easing: (value: number) => number) =>
      Animated.timing(shown, { toValue, duration, easing, useNativeDriver: Platform.OS !== 'web' });
    const run = Animated.sequence([
      move(1, motion.slow, Easing.bezier(0.2, 0.8, 0.2, 1)),
      Animated.delay(stay),
      move(0, motion.calm, Easing.bezier(0.4, 0, 1, 1)),
    ]);
    run.start(({ finished }) => finished && close());
    return () => run.stop();
  }, [alert, shown, close]);

  if (!alert) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-200, 0] });
  return (
    <Over place="alert">
      <Animated.View style={wantsNoMotion() ? { opacity: shown } : { transform: [{ translateY }] }}>
        <TapArea role="none" onPress={close}>
          <AlertCard {...alert} top={top} />
        </TapArea>
      </Animated.View>
    </Over>
  );
}
