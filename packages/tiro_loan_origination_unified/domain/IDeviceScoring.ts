import { token } from 'sarvo_core';

/** What the lender learns of the customer's device. Nothing is told of how it went. */
export interface IDeviceScoring {
  collectIovation(): void;
  /** `eventCode`: the occasion, which decides what is collected. */
  process(eventCode: string): void;
}
export const IDeviceScoring = token<IDeviceScoring>('IDeviceScoring');
