import { token } from 'sarvo_core';

/** By which the back-end's push messages reach this device. */
export interface IPushRegistration {
  /** Ends it, as long as the session lasts. It never throws. */
  remove(): Promise<void>;
}
export const IPushRegistration = token<IPushRegistration>('IPushRegistration');
