import { defineConfig } from 'vitest/config';

// React Native components are drawn through react-native-web, as in the browser.
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];
const mainFields = ['browser', 'module', 'main'];

export default defineConfig({
  define: { __DEV__: 'true' },
  resolve: {
    extensions,
    mainFields,
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      {
        find: '@react-native/assets-registry/registry',
        replacement: 'react-native-web/dist/modules/AssetRegistry',
      },
    ],
  },
  ssr: { resolve: { mainFields } },
  test: {
    server: { deps: { inline: [/react-native/, /@react-navigation/, /expo/] } },
    setupFiles: ['./vitest.setup.ts'],
    isolate: false,
    // Only to end what hangs: the machine may be busy with other work.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 30_000 } },
    projects: [
      {
        extends: true,
        test: { name: 'logic', include: ['{packages,sandbox,scripts}/**/*.test.ts'] },
      },
      {
        extends: true,
        test: { name: 'screens', include: ['packages/**/*.test.tsx'], environment: 'happy-dom' },
      },
    ],
  },
});
