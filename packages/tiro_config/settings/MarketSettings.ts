import { token } from 'sarvo_core';
import type { LocaleName } from 'sarvo_l10n';
import type { SarvoSharedSettings } from 'sarvo_shared_core';
import type { ConfigurationRoot } from './ConfigurationRoot.ts';
import type { ContactSettings } from './ContactSettings.ts';

/** What one market's app is built with, beside the list of its packages. */
export interface MarketSettings {
  /** Ends the names of the market's own package objects. */
  readonly name: 'Vn' | 'Id' | 'In' | 'Ph';
  /** The first is the market's own. */
  readonly supportedLocales: readonly LocaleName[];
  readonly shared: SarvoSharedSettings;
  readonly contact: ContactSettings;
  /** The Android application id, by which the store knows the app. */
  readonly applicationId: string;
  /** The app's number in the iOS store. */
  readonly storeAppId: string;
  /** Names the app to the flag service and to analytics. */
  readonly appCode: string;
  /** What a map shows before anything else is known. In degrees. */
  readonly defaultPosition: { readonly latitude: number; readonly longitude: number };
  /** Holds until the back-end's own is loaded. */
  readonly environmentConfigSeed: ConfigurationRoot;
}
export const MarketSettings = token<MarketSettings>('MarketSettings');
