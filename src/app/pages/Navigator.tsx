import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, createContext, type ReactNode, use, useEffect, useMemo } from 'react';
import { ref, startMoving } from '@/navigation/go';
import { type Load, type RouteTable, type StackName, subjectOf } from '@/navigation/pages';
import { report } from '@/navigation/report';
import { takeWayBack } from '@/navigation/wayBack';
import { followBackButton } from '@/platform/backButton';
import { config } from '@/platform/config';
import { store } from '@/store';
import { setTransitioning } from '@/store/slices/navigation';
import { closeTopLayer } from '@/ui/layers';
import { wantsNoMotion } from '@/ui/noMotion';
import { firstRoutes } from './firstRoutes';
import { page } from './page';
import { arrivals, Navigator, Screen } from './Stack';

const screenOptions = () => (wantsNoMotion() ? arrivals.still : arrivals.slides);

const transitions = {
  transitionStart: () => void store.dispatch(setTransitioning(true)),
  transitionEnd: () => void store.dispatch(setTransitioning(false)),
};

const Routes = createContext<RouteTable>(firstRoutes);
const screens = new Map<Load | StackName, ComponentType<{ children?: ReactNode }>>();

/** What a name of the route table shows: made when it is first needed, and the same one ever after. */
export function screenOf(shows: Load | StackName) {
  let screen = screens.get(shows);
  if (!screen) {
    screen = typeof shows === 'function' ? page(shows) : stack(shows);
    screens.set(shows, screen);
  }
  return screen;
}

function screensOf(name: StackName, routes: RouteTable) {
  return Object.entries(routes[name] ?? {}).map(([page, shows], index) => {
    const subject = typeof shows === 'function' ? shows.per : undefined;
    return (
      <Screen
        key={page}
        name={page}
        getComponent={() => screenOf(shows)}
        getId={subject ? ({ params }) => subjectOf(subject, params) : undefined}
        options={name === 'Root' && index > 0 ? arrivals.over : undefined}
      />
    );
  });
}

/** The tab home: a stack of its own kind. */
export const tabs: Load = () => import('./Tabs');

function stack(name: StackName) {
  return function Stack() {
    const routes = use(Routes);
    const pages = useMemo(() => screensOf(name, routes), [routes]);
    if (name === 'Tabs') {
      const Tabs = screenOf(tabs);
      return <Tabs>{pages}</Tabs>;
    }
    return (
      <Navigator screenOptions={screenOptions} screenListeners={transitions}>
        {pages}
      </Navigator>
    );
  };
}

const Root = stack('Root');

const title = { enabled: !config.DEMO, formatter: () => config.APP_NAME };

const goBack = () => void (closeTopLayer() || takeWayBack());

/** All pages of the app; until the route table is there, the first one. */
export function Pages({ routes }: { routes?: RouteTable }) {
  useEffect(() => followBackButton(goBack, (work) => ref.addListener('state', work)), []);
  useEffect(() => {
    if (routes) startMoving(routes);
  }, [routes]);
  return (
    <Routes value={routes ?? firstRoutes}>
      <NavigationContainer ref={ref} onReady={report} onStateChange={report} documentTitle={title}>
        <Root />
      </NavigationContainer>
    </Routes>
  );
}
