import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

/** Whether the installed app is still good enough for the back-end. */
export interface IAppVersion {
  /** True asks for the screen that sends the customer to the store. Nothing is replayed. */
  readonly updates: Observable<boolean>;
  isForceUpdateNeeded(): Promise<boolean>;
  update(isNeeded: boolean): void;
  /** The app's numbers in the stores. */
  readonly appStoreId: string;
  readonly googlePlayId: string;
}
export const IAppVersion = token<IAppVersion>('IAppVersion');
