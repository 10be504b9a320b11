import type { ConfigContext, ExpoConfig } from 'expo/config';
import { vietnamRepayment } from './packages/tiro_config/markets/vietnamProviders.ts';
import { hosts } from './packages/tiro_config/settings/hosts.ts';

const { GOOGLE_MAPS_KEY, GOOGLE_SERVICES_FILE, GOOGLE_SERVICE_INFO_FILE } = process.env;

const hostsOf = (...addresses: readonly string[]) =>
  addresses.filter(Boolean).map((address) => new URL(address).host);
/** Links to these open the app. */
const linked = hostsOf(hosts.webBaseUrl, hosts.dynamicLinkPrefix);

/** By these, GrabMoca's page leads back into the app. */
const schemesOf = (system: 'iosRedirect' | 'androidRedirect') =>
  Object.values(vietnamRepayment.grabmoca)
    .filter(({ clientId }) => clientId)
    .map((settings) => settings[system].replace(/:.*/, ''));

/** What `app.json` can't say, since it differs by who builds the app: `.env.example` lists the variables. */
export default ({ config }: ConfigContext): Partial<ExpoConfig> => ({
  ...config,
  android: {
    ...config.android,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linked.map((host) => ({ scheme: 'https', host })),
      },
    ],
    scheme: schemesOf('androidRedirect'),
    // The push service's settings, a file for each system. Without its own, a phone gets no push messages.
    ...(GOOGLE_SERVICES_FILE && { googleServicesFile: GOOGLE_SERVICES_FILE }),
  },
  ios: {
    ...config.ios,
    associatedDomains: [
      ...linked.map((host) => `applinks:${host}`),
      ...hostsOf(hosts.webBaseUrl).map((host) => `webcredentials:${host}`),
    ],
    scheme: schemesOf('iosRedirect'),
    ...(GOOGLE_SERVICE_INFO_FILE && { googleServicesFile: GOOGLE_SERVICE_INFO_FILE }),
  },
  plugins: [
    ...(config.plugins ?? []),
    // Only iPhones need it, and it takes no build without the file.
    ...(GOOGLE_SERVICE_INFO_FILE ? ['@react-native-firebase/app'] : []),
    // Without any key, the Android app ends when a map opens; with a wrong one, the map is empty.
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_KEY || 'none' }],
  ],
});
