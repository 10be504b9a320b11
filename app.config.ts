import type { ConfigContext, ExpoConfig } from 'expo/config';

const { GOOGLE_MAPS_KEY, GOOGLE_SERVICES_FILE, GOOGLE_SERVICE_INFO_FILE } = process.env;

/** What `app.json` can't say, since it differs by who builds the app. */
export default ({ config }: ConfigContext): Partial<ExpoConfig> => ({
  ...config,
  // The push service's settings, a file for each system. Without its own, a phone gets no push messages.
  ...(GOOGLE_SERVICES_FILE && {
    android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_FILE },
  }),
  ...(GOOGLE_SERVICE_INFO_FILE && {
    ios: { ...config.ios, googleServicesFile: GOOGLE_SERVICE_INFO_FILE },
  }),
  plugins: [
    ...(config.plugins ?? []),
    // Only iPhones need it, and it takes no build without the file.
    ...(GOOGLE_SERVICE_INFO_FILE ? ['@react-native-firebase/app'] : []),
    // Without any key, the Android app ends when a map opens; with a wrong one, the map is empty.
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_KEY ?? 'none' }],
  ],
});
