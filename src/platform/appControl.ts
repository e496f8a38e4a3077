import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { BackHandler, Platform } from 'react-native';

export const appControl = {
  restart: () => reloadAppAsync(),
  /** iOS lets no app end itself: there it starts anew. */
  exit: () => (Platform.OS === 'android' ? BackHandler.exitApp() : void reloadAppAsync()),
  hideSplash: () => SplashScreen.hide(),
};
