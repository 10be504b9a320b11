import { concatMap, filter, map, merge, type Observable, Subject, share, tap } from 'rxjs';
import type { IPushMessages, PushMessage } from 'sarvo_shared';
import type { Logger, SarvoTrackingService } from 'sarvo_shared_core';
import { type Delivery, readMessage } from '../domain/Delivery.ts';
import type { IPushDevice } from '../domain/IPushDevice.ts';

interface PushMessagesOptions {
  readonly device: Pick<IPushDevice, 'received' | 'tapped'>;
  /** True for a message of the marketing platform's own, which is not for the app. */
  readonly isMarketings: (data: Delivery['data']) => Promise<boolean>;
  readonly reportDelivery: (messageId: string) => Promise<void>;
  readonly tracking: () => Pick<SarvoTrackingService, 'trackAnalyticsEvent'> | undefined;
  readonly logger: Logger;
}

/** The road of each message from the device to whoever listens, one after the other. */
export class PushMessages implements IPushMessages {
  readonly received: Observable<PushMessage>;
  readonly tapped: Observable<PushMessage>;
  readonly #options: PushMessagesOptions;

  constructor(options: PushMessagesOptions) {
    this.#options = options;
    const { received, tapped } = options.device;
    const opening = new Subject<PushMessage>();
    this.tapped = this.#read(tapped).pipe(
      map((message) => ({ ...message, isDataMessage: false, hasOpenedApp: true })),
      tap((message) => {
        this.#track('message_tapped', 'notification_opened', 'notificationTapped');
        opening.next(message);
      }),
      share(),
    );
    this.received = merge(
      opening,
      this.#read(received).pipe(
        tap((message) => this.#onReceived(message)),
        share(),
      ),
    );
  }

  #read(deliveries: Observable<Delivery>): Observable<PushMessage> {
    return deliveries.pipe(
      concatMap((delivery) =>
        this.#open(delivery).catch((error) => {
          // Those that come later must still be heard.
          this.#options.logger.e('A push message cannot be read', error);
          return undefined;
        }),
      ),
      filter((message) => message !== undefined),
    );
  }

  async #open(delivery: Delivery): Promise<PushMessage | undefined> {
    const { isMarketings, logger } = this.#options;
    if (await isMarketings(delivery.data)) return undefined;
    // The attribution platform only asks whether the app is still there.
    if ('af-uinstall-tracking' in delivery.data) return undefined;
    const message = readMessage(delivery);
    if (message) logger.i(`Push message ${delivery.id}: ${message.data?.notificationType}`);
    else logger.e(`Push message ${delivery.id} cannot be read`);
    return message;
  }

  #onReceived({ data }: PushMessage): void {
    if (data?.notificationType !== 'testNotification')
      this.#track('message_received', 'notification_received', 'notificationReceived');
    if (data?.msId) void this.#options.reportDelivery(data.msId);
  }

  #track(action: string, label: string, event: 'notificationReceived' | 'notificationTapped'): void {
    this.#options.tracking()?.trackAnalyticsEvent({ action, category: 'push_message', label, event });
  }
}
