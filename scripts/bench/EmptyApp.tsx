import { NavigationContainer } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { takeEvery } from 'redux-saga/effects';
import { loadFonts } from '@/app/fonts';
import { Navigator, Screen } from '@/app/pages/Stack';
import { persistor, runWorkers, store } from '@/store';
import { Path, Svg } from '@/ui/pictures/lines';

loadFonts();

runWorkers(function* () {
  yield takeEvery('nothing', () => {});
});

const Page = () => (
  <ScrollView style={styles.page}>
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Path d="M4 12h16" stroke="black" />
    </Svg>
    <Pressable>
      <Text style={styles.text}>ชื่อ Name</Text>
    </Pressable>
    <TextInput aria-label="ชื่อ" />
  </ScrollView>
);

/** What any app on these libraries costs before it does anything: the measure for the start of ours. */
export const AppEntry = () => (
  <SafeAreaProvider>
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <NavigationContainer>
          <Navigator>
            <Screen name="Page" component={Page} />
          </Navigator>
        </NavigationContainer>
      </PersistGate>
    </Provider>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  text: { fontFamily: 'Lumaren-Regular' },
});
