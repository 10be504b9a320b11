import { NEVER, type Observable } from 'rxjs';
import type { PushMessage } from 'sarvo_shared';
import type { Delivery } from './Delivery.ts';

/** What the platform does for push messages. */
export interface IPushDevice {
  /** Those that come while the app is in front. */
  readonly received: Observable<Delivery>;
  /** Those whose notification the customer taps. The platform may tell of one again, even after a restart. */
  readonly tapped: Observable<Delivery>;
  readonly tokenChanged: Observable<string>;
  /** The address of this device at the push service, if it has any. */
  getToken(): Promise<string | undefined>;
  /** Apple's own, on its phones. */
  getApnsToken(): Promise<string | undefined>;
  /** Gives the device another address, without topics. What is sent to the one before reaches nobody. */
  renewToken(): Promise<void>;
  joinTopic(topic: string): Promise<void>;
  leaveTopic(topic: string): Promise<void>;
  /** May ask the customer. */
  allowNotifications(): Promise<void>;
  /** As a notification of the app's own, by which the delivery comes back when it is tapped. */
  show(message: PushMessage, delivery: Delivery): Promise<void>;
  /** Takes back what was shown to the customer before. */
  clearNotifications(): Promise<void>;
}

const nothing = async () => undefined;

/** Where there is no push service. */
export const noPushDevice: IPushDevice = {
  received: NEVER,
  tapped: NEVER,
  tokenChanged: NEVER,
  getToken: nothing,
  getApnsToken: nothing,
  renewToken: nothing,
  joinTopic: nothing,
  leaveTopic: nothing,
  allowNotifications: nothing,
  show: nothing,
  clearNotifications: nothing,
};
