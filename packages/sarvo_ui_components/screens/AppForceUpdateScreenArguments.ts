import type { ScreenArguments } from 'sarvo_core';

/** Where the stores have the app. */
export interface AppForceUpdateScreenArguments extends ScreenArguments {
  readonly appStoreId: string;
  readonly googlePlayId: string;
}
