import { token } from 'sarvo_core';
import type { Dimensions } from './EventTrackingService.ts';

/** The install-attribution service: which campaign brought the customer. Registered where the build has its SDK. */
export interface IAppsflyerService {
  /** `handler` takes the links that campaigns open the app with. */
  setDeeplinkHandler(handler: (deeplink: string) => void): void;
  setCustomerUserId(id: string): Promise<void>;
  /** Lets the service notice when the app is uninstalled. */
  updateServerUninstallToken(pushToken: string): void;
  logEvent(eventName: string, values: Dimensions): Promise<void>;
}
export const IAppsflyerService = token<IAppsflyerService>('IAppsflyerService');
