import type { SasCollector } from 'sas_collector';
import type { IFirebaseAnalytics } from './IFirebaseAnalytics.ts';
import type { IGa360Plugin } from './IGa360Plugin.ts';
import type { ISocialEvents } from './ISocialEvents.ts';

/** The analytics firms' SDKs, as far as the build has them. A channel without its SDK is left out. */
export interface ISdks {
  /** `browserUrl` takes the events of a browser, which has no SDK. */
  firebase(browserUrl: string): IFirebaseAnalytics | null;
  readonly ga360: IGa360Plugin | null;
  readonly sas360: SasCollector | undefined;
  readonly social: ISocialEvents | null;
}
