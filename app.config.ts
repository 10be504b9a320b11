import type { ConfigContext, ExpoConfig } from 'expo/config';

const { GOOGLE_MAPS_KEY, GOOGLE_SERVICES_FILE } = process.env;

/** What `app.json` can't say, since it differs by who builds the app. */
export default ({ config }: ConfigContext): Partial<ExpoConfig> => ({
  ...config,
  // Without it, Android phones get no push messages.
  ...(GOOGLE_SERVICES_FILE && {
    android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_FILE },
  }),
  plugins: [
    ...(config.plugins ?? []),
    // Without any key, the Android app ends when a map opens; with a wrong one, the map is empty.
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_KEY ?? 'none' }],
  ],
});
