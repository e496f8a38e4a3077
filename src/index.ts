/*
 * Registers the one component AppEntry as root under two names.
 */
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { AppEntry } from './app/AppEntry';

registerRootComponent(AppEntry);
AppRegistry.registerComponent('zolm_mobile_th', () => AppEntry);
