import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { BackHandler, Platform } from 'react-native';
import { links } from './links';

async function restart() {
  await links.forgetFirst();
  await reloadAppAsync();
}

export const appControl = {
  restart,
  /** iOS lets no app end itself: there it starts anew. */
  exit: () => (Platform.OS === 'android' ? BackHandler.exitApp() : void restart()),
  hideSplash: () => SplashScreen.hide(),
};
