import type { ConfigContext, ExpoConfig } from 'expo/config';

/** What `app.json` can't say, since it differs by who builds the app. */
export default ({ config }: ConfigContext): Partial<ExpoConfig> => ({
  ...config,
  plugins: [
    ...(config.plugins ?? []),
    // Without any key, the Android app ends when a map opens; with a wrong one, the map is empty.
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY ?? 'none' }],
  ],
});
