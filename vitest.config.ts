import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Logic runs as the browser would run it: its twins of the phone's facilities come first. */
export default defineConfig({
  resolve: {
    alias: { '@': at('./src'), 'react-native': 'react-native-web' },
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
  },
  define: { __DEV__: 'false' },
  test: {
    environment: 'jsdom',
    include: ['src/**/*.test.ts', 'backend/**/*.test.ts'],
    setupFiles: [],
  },
});
