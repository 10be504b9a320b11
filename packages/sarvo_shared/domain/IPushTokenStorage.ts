import { token } from 'sarvo_core';

/** The address under which this installation gets push messages. */
export interface IPushTokenStorage {
  getPushToken(): Promise<string | undefined>;
}
export const IPushTokenStorage = token<IPushTokenStorage>('IPushTokenStorage');
