/*
 * Posts a batch of events to the forwarder API together with a description of the device. The
 * description is read anew for each batch and repeated in every event of it. Callers get a Result
 * with a ForwarderFailure instead of a rejected promise.
 */
import type { IPlatformService } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt, byStatus } from 'sarvo_http';
import type { IPushTokenStorage } from 'sarvo_shared';
import { type Logger, parseDateTime } from 'sarvo_shared_core';
import type { DeviceInfoDto, EventForwarderApi, ForwardEventRequest } from 'selfcareapi/events';
import type { EventData } from '../../domain/EventData.ts';
import { ForwarderFailure } from '../../domain/ForwarderFailure.ts';
import type { IGa360Plugin } from '../sdks/IGa360Plugin.ts';

interface ForwarderRepositoryOptions {
  readonly api: EventForwarderApi;
  readonly logger: Logger;
  readonly platform: IPlatformService;
  /** Knows the installation by an id that web analytics and the collector share. */
  readonly ga360: Pick<IGa360Plugin, 'getClientId'> | null;
  readonly pushTokens: IPushTokenStorage | undefined;
}

export class ForwarderRepository {
  readonly #options: ForwarderRepositoryOptions;

  constructor(options: ForwarderRepositoryOptions) {
    this.#options = options;
  }

  /** Sends events in one request. */
  logBulk(events: readonly EventData[]): Promise<Result<void, ForwarderFailure>> {
    const { api, logger } = this.#options;
    // Serves twice: for HTTP errors other than 401, and for errors that are not HTTP errors.
    const unexpected = ForwarderFailure.unexpected();
    return attempt<void, ForwarderFailure>(
      async () => {
        // Read inside the attempted call, so that a failure to read the device is handled like a
        // failed post.
        const device = await this.#getDevice();
        await api.eventBulkPost({ body: events.map((event) => toRequest(event, device)) });
      },
      {
        onHttpError: byStatus({ 401: ForwarderFailure.unauthorized() }, unexpected),
        unexpected,
        logger,
        message: 'Forwarder post failed',
      },
    );
  }

  /**
   * Without the analytics plugin or a push token storage, their fields are undefined and the
   * events still go out.
   */
  async #getDevice(): Promise<DeviceInfoDto> {
    const { platform, ga360, pushTokens } = this.#options;
    return {
      deviceId: await platform.getDeviceId(),
      googleId: await ga360?.getClientId(),
      pushToken: await pushTokens?.getPushToken(),
      appVersion: (await platform.getPackageInfo()).version,
    };
  }
}

/**
 * The time moves out of the data to stand beside it, and its stored text becomes a date again.
 */
function toRequest({ timestamp, ...data }: EventData, device: DeviceInfoDto): ForwardEventRequest {
  return { device, data, timestamp: parseDateTime(timestamp) };
}
