import { getDefaultConfig } from 'expo/metro-config';
import app from './app.config.ts';

/**
 * The build keys are written into the browser's code, which the bundler keeps for the next build: one with other keys must
 * not find it, or a build for customers could carry the switches of the demo.
 */
export default { ...getDefaultConfig(process.cwd()), cacheVersion: JSON.stringify(app.extra) };
