import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { takeEvery } from 'redux-saga/effects';
import { loadFonts } from '@/app/fonts';
import { persistor, runWorkers, store } from '@/store';

const { Navigator, Screen } = createStackNavigator();

loadFonts();

runWorkers(function* () {
  yield takeEvery('nothing', () => {});
});

const Page = () => (
  <View style={styles.page}>
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Path d="M4 12h16" stroke="black" />
    </Svg>
    <Text style={styles.text}>ชื่อ Name</Text>
    <TextInput aria-label="ชื่อ" />
  </View>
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
