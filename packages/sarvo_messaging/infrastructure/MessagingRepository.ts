import type { IPermissionsService, IPlatformService } from 'kub_platform';
import { asText, type KubStorageProvider } from 'kub_storage';
import type { MessagingApi } from 'mobilecommonapi';
import {
  catchError,
  combineLatest,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  merge,
  type Observable,
  pairwise,
  retry,
  startWith,
  switchMap,
} from 'rxjs';
import type { IIdentityRepository, IPushRegistration } from 'sarvo_auth';
import { type IFeatureFlagRepository, isGuest, type Logger } from 'sarvo_shared_core';
import type { IPushDevice } from '../domain/IPushDevice.ts';

interface MessagingRepositoryOptions {
  readonly device: IPushDevice;
  readonly api: MessagingApi;
  readonly identity: Pick<IIdentityRepository, 'streamIdentity'>;
  /** Emptied at sign-out. */
  readonly storage: Pick<KubStorageProvider, 'get' | 'insert'>;
  readonly platform: Pick<IPlatformService, 'getDeviceId'>;
  readonly permissions: Pick<IPermissionsService, 'getStatus'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
  /** The customer comes back to the app. */
  readonly resumed: Observable<unknown>;
}

/** For whom this device is registered, and by which token. */
const registeredKey = 'push_registration';

/** Tells the back-end where its messages reach the customer, and that they did. */
export class MessagingRepository implements IPushRegistration {
  readonly #options: MessagingRepositoryOptions;
  #registering: Promise<unknown> = Promise.resolve();

  constructor(options: MessagingRepositoryOptions) {
    this.#options = options;
  }

  /** Keeps this device registered for whoever uses it. */
  async start(): Promise<void> {
    const { device, identity, resumed, logger } = this.#options;
    const users = identity.streamIdentity().pipe(distinctUntilChanged((one, other) => one?.id === other?.id));
    // What one customer was shown is not for the next.
    users.pipe(pairwise()).subscribe(() => void device.clearNotifications().catch(() => {}));
    users
      .pipe(filter((user) => user !== undefined && !isGuest(user)))
      .subscribe(() => void device.allowNotifications().catch(() => {}));
    const occasions = merge(device.tokenChanged, resumed).pipe(startWith(undefined));
    combineLatest([users, occasions])
      .pipe(
        switchMap(([user]) =>
          defer(() => this.#register(user?.id)).pipe(
            retry({ count: 2, delay: 10_000 }),
            catchError((error) => {
              logger.w('The device is not registered for push messages', error);
              return EMPTY; // The next occasion tries again.
            }),
          ),
        ),
      )
      .subscribe();
  }

  async remove(): Promise<void> {
    const { api, logger } = this.#options;
    try {
      // One that is on its way would register the device anew.
      await this.#registering.catch(() => {});
      const address = await this.#address();
      if (address) await api.commonNotificationsMessagingTokenDeletePost({ body: address });
    } catch (error) {
      logger.w('The device is still registered for push messages', error);
    }
  }

  /** The message has reached the device; whether the customer was shown it depends on their settings. */
  async reportDelivery(messageId: string): Promise<void> {
    const { api, permissions, logger } = this.#options;
    try {
      const isDenied = /denied/i.test(await permissions.getStatus('notification'));
      await api.commonNotificationsTrackPushNotificationStatusPost({
        body: { messageId, status: isDenied ? 'error' : 'delivered' },
      });
    } catch (error) {
      logger.w('A push message could not be reported', error);
    }
  }

  #register(userId: string | undefined): Promise<unknown> {
    this.#registering = this.#registerOnce(userId);
    return this.#registering;
  }

  async #registerOnce(userId: string | undefined): Promise<void> {
    const { api, storage, platform } = this.#options;
    const address = await this.#address();
    if (userId === undefined || !address) return;
    const registration = `${userId} ${address.deviceMessagingToken}`;
    if ((await storage.get(registeredKey, asText)) === registration) return;
    const deviceId = await platform.getDeviceId();
    await api.commonNotificationsMessagingTokenPost({ body: { ...address, deviceId } });
    await storage.insert(registeredKey, registration);
  }

  /** As the back-end wants it. */
  async #address() {
    const { device, flags } = this.#options;
    const token = await device.getToken();
    if (!token) return undefined;
    const encoded = flags.isEnabledCached('f_41959_encode_fcm_token');
    return { deviceMessagingToken: encoded ? toHex(token) : token, encoded };
  }
}

const toHex = (text: string) =>
  [...new TextEncoder().encode(text)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
