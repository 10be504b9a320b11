import type { StorybookConfig } from '@storybook/react-native-web-vite';

export default {
  stories: ['../packages/**/*.stories.tsx'],
  framework: '@storybook/react-native-web-vite',
  core: { disableTelemetry: true, disableWhatsNewNotifications: true },
  viteFinal: async (config) => {
    const { mergeConfig } = await import('vite');
    // Pictures ask React Native's own registry, which the browser has under another name.
    const alias = {
      '@react-native/assets-registry/registry': 'react-native-web/dist/modules/AssetRegistry',
    };
    return mergeConfig(config, { resolve: { alias } });
  },
} satisfies StorybookConfig;
