import { requireOptionalNativeModule } from 'expo';
import { sasCollector } from 'sas_collector';
import type { ISdks } from './ISdks.ts';

/** A real SDK takes its place by being built into the app under the name that stands here. */
export const sdks: ISdks = {
  firebase: () => requireOptionalNativeModule('KubFirebaseAnalytics'),
  ga360: requireOptionalNativeModule('ga360_plugin'),
  sas360: sasCollector,
  social: requireOptionalNativeModule('KubSocialEvents'),
};
