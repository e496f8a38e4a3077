import { useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { analytics } from '@/platform/analytics';
import { links } from '@/platform/links';
import { persistor, runWorkers, store } from '@/store';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { column, tone } from '@/ui/theme';
import { watcherSaga } from '@/workers';
import { AppRoot } from './AppRoot';
import { loadFonts } from './fonts';

runWorkers(watcherSaga);
const fonts = loadFonts();

/** Holds the pages back until the stored choices and the fonts are there. */
export function AppShell() {
  const [lettered, setLettered] = useState(false);
  useEffect(() => {
    fonts.finally(() => setLettered(true));
    links.first().then(() => analytics.event('app_open'));
  }, []);
  const wait = <FullScreenLoader isLoading />;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.screen as object}>
      <Provider store={store}>
        <PersistGate persistor={persistor} loading={wait}>
          <View style={styles.app}>
            <StatusBar barStyle="dark-content" animated />
            {lettered ? <AppRoot /> : wait}
          </View>
        </PersistGate>
      </Provider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: '#D5D6DC' },
  app: {
    flex: 1,
    width: '100%',
    maxWidth: Platform.OS === 'web' ? column : undefined,
    backgroundColor: tone.page,
    overflow: 'hidden',
  },
});
