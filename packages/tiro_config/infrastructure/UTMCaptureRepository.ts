/*
 * Sends campaign data to the customer's profile and swallows the outcome.
 */
import { token } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { UserV2Api } from 'selfcareapi/userProfiles';
import type { UTMLinkRequestModel } from 'tiro_domain';

export class UTMCaptureRepository {
  readonly #api: UserV2Api;
  readonly #logger: Logger;

  constructor(api: UserV2Api, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /** Tells the back-end which campaign brought the customer. Never fails. */
  async utmLinkRequest(body: UTMLinkRequestModel): Promise<void> {
    // The Result is dropped on purpose of the signature: a caller can await the end of the call
    // but can't tell success from failure, which at most shows in the log.
    await attempt(() => this.#api.v2UserProfilesUtmLinksPut({ body }), {
      unexpected: undefined,
      logger: this.#logger,
      message: 'Unexpected platform error in utm capture repository',
    });
  }
}
export const UTMCaptureRepositoryToken = token<UTMCaptureRepository>('UTMCaptureRepository');
