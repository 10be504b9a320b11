import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { UserV2Api } from 'selfcareapi/userProfiles';
import type { UTMLinkRequestModel } from 'tiro_domain';
import type { IUTMCaptureRepository } from '../domain/IUTMCaptureRepository.ts';

export class UTMCaptureRepository implements IUTMCaptureRepository {
  readonly #api: UserV2Api;
  readonly #logger: Logger;

  constructor(api: UserV2Api, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  async utmLinkRequest(body: UTMLinkRequestModel): Promise<void> {
    await attempt(() => this.#api.v2UserProfilesUtmLinksPut({ body }), {
      unexpected: undefined,
      logger: this.#logger,
      message: 'Unexpected platform error in utm capture repository',
    });
  }
}
