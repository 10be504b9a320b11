import { token } from 'sarvo_core';

/** What the lender learns of the customer's device, if the customer has agreed to it. */
export interface IDeviceScoring {
  /**
   * Nothing is told of how it went. `eventCode`: the occasion, which decides what is collected.
   * `flowId`: the application that it is for.
   */
  look(eventCode: string, flowId?: string): Promise<void>;
}
export const IDeviceScoring = token<IDeviceScoring>('IDeviceScoring');
