import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

process.env.DEMO = 'true';
const { default: app } = await import('./app.config.ts');

export default defineConfig({
  test: {
    projects: [
      {
        /** Logic runs as the browser would run it: its twins of the phone's facilities come first. */
        resolve: {
          alias: [
            // The app adds most tables of its store once the first page stands.
            { find: /^@\/store$/, replacement: at('./src/store/whole.ts') },
            { find: '@', replacement: at('./src') },
            { find: 'react-native', replacement: 'react-native-web' },
          ],
          extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
        },
        define: { __DEV__: 'false' },
        test: {
          name: 'logic',
          environment: 'jsdom',
          // Makes the page of each file in half the time.
          pool: 'vmThreads',
          include: ['src/**/*.test.ts', 'backend/**/*.test.ts'],
          setupFiles: ['tests/patience.ts'],
          // A busy machine takes its time.
          testTimeout: 60_000,
          hookTimeout: 60_000,
          env: { APP_MANIFEST: JSON.stringify(app) },
        },
      },
      {
        /** Roads through the optimised build, as people walk them. */
        test: {
          name: 'browser',
          environment: 'node',
          include: ['tests/*.test.ts'],
          globalSetup: ['tests/build.ts'],
          // A limit only says how soon a road that leads nowhere is given up: on a busy machine each step takes its time.
          testTimeout: 180_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 30_000 } },
        },
      },
      /** What phones run, on React Native's own JavaScript: the native side is played. */
      ...['android', 'ios'].map((platform) => ({
        test: {
          name: platform,
          environment: 'node' as const,
          include: ['tests/phone/*.test.ts'],
          globalSetup: ['tests/phone/build.ts'],
          testTimeout: 300_000,
          expect: { poll: { timeout: 30_000 } },
          env: { PLATFORM: platform, DEMO: 'true', ENDPOINT: 'http://back-end' },
        },
      })),
      {
        /** The main roads once more, while each of their calls goes wrong in each way. */
        test: {
          name: 'sweep',
          environment: 'node',
          include: ['tests/sweep/*.test.ts'],
          globalSetup: ['tests/build.ts'],
          hookTimeout: 60_000,
          expect: { poll: { timeout: 15_000 } },
        },
      },
    ],
  },
});
