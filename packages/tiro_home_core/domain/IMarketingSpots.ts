import type { ComponentType } from 'react';
import type { Observable } from 'rxjs';

/** The banners that the marketing platform fills by itself, in builds that have its SDK. */
export interface IMarketingSpots {
  /** What happens to the spots: "spot_loaded", "spot_failed" and their like, each with the spot's id. */
  readonly events: Observable<Readonly<Record<string, string>>>;
  readonly SpotView: ComponentType<{ readonly spotId: string }>;
  registerForMobileMessages(pushToken: string): Promise<boolean>;
  addAppEvent(eventName: string, properties: Readonly<Record<string, string>>): Promise<void>;
}
