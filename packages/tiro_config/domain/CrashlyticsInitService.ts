import { token } from 'sarvo_core';

/** The crash reporter, as far as it is told whose app it reports on. */
export interface CrashlyticsInitService {
  updateUserIdentifier(userId: string): void;
  /** The client id of the analytics, under which reports and events find each other. */
  updateGaClientId(clientId: string | undefined): void;
}
export const CrashlyticsInitService = token<CrashlyticsInitService>('CrashlyticsInitService');
