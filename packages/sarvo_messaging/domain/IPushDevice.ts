import type { Observable } from 'rxjs';
import type { Delivery } from './Delivery.ts';

/** What the platform does for push messages. */
export interface IPushDevice {
  /** Those that come while the app runs. */
  readonly received: Observable<Delivery>;
  /** Those whose notification the customer taps. The one that started the app goes to the first who listens. */
  readonly tapped: Observable<Delivery>;
  readonly tokenChanged: Observable<string>;
  /** The address of this device at the push service, if it has any. */
  getToken(): Promise<string | undefined>;
  /** May ask the customer. */
  allowNotifications(): Promise<void>;
  /** Takes back what was shown to the customer before. */
  clearNotifications(): Promise<void>;
}
