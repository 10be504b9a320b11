import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';

/** The tokens by which push messages find this device. */
export interface IPushTokens {
  /** Empty when there is none. */
  getPushToken(): Promise<string>;
  /** Apple's own, on its phones. */
  getApnsToken(): Promise<string | undefined>;
  /** Nothing is replayed. */
  readonly tokenChanged: Observable<string>;
}
export const IPushTokens = token<IPushTokens>('IPushTokens');
