/*
 * Turns raw deliveries of the device into two streams for the app, `received` and `tapped`. Both
 * go through `#read`, which handles one delivery at a time and so keeps their order, drops what is
 * not for the app and survives what cannot be read. A tap is also sent through `opening` into
 * `received`, before the listeners of `tapped` hear it. Noting, tracking, reporting and showing
 * happen inside these streams, so nothing is done until somebody subscribes, and a tap reaches
 * `received` only while `tapped` has a subscriber.
 */
import { concatMap, filter, map, merge, type Observable, Subject, share, tap } from 'rxjs';
import type { IPushMessages, PushMessage } from 'sarvo_shared';
import type { Logger, SarvoTrackingService } from 'sarvo_shared_core';
import { type Delivery, isToBeShown, readMessage } from '../domain/Delivery.ts';
import type { IPushDevice } from '../domain/IPushDevice.ts';
import { MessageHistory } from './MessageHistory.ts';

interface PushMessagesOptions {
  readonly device: Pick<IPushDevice, 'received' | 'tapped' | 'show'>;
  /** False where the customer's tap on it was heard of before. */
  readonly isFirstTap: (id: string) => Promise<boolean>;
  /** True for a message of the marketing platform's own, which is not for the app. */
  readonly isMarketings: (data: Delivery['data']) => Promise<boolean>;
  /**
   * Not awaited, so an implementation has to deal with its own failures; they do not reach the
   * catch in `#read`.
   */
  readonly reportDelivery: (messageId: string) => Promise<void>;
  readonly tracking: () => Pick<SarvoTrackingService, 'trackAnalyticsEvent'> | undefined;
  readonly logger: Logger;
}

/** The road of each message from the device to whoever listens, one after the other. */
export class PushMessages implements IPushMessages {
  readonly received: Observable<PushMessage>;
  readonly tapped: Observable<PushMessage>;
  readonly history = new MessageHistory();
  readonly #options: PushMessagesOptions;

  constructor(options: PushMessagesOptions) {
    this.#options = options;
    const { received, tapped } = options.device;
    const opening = new Subject<PushMessage>();
    // Asks about one tap at a time, in order. `isFirstTap` must not reject: it runs ahead of the
    // catch in `#read`, and an error here would end `tapped`.
    const firstTaps = tapped.pipe(
      concatMap(async (delivery) => ((await options.isFirstTap(delivery.id)) ? delivery : undefined)),
      filter((delivery) => delivery !== undefined),
    );
    // `wasReceived` is set on what the app showed itself and thus has noted already. A message
    // that the device showed while the app was away lacks it, and is noted now, so that it counts
    // as received before it counts as tapped.
    this.tapped = this.#read(firstTaps, (message, { wasReceived }) => {
      if (!wasReceived) this.#note(message);
    }).pipe(
      map((message) => ({ ...message, isDataMessage: false, hasOpenedApp: true })),
      tap((message) => {
        // Stands before `share`, so one tap is tracked once however many listen.
        this.#track('message_tapped', 'notification_opened', 'notificationTapped');
        opening.next(message);
      }),
      share(),
    );
    const arriving = this.#read(received, (message, delivery) => this.#onReceived(message, delivery));
    // Shared as well: without it, a second listener would have each delivery noted, reported and
    // shown twice.
    this.received = merge(opening, arriving.pipe(share()));
  }

  #read(
    deliveries: Observable<Delivery>,
    onRead: (message: PushMessage, delivery: Delivery) => void,
  ): Observable<PushMessage> {
    const read = async (delivery: Delivery) => {
      try {
        const message = await this.#open(delivery);
        if (message) onRead(message, delivery);
        return message;
      } catch (error) {
        // Those that come later must still be heard.
        this.#options.logger.e('A push message cannot be read', error);
        return undefined;
      }
    };
    return deliveries.pipe(
      concatMap(read),
      filter((message) => message !== undefined),
    );
  }

  async #open(delivery: Delivery): Promise<PushMessage | undefined> {
    const { isMarketings, logger } = this.#options;
    // What is not for the app ends quietly with undefined, before it is parsed; what should be
    // readable and is not gets an error in the log.
    if (await isMarketings(delivery.data)) return undefined;
    // The attribution platform only asks whether the app is still there.
    if ('af-uinstall-tracking' in delivery.data) return undefined;
    const message = readMessage(delivery);
    // The log gets the id and the type, not the words, which may hold a code or other private
    // matter.
    if (message) logger.i(`Push message ${delivery.id}: ${message.data?.notificationType}`);
    else logger.e(`Push message ${delivery.id} cannot be read`);
    return message;
  }

  #note(message: PushMessage): void {
    this.history.add(message);
    // The test message that the app requests for itself stays in the history for developers but is
    // kept out of the analytics.
    if (message.data?.notificationType !== 'testNotification')
      this.#track('message_received', 'notification_received', 'notificationReceived');
  }

  #onReceived(message: PushMessage, delivery: Delivery): void {
    const { device, reportDelivery, logger } = this.#options;
    this.#note(message);
    // Neither the report nor the showing is awaited, so a slow one does not hold up the next
    // message. The copy passed to `show` bears the mark by which a later tap is known as noted.
    if (message.data?.msId) void reportDelivery(message.data.msId);
    if (isToBeShown(message))
      device
        .show(message, { ...delivery, wasReceived: true })
        .catch((error) => logger.e('A push message cannot be shown', error));
  }

  #track(action: string, label: string, event: 'notificationReceived' | 'notificationTapped'): void {
    this.#options.tracking()?.trackAnalyticsEvent({ action, category: 'push_message', label, event });
  }
}
