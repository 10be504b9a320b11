import type { IPermissionsService, IPlatformService } from 'kub_platform';
import type { MessagingApi } from 'mobilecommonapi';
import { HttpError } from 'sarvo_http';
import type { IFeatureFlagRepository, Logger, SarvoTrackingService } from 'sarvo_shared_core';

interface MessagingServices {
  readonly api: MessagingApi;
  readonly platform: Pick<IPlatformService, 'getDeviceId'>;
  readonly permissions: Pick<IPermissionsService, 'getStatus'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly tracking: Pick<SarvoTrackingService, 'trackAnalyticsEvent'> | undefined;
  readonly logger: Logger;
}

interface MessageRequest {
  readonly title?: string | undefined;
  readonly body?: string | undefined;
  readonly data: Readonly<Record<string, string>>;
}

/** Tells the back-end where its messages reach a customer, and that they did. */
export class MessagingRepository {
  readonly #services: MessagingServices;

  constructor(services: MessagingServices) {
    this.#services = services;
  }

  /** Fails where the back-end does not take the token. */
  async register(token: string): Promise<void> {
    const { api, platform } = this.#services;
    const deviceId = await platform.getDeviceId();
    await this.#tell('registration', 'register_token', () =>
      api.commonNotificationsMessagingTokenPost({ body: { ...this.addressOf(token), deviceId } }),
    );
    this.#track('registration_success');
  }

  async remove(token: string): Promise<void> {
    await this.#tell('delete', 'delete_token', () =>
      this.#services.api.commonNotificationsMessagingTokenDeletePost({ body: this.addressOf(token) }),
    );
  }

  /** The push service has given the device another token. */
  noteNewToken(): void {
    this.#track('token_change');
  }

  /** The phone has given no token, or does not join a topic. */
  noteFailedSetUp(): void {
    this.#track('initialization', 'failed');
  }

  /** Has the back-end send a message to this device. */
  async requestMessage({ title, body, data }: MessageRequest): Promise<void> {
    await this.#services.api.commonNotificationsTestNotifyPost({ title, message: body, body: data });
  }

  /** The message has reached the device; whether the customer was shown it depends on their settings. */
  async reportDelivery(messageId: string): Promise<void> {
    const { api, permissions, logger } = this.#services;
    try {
      const isDenied = /denied/i.test(await permissions.getStatus('notification'));
      await api.commonNotificationsTrackPushNotificationStatusPost({
        body: { messageId, status: isDenied ? 'error' : 'delivered' },
      });
    } catch (error) {
      logger.w('A push message could not be reported', error);
    }
  }

  /** A token as the back-end wants it. */
  addressOf(token: string): { readonly deviceMessagingToken: string; readonly encoded: boolean } {
    const encoded = this.#services.flags.isEnabledCached('f_41959_encode_fcm_token');
    return { deviceMessagingToken: encoded ? toHex(token) : token, encoded };
  }

  async #tell(what: string, label: string, call: () => Promise<unknown>): Promise<void> {
    this.#track(what, label);
    try {
      await call();
    } catch (error) {
      if (error instanceof HttpError) this.#track(`${what}_response`, `${error.status ?? null}`);
      else this.#track(`${what}_fail`);
      throw error;
    }
  }

  #track(action: string, label = ''): void {
    this.#services.tracking?.trackAnalyticsEvent({
      action,
      category: 'push_token',
      label,
      event: 'pushTokenTracking',
      userPropertyMap: { is_push_token_encoded: String(this.addressOf('').encoded) },
    });
  }
}

const toHex = (text: string) =>
  [...new TextEncoder().encode(text)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
