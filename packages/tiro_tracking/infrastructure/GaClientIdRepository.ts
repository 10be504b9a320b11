/*
 * Asks for the analytics client id and sends it with the device id to the user's profile.
 * updateGaClientId relies on getGaClientId, which turns a rejection into undefined, and answers
 * with a Result whose error is one of three cases.
 */
import { err, type Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import { attempt, byStatus } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { UserV2Api } from 'selfcareapi/userProfiles';

const ClientFailure = union('ClientFailure', {
  notImplemented: () => ({}),
  unauthorized: () => ({}),
  unexpected: () => ({}),
});
type ClientFailure = CaseOf<typeof ClientFailure>;

interface GaClientIdServices {
  readonly api: Pick<UserV2Api, 'v2UserProfilesGaClientIdPut'>;
  readonly getGaClientId: () => Promise<string | undefined>;
  readonly getDeviceId: () => Promise<string>;
  readonly logger: Logger;
}

export class GaClientIdRepository {
  readonly #services: GaClientIdServices;

  constructor(services: GaClientIdServices) {
    this.#services = services;
  }

  /** Nothing that goes wrong in the SDK may keep a customer's session from starting. */
  async getGaClientId(): Promise<string | undefined> {
    try {
      // The await matters: without it a rejection would pass by this catch and reach the caller.
      return await this.#services.getGaClientId();
    } catch (error) {
      this.#services.logger.i('Update clientId on unsupported platform', error);
      return undefined;
    }
  }

  async updateGaClientId(): Promise<Result<void, ClientFailure>> {
    const { api, getDeviceId, logger } = this.#services;
    const gaClientId = await this.getGaClientId();
    // Undefined and an empty string both end here, before any request.
    if (!gaClientId) return err(ClientFailure.notImplemented());
    const unexpected = ClientFailure.unexpected();
    // The device id is awaited inside the callback, so that attempt deals with its rejection as
    // with that of the request.
    return attempt<void, ClientFailure>(
      async () => api.v2UserProfilesGaClientIdPut({ body: { gaClientId, deviceId: await getDeviceId() } }),
      {
        onHttpError: byStatus({ 401: ClientFailure.unauthorized() }, unexpected),
        unexpected,
        logger,
        message: 'Unexpected error in profile properties repository',
      },
    );
  }
}
