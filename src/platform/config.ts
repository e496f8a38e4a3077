import Constants from 'expo-constants';
import type { BuildKeys } from '../../app.config';

/** The build keys of `app.config.ts`. */
export const config = (Constants.expoConfig?.extra ?? {}) as BuildKeys;
