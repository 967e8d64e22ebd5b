import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

// Unit tests run the browser half of every package, as the web build does.
export default defineConfig({
  resolve: {
    alias: {
      'react-native': 'react-native-web',
      '@/platform/animated': fileURLToPath(new URL('./src/testing/animated.ts', import.meta.url)),
      // A browser's own ends by another clock than a test's.
      '@/platform/digest': fileURLToPath(new URL('./src/platform/digest.ts', import.meta.url)),
      // After lost code a browser's would ask for the app's page, which nobody serves here.
      '@/platform/newBuild': fileURLToPath(new URL('./src/platform/newBuild.ts', import.meta.url)),
      '@': fileURLToPath(new URL('./src', import.meta.url)),
    },
    mainFields: ['module', 'browser', 'main'],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
  },
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  test: {
    pool: 'threads',
    // From version 25 on, Node has a storage of its own, which would hide the browser's.
    execArgv: process.allowedNodeEnvironmentFlags.has('--webstorage') ? ['--no-webstorage'] : [],
    // A busy machine may keep a test waiting.
    testTimeout: 30_000,
    projects: [
      {
        extends: true,
        test: { name: 'app', include: ['src/**/*.test.{ts,tsx}'], environment: 'happy-dom' },
      },
      { extends: true, test: { name: 'service', include: ['service/**/*.test.ts'], environment: 'node' } },
    ],
    server: { deps: { inline: [/react-native/, /react-navigation/, /expo/] } },
  },
});
