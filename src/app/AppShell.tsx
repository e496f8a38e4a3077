import { type ReactNode, useEffect, useState } from 'react';
import { Dimensions, Platform, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { contentLanguage } from '@/shared/language';
import { persistor, runWorkers, store } from '@/store';
import { ChosenLanguage, useAppSelector } from '@/store/hooks';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { mostWidth, screenWidth, tone } from '@/ui/theme';
import { startWatching } from '@/workers/start';
import { AppRoot } from './AppRoot';
import { loadFonts } from './fonts';
import { restOfApp } from './restOfApp';
import { startUp } from './startUp';

/** The edition of the privacy notice that the app shows. */
export const PDPA_VERSION = '20200529';

runWorkers(
  startWatching,
  restOfApp.then(({ watcherSaga }) => watcherSaga),
);

const fonts = loadFonts().catch(() => {});
const stored = new Promise<void>((resolve) => {
  const look = () => persistor.getState().bootstrapped && resolve();
  persistor.subscribe(look);
  look();
});
let isPrepared = false;
/** The stored choices are there, and on a phone the fonts: a browser puts them in by itself. */
const prepared = Promise.all([stored, Platform.OS !== 'web' && fonts]).then(() => {
  isPrepared = true;
});
// A browser is never woken in the background and has all of this at once: the first thing it draws is the first page.
if (Platform.OS === 'web') prepared.then(startUp);

/** A browser measures its edges only once something is drawn: until then it counts as having none. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function InLanguage({ children }: { children: ReactNode }) {
  const language = useAppSelector((state) => state.globalReducer.selectedLanguage);
  useEffect(() => {
    if (Platform.OS === 'web') document.documentElement.lang = contentLanguage[language];
  }, [language]);
  return <ChosenLanguage value={language}>{children}</ChosenLanguage>;
}

/** A phone that is folded has less room than it was measured with: the app gets smaller as a whole, and nothing is cut. */
function Column({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const scale = Platform.OS === 'android' ? width / screenWidth : 1;
  const fitted = { width: screenWidth, flexBasis: `${100 / scale}%`, transform: [{ scale }] } as const;
  return <View style={[styles.app, scale < 1 && [styles.fitted, fitted]]}>{children}</View>;
}

/** Holds the pages back until all is prepared for them. */
export function AppShell() {
  const [ready, setReady] = useState(isPrepared);
  useEffect(() => {
    prepared.then(() => setReady(true));
    if (config.UXCAM_ACTIVE === 'true') analytics.startRecording(config.UXCAM_KEY);
    links.first().then(analytics.appOpened);
  }, []);
  return (
    <SafeAreaProvider initialMetrics={metrics} style={styles.screen as object}>
      <Provider store={store}>
        <InLanguage>
          <Column>
            <StatusBar barStyle="dark-content" animated />
            {ready ? <AppRoot /> : <FullScreenLoader isLoading />}
          </Column>
        </InLanguage>
      </Provider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: '#D5D6DC' },
  app: {
    flex: 1,
    width: '100%',
    maxWidth: mostWidth,
    backgroundColor: tone.page,
    overflow: 'hidden',
  },
  fitted: { flexGrow: 0, flexShrink: 0, transformOrigin: 'top' },
});
